import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useRef } from 'react'
import { Look } from '@/ui/gallery/Look'
import { logged } from '@/ui/gallery/log'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { Mode } from './CountryItem'
import { RegionPicker } from './RegionPicker'

const select = logged('onSelect')

function Picker({ name, mode }: { name: string; mode: Mode }) {
  const sheet = useRef<BottomSheetModal>(null)
  return (
    <>
      <ZelButton type="border" text={name} onPress={() => sheet.current?.present()} />
      <RegionPicker ref={sheet} selectMode={mode} onSelect={select} />
    </>
  )
}

export const Gallery = () => (
  <Look name="each opens a sheet">
    <Picker name="for its flag" mode={Mode.SelectFlag} />
    <Picker name="for its calling code" mode={Mode.SelectDialCode} />
  </Look>
)
