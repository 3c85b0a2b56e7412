import { StyleSheet, View } from 'react-native'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { openWeb } from '@/core/links/openWeb'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

type Props = {
  exchange: ExchangeRecord
  handleRegister: () => void
  isActiveRegisterButton: boolean
}

function benefitTypeOf({ name, guide }: ExchangeRecord) {
  if (!guide?.benefit) return 0
  return name === 'mexc' ? 2 : 1
}

/** The way on with the typed key, and the way to an account for who has none. */
export function ApiCreateRegister({ exchange, handleRegister, isActiveRegisterButton }: Props) {
  const { display_name: name, guide } = exchange
  const page = guide?.register_link
  const benefitType = benefitTypeOf(exchange)
  const hasBenefit = benefitType > 0 ? 1 : 0
  return (
    <View style={styles.block}>
      <ZelButton
        type="primary"
        text={getMessage('ApiList.ApiEditor.register.btn')}
        disabled={!isActiveRegisterButton}
        onPress={isActiveRegisterButton ? handleRegister : undefined}
      />
      {page && (
        <Text font="bodySmall" color="Gray02" style={styles.signUp}>
          {getMessage('ApiList.ApiEditor.register.benefit.text.prefix', { name })}
          <Text
            font="bodySmall"
            color="Primary_Shade"
            style={styles.link}
            onPress={() => void openWeb(page)}
            suppressHighlighting
          >
            {getMessage('ApiList.ApiEditor.register.benefit.text.link')}
          </Text>
          {getMessage('ApiList.ApiEditor.register.benefit.text.suffix', { benefitType })}
          <TagStyleText font="bodySmall" color="Gray02">
            {guide?.benefit}
          </TagStyleText>
          {getMessage('ApiList.ApiEditor.register.benefit.text.extraBenefit', { hasBenefit })}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: spacing.spacing_15 },
  signUp: { textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
})
