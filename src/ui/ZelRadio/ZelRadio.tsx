import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Loading } from '../Loading/Loading'
import { ToggleArea } from '../shared/ToggleArea'

type Props = {
  isSelected?: boolean
  /** A choice is being saved: no press, and the chosen mark shows it. */
  isLoading?: boolean
  /** Without it the mark only shows its state: for a row that is the radio button as a whole. */
  onPress?: () => void
  radioButtonSize: number
  radioButtonBorderSize?: number
  /** What is chosen with it, for a screen reader. */
  'aria-label'?: string
}

const DOT = 0.4

export function ZelRadio({
  isSelected = false,
  isLoading = false,
  onPress,
  radioButtonSize,
  radioButtonBorderSize = 2,
  'aria-label': label,
}: Props) {
  const { colors } = useAppTheme()
  const [isPressed, setIsPressed] = useState(false)
  const side = radioButtonSize + 2 * spacing.spacing_10
  const ground = isPressed ? colors.Gray07 : colors.Background
  const disc = isSelected
    ? { backgroundColor: isPressed ? colors.Primary_Shade : colors.Primary }
    : {
        backgroundColor: ground,
        borderWidth: radioButtonBorderSize,
        borderColor: isLoading ? colors.Gray06 : colors.Gray03,
      }

  return (
    <ToggleArea
      role="radio"
      isOn={isSelected}
      aria-label={label}
      disabled={isLoading}
      aria-busy={isLoading && isSelected}
      onPress={onPress}
      onPressedChange={setIsPressed}
      style={[
        styles.area,
        { width: side, height: side },
        isPressed && { backgroundColor: colors.Gray07 },
      ]}
    >
      {isLoading && isSelected ? (
        <Loading isLoading size={radioButtonSize} />
      ) : (
        <View style={[styles.disc, { width: radioButtonSize, height: radioButtonSize }, disc]}>
          <View
            style={[
              styles.dot,
              {
                width: radioButtonSize * DOT,
                height: radioButtonSize * DOT,
                backgroundColor: ground,
              },
            ]}
          />
        </View>
      )}
    </ToggleArea>
  )
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', borderRadius: rounded.radius_full },
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: rounded.radius_full },
  dot: { borderRadius: rounded.radius_full },
})
