import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { shortAddress } from '@/core/display/utilities'
import type { UserApiKeyRecord } from '@/core/exchanges/apiKeys'
import { useExchange } from '@/core/exchanges/exchanges'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { AnimatedProgress } from '@/ui/AnimatedProgress/AnimatedProgress'
import { CheckIcon } from '@/ui/CheckIcon/CheckIcon'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { ExchangeLogo } from '@/ui/ExchangeLogo/ExchangeLogo'
import { Icon } from '@/ui/Icon/Icon'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { SheetList } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { useQueryGetApiKeys } from '../queries/apiKeys'

type Props = {
  sheet: Sheet
  /** Whose keys there are to choose from. */
  userId: string
  /** Gets the key, or nothing for all of them. */
  onSelect: (key?: UserApiKeyRecord) => void
}

/** Narrows a screen to one exchange key of a user. */
export function ApiKeyModal({ sheet, userId, onSelect }: Props) {
  const [chosenId, setChosenId] = useState('')
  const choose = (key?: UserApiKeyRecord) => {
    const id = key?.id ?? ''
    if (id === chosenId) return
    setChosenId(id)
    onSelect(key)
    sheet.close()
  }
  return (
    <ZelBottomSheetModal sheet={sheet} name="Api Filter" snapPoints={['60%', '95%']}>
      <Keys userId={userId} chosenId={chosenId} onChoose={choose} />
    </ZelBottomSheetModal>
  )
}

type KeysProps = {
  userId: string
  chosenId: string
  onChoose: (key?: UserApiKeyRecord) => void
}

function Keys({ userId, chosenId, onChoose }: KeysProps) {
  const load = useQueryGetApiKeys(userId)
  const { keys } = load
  return (
    <SheetList
      data={keys}
      keyExtractor={key => key.id}
      contentContainerStyle={styles.list}
      ListEmptyComponent={
        <View style={styles.rest}>
          <Loaded load={load} placeholder={<Loading isLoading size={50} />}>
            {() => <EmptyView text={getMessage('HistoryList.HistoryAPIModal.emptyText.title')} />}
          </Loaded>
        </View>
      }
      ListHeaderComponent={
        keys.length > 0 ? (
          <>
            <Text role="heading" aria-level={2} font="bodyTitle" style={styles.title}>
              {getMessage('HistoryList.HistoryAPIModal.header.title')}
            </Text>
            <Row isSelected={chosenId === ''} onPress={() => onChoose()}>
              <Icon name="key" size={20} />
              <Text font="bodyMedium1" style={styles.name}>
                {getMessage('HistoryList.HistoryAPIModal.header.apiAll.button.title')}
              </Text>
            </Row>
          </>
        ) : null
      }
      renderItem={({ item }) => (
        <ApiKeyModalItem
          keys={item}
          isSelected={item.id === chosenId}
          onPress={() => onChoose(item)}
        />
      )}
    />
  )
}

type RowProps = { isSelected: boolean; onPress: () => void; children: ReactNode }

function Row({ isSelected, onPress, children }: RowProps) {
  const { colors } = useAppTheme()
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      focusInside
      underlayColor={colors.Gray08}
      onPress={onPress}
      style={styles.row}
    >
      {children}
      <CheckIcon isSelected={isSelected} disabledColor="transparent" />
    </Pressable>
  )
}

type ItemProps = Omit<RowProps, 'children'> & { keys: UserApiKeyRecord }

export function ApiKeyModalItem({ keys: key, ...row }: ItemProps) {
  const { currency } = useCurrency()
  const exchange = useExchange(key.exchange)
  return (
    <Row {...row}>
      <ExchangeLogo exchange={key.exchange} iconStyle={styles.logo} alt="" />
      <View style={styles.name}>
        <Text font="bodyMedium1">{exchange?.display_name}</Text>
        <Text font="caption1" color="Gray03">
          {shortAddress(key.name)}
        </Text>
        {key.is_copybot && (
          <Badge text={getMessage('HistoryList.HistoryAPIModalItem.copybot.status.working')} />
        )}
        {key.is_leader && (
          <Badge text={getMessage('HistoryList.HistoryAPIModalItem.copyLeader.status.working')} />
        )}
      </View>
      <Text style={styles.balance}>
        {key.latest_balance === undefined ? '-' : displayBalance(currency, key.latest_balance)}
      </Text>
    </Row>
  )
}

function Badge({ text }: { text: string }) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.badge}>
      <AnimatedProgress color={colors.Blue} backgroundColor={colors.Blue_Shade} />
      <Text font="caption1" color="Blue_Shade">
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.spacing_20, paddingBottom: spacing.spacing_50 },
  title: { fontWeight: '700', textAlign: 'center', paddingBottom: spacing.spacing_10 },
  rest: { minHeight: 260, justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_15,
  },
  logo: { width: 20, height: 20, marginRight: 0 },
  name: { flex: 1 },
  badge: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10, paddingLeft: 5 },
  balance: { fontVariant: ['tabular-nums'] },
})
