/*
 * Offers the display themes as a row of radio tiles in a bottom sheet, for the app or for a
 * home-screen widget. A press goes through `choose`, which hands the theme to one of two setters,
 * closes the sheet and reports the choice. Nothing is kept here: the mark follows `widgetTheme` or
 * the app's colour scheme.
 */
import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { DISPLAY_THEMES, useAppColorSchemeChanger, useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'

/**
 * Taken from the list itself, so the tiles, the icons and the setters speak of the same themes.
 */
type DisplayTheme = (typeof DISPLAY_THEMES)[number]

type Props = {
  sheet: Sheet
  /** The theme of a home-screen widget, marked in place of the app's. */
  widgetTheme?: string
  /** Together with the theme: a choice is the widget's, and the app keeps its own. */
  setWidgetTheme?: (theme: DisplayTheme) => void
}

/**
 * `Record` demands an icon for each theme of the type.
 */
const ICONS: Record<DisplayTheme, IconName> = { system: 'circle-half', light: 'sun', dark: 'moon' }

/** The sheet in which the user picks light or dark, or leaves it to the device. */
export function AppearanceModal({ sheet, widgetTheme, setWidgetTheme }: Props) {
  const { colorScheme, setColorScheme } = useAppColorSchemeChanger()
  const title = getMessage('SettingsAccount.AppearanceModal.selectAppearance.title')

  const choose = (theme: DisplayTheme) => {
    // Both props are needed for the widget's case. With `widgetTheme` 'dark', its setter given and
    // the app on 'light', the dark tile is marked, and a press on 'system' calls
    // `setWidgetTheme('system')` while the app stays light. Without a widget theme the press
    // changes the app.
    if (widgetTheme && setWidgetTheme) setWidgetTheme(theme)
    else setColorScheme(theme)
    sheet.close()
    // Sent at each press, also for the theme already in force, and under the same name for app and
    // widget.
    sendEvent('appearance_setting__item', { item: theme })
  }

  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Appearance setting"
      title={title}
      isBarVisible
      contentStyle={styles.content}
    >
      <View role="radiogroup" aria-label={title} style={styles.tiles}>
        {DISPLAY_THEMES.map(theme => (
          <Tile
            key={theme}
            theme={theme}
            isSelected={theme === (widgetTheme || colorScheme)}
            onPress={() => choose(theme)}
          />
        ))}
      </View>
    </ZelBottomSheetModal>
  )
}

type TileProps = { theme: DisplayTheme; isSelected: boolean; onPress: () => void }

function Tile({ theme, isSelected, onPress }: TileProps) {
  const { colors } = useAppTheme()
  // Both looks set a border colour over the same border width of 1, so a tile keeps its size when
  // it is selected.
  const look = isSelected
    ? { backgroundColor: colors.Gray08, borderColor: colors.Primary }
    : { borderColor: colors.Gray07 }
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      activeOpacity={0.6}
      onPress={onPress}
      style={[styles.tile, look]}
    >
      <Icon name={ICONS[theme]} />
      <Text numberOfLines={1} font="bodyMedium2">
        {getMessage(`SettingsAccount.AppearanceModal.${theme}`)}
      </Text>
    </Pressable>
  )
}

/**
 * `flex: 1` gives the tiles equal widths, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  content: { padding: spacing.spacing_20 },
  tiles: { flexDirection: 'row', gap: spacing.spacing_10 },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_20,
    borderWidth: 1,
    borderRadius: rounded.radius_10,
  },
})
