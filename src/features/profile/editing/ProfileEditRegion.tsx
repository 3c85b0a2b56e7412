/*
 * Lets the user choose, change or remove the flag held in the profile form. Pressing the select
 * box opens a menu with two entries: removing writes an empty text to the form, changing opens the
 * region picker, whose choice writes the address of the flag's picture. Nothing is sent from here.
 * Both ways end in setSelectedFlag from the context, and what the box shows follows from that
 * value on the next render.
 */
import { use, useState } from 'react'
import { Keyboard } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getRegionByFlagUrl, useCountries } from '@/features/people/queries/countries'
import { Mode } from '@/features/people/shared/CountryItem'
import { RegionPicker } from '@/features/people/shared/RegionPicker'
import { RoundFlag } from '@/features/people/shared/RoundFlag'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { MenuItem } from '@/ui/ZelMenu/MenuItem'
import { ZelMenu } from '@/ui/ZelMenu/ZelMenu'
import { ZelSelectBoxLarge } from '@/ui/ZelSelectBoxLarge/ZelSelectBoxLarge'
import { ZelTitle } from '@/ui/ZelTitle/ZelTitle'
import { ProfileEditContext } from './ProfileEditContext'
import { ProfileEditSection } from './ProfileEditSection'

export function ProfileEditRegion() {
  const form = use(ProfileEditContext)
  const { colors } = useAppTheme()
  const { allCountries } = useCountries()
  const picker = useBottomSheetModal()
  const [isOpen, setIsOpen] = useState(false)
  // Stands after the hooks, so that they run in the same order with and without a form.
  if (!form) return null
  const { selectedFlag, setSelectedFlag } = form
  // The form holds just the address of the picture, so the region is looked up for its name and
  // for the picker's current choice. If none is found, the box has a flag but no name.
  const region = getRegionByFlagUrl(allCountries, selectedFlag)

  const open = () => {
    Keyboard.dismiss()
    setIsOpen(true)
  }
  const choose = (type: 'remove' | 'change') => {
    sendEvent('profile_edit__press_region_menu', { type })
    // The menu is closed before the picker opens, so that the two don't lie over each other.
    setIsOpen(false)
    // The empty text stands for no flag: the box falls back to its icon and placeholder, and
    // saving turns it into a removal.
    if (type === 'remove') setSelectedFlag('')
    else picker.open()
  }

  const field = (
    <ZelSelectBoxLarge
      icon={
        selectedFlag ? (
          <RoundFlag flags={[selectedFlag]} size={24} />
        ) : (
          <Icon name="flag" size={16} color={colors.Gray04} />
        )
      }
      text={
        selectedFlag ? region?.name : getMessage('components.MyFlagMenu.MyFlagMenu.select.title')
      }
      isPlaceholder={!selectedFlag}
      isOptionVisible={isOpen}
      onSelect={open}
      containerStyle={{ paddingVertical: spacing.spacing_07 }}
    />
  )
  return (
    <ProfileEditSection>
      <ZelTitle title={getMessage('Profile.EditProfile.flag.title')} />
      <ZelMenu menu={field} fillsWidth visible={isOpen} onRequestClose={() => setIsOpen(false)}>
        <MenuItem onPress={() => choose('remove')}>
          {getMessage('components.MyFlagMenu.MyFlagMenu.remove.title')}
        </MenuItem>
        <MenuItem onPress={() => choose('change')}>
          {getMessage('components.MyFlagMenu.MyFlagMenu.change.title')}
        </MenuItem>
      </ZelMenu>
      <RegionPicker
        sheet={picker}
        selectMode={Mode.SelectFlag}
        current={region}
        onSelect={({ url }) => setSelectedFlag(url)}
      />
    </ProfileEditSection>
  )
}
