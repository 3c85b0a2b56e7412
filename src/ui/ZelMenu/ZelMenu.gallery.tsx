/*
 * Shows a ZelMenu of actions behind a button and keeps its open state, which the button sets and
 * onRequestClose clears.
 */
import { useState } from 'react'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Icon } from '../Icon/Icon'
import { ZelButton } from '../ZelButton/ZelButton'
import { MenuItem } from './MenuItem'
import { ZelMenu } from './ZelMenu'

/**
 * Pressing a row only logs: ZelMenu doesn't close itself then, so the list stays open.
 */
const press = logged('onPress')

export function Gallery() {
  const { colors } = useAppTheme()
  const [isOpen, setIsOpen] = useState(false)
  // ZelMenu merely asks to be closed. The list goes once visible is false, when the cleanup of its
  // layout effect drops the measured area.
  const close = () => {
    logged('onRequestClose')()
    setIsOpen(false)
  }
  return (
    <Look name="actions: plain, disabled, with an icon and in a style of their own">
      <ZelMenu
        menu={<ZelButton type="border" text="Open the list" onPress={() => setIsOpen(true)} />}
        visible={isOpen}
        onRequestClose={close}
      >
        <MenuItem onPress={press}>Share</MenuItem>
        <MenuItem disabled onPress={press}>
          Copy
        </MenuItem>
        <MenuItem
          icon={<Icon name="trash" size={16} color={colors.Red_Shade} />}
          textStyle={{ color: colors.Red_Shade }}
          onPress={press}
        >
          Block
        </MenuItem>
      </ZelMenu>
    </Look>
  )
}
