import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Text } from '../Text/Text'
import { ZelButton } from '../ZelButton/ZelButton'
import { ZelBottomGradientBackground } from './ZelBottomGradientBackground'

const LINES = Array.from({ length: 40 }, (_, line) => `Line ${line + 1} of a long screen`)

function Screen({ animationEnable }: { animationEnable: boolean }) {
  const scrollY = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y))
  return (
    <View style={styles.screen}>
      <Animated.ScrollView tabIndex={0} onScroll={onScroll} scrollEventThrottle={16}>
        {LINES.map(line => (
          <Text key={line}>{line}</Text>
        ))}
      </Animated.ScrollView>
      <ZelBottomGradientBackground
        animationEnable={animationEnable}
        scrollY={scrollY}
        targetY={200}
        containerStyle={styles.bottom}
      >
        <ZelButton type="primary" text="Start copying" onPress={logged('onPress')} />
      </ZelBottomGradientBackground>
    </View>
  )
}

export const Gallery = () => (
  <>
    <Look name="always">
      <Screen animationEnable={false} />
    </Look>
    <Look name="once scrolled by 200">
      <Screen animationEnable />
    </Look>
  </>
)

const styles = StyleSheet.create({
  screen: { height: 300 },
  bottom: { position: 'absolute', bottom: 0, left: 0, right: 0 },
})
