import { useState, type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { ZelSwitch } from './ZelSwitch'

const press = logged('onPress')

function Switch(props: ComponentProps<typeof ZelSwitch>) {
  const [isActive, setIsActive] = useState(props.isActive)
  const onPress = (next: boolean) => {
    press(next)
    setIsActive(next)
  }
  return <ZelSwitch {...props} isActive={isActive} onPress={onPress} />
}

export function Gallery() {
  const { colors } = useAppTheme()
  return (
    <>
      <Look name="off, on">
        <View style={styles.row}>
          <Switch aria-label="Push messages" />
          <Switch aria-label="Night messages" isActive />
        </View>
      </Look>
      <Look name="disabled">
        <View style={styles.row}>
          <Switch aria-label="Pause" disabled />
          <Switch aria-label="Pause all" disabled isActive />
        </View>
      </Look>
      <Look name="waiting: takes no presses">
        <View style={styles.row}>
          <Switch aria-label="Offers" isLoading />
          <Switch aria-label="News" isLoading isActive />
        </View>
      </Look>
      <Look name="own colours">
        <View style={styles.row}>
          <Switch aria-label="Free" customOnColor={colors.Blue} customOffColor={colors.Red} />
          <Switch
            aria-label="Pro"
            customOnColor={colors.Blue}
            customOffColor={colors.Red}
            isActive
          />
        </View>
      </Look>
      <Look name="a screen that keeps it off">
        <ZelSwitch aria-label="Mirror mode" onPress={press} />
      </Look>
    </>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 20 } })
