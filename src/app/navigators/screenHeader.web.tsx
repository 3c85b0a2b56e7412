/*
 * Draws the browser's header as a plain row: a side for the back button, the title, and a side for
 * the screen's own buttons. Its height is known beforehand, so nothing has to be measured before
 * the first drawing.
 */
import { HeaderBackButton } from '@react-navigation/elements'
import type {
  NativeStackHeaderProps,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HeaderTitle } from './HeaderTitle'

/** The navigator's header for browsers measures itself, and the first screen is then drawn twice. */
export const screenHeader: NativeStackNavigationOptions = {
  header: props => <ScreenHeader {...props} />,
}

function ScreenHeader({ back, options, route, navigation }: NativeStackHeaderProps) {
  const { headerTintColor: tintColor, headerLeft, headerRight } = options
  const { top } = useSafeAreaInsets()
  // The same record goes to `headerLeft`, `headerRight` and the back button. On the first screen
  // `back` is undefined, so `canGoBack` is false and no default button is drawn.
  const button = {
    tintColor,
    canGoBack: Boolean(back),
    label: back?.title,
    href: back?.href,
  }
  return (
    <View
      style={[
        styles.header,
        { height: HEIGHT + top, paddingTop: top },
        options.headerShadowVisible && styles.edge,
        options.headerStyle,
      ]}
    >
      <View style={styles.side}>
        {headerLeft
          ? headerLeft(button)
          : back && (
              <HeaderBackButton {...button} displayMode="minimal" onPress={navigation.goBack} />
            )}
      </View>
      <HeaderTitle tintColor={tintColor} style={styles.title}>
        {options.title ?? route.name}
      </HeaderTitle>
      <View style={[styles.side, styles.end]}>{headerRight?.(button)}</View>
    </View>
  )
}

const HEIGHT = 64

/**
 * Both sides grow equally from a basis of 0, which keeps the title in the middle even when one
 * side is empty.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  edge: { borderBottomWidth: StyleSheet.hairlineWidth },
  side: { flexGrow: 1, flexBasis: 0, flexDirection: 'row', alignItems: 'center' },
  end: { justifyContent: 'flex-end' },
  title: { flexShrink: 1, marginHorizontal: 16 },
})
