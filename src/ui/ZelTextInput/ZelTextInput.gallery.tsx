import { useRef, useState, type ComponentProps } from 'react'
import { StyleSheet, View, type TextInput } from 'react-native'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { Icon } from '../Icon/Icon'
import { useBottomSheetModal } from '../shared/bottomSheets'
import { ZelBottomSheetModal } from '../ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '../ZelButton/ZelButton'
import { ZelNumberControl } from '../ZelNumberControl/ZelNumberControl'
import { ZelTextInput, type TextInputMode } from './ZelTextInput'

const change = logged('onChangeText')

function Field(props: ComponentProps<typeof ZelTextInput>) {
  const [text, setText] = useState(props.value ?? '')
  const onChangeText = (next: string) => {
    change(next)
    setText(next)
  }
  return <ZelTextInput {...props} value={text} onChangeText={onChangeText} />
}

function Password() {
  const [isSecure, setIsSecure] = useState(true)
  const turnOver = () => {
    logged('onSecure')()
    setIsSecure(!isSecure)
  }
  return (
    <ZelTextInput
      mode="secure"
      placeholder="Password"
      defaultValue="Passw0rd!"
      isSecure={isSecure}
      onSecure={turnOver}
    />
  )
}

function Nickname() {
  const [text, setText] = useState('Satoshi!')
  return (
    <ZelTextInput
      mode="check"
      placeholder="Nickname"
      value={text}
      onChangeText={setText}
      isChecked={/^\w{4,}$/.test(text)}
    />
  )
}

function Countdown() {
  const [mode, setMode] = useState<TextInputMode>('time')
  const field = useRef<TextInput>(null)
  return (
    <>
      <Field ref={field} mode={mode} placeholder="Code" keyboardType="number-pad" />
      <View style={styles.row}>
        <ZelButton
          type="fill"
          heightSize="small"
          widthSize="full"
          text={mode === 'time' ? 'Stop counting' : 'Count on'}
          onPress={() => setMode(mode === 'time' ? 'default' : 'time')}
        />
        <ZelButton
          type="fill"
          heightSize="small"
          widthSize="full"
          text="Focus the field"
          onPress={() => field.current?.focus()}
        />
      </View>
    </>
  )
}

function InSheet() {
  const sheet = useBottomSheetModal()
  const [percent, setPercent] = useState(10)
  return (
    <>
      <ZelButton type="border" text="Open the sheet" onPress={sheet.open} />
      <ZelBottomSheetModal sheet={sheet} contentStyle={styles.sheet}>
        <Field placeholder="Name of the key" />
        <ZelNumberControl isPercent aria-label="Percentage" num={percent} onChange={setPercent} />
      </ZelBottomSheetModal>
    </>
  )
}

export const Gallery = () => (
  <>
    <Look name="default: empty, filled, with an icon">
      <Field placeholder="E-mail address" keyboardType="email-address" autoCapitalize="none" />
      <Field placeholder="Nickname" value="Satoshi" maxLength={27} />
      <Field placeholder="트레이더 검색" icon={<Icon name="magnifying-glass" size={16} />} />
    </Look>
    <Look name="check: the entry is right from 4 letters on">
      <Nickname />
    </Look>
    <Look name="error: with and without a text, several lines">
      <Field
        mode="error"
        placeholder="Code"
        value="12"
        errorText="인증 코드를 다시 확인해 주세요. 코드는 이메일로 보내 드린 6자리 숫자입니다."
      />
      <Field mode="error" placeholder="Status" value="Too long" />
      <Field
        mode="error"
        multiline
        placeholder="Status message"
        value={'A field of several lines\nshows no badge'}
      />
    </Look>
    <Look name="secure">
      <Password />
    </Look>
    <Look name="copy">
      <ZelTextInput
        mode="copy"
        editable={false}
        aria-label="Public key"
        value="qn_8f4b2c71e09d4a5fb3c6d7e8f9a0b1c2"
        onCopy={logged('onCopy')}
      />
    </Look>
    <Look name="time">
      <Countdown />
    </Look>
    <Look name="not editable: default, select">
      <ZelTextInput editable={false} aria-label="E-mail" value="trader@example.com" />
      <ZelTextInput mode="select" editable={false} placeholder="Select flag" />
    </Look>
    <Look name="several lines in a box of its own height">
      <Field
        multiline
        placeholder="Tell your copiers why you’re the leader to follow"
        textAlignVertical="top"
        inputContainerStyle={{ height: 120 }}
      />
    </Look>
    <Look name="bottomSheet">
      <InSheet />
    </Look>
  </>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  sheet: { padding: 20, gap: 10 },
})
