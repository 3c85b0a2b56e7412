import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Pressable } from '../platform/Pressable'
import { useArrowKeys } from '../platform/useArrowKeys'
import { Text } from '../Text/Text'
import { ZelRadio } from './ZelRadio'

const press = logged('onPress')

function Cards() {
  const { colors } = useAppTheme()
  const [chosen, setChosen] = useState('포지션 유지')
  return (
    <View ref={useArrowKeys('radio')} role="radiogroup" style={styles.cards}>
      {['포지션 유지', '포지션 종료'].map(title => (
        <Pressable
          key={title}
          role="radio"
          aria-checked={title === chosen}
          onPress={() => setChosen(title)}
          style={[styles.card, { borderColor: title === chosen ? colors.Primary : colors.Gray06 }]}
        >
          <ZelRadio isSelected={title === chosen} radioButtonSize={24} />
          <Text style={styles.text}>{title}</Text>
        </Pressable>
      ))}
    </View>
  )
}

export const Gallery = () => (
  <>
    <Look name="free, chosen">
      <View style={styles.row}>
        <ZelRadio aria-label="Keep" radioButtonSize={24} onPress={press} />
        <ZelRadio aria-label="Close" radioButtonSize={24} onPress={press} isSelected />
      </View>
    </Look>
    <Look name="other sizes">
      <View style={styles.row}>
        <ZelRadio
          aria-label="Keep"
          radioButtonSize={16}
          radioButtonBorderSize={1}
          onPress={press}
        />
        <ZelRadio aria-label="Close" radioButtonSize={40} onPress={press} isSelected />
      </View>
    </Look>
    <Look name="without onPress: the card is the radio button">
      <Cards />
    </Look>
  </>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  cards: { gap: spacing.spacing_10 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing.spacing_05,
    borderWidth: 1,
    borderRadius: rounded.radius_10,
  },
  text: { flexShrink: 1 },
})
