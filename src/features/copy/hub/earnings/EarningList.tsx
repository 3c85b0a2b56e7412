import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'
import { spacing } from '@/core/theme/theme'
import type { EarningPeriods, EarningRecord } from '@/features/copy/shared/api/earnings'
import type { Earnings } from '@/features/copy/shared/queries/earnings'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { PageList } from '@/ui/PageList/PageList'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { EarningItem } from './EarningItem'

type Row = EarningRecord & { id?: string }
type Props = { period: EarningPeriods; shown: Earnings; emptyTextStyle?: StyleProp<TextStyle> }

/** Days or months, the latest first. */
export const EarningList = ({ period, shown, emptyTextStyle }: Props) => (
  <PageList<Row>
    load={shown}
    chosenBy={period}
    placeholder={shown.isLoading && <Placeholder />}
    empty={
      <EmptyView
        icon="note-blank"
        text={getMessage(`Earning.page.${period}.empty.text`)}
        textStyle={emptyTextStyle}
      />
    }
    idOf={({ day }) => String(day)}
    renderItem={({ item }) => <EarningItem period={period} item={item} />}
    contentContainerStyle={phoneWide}
  />
)

const Placeholder = () => (
  <View style={styles.placeholder}>
    <Shimmer width={90} height={14} />
    <Shimmer width={70} height={14} />
  </View>
)

const styles = StyleSheet.create({
  placeholder: {
    height: 51,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.spacing_20,
  },
})
