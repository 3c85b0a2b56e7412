/*
 * Lets a developer choose which server the app talks to. Production and development are switched
 * to on a press, while the local choice first opens a form for its address and port. Each switch
 * runs its setters inside changeServer and resets the navigation afterwards. What is typed stays
 * in the form's own state until it is confirmed.
 */
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import appLogo from '@/assets/image/app_logo.png'
import { useDeveloper } from '@/core/http/developer'
import { mayAskLocalServer } from '@/core/http/developerSettings'
import { navigationReset } from '@/core/navigation/navigation'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { textsOf } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Picture } from '@/ui/platform/Picture'
import { Pressable } from '@/ui/platform/Pressable'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { SheetScrollView } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'
import { changeServer } from './changeServer'

/**
 * The values that the developer settings take for the kind of server.
 */
type EndpointType = 'production' | 'development' | 'local'

/**
 * Looks texts up under this prefix, so text('title') stands for the title of this modal.
 */
const text = textsOf('SettingsDeveloper.EndpointModal')

/** Leads the app to another server. */
export const EndpointModal = ({ sheet }: { sheet: Sheet }) => (
  <ZelBottomSheetModal
    sheet={sheet}
    name="Dev Endpoint Modal"
    title={text('title')}
    isBarVisible
    snapPoints={['60%', '90%']}
  >
    <SheetScrollView contentContainerStyle={styles.content}>
      <Endpoints />
    </SheetScrollView>
  </ZelBottomSheetModal>
)

/**
 * Keeps the form's state apart from the sheet that frames it.
 */
function Endpoints() {
  const developer = useDeveloper()
  // Decides only whether the local form is shown, not which server is in use. It starts from the
  // saved type, so the form is open at once if the local server is the current one. The form
  // checks mayAskLocalServer as well, because a saved 'local' would otherwise show it without the
  // choice being there.
  const [shown, setShown] = useState(developer.apiEndPointType)
  // A draft that starts from the saved value; typing changes no setting.
  const [address, setAddress] = useState(developer.localEndPointIP ?? '')
  // Kept as text, and optional in the address shown below the fields: 8080 adds ":8080" before
  // "/v3", and with no port the colon is left out too.
  const [port, setPort] = useState(developer.localEndPointPort ?? '')

  // Takes effect on the press, without a further confirmation.
  const changeEndpoint = (type: EndpointType) => {
    // The setter is handed over in a function, so that changeServer decides when it runs.
    changeServer(() => developer.setApiEndPointType(type))
    navigationReset()
  }
  // Address, port and type are set in one call, so that the switch to the local server happens
  // together with the values it needs.
  const setLocalServer = () => {
    changeServer(() => {
      developer.setLocalEndPointIP(address)
      developer.setLocalEndPointPort(port)
      developer.setApiEndPointType('local')
    })
    // Comes after the change, so the screens start again with the new server already set.
    navigationReset()
  }
  return (
    <>
      <View style={styles.choices}>
        <Choice
          picture={<Picture source={appLogo} style={styles.logo} />}
          label={text('type.production.title')}
          onPress={() => changeEndpoint('production')}
        />
        <Choice
          picture={<Icon name="robot" size={40} />}
          label={text('type.development.title')}
          onPress={() => changeEndpoint('development')}
        />
        {mayAskLocalServer() && (
          <Choice
            picture={<Icon name="house" size={40} />}
            label={text('type.local.title')}
            onPress={() => setShown('local')}
          />
        )}
      </View>
      {mayAskLocalServer() && shown === 'local' && (
        <>
          <Text font="bodyMedium1_Bold">{text('type.local.desc')}</Text>
          <ZelTextInput
            placeholder={text('type.local.ip.placeholder')}
            value={address}
            onChangeText={setAddress}
            autoCapitalize="none"
            autoCorrect={false}
          />
          <ZelTextInput
            placeholder={text('type.local.port.placeholder')}
            value={port}
            onChangeText={setPort}
            keyboardType="number-pad"
          />
          {address ? (
            <Text color="Gray02">{`http://${address}${port && `:${port}`}/v3`}</Text>
          ) : null}
          <ZelButton type="primary" text={text('type.local.done')} onPress={setLocalServer} />
        </>
      )}
    </>
  )
}

type ChoiceProps = { picture: ReactNode; label: string; onPress: () => void }

/**
 * One tile of the row. It knows nothing of servers: the picture and what a press does come from
 * outside.
 */
function Choice({ picture, label, onPress }: ChoiceProps) {
  const { colors } = useAppTheme()
  return (
    <Pressable underlayColor={colors.Gray07} onPress={onPress} style={styles.choice}>
      {picture}
      <Text font="bodySmall" style={styles.label}>
        {label}
      </Text>
    </Pressable>
  )
}

/**
 * Each tile has flex 1, so two or three of them share the row equally. The logo measures 40 like
 * the icons beside it, which keeps the labels at one height.
 */
const styles = StyleSheet.create({
  content: { gap: spacing.spacing_15, padding: spacing.spacing_20 },
  choices: { flexDirection: 'row', gap: spacing.spacing_10 },
  choice: {
    flex: 1,
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_15,
    borderRadius: rounded.radius_10,
  },
  logo: { width: 40, height: 40, borderRadius: rounded.radius_10 },
  label: { textAlign: 'center' },
})
