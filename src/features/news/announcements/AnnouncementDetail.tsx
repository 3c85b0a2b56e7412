import { CommonActions, useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { serviceLinks } from '@/core/config/serviceLinks'
import { share } from '@/core/device/share'
import { Alert } from '@/core/feedback/Alert'
import { pathValue } from '@/core/http/pathValue'
import { refusalOf } from '@/core/http/results'
import { navigateGoBack } from '@/core/navigation/navigation'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { getMessage } from '@/i18n/getMessage'
import { Divider } from '@/ui/Divider/Divider'
import { Icon } from '@/ui/Icon/Icon'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Pressable } from '@/ui/platform/Pressable'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelMarkdown } from '@/ui/ZelMarkdown/ZelMarkdown'
import type { AnnouncementRecord } from '../api/announcements'
import { useCacheGetAnnouncementDetail } from '../queries/announcements'
import { AnnouncementBadges } from '../shared/AnnouncementBadges'
import { PostInfo } from '../shared/PostInfo'
import { AnnouncementCardItemHolder } from './AnnouncementCardItemHolder'

export function AnnouncementDetail({ navigation, route }: ScreenProps<'AnnouncementDetail'>) {
  const { id, category } = route.params ?? {}
  useLogEnterPage('Announcement_detail', { id, category })
  const goBack = () => void (navigation.isFocused() && navigateGoBack())
  const leave = () => {
    if (navigation.isFocused()) return goBack()
    // A link has led on from here. Going back from there shall not end at what has gone.
    navigation.dispatch(state => {
      const routes = state.routes.filter(({ key }) => key !== route.key)
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 })
    })
  }
  return id ? <Announcement id={id} category={category} goBack={goBack} leave={leave} /> : null
}

type Props = {
  id: string
  category?: string
  /** Leaves the screen, if it is in front. */
  goBack: () => void
  /** Leaves it wherever it is. */
  leave: () => void
}

function Announcement({ id, category, goBack, leave }: Props) {
  const announcement = useCacheGetAnnouncementDetail(id, category)
  useRefusal(announcement.failure, leave)
  return (
    <ScrollView contentContainerStyle={phoneWide}>
      <Loaded load={announcement} placeholder={<AnnouncementCardItemHolder />}>
        {record => record && <Article announcement={record} goBack={goBack} />}
      </Loaded>
    </ScrollView>
  )
}

/** What the service refuses has gone, and so does whoever looks at its place. */
function useRefusal(failure: Error | undefined, leave: () => void) {
  const isRefused = refusalOf(failure)?.status !== undefined
  const isFocused = useIsFocused()
  const tell = useEffectEvent(() =>
    Alert.show({
      pageName: 'news_announcement_detail_error',
      type: 'default',
      title: getMessage('News.Announcement.detail.error.title'),
      message: getMessage('News.Announcement.detail.error.message'),
      isOfScreen: true,
      onDismiss: leave,
    }),
  )
  useEffect(() => {
    if (isRefused && isFocused) tell()
  }, [isRefused, isFocused])
}

type ArticleProps = { announcement: AnnouncementRecord; goBack: () => void }

function Article({ announcement, goBack }: ArticleProps) {
  const { id, title, content = '', user, created_at } = announcement
  return (
    <View style={styles.article}>
      <View style={styles.badges}>
        <AnnouncementBadges {...announcement} />
      </View>
      <Text role="heading" aria-level={1} font="headline">
        {title}
      </Text>
      <View style={styles.info}>
        <View style={styles.author}>
          <PostInfo owner={user?.name} time={created_at} />
        </View>
        <ShareButton id={id} />
      </View>
      <Divider />
      <ZelMarkdown>{content}</ZelMarkdown>
      <View style={styles.shareBelow}>
        <ShareButton id={id} />
      </View>
      <Divider />
      <ZelButton
        type="border"
        text={getMessage('News.Announcement.detail.previous.button.text')}
        onPress={goBack}
      />
    </View>
  )
}

function ShareButton({ id }: { id: string }) {
  const { colors } = useAppTheme()
  const press = () => {
    sendEvent('announcement__share', { announce_id: id })
    const text = `${serviceLinks.web}/${currentLanguageCode()}/announce/${pathValue(id)}`
    void share.shareText({ text })
  }
  return (
    <Pressable hitSlop={10} activeOpacity={0.6} onPress={press} style={styles.share}>
      <Icon name="share-network" size={16} color={colors.Gray02} />
      <Text font="bodySmall" color="Gray02">
        {getMessage('News.Announcement.detail.share.button.text')}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  article: { gap: spacing.spacing_15, padding: spacing.spacing_20 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.spacing_05 },
  info: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  author: { flex: 1 },
  share: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  shareBelow: { alignItems: 'flex-end' },
})
