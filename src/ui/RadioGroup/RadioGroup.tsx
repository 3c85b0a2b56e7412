import { createContext, use, useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useArrowKeys } from '../platform/useArrowKeys'
import { Text } from '../Text/Text'
import { ZelRadio } from '../ZelRadio/ZelRadio'

type Id = string | number

type Look = {
  radioButtonContainerStyle: StyleProp<ViewStyle>
  radioButtonTextStyle: StyleProp<TextStyle>
  radioButtonSize: number
  radioButtonBorderSize: number
}

type Context = Look & {
  selectedOptionId?: Id | null
  isLoading: boolean
  onRadioButtonPress: (id: Id) => void
}

type Props = Partial<Look> & {
  /** Chosen at first; later changes don't move the choice. */
  defaultOptionId?: Id
  /** Where it is given, it rules, and null chooses none: for a choice that only holds once it has been saved. */
  selectedOptionId?: Id | null
  /** The choice is being saved, and the group takes no press. */
  isLoading?: boolean
  handleRadioButtonsOnPress: (id: Id) => void
  children: ReactNode
  'aria-label'?: string
}

export const RadioGroupContext = createContext<Context | undefined>(undefined)

/** A list of options of which one is chosen. It remembers the choice itself unless it is given. */
export function RadioGroup({
  defaultOptionId,
  selectedOptionId: given,
  isLoading = false,
  handleRadioButtonsOnPress,
  radioButtonContainerStyle = styles.row,
  radioButtonTextStyle = styles.text,
  radioButtonSize = 24,
  radioButtonBorderSize = 2,
  children,
  'aria-label': label,
}: Props) {
  const [remembered, setRemembered] = useState(defaultOptionId)
  const onRadioButtonPress = (id: Id) => {
    setRemembered(id)
    handleRadioButtonsOnPress(id)
  }
  return (
    <RadioGroupContext
      value={{
        selectedOptionId: given === undefined ? remembered : given,
        isLoading,
        radioButtonContainerStyle,
        radioButtonTextStyle,
        radioButtonSize,
        radioButtonBorderSize,
        onRadioButtonPress,
      }}
    >
      <View ref={useArrowKeys('radio')} role="radiogroup" aria-label={label}>
        {children}
      </View>
    </RadioGroupContext>
  )
}

/** An option of a `RadioGroup`. Only its mark can be pressed. */
export function RadioButtonItem({ id, text }: { id: Id; text: string }) {
  const group = use(RadioGroupContext)!
  return (
    <View style={group.radioButtonContainerStyle}>
      <Text aria-hidden style={group.radioButtonTextStyle}>
        {text}
      </Text>
      <ZelRadio
        aria-label={text}
        isSelected={group.selectedOptionId === id}
        isLoading={group.isLoading}
        onPress={() => group.onRadioButtonPress(id)}
        radioButtonSize={group.radioButtonSize}
        radioButtonBorderSize={group.radioButtonBorderSize}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    paddingHorizontal: spacing.spacing_20,
  },
  text: { flexShrink: 1, fontSize: 16 },
})
