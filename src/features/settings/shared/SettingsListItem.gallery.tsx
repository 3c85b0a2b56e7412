import { useState } from 'react'
import { logged } from '@/ui/gallery/log'
import { Look } from '@/ui/gallery/Look'
import { Icon } from '@/ui/Icon/Icon'
import { ZelSwitch } from '@/ui/ZelSwitch/ZelSwitch'
import { SettingsCard } from './SettingsCard'
import { SettingsListItem } from './SettingsListItem'

const press = logged('onPress')

export function Gallery() {
  const [isOn, setIsOn] = useState(true)
  return (
    <>
      <Look name="icon, title and value">
        <SettingsCard>
          <SettingsListItem
            SVG={<Icon name="translate" size={20} />}
            title="Language"
            value="English"
            onPress={press}
          />
          <SettingsListItem title="Terms & Conditions" onPress={press} />
          <SettingsListItem
            title="A title that leaves hardly any room"
            value="A value that needs it all"
            onPress={press}
          />
        </SettingsCard>
      </Look>
      <Look name="a change is being saved">
        <SettingsCard>
          <SettingsListItem title="Privacy" value="Open" isLoading onPress={press} />
        </SettingsCard>
      </Look>
      <Look name="a control beside what can be pressed, and alone">
        <SettingsCard>
          <SettingsListItem title="Network Log" hideChevron onPress={press}>
            <ZelSwitch aria-label="Network Log" isActive={isOn} onPress={setIsOn} />
          </SettingsListItem>
          <SettingsListItem title="Pause All" hideChevron disableTouch>
            <ZelSwitch aria-label="Pause All" isActive={isOn} onPress={setIsOn} />
          </SettingsListItem>
        </SettingsCard>
      </Look>
    </>
  )
}
