import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import { RoundFlag } from '../RoundFlag'
import { useMemoTranslation } from './useMemoTranslation'

type MemoProps = {
  /** Whose memo it is. */
  id?: string
  name?: string
  thumbnail?: string
  flags?: readonly string[]
  memo?: string
  /** Opens the form of the own memo; the memos of others are offered in the reader's language instead. */
  onEdit?: () => void
  /** Stands in place of an own memo that isn't written yet. */
  emptyText?: string
  onTranslate?: (pressed: 'translate' | 'origin') => void
}

type Props = MemoProps & {
  sheet: Sheet
  /** Each opening is logged under it. */
  pageName: string
  title: string
  isBarVisible?: boolean
}

/** What somebody says about themselves, in full. */
export function MemoSheet({ sheet, pageName, title, isBarVisible, onEdit, ...memo }: Props) {
  // Asked for before the sheet is opened, so that the translation is there by then.
  useMemoTranslation(onEdit ? '' : (memo.memo ?? ''))
  const edit = () => {
    sheet.close()
    onEdit?.()
  }
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name={pageName}
      title={title}
      isBarVisible={isBarVisible}
      contentStyle={styles.content}
    >
      {onEdit ? <OwnMemo {...memo} onEdit={edit} /> : <MemoOfOther {...memo} />}
    </ZelBottomSheetModal>
  )
}

function OwnMemo({ memo, emptyText, onEdit, ...author }: MemoProps) {
  const { colors } = useAppTheme()
  const text = getMessage('Profile.MemoModal.header.memo.edit')
  if (!memo && emptyText) {
    return (
      <>
        <Author {...author} />
        <View style={styles.empty}>
          <Icon name="note-blank" size={30} color={colors.Gray04} />
          <Text color="Gray02" style={styles.emptyText}>
            {emptyText}
          </Text>
          <ZelButton
            type="fill"
            heightSize="small"
            widthSize="content"
            text={text}
            onPress={onEdit}
          />
        </View>
      </>
    )
  }
  return (
    <>
      <Author {...author} link={{ icon: 'pencil-simple', text, onPress: onEdit }} />
      <Text>{memo}</Text>
    </>
  )
}

function MemoOfOther({ memo = '', onTranslate, ...author }: MemoProps) {
  const translation = useMemoTranslation(memo)
  const [wantsTranslation, setWantsTranslation] = useState(false)
  const isTranslated = wantsTranslation && translation !== ''
  const turn = () => {
    onTranslate?.(isTranslated ? 'origin' : 'translate')
    setWantsTranslation(!isTranslated)
  }
  const text = getMessage(`Profile.MemoModal.header.memo.${isTranslated ? 'origin' : 'translate'}`)
  return (
    <>
      <Author
        {...author}
        link={translation ? { icon: 'translate', text, onPress: turn } : undefined}
      />
      <Text>{isTranslated ? translation : memo}</Text>
    </>
  )
}

type AuthorProps = Pick<MemoProps, 'id' | 'name' | 'thumbnail' | 'flags'> & {
  link?: { icon: IconName; text: string; onPress?: () => void }
}

function Author({ id, name, thumbnail, flags, link }: AuthorProps) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.line}>
      <ZelThumbnail id={id} uri={thumbnail} style={styles.picture} isZoomable />
      <Text numberOfLines={1} font="bodyMedium2_Bold" style={styles.name}>
        {name}
      </Text>
      <RoundFlag flags={flags} size={16} />
      <View style={styles.space} />
      {link && (
        <Pressable
          role="link"
          hitSlop={5}
          activeOpacity={0.6}
          onPress={link.onPress}
          style={styles.link}
        >
          <Icon name={link.icon} size={14} color={colors.Gray02} />
          <Text font="bodySmall" color="Gray02" style={styles.underlined}>
            {link.text}
          </Text>
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.spacing_20, paddingBottom: spacing.spacing_30 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05, minHeight: 34 },
  picture: { width: 16, height: 16 },
  name: { flexShrink: 1 },
  space: { flexGrow: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05, height: 34 },
  underlined: { textDecorationLine: 'underline' },
  empty: { alignItems: 'center', gap: spacing.spacing_15, paddingVertical: spacing.spacing_20 },
  emptyText: { textAlign: 'center' },
})
