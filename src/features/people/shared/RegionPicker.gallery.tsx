import { logged } from '@/ui/gallery/log'
import { Look } from '@/ui/gallery/Look'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { Mode } from './CountryItem'
import { RegionPicker } from './RegionPicker'

const select = logged('onSelect')

function Picker({ name, mode }: { name: string; mode: Mode }) {
  const sheet = useBottomSheetModal()
  return (
    <>
      <ZelButton type="border" text={name} onPress={() => sheet.open()} />
      <RegionPicker sheet={sheet} selectMode={mode} onSelect={select} />
    </>
  )
}

export const Gallery = () => (
  <Look name="each opens a sheet">
    <Picker name="for its flag" mode={Mode.SelectFlag} />
    <Picker name="for its calling code" mode={Mode.SelectDialCode} />
  </Look>
)
