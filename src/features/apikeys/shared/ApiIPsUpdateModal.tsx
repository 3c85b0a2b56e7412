import { StyleSheet, View } from 'react-native'
import { useExchange } from '@/core/exchanges/exchanges'
import { copyText } from '@/core/feedback/copyText'
import { openPage } from '@/core/links/openPage'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

// Its page takes one address at a time.
const ONE_BY_ONE = 'bithumb'

function copy(addresses: string) {
  sendEvent('api_ip_update__ip_copied')
  void copyText(addresses, {
    text: getMessage('ApiList.ApiEditor.copyIpAddress.notification.desc'),
    position: 'top',
  })
}

/** The service's fixed addresses, which an exchange has to let in with a key. Opened with the exchange's name. */
export const ApiIPsUpdateModal = ({ sheet }: { sheet: Sheet<string> }) => (
  <ZelBottomSheetModal
    sheet={sheet}
    name="Api IPs Update Modal"
    title={getMessage('ApiList.ApiIPsUpdateModal.pro.title')}
    isBarVisible
    contentStyle={styles.content}
  >
    {exchange => <Addresses exchangeName={exchange} />}
  </ZelBottomSheetModal>
)

function Addresses({ exchangeName }: { exchangeName: string }) {
  const exchange = useExchange(exchangeName)
  const name = exchange?.display_name ?? ''
  const page = exchange?.guide?.register_link
  const label = getMessage('ApiList.ApiIPsUpdateModal.copy.button.text')
  const ip = exchange?.ip ?? ''

  const openExchange = () => {
    sendEvent('api_ip_update__register_link_pressed', { exchange: name })
    if (page) void openPage(page, false)
  }
  return (
    <>
      <Text color="Gray02">{getMessage('ApiList.ApiIPsUpdateModal.pro.desc')}</Text>
      {exchangeName === ONE_BY_ONE ? (
        ip
          .split(',')
          .filter(Boolean)
          .map((address, at) => (
            <View key={at} style={styles.row}>
              <Address text={address} />
              <ZelButton
                type="border"
                heightSize="small"
                text={label}
                aria-label={`${label} ${address}`}
                onPress={() => copy(address)}
              />
            </View>
          ))
      ) : (
        <>
          <Address text={ip} />
          <ZelButton
            type="fill"
            text={label}
            disabled={!ip}
            onPress={ip ? () => copy(ip) : undefined}
          />
        </>
      )}
      {page && (
        <TextLink
          text={getMessage('ApiList.ApiIPsUpdateModal.pro.update.button.text', { exchange: name })}
          color="Gray01"
          onPress={openExchange}
          style={styles.link}
        />
      )}
    </>
  )
}

function Address({ text }: { text: string }) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.box, { backgroundColor: colors.Gray08 }]}>
      {/* A line may end behind a comma: half an address at its end would read as a whole one. */}
      <Text>{text.replaceAll(',', ',\u200b')}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { padding: spacing.spacing_20, paddingTop: 0, gap: spacing.spacing_15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  box: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 44,
    justifyContent: 'center',
    padding: spacing.spacing_10,
    borderRadius: rounded.radius_05,
  },
  link: { alignSelf: 'center' },
})
