import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelCheckBox } from '@/ui/ZelCheckBox/ZelCheckBox'
import { ZelCollapsibleIp } from '@/ui/ZelCollapsibleIp/ZelCollapsibleIp'
import { ZelPro } from '@/ui/ZelPro/ZelPro'

type Props = {
  exchange: ExchangeRecord
  isCheckedIp: boolean
  setIsCheckedIp: (isChecked: boolean) => void
}

/** The addresses that the exchange has to let in with the key, and the user's word that it does. */
export function ApiCreateIpAddress({ exchange, isCheckedIp, setIsCheckedIp }: Props) {
  const [isShown, setIsShown] = useState(false)
  const name = exchange.display_name

  const pressArrow = () => {
    sendEvent('api_create__arrow_pressed')
    setIsShown(!isShown)
  }
  const confirm = () => {
    sendEvent('api_create__check_box_pressed')
    setIsCheckedIp(!isCheckedIp)
  }
  return (
    <View style={styles.block}>
      <View style={styles.title}>
        <Text font="bodyMedium1_Bold">
          {getMessage('ApiList.ApiEditor.copyIpAddress.pro.title')}
        </Text>
        <ZelPro />
      </View>
      <Text color="Gray02">{getMessage('ApiList.ApiEditor.copyIpAddress.pro.desc', { name })}</Text>
      <ZelCollapsibleIp
        exchangeName={exchange.name}
        ip={exchange.ip}
        isPro
        isShown={isShown}
        onPressArrow={pressArrow}
        onCopyIps={() => sendEvent('api_create__ip_copied')}
      />
      <Pressable role="checkbox" aria-checked={isCheckedIp} onPress={confirm} style={styles.row}>
        <ZelCheckBox isChecked={isCheckedIp} />
        <Text style={styles.text}>
          {getMessage('ApiList.ApiEditor.ipAddress.check.pro.text', { name })}
        </Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: spacing.spacing_10 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10, minHeight: 44 },
  text: { flex: 1 },
})
