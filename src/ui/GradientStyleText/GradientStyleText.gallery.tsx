import { use } from 'react'
import { View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { cardFonts } from '../shared/cardFonts'
import { GradientStyleText } from './GradientStyleText'

const CARDS = [
  { background: '#10231F', family: 'snsDefault' },
  { background: '#EEF3F6', family: 'snsSecond' },
]
const VALUES = [
  ['Plus', '+1,234.56%'],
  ['', '0.00%'],
  ['Minus', '-38.20%'],
]
const SIZES = ['display1', 'display2', 'headline', 'bodySmall', 'caption1', 'snsMainNumber']

export function Gallery() {
  use(cardFonts)
  const { colors, typography } = useAppTheme()
  const text = [typography.bodyMedium2, { color: colors.Gray01 }]
  return (
    <>
      {CARDS.map(({ background, family }) => (
        <Look key={family} name={`${family}, Plus and Minus`}>
          <View style={{ backgroundColor: background, borderRadius: 10, padding: 5 }}>
            {VALUES.map(([sign, value]) => (
              <GradientStyleText key={sign} style={{ textAlign: 'center' }}>
                {`<gradient color=${family}${sign} size=snsMainNumber>${value}</gradient>`}
              </GradientStyleText>
            ))}
          </View>
        </Look>
      ))}
      <Look name="sizes, in mid-sentence">
        {SIZES.map(size => (
          <GradientStyleText key={size} textStyle={text}>
            {`Profit <gradient color=snsSecondPlus size=${size}>+12.5%</gradient> (${size})`}
          </GradientStyleText>
        ))}
      </Look>
      <Look name="shouldTruncate, on one line">
        <View style={{ width: 160 }}>
          <GradientStyleText shouldTruncate numberOfLine={1}>
            {'<gradient color=snsSecondMinus size=snsMainNumber>-1,234,567,890</gradient>'}
          </GradientStyleText>
        </View>
      </Look>
      <Look name="without a colour; without an element">
        <GradientStyleText textStyle={text} gradientTextStyle={{ color: colors.Gray01 }}>
          {'Plain <gradient size=headline>headline</gradient>'}
        </GradientStyleText>
        <GradientStyleText textStyle={text}>{'수익률이 표시되지 않습니다'}</GradientStyleText>
      </Look>
    </>
  )
}
