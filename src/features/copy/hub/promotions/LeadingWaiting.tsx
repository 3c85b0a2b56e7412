import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { textsOf } from '@/i18n/getMessage'
import { LiText } from '@/ui/LiText/LiText'
import { Text } from '@/ui/Text/Text'
import { LeadingDrawing } from '../shared/LeadingDrawing'

const text = textsOf('CopyTrading.CopyLeadingPromotion')

/** What leading is about, for whoever has to wait for it. */
export function LeadingWaiting() {
  return (
    <>
      <View style={styles.section}>
        <Title>{text('title1')}</Title>
        <Text font="bodyMedium1" color="Gray02">
          {text('body1')}
        </Text>
      </View>
      <LeadingDrawing />
      <View style={styles.section}>
        <Title>{text('title2')}</Title>
        <LiText text={text('body2')} font="bodyMedium1" color="Gray02" />
        <LiText text={text('body3')} font="bodyMedium1" color="Gray02" />
        <Text font="bodyMedium2_Bold" style={styles.caption}>
          {text('referral')}
        </Text>
        <LiText text={text('body4')} font="bodyMedium1" color="Gray02" />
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
