/*
 * Lays out a settings page with one row per person, drawn so that the rows look like a single
 * card. `PageList` gets the load, the placeholder and the empty state, while the caller draws each
 * row through `renderPerson`. The page works out which corners a row has to round and hands this
 * over as a style, so the card only comes about if the caller applies it.
 */
import type { ReactElement } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import type { Load } from '@/core/query/useLoad'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { PersonRowPlaceholder } from '@/features/people/shared/PersonRowPlaceholder'
import { PageList } from '@/ui/PageList/PageList'
import { phoneWide } from '@/ui/shared/phoneWide'
import type { HeaderNavigation } from '@/ui/shared/useScreenTitle'
import { useSettingsGround } from '@/ui/shared/useSettingsGround'

type Props<Person> = {
  navigation: HeaderNavigation
  load: Load<Person[]>
  header?: ReactElement
  /** Says that there is nobody. */
  empty: ReactElement
  /** Draws a `PersonRow` in this style, which makes one card of all. */
  renderPerson: (person: Person, style: StyleProp<ViewStyle>) => ReactElement
}

/** A page of settings about many people: each has a row with a control. */
export function PeoplePage<Person extends { user_id: string }>({
  navigation,
  load,
  header,
  empty,
  renderPerson,
}: Props<Person>) {
  const styles = useThemeStyleSheet(createStyles)
  const ground = useSettingsGround(navigation)
  // Is -1 without data or with an empty list, and then matches no index. With three people it is
  // 2. With one person it is 0, so that row is first and last at once and gets all four corners
  // rounded.
  const last = (load.data?.length ?? 0) - 1
  // The header is wrapped only when there is one, as the wrapper's bottom padding would otherwise
  // leave a gap above the list.
  return (
    <View style={[styles.screen, ground?.page]}>
      <View style={styles.column}>
        <PageList
          load={load}
          header={header && <View style={styles.header}>{header}</View>}
          renderItem={({ item, index }) =>
            renderPerson(item, [
              styles.row,
              index === 0 && styles.first,
              index === last && styles.last,
            ])
          }
          placeholder={<PersonRowPlaceholder hasControl />}
          placeholderHeight={56}
          empty={empty}
          contentContainerStyle={styles.content}
        />
      </View>
    </View>
  )
}

/**
 * Rows have no gap or corners of their own, which joins them into one surface. `overflow:
 * 'hidden'` keeps a row's content inside the rounded corners.
 */
const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    screen: { flex: 1 },
    column: { ...phoneWide, flex: 1 },
    content: {
      paddingHorizontal: spacing.spacing_20,
      paddingTop: spacing.spacing_20,
      paddingBottom: spacing.spacing_50,
    },
    header: { gap: spacing.spacing_15, paddingBottom: spacing.spacing_20 },
    row: { backgroundColor: colors.BottomSheet, overflow: 'hidden' },
    first: { borderTopLeftRadius: rounded.radius_10, borderTopRightRadius: rounded.radius_10 },
    last: { borderBottomLeftRadius: rounded.radius_10, borderBottomRightRadius: rounded.radius_10 },
  })
