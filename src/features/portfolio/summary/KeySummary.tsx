/*
 * Shows one card for each summary that the query returns for the user in the route and the chosen
 * period. The period starts from the last one stored on the device, lives in state, and is stored
 * again at each choice. Setting it renders the page anew and so hands the new period to the query.
 * Loading, failure and rows are drawn independently, while the empty notice waits until the first
 * two are over.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { kvGetString, kvSetString } from '@/core/storage/store'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Loading } from '@/ui/Loading/Loading'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { phoneWide } from '@/ui/shared/phoneWide'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'
import { KeySummaryPeriod } from '../api/keySummary'
import { useKeySummaries } from '../queries/keySummary'
import { KeySummaryItem } from './KeySummaryItem'

/**
 * Under another key the earlier choice wouldn't be found, and the page would start at Monthly.
 */
const LAST_PERIOD = 'KeySummaryLastPeriod'

/**
 * The order is that of the select box. The last entry also lends its title when no option matches
 * the period.
 */
const periodNames = [
  [KeySummaryPeriod.Daily, 'daily'],
  [KeySummaryPeriod.Weekly, 'weekly'],
  [KeySummaryPeriod.Monthly, 'monthly'],
  [KeySummaryPeriod.AllTime, 'allTime'],
] as const

/**
 * Looks the stored text up among the known periods instead of trusting it, so a missing or unknown
 * one gives undefined and the caller can fall back.
 */
const storedPeriod = () => {
  const stored = kvGetString(LAST_PERIOD)
  return Object.values(KeySummaryPeriod).find(period => period === stored)
}

/** What each exchange key of a user made of its balance over a period. */
export function KeySummary({ route }: ScreenProps<'Summary'>) {
  const userId = route.params?.id ?? ''
  // Passed as a function, so that storage is read for the first render and not for each one.
  const [period, setPeriod] = useState(() => storedPeriod() ?? KeySummaryPeriod.Monthly)
  const { rows, isLoading, failure, refetch } = useKeySummaries(userId, period)
  useLogEnterPage('Summary')
  // Stands below the hooks, which React needs in the same order at every render; they therefore
  // run without a user too.
  if (!userId) return null

  const options = periodNames.map(([id, name]) => ({
    id,
    title: getMessage(`Profile.KeySummary.period.${name}`),
  }))
  // Stores the id itself, since storedPeriod compares with the values of the enum and not with the
  // names.
  const choose = (id: KeySummaryPeriod) => {
    sendEvent('summary__change_type', { item: id })
    setPeriod(id)
    kvSetString(LAST_PERIOD, id)
  }

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={false} onRefresh={() => void refetch()} />}
      contentContainerStyle={styles.content}
    >
      <View style={styles.choice}>
        <ZelSelectBoxSmall
          selectedOption={(options.find(({ id }) => id === period) ?? options.at(-1))?.title}
          options={options}
          onSelect={({ id }) => choose(id)}
        />
      </View>
      {isLoading && <Loading isLoading size={50} />}
      {failure && <LoadFailed failure={failure} onTryAgain={refetch} />}
      {rows?.map((item, index) => (
        <KeySummaryItem key={index} item={item} />
      ))}
      {!isLoading && !failure && rows?.length === 0 && (
        <EmptyView text={getMessage('Profile.KeySummary.summary.empty.title')} />
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: {
    ...phoneWide,
    flexGrow: 1,
    gap: spacing.spacing_15,
    padding: spacing.spacing_20,
  },
  choice: { alignItems: 'flex-start' },
})
