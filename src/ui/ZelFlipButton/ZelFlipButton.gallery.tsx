import { useState, type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { addToLog } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Icon } from '../Icon/Icon'
import { ZelFlipButton } from './ZelFlipButton'

function Flip(props: Partial<ComponentProps<typeof ZelFlipButton>>) {
  const [isActive, setIsActive] = useState(props.isActive ?? false)
  const flip = (next: boolean) => {
    addToLog('onPress', next)
    setIsActive(next)
  }
  return <ZelFlipButton defaultText="Following" {...props} isActive={isActive} onPress={flip} />
}

export const Gallery = () => (
  <>
    <Look name="inactive, active">
      <View style={styles.row}>
        <Flip />
        <Flip isActive />
      </View>
    </Look>
    <Look name="own text while active, icon">
      <View style={styles.row}>
        <Flip activeText="Only following" icon={<Icon name="star" size={14} />} />
      </View>
    </Look>
    <Look name="loading: takes no presses">
      <View style={styles.row}>
        <Flip isLoading />
        <Flip isLoading isActive icon={<Icon name="user" size={12} />} />
      </View>
    </Look>
  </>
)

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 } })
