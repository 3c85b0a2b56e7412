import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { LiveArea } from '@/ui/platform/LiveArea'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { ZelNumberControl } from '@/ui/ZelNumberControl/ZelNumberControl'

type Props = {
  title: string
  text: string
  label: string
  /** May hold markup. */
  range: string
  error?: string
  /** Below the range. */
  children?: ReactNode
} & Pick<
  ComponentProps<typeof ZelNumberControl>,
  'num' | 'onChange' | 'min' | 'max' | 'inputMaxLength'
>

/** A whole number that a leader sets for those who copy. */
export function NumberSetting({ title, text, label, range, error, children, ...control }: Props) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.block}>
      <Text role="heading" aria-level={2} font="bodyTitle">
        {title}
      </Text>
      <Text color="Gray02">{text}</Text>
      <View style={[styles.box, { backgroundColor: colors.Gray08 }]}>
        <Text font="bodySmall" color="Gray02">
          {label}
        </Text>
        <ZelNumberControl
          {...control}
          aria-label={title}
          containerStyle={error ? { borderColor: colors.Red } : undefined}
        />
        <LiveArea>
          {error ? (
            <Text font="bodySmall" color="Red_Shade">
              {error}
            </Text>
          ) : null}
        </LiveArea>
        <TagStyleText font="bodySmall" color="Gray02">
          {range}
        </TagStyleText>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: spacing.spacing_10 },
  box: { gap: spacing.spacing_10, padding: spacing.spacing_20, borderRadius: rounded.radius_05 },
})
