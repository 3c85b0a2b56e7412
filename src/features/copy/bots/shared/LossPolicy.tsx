import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage, textsOf } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'
import { ZelTooltip } from '@/ui/ZelTooltip/ZelTooltip'

const text = textsOf('Copybot.Copybot.loss.policy.part')

/** That a copy which goes on makes good its losses first. Whatever explains that is opened by a press on it. */
export function LossPolicyNote() {
  const { colors } = useAppTheme()
  return (
    <View style={styles.note}>
      <Text font="bodySmall">
        {text('one')}
        <Text font="bodySmall" color="Blue_Shade" style={styles.policy}>
          {text('two')}
        </Text>
      </Text>
      <Icon name="info" size={16} color={colors.Gray03} />
      <Text font="bodySmall">{text('three')}</Text>
    </View>
  )
}

type TooltipProps = {
  id: string
  /** In US dollars. */
  loss?: number
  children: ReactNode
}

/** Explains on a press why nothing is billed before that loss has been made good. */
export function LossPolicyTooltip({ id, loss, children }: TooltipProps) {
  const { currency } = useCurrency()
  return (
    <ZelTooltip
      id={id}
      title={getMessage('Copybot.Copybot.LossRecoveryTooltip.word')}
      content={getMessage('Copybot.Copybot.LossRecoveryTooltip.word.desc', {
        value: displayBalance(currency, loss),
      })}
    >
      {children}
    </ZelTooltip>
  )
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
  },
  policy: { fontWeight: '700' },
})
