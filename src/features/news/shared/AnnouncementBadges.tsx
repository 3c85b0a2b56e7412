import { StyleSheet } from 'react-native'
import { rounded, type AppTheme } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessageOr } from '@/i18n/getMessage'
import { ZelTextBadge } from '@/ui/ZelTextBadge/ZelTextBadge'
import type { AnnouncementRecord } from '../api/announcements'

const getTagsText = (tag: string) => getMessageOr(`News.Announcements.tags.${tag}.title`)
const getCategoriesText = (category: string) =>
  getMessageOr(`News.Announcements.categories.${category}.title`)

function getTagsContainerColorStyle({ colors }: AppTheme, tag: string) {
  if (tag === 'new') return { backgroundColor: colors.Primary_Tint01 }
  return tag === 'important' ? { backgroundColor: colors.Red_Tint01 } : undefined
}

function getTagsTextColorStyle({ colors }: AppTheme, tag: string) {
  if (tag === 'new') return { color: colors.Primary_Shade }
  return tag === 'important' ? { color: colors.Tag_Red } : undefined
}

/** A badge for each tag, then for each category. What the app has no word for gets none. */
export function AnnouncementBadges({
  tags,
  categories,
}: Pick<AnnouncementRecord, 'tags' | 'categories'>) {
  const theme = useAppTheme()
  const { Gray02, Gray07 } = theme.colors
  const badges = [
    ...(tags ?? []).map(tag => ({
      text: getTagsText(tag),
      box: getTagsContainerColorStyle(theme, tag),
      letters: getTagsTextColorStyle(theme, tag),
    })),
    ...(categories ?? []).map(category => ({
      text: getCategoriesText(category),
      box: undefined,
      letters: undefined,
    })),
  ]
  return badges
    .filter(({ text }) => text !== '')
    .map(({ text, box, letters }, place) => (
      <ZelTextBadge
        key={place}
        text={text}
        containerStyle={[styles.badge, { backgroundColor: Gray07 }, box]}
        textStyle={[{ color: Gray02 }, letters]}
      />
    ))
}

const styles = StyleSheet.create({ badge: { borderRadius: rounded.radius_03 } })
