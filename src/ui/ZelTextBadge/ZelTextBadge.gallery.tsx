import { View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { Icon } from '../Icon/Icon'
import { ZelTextBadge } from './ZelTextBadge'

export function Gallery() {
  const { colors } = useAppTheme()
  const row = { flexDirection: 'row', gap: 8, alignItems: 'center' } as const
  const green = { backgroundColor: colors.Primary_Tint01 }
  const greenText = { color: colors.Primary_Shade }
  return (
    <>
      <Look name="coloured by the caller">
        <View style={row}>
          <ZelTextBadge text="Live" containerStyle={green} textStyle={greenText} />
          <ZelTextBadge text="진행 중" containerStyle={green} textStyle={greenText} />
          <ZelTextBadge
            text="Ended"
            containerStyle={{ backgroundColor: colors.Gray07 }}
            textStyle={{ color: colors.Gray02 }}
          />
        </View>
      </Look>
      <Look name="leftIcon, rightIcon">
        <View style={row}>
          <ZelTextBadge
            text="Copy available"
            containerStyle={[green, row, { gap: 3 }]}
            textStyle={greenText}
            leftIcon={<Icon name="copy" size={10} color={colors.Primary_Shade} />}
          />
          <ZelTextBadge
            text="20% off"
            containerStyle={[row, { gap: 3, backgroundColor: colors.Red_Tint01 }]}
            textStyle={{ color: colors.Red_Shade }}
            rightIcon={<Icon name="arrow-down" size={10} color={colors.Red_Shade} />}
          />
        </View>
      </Look>
      <Look name="without colours">
        <View style={row}>
          <ZelTextBadge text="Soon" />
        </View>
      </Look>
    </>
  )
}
