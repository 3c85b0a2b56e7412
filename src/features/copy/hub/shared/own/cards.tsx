import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'

type RowCardProps = {
  name: string
  thumbnail?: string
  exchange: string
  onPress: () => void
  children: ReactNode
}

/** A copy bot or a leading key: who and where, and below it how it does. */
export function RowCard({ name, thumbnail, exchange, onPress, children }: RowCardProps) {
  const { typography } = useAppTheme()
  const styles = useThemeStyleSheet(createStyles)
  return (
    <Pressable role="link" activeOpacity={0.7} onPress={onPress} style={[styles.card, styles.row]}>
      <View style={styles.head}>
        <ZelThumbnail uri={thumbnail} style={styles.picture} />
        <View style={styles.names}>
          <Text font="bodyMedium1_Bold" numberOfLines={1}>
            {name}
          </Text>
          <ExchangeTag
            exchange={exchange}
            iconStyle={styles.exchange}
            textStyle={typography.caption1}
          />
        </View>
        <Icon name="caret-right" size={16} />
      </View>
      {children}
    </Pressable>
  )
}

/** Stands where a `RowCard` will be once it is loaded. */
export function RowCardPlaceholder() {
  const styles = useThemeStyleSheet(createStyles)
  return (
    <View style={[styles.card, styles.row]}>
      <View style={styles.head}>
        <Shimmer width={36} height={36} style={styles.round} />
        <Shimmer width={120} height={20} style={styles.shape} />
      </View>
      <Shimmer width="45%" height={30} style={styles.shape} />
      <Shimmer width="70%" height={18} style={styles.shape} />
    </View>
  )
}

/** Below the rows: the way to one more. */
export function AddCard({ text, onPress }: { text: string; onPress: () => void }) {
  const styles = useThemeStyleSheet(createStyles)
  return (
    <Pressable activeOpacity={0.7} onPress={onPress} style={[styles.card, styles.add]}>
      <Icon name="plus" size={16} />
      <Text font="bodyMedium2_Bold">{text}</Text>
    </Pressable>
  )
}

type NoticeCardProps = { icon: IconName; title?: string; text: string; children?: ReactNode }

/** In place of the rows: why there are none, and below that what can be done. */
export function NoticeCard({ icon, title, text, children }: NoticeCardProps) {
  const { colors } = useAppTheme()
  const styles = useThemeStyleSheet(createStyles)
  return (
    <View style={[styles.card, styles.notice]}>
      <Icon name={icon} size={40} color={colors.Gray03} />
      {title && (
        <Text weight="bold" style={styles.centred}>
          {title}
        </Text>
      )}
      <Text color="Gray02" style={styles.centred}>
        {text}
      </Text>
      {children}
    </View>
  )
}

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    card: {
      padding: spacing.spacing_15,
      borderRadius: rounded.radius_10,
      backgroundColor: colors.Card,
    },
    row: { gap: spacing.spacing_15 },
    head: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
    picture: { width: 36, height: 36 },
    round: { borderRadius: rounded.radius_full },
    shape: { borderRadius: rounded.radius_05 },
    names: { flex: 1, gap: spacing.spacing_02 },
    exchange: { width: 12, height: 12, marginRight: spacing.spacing_03 },
    add: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.spacing_05,
    },
    notice: {
      alignItems: 'center',
      gap: spacing.spacing_15,
      paddingVertical: spacing.spacing_30,
    },
    centred: { textAlign: 'center' },
  })
