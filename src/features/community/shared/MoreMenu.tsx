/*
 * Draws a button with three dots that opens a menu of the actions its owner passes in. Whether the
 * menu is open is state of this component, while the waiting comes from outside. While waiting,
 * the dots give way to a spinner and the button takes no presses.
 */
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import { use, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { MenuItem } from '@/ui/ZelMenu/MenuItem'
import { ZelMenu } from '@/ui/ZelMenu/ZelMenu'

/**
 * The id serves as the React key of the menu row, so two actions of one menu must not share it.
 */
export type MenuAction = { id: string; title: string; isDestructive?: boolean; run: () => void }

type Props = {
  actions: MenuAction[]
  /** What was chosen is about to open. */
  isWaiting?: boolean
}

/** Three dots with what else can be done with a post or a comment. */
export function MoreMenu({ actions, isWaiting = false }: Props) {
  const { colors } = useAppTheme()
  // Lives as long as the mounted component. An owner that reuses the component for another post
  // needs a new key, or an open menu would stay open with the actions of the next one.
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  return (
    <ZelMenu
      visible={isOpen}
      onRequestClose={close}
      tabBarHeight={use(BottomTabBarHeightContext)}
      menu={
        <Pressable
          aria-label={getMessage('Spoken.actions')}
          activeOpacity={0.5}
          disabled={isWaiting}
          onPress={() => setIsOpen(true)}
          style={styles.anchor}
        >
          {isWaiting ? (
            <Loading isLoading size={16} />
          ) : (
            <Icon name="dots-three" size={16} color={colors.Gray02} />
          )}
        </Pressable>
      }
    >
      {actions.map(({ id, title, isDestructive, run }) => (
        <MenuItem
          key={id}
          textStyle={isDestructive && { color: colors.Red_Shade }}
          onPress={() => {
            // The menu is told to close before the action starts, because the action may open an
            // alert or another screen.
            close()
            run()
          }}
        >
          {title}
        </MenuItem>
      ))}
    </ZelMenu>
  )
}

const styles = StyleSheet.create({
  anchor: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
})
