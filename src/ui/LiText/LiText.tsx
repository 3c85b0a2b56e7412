import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { TagStyleText } from '../TagStyleText/TagStyleText'
import { Text } from '../Text/Text'

type Props = {
  type?: 'default' | 'feature'
  text?: string
  /** The marker in front. */
  listText?: string
  /** The action word behind the text of a "feature". */
  buttonText?: string
  onPress?: () => void
  textStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** One line of a bulleted list. */
export function LiText({
  type = 'default',
  text,
  listText = '•',
  buttonText,
  onPress,
  textStyle,
  containerStyle,
  children,
}: Props) {
  return (
    <View style={[styles.row, containerStyle]}>
      <Text style={[styles.marker, textStyle]}>{listText}</Text>
      <Text style={[styles.text, textStyle]}>
        <TagStyleText>{text}</TagStyleText>
        {type === 'feature' && (
          <>
            {' '}
            <Text style={[styles.action, textStyle]} onPress={onPress} suppressHighlighting>
              {buttonText}
            </Text>
          </>
        )}
      </Text>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  marker: { marginHorizontal: spacing.spacing_05 },
  text: { flex: 1 },
  action: { textDecorationLine: 'underline' },
})
