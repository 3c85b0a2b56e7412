import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Icon } from '../Icon/Icon'
import { Text } from '../Text/Text'
import { TriangleSVG } from './TriangleSVG'
import { ZelTooltip } from './ZelTooltip'

const INFO = {
  id: 'volatility',
  title: 'Volatility',
  content:
    'How far the daily profit strays from its mean. <tag bold=true>Below 20%</tag> counts as calm.',
}
const PLACES = ['flex-start', 'center', 'flex-end'] as const

function Explained({ label, ...tooltip }: { label: string } & Partial<typeof INFO>) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.explained}>
      <Text>{label}</Text>
      <ZelTooltip {...INFO} {...tooltip} onOpen={logged('onOpen')} onClose={logged('onClose')}>
        <Icon name="info" size={16} color={colors.Gray03} />
      </ZelTooltip>
    </View>
  )
}

export function Gallery() {
  const { colors } = useAppTheme()
  const row = PLACES.map(place => (
    <View key={place} style={{ alignSelf: place }}>
      <Explained label={`Volatility ${place}`} />
    </View>
  ))
  return (
    <>
      <Look name="below an element in the upper half">{row}</Look>
      <Look name="without a title, in Korean">
        <Explained
          label="최대 낙폭"
          title=""
          content="일정 기간 동안 자산이 고점 대비 가장 크게 떨어진 폭입니다. 값이 작을수록 손실 위험을 잘 관리한 트레이더입니다."
        />
      </Look>
      <Look name="the pointer">
        <View style={styles.pointers}>
          <TriangleSVG />
          <TriangleSVG fillColor={colors.Background} borderColor={colors.Gray06} />
          <TriangleSVG fillColor={colors.Blue} borderColor={colors.Blue_Shade} />
        </View>
      </Look>
      <View style={styles.far} />
      <Look name="above an element in the lower half">{row}</Look>
    </>
  )
}

const styles = StyleSheet.create({
  explained: { flexDirection: 'row', alignItems: 'center', gap: 4, alignSelf: 'flex-start' },
  pointers: { flexDirection: 'row', gap: 16 },
  far: { height: 260 },
})
