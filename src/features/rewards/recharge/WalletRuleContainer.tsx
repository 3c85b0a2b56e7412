import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { spacing } from '@/core/theme/theme'
import { textsOf } from '@/i18n/getMessage'
import { useLanguage } from '@/i18n/language'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'

const text = textsOf('Points.PointRuleContainer')
const rules = ['serviceRule', 'refundRule', 'privacyRule', 'pointRule'] as const

/** What somebody agrees to who fills the wallet. A page opens in place of the sheet that this stands in. */
export function WalletRuleContainer() {
  const { language } = useLanguage()
  return (
    <View style={styles.rules}>
      <Text font="caption1" color="Gray03">
        {text('androidRule.desc')}
      </Text>
      <View style={styles.links}>
        {rules.map(rule => {
          const title = text(`${rule}.title`)
          const url = text(`${rule}.url`, { language })
          return (
            <TextLink
              key={rule}
              text={title}
              onPress={() => navigate(SCREEN.QorSimpleWebview, { url, title })}
            />
          )
        })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  rules: { gap: spacing.spacing_05 },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.spacing_15 },
})
