import { ProfileShareModal } from '@/features/profile/shared/header/ProfileShareModal'
import { logged } from '@/ui/gallery/log'
import { Look } from '@/ui/gallery/Look'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { MemoModal } from './MemoModal'

const spanish =
  'Opero con calma: pocas posiciones, pero bien pensadas. Nunca arriesgo más del dos por ciento.'

type Props = { name: string; status?: string; isMine?: boolean }

function Memo({ name, status, isMine = false }: Props) {
  const sheet = useBottomSheetModal()
  return (
    <>
      <ZelButton type="border" text={name} onPress={() => sheet.open()} />
      <MemoModal sheet={sheet} name="PolarTrader" status={status} isMine={isMine} />
    </>
  )
}

function Share({ name, isExistExchange }: { name: string; isExistExchange: boolean }) {
  const sheet = useBottomSheetModal()
  return (
    <>
      <ZelButton type="border" text={name} onPress={() => sheet.open()} />
      <ProfileShareModal
        sheet={sheet}
        isExistExchange={isExistExchange}
        handleShareLink={logged('handleShareLink')}
      />
    </>
  )
}

export const Gallery = () => (
  <>
    <Look name="what somebody says about themselves">
      <Memo name="in another language" status={spanish} />
      <Memo name="in the reader's language" status="I trade slowly." />
      <Memo name="the own one" status="I trade slowly." isMine />
      <Memo name="the own one, not written yet" isMine />
    </Look>
    <Look name="sharing the own profile">
      <Share name="with a key" isExistExchange />
      <Share name="without a key" isExistExchange={false} />
    </Look>
  </>
)
