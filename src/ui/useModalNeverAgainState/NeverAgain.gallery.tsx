import { View } from 'react-native'
import { Look } from '../gallery/Look'
import { Text } from '../Text/Text'
import { ZelButton } from '../ZelButton/ZelButton'
import { PopUpKind, useModalNeverAgainState } from './useModalNeverAgainState'

export const Gallery = () => (
  <>
    <Look name="switch prompts off">
      <Prompts canSwitchOff />
    </Look>
    <Look name="another reader">
      <Prompts />
    </Look>
  </>
)

function Prompts({ canSwitchOff = false }) {
  const { handleNeverAgain, ...records } = useModalNeverAgainState()
  return Object.entries(PopUpKind).map(([name, kind], at) => {
    const record = Object.values(records)[at]!
    return (
      <View key={kind} style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
        <Text size="small" style={{ flex: 1 }}>
          {name}: {record.neverAgainState ? 'off' : 'on'}, period {record.type}
        </Text>
        {canSwitchOff && (
          <ZelButton
            type="border"
            heightSize="small"
            widthSize="content"
            text="Off"
            aria-label={`Off: ${name}`}
            onPress={() => handleNeverAgain(kind, record)}
          />
        )}
      </View>
    )
  })
}
