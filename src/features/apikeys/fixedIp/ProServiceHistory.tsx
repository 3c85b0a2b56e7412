/*
 * Draws one card with two independent parts. The upper part splits the user's keys through
 * fixedIpExchanges and shows a badge and a row of logos, in red while some exchange lacks the
 * addresses, in blue when none does, and not at all without such keys. The lower part lets the
 * user pick an exchange and then opens a sheet for it. The two parts share no state: the status
 * follows the keys, while the choice lives in AddressChoice.
 */
import { useState, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { serviceLinks } from '@/core/config/serviceLinks'
import { useExchange, type ExchangeRecord } from '@/core/exchanges/exchanges'
import { openIntercom } from '@/core/links/openWeb'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { textsOf } from '@/i18n/getMessage'
import { ExchangeLogo } from '@/ui/ExchangeLogo/ExchangeLogo'
import { ExchangePicker } from '@/ui/ExchangePicker/ExchangePicker'
import { Icon } from '@/ui/Icon/Icon'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { phoneWide } from '@/ui/shared/phoneWide'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { ZelSelectBoxLarge } from '@/ui/ZelSelectBoxLarge/ZelSelectBoxLarge'
import { ZelTextBadge } from '@/ui/ZelTextBadge/ZelTextBadge'
import { useMyKeys } from '../queries/myKeys'
import { ApiIPsUpdateModal } from '../shared/ApiIPsUpdateModal'
import { fixedIpExchanges } from './fixedIpExchanges'

const text = textsOf('ProService.ProServiceHistoryHeader.pro.ips')

/**
 * An empty string counts as no address, just like undefined, since Boolean('') is false. Kept
 * outside the component, so the picker is handed the same function at each render.
 */
const hasAddresses = ({ ip }: ExchangeRecord) => Boolean(ip)

/** Whether the user's exchanges let the service's fixed addresses in, and how to see to it. */
export function ProServiceHistory({ navigation }: ScreenProps<'ProServiceHistory'>) {
  const { colors } = useAppTheme()
  // An exchange can be in both lists, when one of its keys has the addresses and another lacks
  // them. That is why notSet is tested before set below, for the badge and for the status alike: a
  // SET and a NOT_SET key at one exchange give red, not blue. Both places must keep the same
  // order, or the badge and the words would disagree.
  const { set, notSet } = fixedIpExchanges(useMyKeys().keys)
  useLogEnterPage('ProService History')

  // Goes back first and then on to the list, so that this page isn't left lying beneath it.
  const update = () => {
    sendEvent('pro_service_history__pro_ip_update_pressed')
    navigation.goBack()
    navigate(SCREEN.ApiList)
  }
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={[styles.card, { backgroundColor: colors.Blue_Tint02 }]}>
        <View style={styles.title}>
          <Text role="heading" aria-level={2} font="bodyTitle">
            {text('title')}
          </Text>
          {notSet.length > 0 ? (
            <ZelTextBadge
              text={text('badge.notConnected')}
              textStyle={{ color: colors.Tag_Red }}
              containerStyle={[
                styles.badge,
                { backgroundColor: colors.Red_Tint01, borderColor: colors.Tag_Red },
              ]}
            />
          ) : set.length > 0 ? (
            <ZelTextBadge
              text={text('badge.connected')}
              textStyle={{ color: colors.Tag_Blue }}
              containerStyle={[
                styles.badge,
                { backgroundColor: colors.Blue_Tint01, borderColor: colors.Tag_Blue },
              ]}
            />
          ) : null}
        </View>
        {notSet.length > 0 ? (
          <Status exchanges={notSet} color="Tag_Red">
            {text('not.connected')}{' '}
            <Text
              font="bodySmall"
              color="Tag_Red"
              style={styles.link}
              onPress={update}
              suppressHighlighting
            >
              {text('update.title')}
            </Text>
          </Status>
        ) : set.length > 0 ? (
          <Status exchanges={set} color="Tag_Blue">
            {text('connected')}
          </Status>
        ) : null}
        <View style={styles.instructions}>
          <TagStyleText color="Gray01">{text('info.title')}</TagStyleText>
          <Text font="bodySmall" color="Gray02">
            {text('info.desc')}
            <Text
              font="bodySmall"
              color="Gray02"
              style={styles.link}
              onPress={() => openIntercom(serviceLinks.proIpGuides)}
              suppressHighlighting
            >
              {text('info.desc.button.text')}
            </Text>
          </Text>
        </View>
        <AddressChoice />
      </View>
    </ScrollView>
  )
}

type StatusProps = {
  /**
   * Names without repeats, since each one is the React key of its logo. fixedIpExchanges has
   * already dropped the doubles with a Set.
   */
  exchanges: readonly string[]
  color: 'Tag_Red' | 'Tag_Blue'
  /**
   * Put inside a Text, so that words and nested Text, such as the underlined link of the red
   * status, run on as one paragraph.
   */
  children: ReactNode
}

function Status({ exchanges, color, children }: StatusProps) {
  return (
    <View style={styles.status}>
      <View style={styles.icons}>
        {exchanges.map(exchange => (
          <ExchangeLogo key={exchange} exchange={exchange} iconStyle={styles.icon} />
        ))}
      </View>
      <Text font="bodySmall" color={color}>
        {children}
      </Text>
    </View>
  )
}

/** The addresses of an exchange, to be copied into the settings of its keys. */
function AddressChoice() {
  const { isDark, colors } = useAppTheme()
  // Two sheets follow each other: the first asks for an exchange, the second opens with the chosen
  // name as its value.
  const picker = useBottomSheetModal()
  const addresses = useBottomSheetModal<string>()
  const [name, setName] = useState('')
  // Looked up anew from the name at each render. As long as there is no record, the box shows the
  // default title and the icon of squares instead of a logo.
  const exchange = useExchange(name)

  const open = () => {
    sendEvent('pro_service_history__api_select_box_pressed')
    picker.open()
  }
  // The sheet gets the name as an argument, because the state set just before it can be read only
  // at the next render: when 'b' is chosen after 'a', name is still 'a' while this runs.
  const choose = (chosen: string) => {
    setName(chosen)
    addresses.open(chosen)
    // An empty choice is logged as 'all', while the state and the sheet get it as it is.
    sendEvent('pro_history__select_exchange', { exchange: chosen || 'all' })
  }
  return (
    <>
      <ZelSelectBoxLarge
        text={exchange?.display_name ?? text('exchange.default.title')}
        icon={
          exchange ? (
            <ExchangeLogo exchange={name} iconStyle={styles.chosen} />
          ) : (
            <Icon name="squares-four" color={colors.Gray02} />
          )
        }
        onSelect={open}
        containerStyle={[styles.box, { backgroundColor: isDark ? colors.Container : colors.White }]}
      />
      <ExchangePicker sheet={picker} onSelect={choose} filterFunc={hasAddresses} />
      <ApiIPsUpdateModal sheet={addresses} />
    </>
  )
}

/**
 * The logos in icons are parted by the gap alone, as icon sets their marginRight to 0.
 */
const styles = StyleSheet.create({
  page: { ...phoneWide, padding: spacing.spacing_20 },
  card: { gap: spacing.spacing_15, padding: spacing.spacing_20, borderRadius: rounded.radius_10 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  badge: { borderWidth: 1 },
  status: { gap: spacing.spacing_05 },
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.spacing_05 },
  icon: { width: 16, height: 16, marginRight: 0 },
  link: { textDecorationLine: 'underline' },
  instructions: { gap: spacing.spacing_05 },
  chosen: { width: 24, height: 24, marginRight: 0 },
  box: { borderWidth: 0 },
})
