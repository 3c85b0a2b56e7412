/*
 * Lists the terms for leading and the exchanges that allow it, with the figures taken from the
 * loaded specs. `Requirements` uses `Specs` twice: without specs as the placeholder and with them
 * as the content. Headings thus come from the same code in both cases, and only the parts below
 * them are exchanged when the data arrives.
 */
import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage, textsOf } from '@/i18n/getMessage'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { LiText } from '@/ui/LiText/LiText'
import { Loaded } from '@/ui/Loaded/Loaded'
import { SimplePlaceholder } from '@/ui/SimplePlaceholder/SimplePlaceholder'
import { Text } from '@/ui/Text/Text'
import type { LeaderSpecs } from '../api/leader'
import { useCacheGetLeaderSpecs } from '../queries/leading'

/**
 * Binds the common start of the message keys, so `text('title')` reads
 * `LeaderCreate.SelectKey.requirements.title`. The heading of the exchanges lies under another key
 * and goes through `getMessage`.
 */
const text = textsOf('LeaderCreate.SelectKey.requirements')

/** What the service asks of a leader, and where leading is possible. */
export const Requirements = () => (
  <Loaded load={useCacheGetLeaderSpecs()} placeholder={<Specs />}>
    {specs => <Specs specs={specs} />}
  </Loaded>
)

/** Their titles stand there before they do. */
function Specs({ specs }: { specs?: LeaderSpecs }) {
  const { colors } = useAppTheme()
  // The exchanges have three cases. Before loading, their heading stands over a placeholder; with
  // a list, each exchange gets a tag; when the loaded specs have no list, the whole block goes,
  // heading included. Exchange names serve as React keys, so the list counts on them being
  // distinct.
  return (
    <>
      <View style={styles.block}>
        <Text role="heading" aria-level={2} font="bodyTitle">
          {text('title')}
        </Text>
        {specs ? (
          <>
            <LiText text={text('desc1', { days: specs.minimum_days_to_lead })} />
            <LiText text={text('desc2', { balance: specs.minimum_balance })} />
            <LiText text={text('desc3', { value: specs.commission_percent })} />
            <LiText text={text('desc4', { days: specs.days_locked_before_lead_again })} />
          </>
        ) : (
          <SimplePlaceholder width={300} height={100} />
        )}
      </View>
      {(!specs || specs.exchanges) && (
        <View style={styles.block}>
          <Text role="heading" aria-level={2} font="bodyTitle">
            {getMessage('LeaderCreate.SelectKey.supportedExchanges.title')}
          </Text>
          {specs ? (
            <View style={styles.exchanges}>
              {specs.exchanges?.map(exchange => (
                <ExchangeTag
                  key={exchange}
                  exchange={exchange}
                  containerStyle={[styles.exchange, { backgroundColor: colors.Gray08 }]}
                />
              ))}
            </View>
          ) : (
            <SimplePlaceholder width={300} height={30} />
          )}
        </View>
      )}
    </>
  )
}

/**
 * Tags wrap onto further lines, so the number of exchanges isn't bound by the width of the screen.
 */
const styles = StyleSheet.create({
  block: { gap: spacing.spacing_07 },
  exchanges: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.spacing_07 },
  exchange: {
    paddingVertical: spacing.spacing_05,
    paddingHorizontal: spacing.spacing_10,
    borderRadius: rounded.radius_full,
  },
})
