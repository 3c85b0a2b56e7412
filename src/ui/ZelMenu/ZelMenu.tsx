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
import { rounded } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { FullWindow } from '../platform/FullWindow'
import { Pressable } from '../platform/Pressable'
import { useArrowKeys } from '../platform/useArrowKeys'
import { useAfterResize } from '../shared/useAfterResize'
import { placeMenu, ROW_HEIGHT, type Area } from './placeMenu'

type Props = {
  /** Of the open list, for the anchor to name in "aria-controls". */
  id?: string
  /** The anchor, drawn in place. The list opens beside it. */
  menu: ReactNode
  visible: boolean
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
  visible,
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
      <View ref={anchor} collapsable={false} style={styles.anchor}>
        {menu}
      </View>
      <FullWindow
        visible={area !== undefined}
        onBack={onRequestClose}
        aria-label={getMessage('Spoken.choices')}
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

type PanelProps = Required<Pick<Props, 'children' | 'chosenRow' | 'tabBarHeight'>> & {
  id?: string
  area: Area
  style: StyleProp<ViewStyle>
}

function Panel({ id, area, chosenRow, tabBarHeight, style, children }: PanelProps) {
  const { width, height } = useWindowDimensions()
  const { top, bottom } = useSafeAreaInsets()
  const room = { width, height, top, bottom: bottom + tabBarHeight }
  return (
    <Animated.View
      style={[styles.panel, appearing, style, placeMenu(area, room, Children.count(children))]}
    >
      <ScrollView contentOffset={{ x: 0, y: Math.max(0, chosenRow - 3) * ROW_HEIGHT }}>
        <Rows id={id}>{children}</Rows>
      </ScrollView>
    </Animated.View>
  )
}

const appearing = { animationName: { from: { opacity: 0 } }, animationDuration: 150 }

// Android doesn't know the role that a list of options has in the browser.
const LIST = (Platform.OS === 'web' ? 'listbox' : 'list') as Role

const Rows = ({ id, children }: Pick<Props, 'id' | 'children'>) => (
  <View
    ref={useArrowKeys('option', true)}
    id={id}
    role={LIST}
    aria-label={getMessage('Spoken.choices')}
  >
    {children}
  </View>
)

const styles = StyleSheet.create({
  // As a row, it leaves the anchor its natural width wherever it stands.
  place: { flexDirection: 'row', flexShrink: 1 },
  anchor: { flexShrink: 1 },
  panel: {
    position: 'absolute',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
})
