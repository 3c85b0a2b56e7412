import { NavigationContainer } from '@react-navigation/native'
import { createElement, useEffect, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import { trace } from '@/core/device/trace'
import { navigationRef } from '@/core/navigation/navigation'
import { useCell } from '@/core/state/useCell'
import { DISPLAY_THEMES, useAppColorSchemeChanger, useAppTheme } from '@/core/theme/useAppTheme'
import { updateLanguage, useLanguage } from '@/i18n/language'
import { LANGUAGES } from '@/i18n/languages'
import { addToLog, galleryLog } from '@/ui/gallery/log'
import { AppFrame } from '../AppFrame'
import { Stack } from '../navigators/registryScreens'
import { navigatorThemes } from '../navigators/screenOptions'
import { SCREEN } from '../routes'
import { galleryNames, galleryPage } from './pages'

// With `?bare` the page has the window to itself, as on a phone.
const isBare = () => new URLSearchParams(location.search).has('bare')
const pageInAddress = () => decodeURIComponent(location.pathname.split('/')[2] || 'ZelButton')

/** The components of the app, one page each, at /gallery/Name. */
export function Gallery() {
  const { scheme, colors } = useAppTheme()
  const [name, setName] = useState(pageInAddress)
  const [bare] = useState(isBare)

  useEffect(
    () => trace.listen(({ service, call, values }) => addToLog(`${service} ${call}`, values)),
    [],
  )

  const open = (next: string) => {
    history.replaceState(null, '', `/gallery/${next}`)
    setName(next)
  }

  return (
    <View style={[styles.gallery, { backgroundColor: colors.Gray07 }]}>
      {!bare && (
        <View style={[styles.side, { backgroundColor: colors.Background }]}>
          <Switches />
          <ScrollView>
            {galleryNames.map(page => (
              <Choice key={page} text={page} isChosen={page === name} onPress={() => open(page)} />
            ))}
          </ScrollView>
        </View>
      )}
      <View style={[bare ? styles.window : styles.phone, { backgroundColor: colors.Background }]}>
        <AppFrame>
          <NavigationContainer
            ref={navigationRef}
            theme={navigatorThemes[scheme]}
            documentTitle={{ enabled: false }}
          >
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name={SCREEN.TestContainer}>
                {() => <Page key={name} name={name} />}
              </Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </AppFrame>
      </View>
      {!bare && <Log />}
    </View>
  )
}

function Page({ name }: { name: string }) {
  const component = galleryPage(name)
  return (
    <ScrollView
      contentContainerStyle={styles.page}
      testID="gallery-page"
      tabIndex={0}
      keyboardShouldPersistTaps="handled"
    >
      {component && createElement(component)}
    </ScrollView>
  )
}

function Switches() {
  const { colorScheme, setColorScheme } = useAppColorSchemeChanger()
  const { language, setLanguage } = useLanguage()
  return (
    <View style={styles.switches}>
      {DISPLAY_THEMES.map(theme => (
        <Choice
          key={theme}
          text={theme}
          isChosen={theme === colorScheme}
          onPress={() => setColorScheme(theme)}
        />
      ))}
      {LANGUAGES.map(({ name, code }) => (
        <Choice
          key={code}
          text={name}
          isChosen={code === language}
          onPress={() => updateLanguage(setLanguage, code)}
        />
      ))}
    </View>
  )
}

type ChoiceProps = {
  text: string
  isChosen: boolean
  onPress: () => void
}

function Choice({ text, isChosen, onPress }: ChoiceProps) {
  const { colors, typography } = useAppTheme()
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={[styles.choice, isChosen && { backgroundColor: colors.Primary_Tint01 }]}
    >
      <Text
        style={[typography.bodySmall, { color: isChosen ? colors.Primary_Shade : colors.Gray02 }]}
      >
        {text}
      </Text>
    </Pressable>
  )
}

function Log() {
  const { colors, typography } = useAppTheme()
  const lines = useCell(galleryLog)
  return (
    <ScrollView style={[styles.log, { backgroundColor: colors.Background }]} testID="gallery-log">
      {lines.length === 0 && (
        <Text style={[typography.bodySmall, { color: colors.Gray03 }]}>
          What a component calls when you use it is listed here.
        </Text>
      )}
      {lines.map(({ id, at, name, details }) => (
        <Text key={id} style={[typography.caption1, { color: colors.Gray02 }]}>
          {new Date(at).toISOString().slice(11, 23)} {name} {details}
        </Text>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  gallery: { flex: 1, flexDirection: 'row', gap: 8, justifyContent: 'center' },
  side: { width: 200, padding: 8 },
  switches: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: 8 },
  choice: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 5 },
  window: { flex: 1 },
  phone: { flexGrow: 0, flexShrink: 1, flexBasis: 390, overflow: 'hidden' },
  page: { padding: 20 },
  log: { flexGrow: 0, flexShrink: 1, flexBasis: 320, padding: 8 },
})
