import { FlatList, StyleSheet, View } from 'react-native'
import { useAllExchanges, type ExchangeRecord } from '@/core/exchanges/exchanges'
import { openWeb } from '@/core/links/openWeb'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { phoneWide } from '@/ui/shared/phoneWide'
import { ExchangesAwaited } from '../shared/ExchangesAwaited'
import { signUpPageOf } from '../shared/signUp'
import { CashbackTag } from './CashbackTag'

/** What each exchange pays back to those who sign up through the service. */
export function ExchangeAlliance() {
  const { exchanges } = useAllExchanges()
  useLogEnterPage('Exchange Alliance')
  return (
    <FlatList
      data={exchanges}
      keyExtractor={({ name }) => name}
      renderItem={({ item }) => <ExchangeAllianceItem exchange={item} />}
      ListEmptyComponent={ExchangesAwaited}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    />
  )
}

function ExchangeAllianceItem({ exchange }: { exchange: ExchangeRecord }) {
  const { colors, typography } = useAppTheme()
  const { name } = exchange
  const page = signUpPageOf(exchange)
  const look = [styles.card, { borderColor: colors.Gray06 }]
  const open = () => {
    sendEvent('alliance_item_pressed', { name })
    void openWeb(page)
  }
  const content = (
    <>
      <ExchangeTag
        exchange={name}
        iconStyle={styles.icon}
        textStyle={typography.bodyMedium2_Bold}
      />
      <View style={styles.end}>
        <CashbackTag exchange={exchange} />
        {page && <Icon name="caret-right" size={12} color={colors.Gray03} />}
      </View>
    </>
  )
  if (!page) return <View style={look}>{content}</View>
  return (
    <Pressable role="link" focusInside underlayColor={colors.Gray07} onPress={open} style={look}>
      {content}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  list: { ...phoneWide, gap: spacing.spacing_10, padding: spacing.spacing_20 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing_10,
    minHeight: 60,
    padding: spacing.spacing_15,
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
  icon: { width: 24, height: 24 },
  end: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    flexShrink: 1,
    gap: spacing.spacing_10,
  },
})
