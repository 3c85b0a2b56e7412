import { useState, type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Pressable } from '../platform/Pressable'
import { Text } from '../Text/Text'
import { ZelCheckBox } from './ZelCheckBox'

const change = logged('onChange')

function Box(props: ComponentProps<typeof ZelCheckBox>) {
  const [isChecked, setIsChecked] = useState(props.isChecked)
  const onChange = (next: boolean) => {
    change(next)
    setIsChecked(next)
  }
  return <ZelCheckBox {...props} isChecked={isChecked} onChange={onChange} />
}

function Row() {
  const [isChecked, setIsChecked] = useState(false)
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChecked}
      onPress={() => setIsChecked(!isChecked)}
      style={styles.row}
    >
      <ZelCheckBox isChecked={isChecked} />
      <Text style={styles.text}>위 내용을 모두 읽고 이해했으며, 이에 동의합니다.</Text>
    </Pressable>
  )
}

export function Gallery() {
  const { colors } = useAppTheme()
  return (
    <>
      <Look name="free, checked">
        <View style={styles.row}>
          <Box aria-label="Stop loss" />
          <Box aria-label="Take profit" isChecked />
        </View>
      </Look>
      <Look name="disabled">
        <View style={styles.row}>
          <Box aria-label="Stop loss" disabled />
          <Box aria-label="Take profit" disabled isChecked />
        </View>
      </Look>
      <Look name="small, own colour, without the circle">
        <View style={styles.row}>
          <Box aria-label="Hide small balances" size={16} disabledCircle isChecked />
          <Box aria-label="Show the name" checkColor={colors.Primary} disabledCircle isChecked />
        </View>
      </Look>
      <Look name="without onChange: the row is the check box">
        <Row />
      </Look>
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flexShrink: 1 },
})
