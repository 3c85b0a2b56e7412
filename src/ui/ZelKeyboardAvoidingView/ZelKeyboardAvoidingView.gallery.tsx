import { View } from 'react-native'
import { Look } from '../gallery/Look'
import { Text } from '../Text/Text'
import { ZelTextInput } from '../ZelTextInput/ZelTextInput'
import { ZelKeyboardAvoidingView } from './ZelKeyboardAvoidingView'

export const Gallery = () => (
  <Look name="the field rises above a phone's keyboard">
    <View style={{ height: 640 }}>
      <ZelKeyboardAvoidingView>
        <Text style={{ flex: 1 }}>What would you like to tell us?</Text>
        <ZelTextInput placeholder="Message" />
      </ZelKeyboardAvoidingView>
    </View>
  </Look>
)
