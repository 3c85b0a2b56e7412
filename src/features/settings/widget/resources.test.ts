import { readFileSync } from 'node:fs'
import { darkColors, lightColors, type ThemeColors } from '@/core/theme/colors'
import { getMessage, setMessageLanguage } from '@/i18n/getMessage'
import { outlinedPaths } from '@/ui/Icon/paths'

// The widget is drawn by the phone's launcher, which can't ask the app for anything.
const resource = (path: string) =>
  readFileSync(`modules/widget/android/src/main/res/${path}`, 'utf8')

const valuesIn = (path: string) =>
  Object.fromEntries(
    [...resource(path).matchAll(/<(?:string|color) name="qor_widget_(\w+)"[^>]*>([^<]*)</g)].map(
      ([, name, value]) => [name, value],
    ),
  )

test.each(['en', 'ko'] as const)('the widget speaks as the app does: %s', language => {
  setMessageLanguage(language)
  const texts = valuesIn('values/strings.xml')
  expect({
    settings: texts[`settings_${language}`],
    signIn: texts[`sign_in_${language}`],
    updated: texts[`updated_${language}`],
    time: texts[`time_${language}`],
    reload: texts[`reload_${language}`],
    description: valuesIn(`values${language === 'ko' ? '-ko' : ''}/strings.xml`).description,
  }).toEqual({
    settings: getMessage('Widget.MultiLoginForWidget.title'),
    signIn: getMessage('Account.Account.SignIn'),
    updated: getMessage('Widget.MultiLoginForWidget.update', { time: '{time}' }),
    time: getMessage('utils.common.dateWithTime.dot.format3'),
    reload: getMessage('ApiList.ApiBottomViewer.fail.refreshApi.title'),
    description: getMessage('Profile.ProfileMine.AddWidget.title'),
  })
})

test.each<[string, ThemeColors]>([
  ['values', lightColors],
  ['values-night', darkColors],
])('the widget has the colours of the theme: %s', (folder, colors) =>
  expect(valuesIn(`${folder}/colors.xml`)).toEqual({
    ground: colors.Background,
    text: colors.Gray01,
    soft: colors.Gray02,
    quiet: colors.Gray03,
    up: colors.Primary_Shade,
    down: colors.Red_Shade,
    person: colors.Primary,
    person_ground: colors.Primary_Tint03,
  }),
)

test('the widget has the signs of the app', () => {
  expect(resource('drawable/qor_widget_gear.xml')).toContain(outlinedPaths.gear)
  expect(resource('drawable/qor_widget_reload.xml')).toContain(outlinedPaths['arrows-clockwise'])
})

test('no phone offers the widget for its lock screen, where anybody could read it', () => {
  const categoryIn = (folder: string) =>
    /widgetCategory="([^"]*)"/.exec(resource(`${folder}/qor_widget.xml`))?.[1]
  expect(['xml', 'xml-v31', 'xml-v36'].map(categoryIn)).toEqual([
    'home_screen',
    'home_screen',
    'home_screen|not_keyguard',
  ])
})
