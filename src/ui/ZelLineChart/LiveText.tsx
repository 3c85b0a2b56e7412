import {
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
} from 'react-native'
import Animated, {
  useAnimatedProps,
  type AnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated'
import { BaseText } from '../platform/BaseText'

// A text field is the one view whose words the render thread can write by itself.
const AnimatedTextInput = Animated.createAnimatedComponent(TextInput)

type Props = {
  /** Empty at first, as the field is: the render thread writes nothing but changes. */
  text: SharedValue<string>
  /** A text as wide as any that will come, so that the box keeps its width. */
  widest: string
  style: StyleProp<TextStyle>
  animatedStyle?: AnimatedStyle<TextStyle>
}

/** A text that changes with every frame, written on the render thread. */
export function LiveText({ text, widest, style, animatedStyle }: Props) {
  const animatedProps = useAnimatedProps(() => ({ text: text.get() }) as TextInputProps)
  return (
    <View>
      <BaseText style={[style, styles.room]}>{widest}</BaseText>
      <AnimatedTextInput
        animatedProps={animatedProps}
        editable={false}
        tabIndex={-1}
        allowFontScaling={false}
        underlineColorAndroid="transparent"
        style={[style, styles.text, animatedStyle]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  room: { opacity: 0 },
  text: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, padding: 0 },
})
