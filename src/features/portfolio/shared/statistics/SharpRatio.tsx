/*
 * Draws a single row with the title, its guide, the ratio and a chip for the accuracy. A missing
 * or empty ratio record puts a notice in place of the ratio and drops the chip. A press on the
 * chip writes the kind of guide into the shared explainModalKind cell, so the card needs no
 * callback from its parent.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { displayPercent } from '@/core/display/numbers'
import type { ProfileAnalytics } from '@/core/profiles/profile'
import { cellStore } from '@/core/state/cells'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { explainModalKind, Kind } from '../explanation/explainModalKind'
import { GuideComponent } from '../explanation/GuideComponent'
import { AccuracyChip } from '../LevelChip'
import { StatisticsCard } from './StatisticsCard'

type Props = { sharpRatio: ProfileAnalytics['sharpe_ratio'] }

/** What a trader earned for the risk that they took. */
export const SharpRatio = memo(function SharpRatio({ sharpRatio = {} }: Props) {
  const { colors } = useAppTheme()
  // One key is enough: a record with only an accuracy shows "-" beside its chip, while {} shows
  // the notice.
  const isKnown = Object.keys(sharpRatio).length > 0
  // Compared with undefined below, so that a ratio of 0 is shown as a figure and not as "-".
  const ratio = sharpRatio.sharpe_ratio
  return (
    <StatisticsCard>
      <View style={styles.row}>
        <Text font="bodyMedium2_Bold">
          {getMessage('Profile.ProfileSharpRatioContainer.title')}
        </Text>
        <GuideComponent kind={Kind.SharpRatio} fill={colors.Gray02} />
        {isKnown ? (
          <>
            <Text style={styles.value}>{ratio === undefined ? '-' : displayPercent(ratio)}</Text>
            <Pressable
              hitSlop={10}
              activeOpacity={0.6}
              onPress={() => cellStore.set(explainModalKind, Kind.SharpRatio)}
            >
              <AccuracyChip accuracy={sharpRatio.accuracy} />
            </Pressable>
          </>
        ) : (
          <Text color="Gray02" style={styles.value}>
            {getMessage('Profile.ProfileSharpRatioContainer.empty')}
          </Text>
        )}
      </View>
    </StatisticsCard>
  )
})

/**
 * The value takes all the free width, which pushes the chip to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_07 },
  value: { flex: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
})
