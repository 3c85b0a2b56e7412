import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { LiText } from '@/ui/LiText/LiText'
import { Text } from '@/ui/Text/Text'
import { LeadingDrawing } from '../shared/LeadingDrawing'

const family = 'CopyTrading.CopyLeadingPromotion'

/** What leading is about, for whoever has to wait for it. */
export function LeadingWaiting() {
  return (
    <>
      <View style={styles.section}>
        <Title>{getMessage(`${family}.title1`)}</Title>
        <Text font="bodyMedium1" color="Gray02">
          {getMessage(`${family}.body1`)}
        </Text>
      </View>
      <LeadingDrawing />
      <View style={styles.section}>
        <Title>{getMessage(`${family}.title2`)}</Title>
        <LiText text={getMessage(`${family}.body2`)} font="bodyMedium1" color="Gray02" />
        <LiText text={getMessage(`${family}.body3`)} font="bodyMedium1" color="Gray02" />
        <Text font="bodyMedium2_Bold" style={styles.caption}>
          {getMessage(`${family}.referral`)}
        </Text>
        <LiText text={getMessage(`${family}.body4`)} font="bodyMedium1" color="Gray02" />
      </View>
    </>
  )
}

const Title = ({ children }: { children: ReactNode }) => (
  <Text role="heading" aria-level={2} font="bodyTitle">
    {children}
  </Text>
)

const styles = StyleSheet.create({
  section: { gap: spacing.spacing_10 },
  caption: { marginTop: spacing.spacing_10 },
})
