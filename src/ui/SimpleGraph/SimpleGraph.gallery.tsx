import { View } from 'react-native'
import { Look } from '../gallery/Look'
import { SimpleGraph } from './SimpleGraph'

const series = (...values: (number | undefined)[]) =>
  values.map((value, timestamp) => ({ timestamp, value }))

const rising = series(-4, -2, -3, 1, 2, 1.5, 4, 6, 5, 9)
const falling = series(8, 9, 6, 7, 3, undefined, 2, -1, -3)
const size = { width: 60, height: 40 }
const row = { flexDirection: 'row', gap: 20 } as const

export const Gallery = () => (
  <>
    <Look name="ending above, below and at 0">
      <View style={row}>
        <SimpleGraph {...size} graphData={rising} />
        <SimpleGraph {...size} graphData={falling} />
        <SimpleGraph {...size} graphData={series(3, 5, -2, 0)} />
      </View>
    </Look>
    <Look name="one value, equal values, loading, none">
      <View style={row}>
        <SimpleGraph {...size} graphData={series(3)} />
        <SimpleGraph {...size} graphData={series(-2, -2, -2)} />
        <SimpleGraph {...size} graphData={[]} isLoading />
        <SimpleGraph {...size} graphData={series(undefined)} />
      </View>
    </Look>
    <Look name="as on a card; a colour of its own">
      <View style={row}>
        <SimpleGraph graphData={rising} width={30} height={24} pathWidth={0.76} />
        <SimpleGraph {...size} graphData={rising} customColor="#2682CB" />
      </View>
    </Look>
  </>
)
