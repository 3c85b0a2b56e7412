import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage, textsOf } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { LiText } from '@/ui/LiText/LiText'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelCollapsibleIp } from '@/ui/ZelCollapsibleIp/ZelCollapsibleIp'
import { useApiCheck } from './ApiCheckContext'
import { ResultHead } from './ResultHead'

const text = textsOf('ApiList.ApiCheck.success.pro.ip.order.permission.update')

/** The key is connected. What it still lacks at the exchange is told here. */
export function ApiCheckSuccess() {
  const { keyCheckedRes } = useApiCheck()
  const lacksIp = keyCheckedRes?.pro_ip_set === false
  const lacksPermission = keyCheckedRes?.has_order_permission === false
  return (
    <>
      <ResultHead isGood text={getMessage('ApiList.ApiCheck.success.title')} />
      {lacksPermission && !lacksIp ? (
        <PermissionOnly />
      ) : (
        <Addresses lacksIp={lacksIp} lacksPermission={lacksPermission} />
      )}
    </>
  )
}

function PermissionOnly() {
  const { openExchangePage, sendToProfileMine, isLeaving } = useApiCheck()
  return (
    <>
      <TagStyleText font="bodyMedium2" color="Gray02" style={styles.centred}>
        {getMessage('ApiList.ApiCheck.success.pro.order.permission.update.desc')}
      </TagStyleText>
      {openExchangePage && (
        <TextLink
          text={getMessage('ApiList.ApiCheck.success.order.permission.update.text')}
          icon="arrow-square-out"
          onPress={openExchangePage}
        />
      )}
      <ZelButton
        type="primary"
        text={getMessage('ApiList.ApiCheck.success.go.my.portfolio.text')}
        isLoading={isLeaving}
        onPress={sendToProfileMine}
        containerStyle={styles.wide}
      />
    </>
  )
}

function Addresses({ lacksIp, lacksPermission }: { lacksIp: boolean; lacksPermission: boolean }) {
  const { colors } = useAppTheme()
  const { exchange, openExchangePage, openGuideImage, sendToProfileMine, isLeaving } = useApiCheck()
  const [isShown, setIsShown] = useState(false)

  const pressArrow = () => {
    sendEvent('api_check_success__arrow_pressed')
    setIsShown(!isShown)
  }
  const title = lacksPermission
    ? getMessage('ApiList.ApiCheck.success.pro.ip.order.permission.update.text')
    : getMessage('ApiList.ApiCheck.success.pro.ip.register.text', {
        exchange: exchange?.display_name ?? '',
      })

  return (
    <>
      <Text color="Primary_Shade" style={styles.centred}>
        {getMessage('ApiList.ApiCheck.success.subTitle')}
      </Text>
      {lacksIp && !lacksPermission && (
        <Text color="Gray02" style={styles.centred}>
          {getMessage('ApiList.ApiCheck.success.pro.ip.update.desc')}
        </Text>
      )}
      {lacksIp && lacksPermission && <BothGaps />}
      {openGuideImage && (
        <TextLink
          text={getMessage('ApiList.ApiCheck.success.guide.example.text')}
          color="Gray02"
          onPress={openGuideImage}
          style={styles.example}
        />
      )}
      {lacksIp && exchange?.ip ? (
        <ZelCollapsibleIp
          exchangeName={exchange.name}
          ip={exchange.ip}
          isPro
          isShown={isShown}
          onPressArrow={pressArrow}
          onCopyIps={() => sendEvent('api_check_success__pro_ip_copied')}
          containerStyle={styles.wide}
        />
      ) : null}
      {lacksIp && openExchangePage && (
        <ZelButton
          type="primary"
          text={title}
          rightIcon={<Icon name="arrow-square-out" size={12} color={colors.White} />}
          onPress={openExchangePage}
          containerStyle={styles.wide}
        />
      )}
      <TextLink
        text={getMessage('ApiList.ApiCheck.success.go.my.portfolio.text')}
        isLoading={isLeaving}
        onPress={sendToProfileMine}
      />
    </>
  )
}

function BothGaps() {
  return (
    <View style={styles.lines}>
      <Text color="Gray02">{text('desc1')}</Text>
      <LiText text={text('desc2')} color="Gray02" />
      <LiText text={text('desc3')} color="Gray02" />
    </View>
  )
}

const styles = StyleSheet.create({
  wide: { alignSelf: 'stretch' },
  centred: { textAlign: 'center' },
  example: { alignSelf: 'flex-end' },
  lines: { alignSelf: 'stretch', gap: spacing.spacing_05 },
})
