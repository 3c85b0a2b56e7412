import { HeaderBackButton } from '@react-navigation/elements'
import type { NativeStackHeaderProps } from '@react-navigation/native-stack'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BaseText } from '@/ui/platform/BaseText'

/** The navigator's header for browsers measures itself, and the first screen is then drawn twice. */
export const screenHeader = (props: NativeStackHeaderProps) => <ScreenHeader {...props} />

function ScreenHeader({ back, options, route, navigation }: NativeStackHeaderProps) {
  const { headerTintColor: tintColor, headerLeft, headerRight } = options
  const { top } = useSafeAreaInsets()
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
        options.headerTransparent && styles.transparent,
      ]}
    >
      <View style={styles.side}>
        {headerLeft
          ? headerLeft(button)
          : back && (
              <HeaderBackButton {...button} displayMode="minimal" onPress={navigation.goBack} />
            )}
      </View>
      <BaseText
        role="heading"
        aria-level={1}
        numberOfLines={1}
        style={[options.headerTitleStyle, styles.title, { color: tintColor }]}
      >
        {options.title ?? route.name}
      </BaseText>
      <View style={[styles.side, styles.end]}>{headerRight?.(button)}</View>
    </View>
  )
}

const HEIGHT = 64

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  edge: { borderBottomWidth: StyleSheet.hairlineWidth },
  transparent: { backgroundColor: 'transparent' },
  side: { flexGrow: 1, flexBasis: 0, flexDirection: 'row', alignItems: 'center' },
  end: { justifyContent: 'flex-end' },
  title: { flexShrink: 1, marginHorizontal: 16 },
})
