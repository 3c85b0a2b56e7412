/*
 * Shows the title and text that explain the adjusted profit rate, with a tinted note below them
 * where the messages hold an extra text.
 */
import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { textsOf } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { ModalTitle } from '@/ui/ModalTitle/ModalTitle'
import { Text } from '@/ui/Text/Text'

/**
 * Binds the common start of the message keys once; the texts themselves are looked up on render.
 */
const text = textsOf('components.ExplanationModal.guides.AdjustProfitRateCalculationContainer')

export function AdjustProfitRateCalculationContainer() {
  const { colors } = useAppTheme()
  // Only some languages have more to say.
  const extra = text('extra')
  return (
    <>
      <ModalTitle title={text('title')} />
      <Text>{text('desc')}</Text>
      {extra ? (
        <View style={[styles.box, { backgroundColor: colors.Gray08 }]}>
          <Icon name="info" size={16} color={colors.Gray02} />
          <Text font="bodySmall" color="Gray02" style={styles.extra}>
            {extra}
          </Text>
        </View>
      ) : null}
    </>
  )
}

/**
 * The note's text takes the width left beside the icon, so a long one wraps there instead of
 * running out of the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: spacing.spacing_07,
    padding: spacing.spacing_15,
    borderRadius: rounded.radius_05,
  },
  extra: { flex: 1 },
})
