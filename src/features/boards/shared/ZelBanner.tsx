import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { environment } from '@/core/config/environment'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { HorizontalGradient } from '@/ui/shared/HorizontalGradient'
import { Text } from '@/ui/Text/Text'

type Props = {
  /** Some banners have a golden look. */
  id?: string
  icon?: ReactNode
  title?: string
  titleLines?: number
  subTitle?: string
  subTitleView?: ReactNode
  containerStyle?: StyleProp<ViewStyle>
  onPress?: () => void
  /** Opens the list of leagues, by a button of its own. */
  openModal?: () => void
}

const GOLD = ['#F1CE8E', '#FEEDC0'] as const
const ON_GOLD = '#242424'
/** The row that a board begins with. */
export function ZelBanner({
  id = '',
  icon,
  title,
  titleLines = 2,
  subTitle,
  subTitleView,
  containerStyle,
  onPress,
  openModal,
}: Props) {
  const theme = useAppTheme()
  const { colors } = theme
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const isGolden = environment.highlightedBannerIds.includes(id)
  const onGold = isGolden && { color: ON_GOLD }

  const content = (
    <>
      {icon}
      <View style={styles.texts}>
        <Text font="bodyMedium2_Bold" numberOfLines={titleLines} style={onGold}>
          {title}
        </Text>
        {subTitle ? (
          <Text font="caption2" color="Gray02" numberOfLines={2} style={onGold}>
            {subTitle}
          </Text>
        ) : null}
        {subTitleView}
      </View>
    </>
  )

  return (
    <View style={[styles.row, containerStyle, isGolden && styles.golden]}>
      {isGolden && <HorizontalGradient colors={GOLD} style={StyleSheet.absoluteFill} />}
      {onPress ? (
        <Pressable focusInside role="link" onPress={onPress} style={styles.content}>
          {content}
        </Pressable>
      ) : (
        <View style={styles.content}>{content}</View>
      )}
      {openModal && (
        <Pressable
          hitSlop={5}
          aria-label={getMessage('Leaderboard.league.allLeague')}
          underlayColor={colors.Gray07}
          onPress={openModal}
          style={styles.list}
        >
          <Icon name="list" size={16} />
        </Pressable>
      )}
    </View>
  )
}

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
    golden: { overflow: 'hidden' },
    content: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing_10,
    },
    texts: { flex: 1, gap: spacing.spacing_03 },
    list: {
      width: 36,
      height: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: rounded.radius_full,
      backgroundColor: colors.Gray09,
      boxShadow: '0 1px 4px #00000026',
    },
  })
