import { Alert } from '@/core/feedback/Alert'
import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import { signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { ReportModal, ReportType, type Reported } from '@/features/community/shared/ReportModal'
import {
  mutateBlockUser,
  mutateUnblockUser,
  useBlockUser,
  useIsBlockUnderWay,
} from '@/features/people/queries/blockUser'
import { reloadProfileOther } from '@/features/people/queries/profileOther'
import { getMessage } from '@/i18n/getMessage'
import { useBottomSheetModal, type Sheet } from '@/ui/shared/bottomSheets'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { SheetRow } from '../SheetRow'

type Props = { sheet: Sheet; id: string; name: string }

/** Reports or blocks somebody. */
export function MoreModal({ sheet, id, name }: Props) {
  const report = useBottomSheetModal<Reported>()
  const openReport = () => {
    sendEvent('MoreModal__report_pressed')
    sheet.close()
    sendEvent('profile_other__report', { id })
    report.open({ type: ReportType.User, id })
  }
  return (
    <>
      <ZelBottomSheetModal sheet={sheet} name="MoreModal" contentStyle={{ paddingBottom: 20 }}>
        <SheetRow
          text={getMessage('Profile.ProfileHeaderContainer.menu.report')}
          onPress={openReport}
        />
        <BlockRow id={id} name={name} close={sheet.close} />
      </ZelBottomSheetModal>
      <ReportModal sheet={report} />
    </>
  )
}

const changes = {
  blocked: [mutateBlockUser, 'Timeline.ListPost.menu.block.done'],
  unblocked: [mutateUnblockUser, 'Profile.ProfileHeaderContainer.unblocked'],
} as const

function BlockRow({ id, name, close }: { id: string; name: string; close: () => void }) {
  const { colors } = useAppTheme()
  const { isBlockUser } = useBlockUser()
  const isUnderWay = useIsBlockUnderWay(id)

  const change = async (to: keyof typeof changes) => {
    const viewerId = signedInId()
    close()
    const [send, done] = changes[to]
    if (!(await send(id, name))) return
    tellOfSuccess(getMessage(done), name)
    void reloadProfileOther(id, viewerId)
  }
  const askToBlock = () => {
    sendEvent('MoreModal__block_pressed')
    Alert.show({
      pageName: 'profile_block',
      type: 'optional',
      title: getMessage('Profile.ProfileHeaderContainer.alert.block.title'),
      message: getMessage('Profile.ProfileHeaderContainer.alert.block.desc', { name }),
      optionalButton: {
        confirmText: getMessage('Profile.ProfileHeaderContainer.alert.block.confirm'),
        confirmTextStyle: { color: colors.Red_Shade },
        onPress() {
          sendEvent('profile__block', { id })
          void change('blocked')
        },
      },
    })
  }
  const askToUnblock = () => {
    sendEvent('MoreModal__unBlock_pressed')
    Alert.show({
      pageName: 'profile_unblock',
      type: 'optional',
      title: getMessage('Profile.ProfileHeaderContainer.alert.unblock.title'),
      message: getMessage('Profile.ProfileHeaderContainer.alert.unblock.desc', { name }),
      optionalButton: {
        confirmText: getMessage('Profile.ProfileHeaderContainer.alert.unblock.confirm'),
        onPress() {
          sendEvent('profile__unblock', { id })
          void change('unblocked')
        },
      },
    })
  }
  const isBlocked = isBlockUser(id)
  const ask = isBlocked ? askToUnblock : askToBlock
  return (
    <SheetRow
      text={getMessage(`Profile.ProfileHeaderContainer.menu.${isBlocked ? 'unblock' : 'block'}`)}
      isLoading={isUnderWay}
      onPress={isUnderWay ? undefined : ask}
    />
  )
}
