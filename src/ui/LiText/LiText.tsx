import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { TagStyleText } from '../TagStyleText/TagStyleText'
import { Text } from '../Text/Text'

type Props = Pick<ComponentProps<typeof Text>, 'font' | 'color'> & {
  type?: 'default' | 'feature'
  text?: string
  /** The marker in front. */
  listText?: string
  /** The action word behind the text of a "feature". */
  buttonText?: string
  onPress?: () => void
  containerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

const BULLET = '•'

/** One line of a bulleted list. */
export function LiText({
  type = 'default',
  text,
  listText = BULLET,
  buttonText,
  onPress,
  containerStyle,
  children,
  ...look
}: Props) {
  return (
    <View style={[styles.row, containerStyle]}>
      <Text {...look} aria-hidden={listText === BULLET} style={styles.marker}>
        {listText}
      </Text>
      <Text {...look} style={styles.text}>
        <TagStyleText>{text}</TagStyleText>
        {type === 'feature' && (
          <>
            {' '}
            <Text {...look} style={styles.action} onPress={onPress} suppressHighlighting>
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
  text: { flexShrink: 1 },
  action: { textDecorationLine: 'underline' },
})
