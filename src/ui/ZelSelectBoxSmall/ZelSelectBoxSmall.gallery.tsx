import { useState, type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { addToLog, logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Icon } from '../Icon/Icon'
import { ZelSelectBoxSmall, type SelectBoxOption } from './ZelSelectBoxSmall'

const PERIODS = ['7 Days', '30 Days', 'All'].map((title, id) => ({ id, title }))
const SERIES = ['수익률', '손익', '일별 보정 수익률'].map((title, id) => ({ id, title }))
const CURRENCIES = (
  'USD KRW EUR JPY CNY GBP BTC ETH AUD BRL CAD CHF CZK DKK HKD HUF IDR INR MXN MYR NOK NZD PHP PLN ' +
  'RUB SEK SGD THB TRY TWD VND ZAR'
)
  .split(' ')
  .map(title => ({ id: title, title }))

type Props = Omit<ComponentProps<typeof ZelSelectBoxSmall>, 'boxCase' | 'onSelect' | 'options'>

function Menu({ options, ...props }: Props & { options: SelectBoxOption[] }) {
  const [chosen, setChosen] = useState(props.selectedOption ?? options[0]?.title)
  const select = (option: SelectBoxOption) => {
    addToLog('onSelect', option)
    setChosen(option.title)
  }
  return (
    <ZelSelectBoxSmall {...props} options={options} selectedOption={chosen} onSelect={select} />
  )
}

const sheet = { boxCase: 'bottomSheet', onSelect: logged('onSelect') } as const

export const Gallery = () => (
  <>
    <Look name="menu: as wide as the widest option">
      <View style={styles.row}>
        <Menu options={PERIODS} />
        <Menu options={SERIES} />
      </View>
    </Look>
    <Look name="clear, more options than fit">
      <View style={styles.row}>
        <Menu mode="clear" options={PERIODS} />
        <Menu options={CURRENCIES} selectedOption="SGD" />
      </View>
    </Look>
    <Look name="own icon; disabled; without options">
      <View style={styles.row}>
        <Menu options={PERIODS} icon={<Icon name="calendar" size={14} />} />
        <Menu options={PERIODS} disable />
        <Menu options={[]} selectedOption="None" />
      </View>
    </Look>
    <Look name="bottomSheet: only reports the press; disabled">
      <View style={styles.row}>
        <ZelSelectBoxSmall {...sheet} selectedOption="All Exchanges" />
        <ZelSelectBoxSmall {...sheet} selectedOption="24 Hours" disable />
      </View>
    </Look>
    <View style={styles.low}>
      <Look name="at the lower right: opens upwards">
        <View style={styles.right}>
          <Menu options={CURRENCIES} />
        </View>
      </Look>
    </View>
  </>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  low: { marginTop: 300 },
  right: { alignItems: 'flex-end' },
})
