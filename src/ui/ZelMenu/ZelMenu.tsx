import { Children, useLayoutEffect, useRef, useState, type ReactNode } from 'react'
import {
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type Role,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import Animated from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { rounded, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { withOpacity } from '@/core/theme/withOpacity'
import { getMessage } from '@/i18n/getMessage'
import { FullWindow } from '../platform/FullWindow'
import { Pressable } from '../platform/Pressable'
import { useArrowKeys } from '../platform/useArrowKeys'
import type { Area } from '../shared/geometry'
import { useAfterResize } from '../shared/useAfterResize'
import { MenuContentContext, type MenuContent } from './MenuItem'
import { placeMenu, ROW_HEIGHT } from './placeMenu'

type Props = {
  /** Of the open list, for the anchor to name in "aria-controls". */
  id?: string
  /** The anchor, drawn in place. The list opens beside it. */
  menu: ReactNode
  /** The anchor is as wide as its place, else as its content. */
  fillsWidth?: boolean
  visible: boolean
  /** Actions do something; of options one is chosen. */
  holds?: MenuContent
  /** The rows: a `MenuItem` each. */
  children: ReactNode
  /** The row that a long list shows at first. */
  chosenRow?: number
  /** The open list was left without a choice. */
  onRequestClose: () => void
  menuContainerStyle?: StyleProp<ViewStyle>
  /** The height of the app's tab bar below the anchor, which the list keeps clear of. */
  tabBarHeight?: number
}

/** A list that drops down from its anchor. */
export function ZelMenu({
  id,
  menu,
  fillsWidth = false,
  visible,
  holds = 'actions',
  children,
  chosenRow = 0,
  onRequestClose,
  menuContainerStyle,
  tabBarHeight = 0,
}: Props) {
  const anchor = useRef<View>(null)
  const [area, setArea] = useState<Area>()

  const measure = () =>
    anchor.current?.measureInWindow((x, y, width, height) => setArea({ x, y, width, height }))
  useLayoutEffect(() => {
    if (!visible) return
    measure()
    return () => setArea(undefined)
  }, [visible])
  useAfterResize(() => {
    if (visible) measure()
  })

  return (
    <View style={styles.place}>
      <View ref={anchor} collapsable={false} style={fillsWidth ? styles.wide : styles.anchor}>
        {menu}
      </View>
      <FullWindow
        visible={area !== undefined}
        onBack={onRequestClose}
        aria-label={getMessage(NAMES[holds])}
      >
        <Pressable
          aria-label={getMessage('Spoken.close')}
          tabIndex={-1}
          onPress={onRequestClose}
          style={StyleSheet.absoluteFill}
        />
        {area && (
          <Panel
            id={id}
            holds={holds}
            area={area}
            chosenRow={chosenRow}
            tabBarHeight={tabBarHeight}
            style={menuContainerStyle}
          >
            {children}
          </Panel>
        )}
      </FullWindow>
    </View>
  )
}

type PanelProps = Required<Pick<Props, 'children' | 'chosenRow' | 'holds' | 'tabBarHeight'>> & {
  id?: string
  area: Area
  style: StyleProp<ViewStyle>
}

function Panel({ id, holds, area, chosenRow, tabBarHeight, style, children }: PanelProps) {
  const ground = useThemeStyleSheet(createGround)
  const { width, height } = useWindowDimensions()
  const { top, bottom } = useSafeAreaInsets()
  const room = { width, height, top, bottom: bottom + tabBarHeight }
  return (
    <Animated.View
      style={[
        styles.panel,
        ground.panel,
        appearing,
        style,
        placeMenu(area, room, Children.count(children)),
      ]}
    >
      <ScrollView
        contentOffset={{ x: 0, y: Math.max(0, chosenRow - 3) * ROW_HEIGHT }}
        // Android up to 10 would take the first press for a field that has the focus behind the list.
        keyboardShouldPersistTaps="handled"
      >
        <MenuContentContext value={holds}>
          <Rows id={id} holds={holds}>
            {children}
          </Rows>
        </MenuContentContext>
      </ScrollView>
    </Animated.View>
  )
}

const appearing = { animationName: { from: { opacity: 0 } }, animationDuration: 150 }

const NAMES = { actions: 'Spoken.actions', options: 'Spoken.choices' } as const

// Android doesn't know the role that a list of options has in the browser.
const ROLES: Record<MenuContent, Role> = {
  actions: 'menu',
  options: (Platform.OS === 'web' ? 'listbox' : 'list') as Role,
}

const Rows = ({ id, holds, children }: Pick<PanelProps, 'children' | 'holds' | 'id'>) => (
  <View
    ref={useArrowKeys(holds === 'options' ? 'option' : 'menuitem', true)}
    id={id}
    role={ROLES[holds]}
    // On Android the window's name says it.
    aria-label={Platform.OS === 'web' ? getMessage(NAMES[holds]) : undefined}
  >
    {children}
  </View>
)

const createGround = ({ colors }: AppTheme) =>
  StyleSheet.create({
    panel: {
      backgroundColor: colors.Background,
      borderColor: colors.Gray05,
      boxShadow: `0 1px 3px ${withOpacity(colors.Gray01, '1A')}`,
    },
  })

const styles = StyleSheet.create({
  // As such a row, it leaves the anchor its natural size wherever it stands.
  place: { flexDirection: 'row', alignItems: 'flex-start', flexShrink: 1 },
  anchor: { flexShrink: 1 },
  wide: { flex: 1 },
  panel: {
    position: 'absolute',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
})
