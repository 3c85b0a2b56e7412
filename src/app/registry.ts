/*
 * Lists the screens that the stacks have in common, as data: a route, a loader and a few flags.
 * `allFrags` in `registryScreens` turns each entry into a stack screen, wrapping the loader so
 * that the code comes when it is needed, and adding the account check where `ofAccount` asks for
 * it. The log-in stack also takes some loaders from here by route, so removing an entry can break
 * that stack as well.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { MessageKey } from '@/i18n/getMessage'
import { SCREEN, type ScreenName } from './routes'
import type { LoadScreen, ScreenComponent } from './screens/lazyScreen'

/**
 * What both kinds of entry share. They differ in having `load` or `screen`, and `componentOf`
 * tells them apart by whether `screen` is present, so an entry should have just one of the two.
 */
type Entry = {
  /**
   * Becomes the name and the React key of the screen. A navigator refuses two screens of one name,
   * so a route listed here can't also be among a tab's own first screens.
   */
  route: ScreenName
  /** The key of the default header title; developers read theirs in English. */
  title?: MessageKey | 'Network Logs' | 'Testing'
  /** Belongs to an account: whoever isn't signed in finds the log-in instead. */
  ofAccount?: true
  /** Gets no initial parameters at all, not even an empty record. */
  startsEmpty?: true
  /** Fills the window: the tabs make room while it is in front. */
  hidesTabBar?: true
  /**
   * Laid over the navigator's common options key by key. A `title` in here has no effect, because
   * `stackOptionsTitle` writes its own after them.
   */
  options?: NativeStackNavigationOptions
}

/** A screen that is loaded when it is first opened. */
export type RegistryEntry = Entry & { load: LoadScreen }

/** One that every start shows first, and so has at once. */
export type ReadyEntry = Entry & { screen: ScreenComponent }

/** The screens that open from anywhere, inside the tab that is in view. */
export const registry: readonly RegistryEntry[] = [
  {
    route: SCREEN.SearchUser,
    title: 'SearchUser.SearchUser.title',
    // The path is a literal so that the bundler can see it and split the code off. The module is
    // fetched when this function runs, not when the registry is read.
    load: async () => (await import('@/features/leaderboard/search/SearchUser')).SearchUser,
  },
  {
    route: SCREEN.ApiCreateContainer,
    ofAccount: true,
    title: 'ApiList.ApiEditor.title',
    // Parameters naming another `key_id` make a second screen of this route, so going back returns
    // to the key that was open before.
    load: async () =>
      (await import('@/features/apikeys/create/ApiCreateContainer')).ApiCreateContainer,
  },
  {
    route: SCREEN.ApiCheckKey,
    ofAccount: true,
    title: 'ApiList.ApiCheck.title',
    load: async () => (await import('@/features/apikeys/check/ApiCheckKey')).ApiCheckKey,
  },
  {
    route: SCREEN.CopyLeader,
    // Without a title key the header has no default text; a `title` among the parameters fills it.
    load: async () => (await import('@/features/copy/leaders/leader/CopyLeader')).CopyLeader,
  },
  {
    route: SCREEN.Copybot,
    ofAccount: true,
    // Opened with id 7 and then with id 9, this gives two screens, and going back from 9 shows 7
    // again.
    load: async () => (await import('@/features/copy/bots/bot/Copybot')).Copybot,
  },
  {
    route: SCREEN.Wallet,
    ofAccount: true,
    title: 'Wallet.Wallet.title',
    // The loader doesn't look at the session. `componentOf` puts the account check around it, so
    // dropping `ofAccount` would show the screen to someone signed out.
    load: async () => (await import('@/features/rewards/wallet/Wallet')).Wallet,
  },
  {
    route: SCREEN.StartCopy,
    ofAccount: true,
    title: 'StartCopy.StartCopy.title',
    load: async () => (await import('@/features/copy/bots/wizard/StartCopy')).StartCopy,
  },
  {
    route: SCREEN.CopyLeaderboard,
    title: 'CopyLeaderboard.CopyLeaderboard.title',
    load: async () =>
      (await import('@/features/copy/leaders/board/CopyLeaderboard')).CopyLeaderboard,
  },
  {
    route: SCREEN.LeaderControl,
    ofAccount: true,
    load: async () => (await import('@/features/copy/leaders/control/LeaderControl')).LeaderControl,
  },
  {
    route: SCREEN.LeaderEditStatus,
    ofAccount: true,
    title: 'LeaderEditStatus.LeaderEditStatus.title',
    load: async () =>
      (await import('@/features/copy/leaders/edit/LeaderEditStatus')).LeaderEditStatus,
  },
  {
    route: SCREEN.ProfileEditor,
    ofAccount: true,
    title: 'Profile.EditProfile.title',
    load: async () => (await import('@/features/profile/editing/ProfileEdit')).ProfileEdit,
  },
  {
    route: SCREEN.Summary,
    ofAccount: true,
    title: 'Profile.KeySummary.title',
    load: async () => (await import('@/features/portfolio/summary/KeySummary')).KeySummary,
  },
  {
    route: SCREEN.Post,
    title: 'Timeline.PostDetail.title',
    // Has no `ofAccount`, so a post can be read without signing in.
    load: async () => (await import('@/features/community/post/PostContainer')).PostContainer,
  },
  {
    route: SCREEN.TimelinePostEditorContainer,
    ofAccount: true,
    hidesTabBar: true,
    title: 'Timeline.PostEditor.writePost.title',
    // Its identity comes from `editorIdOf` rather than from the usual `id` or `key_id`, so what
    // counts as the same editor is decided there.
    load: async () =>
      (await import('@/features/community/editor/TimelinePostEditorContainer'))
        .TimelinePostEditorContainer,
  },
  {
    route: SCREEN.UserTimeline,
    title: 'Timeline.UserTimeline.title',
    load: async () => (await import('@/features/community/user/UserTimeline')).UserTimeline,
  },
  {
    route: SCREEN.FindPassword,
    title: 'Auth.FindPassword.forgot.title',
    // The log-in stack borrows this loader, and looks it up as its module loads. Without this
    // entry that lookup fails.
    load: async () => (await import('@/features/auth/password/FindPassword')).FindPassword,
  },
  {
    route: SCREEN.ApiList,
    title: 'ApiList.ApiList.title',
    // The exception in `idOf`: a `key_id` here points at a row of the list, so opening it for
    // another key brings back the same screen instead of stacking a second list.
    load: async () => (await import('@/features/apikeys/list/ApiList')).ApiList,
  },
  {
    route: SCREEN.Profile,
    title: 'Profile.Profile.title',
    // The same component that the Profile tab starts with, under another route name, since that
    // tab's stack holds both.
    load: async () => (await import('@/features/profile/mine/ProfileMine')).ProfileMine,
  },
  {
    route: SCREEN.ProfileOther,
    load: async () => (await import('@/features/profile/other/ProfileOther')).ProfileOther,
  },
  {
    route: SCREEN.Settings,
    title: 'Settings.Settings.title',
    load: async () => (await import('@/features/settings/home/Settings')).Settings,
  },
  {
    route: SCREEN.SettingsGuide,
    title: 'Settings.SettingsGuide.title',
    load: async () => (await import('@/features/settings/guide/SettingsGuide')).SettingsGuide,
  },
  {
    route: SCREEN.HistoryList,
    ofAccount: true,
    title: 'HistoryList.History.order.total.title',
    // This entry and the two after it share one title key but load different screens, so a change
    // of that message shows on all three.
    load: async () => (await import('@/features/portfolio/history/UserHistory')).UserHistory,
  },
  {
    route: SCREEN.LeaderHistory,
    ofAccount: true,
    title: 'HistoryList.History.order.total.title',
    load: async () => (await import('@/features/copy/hub/histories/LeaderHistory')).LeaderHistory,
  },
  {
    route: SCREEN.CopierHistory,
    ofAccount: true,
    title: 'HistoryList.History.order.total.title',
    load: async () => (await import('@/features/copy/hub/histories/CopierHistory')).CopierHistory,
  },
  {
    route: SCREEN.NotificationList,
    ofAccount: true,
    title: 'Notification.NotificationList.title',
    load: async () =>
      (await import('@/features/notifications/list/NotificationList')).NotificationList,
  },
  {
    route: SCREEN.Market,
    title: 'Market.Market.title',
    // Opened with `{ title: 'Upbit' }` the header says Upbit; with an empty title it falls back to
    // the message of the key above.
    load: async () => (await import('@/features/news/market/Market')).Market,
  },
  {
    route: SCREEN.ManageSubscribeList,
    ofAccount: true,
    title: 'ManageSubscribers.ManageSubscribeList.title',
    load: async () =>
      (await import('@/features/profile/follows/ManageSubscribeList')).ManageSubscribeList,
  },
  {
    route: SCREEN.PriceAlarmList,
    ofAccount: true,
    title: 'PriceAlarm.PriceAlarmList.title',
    load: async () => (await import('@/features/news/alarms/PriceAlarmList')).PriceAlarmList,
  },
  {
    route: SCREEN.QorSimpleWebview,
    load: async () => (await import('@/features/settings/guide/QorSimpleWebview')).QorSimpleWebview,
  },
  {
    route: SCREEN.SettingsChangeEmail,
    ofAccount: true,
    title: 'SettingsAccount.SettingsChangeEmail.changeEmail.title',
    // With `startsEmpty`, `route.params` is undefined unless the caller passes some, so the screen
    // can't count on a record being there.
    load: async () =>
      (await import('@/features/auth/change/SettingsChangeEmail')).SettingsChangeEmail,
    startsEmpty: true,
  },
  {
    route: SCREEN.SettingsChangePhone,
    ofAccount: true,
    title: 'SettingsAccount.SettingsChangePhone.title',
    // Also serves as the AddPhone step of the log-in stack, under another title. A change to this
    // screen therefore reaches the sign-up too.
    load: async () =>
      (await import('@/features/auth/change/SettingsChangePhone')).SettingsChangePhone,
    startsEmpty: true,
  },
  {
    route: SCREEN.SettingsChangePassword,
    ofAccount: true,
    title: 'SettingsAccount.SettingsChangePassword.title',
    load: async () =>
      (await import('@/features/auth/change/SettingsChangePassword')).SettingsChangePassword,
    startsEmpty: true,
  },
  {
    route: SCREEN.NetworkLogViewer,
    title: 'Network Logs',
    // The title is the text itself and not a message key; `stackScreen` passes it as its own
    // fallback, so it is shown as it stands. With no `ofAccount`, the log opens for someone signed
    // out.
    load: async () => (await import('@/features/settings/developer/NetworkLog')).NetworkLog,
    startsEmpty: true,
  },
  {
    route: SCREEN.SettingsDeveloper,
    title: 'SettingsDeveloper.SettingsDeveloper.title',
    load: async () =>
      (await import('@/features/settings/developer/SettingsDeveloper')).SettingsDeveloper,
    startsEmpty: true,
  },
  {
    route: SCREEN.SettingsBlockUserList,
    ofAccount: true,
    title: 'SettingsAccount.SettingsBlockUser.title',
    load: async () =>
      (await import('@/features/settings/blocked/SettingsBlockUserList')).SettingsBlockUserList,
  },
  {
    route: SCREEN.SettingsNotification,
    ofAccount: true,
    title: 'SettingsNotification.SettingsNotification.title',
    load: async () =>
      (await import('@/features/settings/notifications/SettingsNotification')).SettingsNotification,
  },
  {
    route: SCREEN.SettingNotificationGeneral,
    ofAccount: true,
    title: 'SettingsNotification.SettingsNotificationGeneral.title',
    // `preferenceScreens` holds five of the notification screens. Once one of them has been
    // opened, the module is there and the other four need no further fetch.
    load: async () =>
      (await import('@/features/settings/notifications/preferenceScreens'))
        .SettingNotificationGeneral,
  },
  {
    route: SCREEN.SettingNotificationSocial,
    ofAccount: true,
    title: 'SettingsNotification.SettingsNotificationSocial.title',
    load: async () =>
      (await import('@/features/settings/notifications/preferenceScreens'))
        .SettingNotificationSocial,
  },
  {
    route: SCREEN.SettingNotificationTrading,
    ofAccount: true,
    title: 'SettingsNotification.SettingsNotificationTrading.title',
    // This one has a module of its own, so it is fetched apart from its neighbours.
    load: async () =>
      (await import('@/features/settings/notifications/SettingNotificationTrading'))
        .SettingNotificationTrading,
  },
  {
    route: SCREEN.SettingNotificationCopyTrading,
    ofAccount: true,
    title: 'SettingsNotification.SettingsNotificationCopyTrading.title',
    load: async () =>
      (await import('@/features/settings/notifications/preferenceScreens'))
        .SettingNotificationCopyTrading,
  },
  {
    route: SCREEN.SettingNotificationAccount,
    ofAccount: true,
    title: 'SettingsNotification.SettingsNotificationAccount.title',
    load: async () =>
      (await import('@/features/settings/notifications/preferenceScreens'))
        .SettingNotificationAccount,
  },
  {
    route: SCREEN.SettingNotificationLeagues,
    ofAccount: true,
    title: 'SettingsNotification.SettingsNotificationLeagues.title',
    // The last of the five from the shared module. A renamed export there has to be renamed here
    // as well.
    load: async () =>
      (await import('@/features/settings/notifications/preferenceScreens'))
        .SettingNotificationLeagues,
  },
  {
    route: SCREEN.SuggestedTrader,
    title: 'SuggestedTrader.SuggestedTrader.title',
    load: async () =>
      (await import('@/features/leaderboard/suggested/SuggestedTrader')).SuggestedTrader,
  },
  {
    route: SCREEN.UpdateCodepush,
    title: 'Settings.AppManagement.title',
    load: async () => (await import('@/features/settings/updates/UpdateCodepush')).UpdateCodepush,
  },
  {
    route: SCREEN.SelectKey,
    ofAccount: true,
    title: 'LeaderCreate.LeaderCreate.title',
    // The export is called differently from the route. The two needn't match: navigation uses the
    // route, and the loader uses the export.
    load: async () =>
      (await import('@/features/copy/leaders/wizard/ScreenSelectKey')).ScreenSelectKey,
  },
  {
    route: SCREEN.Information,
    ofAccount: true,
    title: 'LeaderCreate.CopyLeaderSetUp.title',
    // Shares its title key with CopyLeaderDone further down, so both headers change together.
    load: async () =>
      (await import('@/features/copy/leaders/wizard/ScreenInformation')).ScreenInformation,
  },
  {
    route: SCREEN.CopyLeaderMinBalance,
    ofAccount: true,
    title: 'LeaderCreate.CopyLeaderMinBalance.title',
    load: async () =>
      (await import('@/features/copy/leaders/wizard/CopyLeaderMinBalance')).CopyLeaderMinBalance,
  },
  {
    route: SCREEN.CopyLeaderMaxCopiers,
    ofAccount: true,
    title: 'LeaderCreate.CopyLeaderMaxCopiers.title',
    // The steps of this wizard are separate routes, so going back leads to the step that was open
    // before.
    load: async () =>
      (await import('@/features/copy/leaders/wizard/CopyLeaderMaxCopiers')).CopyLeaderMaxCopiers,
  },
  {
    route: SCREEN.CopyLeaderReview,
    ofAccount: true,
    title: 'LeaderCreate.CopyLeaderReview.title',
    load: async () =>
      (await import('@/features/copy/leaders/wizard/CopyLeaderReview')).CopyLeaderReview,
  },
  {
    route: SCREEN.CopyLeaderDone,
    ofAccount: true,
    title: 'LeaderCreate.CopyLeaderSetUp.title',
    load: async () =>
      (await import('@/features/copy/leaders/wizard/CopyLeaderDone')).CopyLeaderDone,
  },
  {
    route: SCREEN.StartCopyOptionMirror,
    ofAccount: true,
    title: 'StartCopy.StartCopyOptionMirror.title',
    load: async () =>
      (await import('@/features/copy/bots/wizard/StartCopyOptionMirror')).StartCopyOptionMirror,
  },
  {
    route: SCREEN.StartCopyOptionStopLoss,
    ofAccount: true,
    title: 'StartCopy.StartCopyOptionStopLoss.title',
    load: async () =>
      (await import('@/features/copy/bots/wizard/StartCopyOptionStopLoss')).StartCopyOptionStopLoss,
  },
  {
    route: SCREEN.StartCopyOptionsTakeProfit,
    ofAccount: true,
    title: 'StartCopy.StartCopyOptionTakeProfit.title',
    // The route says `Options` where the title key says `Option`. Both are looked up as they are
    // spelled, so changing one of them to match the other breaks its lookup.
    load: async () =>
      (await import('@/features/copy/bots/wizard/StartCopyOptionsTakeProfit'))
        .StartCopyOptionsTakeProfit,
  },
  {
    route: SCREEN.StartCopyReview,
    ofAccount: true,
    title: 'StartCopy.StartCopyOptionReview.title',
    load: async () => (await import('@/features/copy/bots/wizard/StartCopyReview')).StartCopyReview,
  },
  {
    route: SCREEN.StartCopyTermsConditions,
    ofAccount: true,
    title: 'StartCopy.StartCopyTermsAndConditions.title',
    load: async () =>
      (await import('@/features/copy/bots/wizard/StartCopyTermsConditions'))
        .StartCopyTermsConditions,
  },
  {
    route: SCREEN.InvoiceList,
    ofAccount: true,
    title: 'Invoice.InvoiceList.title',
    load: async () => (await import('@/features/copy/hub/invoices/InvoiceList')).InvoiceList,
  },
  {
    route: SCREEN.Invoice,
    ofAccount: true,
    title: 'Invoice.Invoice.title',
    // Takes its identity from the `id` in the parameters, so two invoices opened one after the
    // other are two screens.
    load: async () => (await import('@/features/copy/hub/invoices/Invoice')).Invoice,
  },
  {
    route: SCREEN.ReferralList,
    ofAccount: true,
    title: 'Referral.ReferralList.title',
    load: async () => (await import('@/features/rewards/referral/ReferralList')).ReferralList,
  },
  {
    route: SCREEN.ReferralDetailList,
    ofAccount: true,
    title: 'Referral.ReferralDetailList.title',
    load: async () =>
      (await import('@/features/rewards/referral/ReferralDetailList')).ReferralDetailList,
  },
  {
    route: SCREEN.ReferralRule,
    title: 'Referral.ReferralRule.title',
    // Unlike the two referral lists above, the rules can be opened without an account.
    load: async () => (await import('@/features/rewards/referral/ReferralRule')).ReferralRule,
  },
  {
    route: SCREEN.CodeConfirm,
    // Lacks a title here, while the log-in stack gives the same loader one of its own. `loadOf`
    // passes on the loader and nothing else from the entry.
    load: async () => (await import('@/features/auth/login/CodeConfirm')).CodeConfirm,
  },
  {
    route: SCREEN.SettingPassword,
    // Borrowed by the log-in stack too, and without a title key in either place.
    load: async () => (await import('@/features/auth/password/SettingPassword')).SettingPassword,
  },
  {
    route: SCREEN.ProServiceHistory,
    ofAccount: true,
    title: 'ProService.title',
    load: async () =>
      (await import('@/features/apikeys/fixedIp/ProServiceHistory')).ProServiceHistory,
  },
  {
    route: SCREEN.Share,
    ofAccount: true,
    hidesTabBar: true,
    // The options below replace the navigator's own for this screen: the header lies over the
    // content, and the status bar is light in both themes.
    load: async () => (await import('@/features/share/card/SnsShareContainer')).SnsShareContainer,
    options: {
      headerTransparent: true,
      // The ground that every header has would cover the screen.
      headerStyle: { backgroundColor: 'transparent' },
      statusBarStyle: 'light',
    },
  },
  {
    route: SCREEN.UserEarning,
    ofAccount: true,
    title: 'Earning.page.title',
    load: async () => (await import('@/features/copy/hub/earnings/UserEarning')).UserEarning,
  },
  {
    route: SCREEN.CopyTradingEarning,
    ofAccount: true,
    title: 'Earning.page.title',
    // Has the same default title as UserEarning, so the header alone doesn't tell the two apart.
    load: async () =>
      (await import('@/features/copy/hub/earnings/CopyTradingEarning')).CopyTradingEarning,
  },
  {
    route: SCREEN.CopyLeaderEarning,
    ofAccount: true,
    title: 'Earning.LeaderPage.title',
    load: async () =>
      (await import('@/features/copy/hub/earnings/CopyLeaderEarning')).CopyLeaderEarning,
  },
  {
    route: SCREEN.AnnouncementDetail,
    title: 'News.News.title',
    // An announcement uses the title of the News screen unless the caller passes another.
    load: async () =>
      (await import('@/features/news/announcements/AnnouncementDetail')).AnnouncementDetail,
  },
  {
    route: SCREEN.GuideCopyTrading,
    title: 'CopyTrading.GuideCopyTrading.title',
    load: async () =>
      (await import('@/features/copy/hub/guides/GuideCopyTrading')).GuideCopyTrading,
  },
  {
    route: SCREEN.GuideCopyLeading,
    title: 'CopyTrading.GuideCopyLeading.title',
    load: async () =>
      (await import('@/features/copy/hub/guides/GuideCopyLeading')).GuideCopyLeading,
  },
  {
    route: SCREEN.TestContainer,
    title: 'Testing',
    // Another plain English title, handled like that of the network log.
    load: async () => (await import('@/features/settings/developer/TestContainer')).TestContainer,
  },
  {
    route: SCREEN.TradingHistory,
    ofAccount: true,
    title: 'CopyTradingHistory.title',
    load: async () => (await import('@/features/copy/hub/histories/TradingHistory')).TradingHistory,
  },
  {
    route: SCREEN.LeadingPaymentHistory,
    ofAccount: true,
    title: 'CopyLeadingHistory.title',
    load: async () =>
      (await import('@/features/copy/hub/payments/LeadingPaymentHistory')).LeadingPaymentHistory,
  },
  {
    route: SCREEN.News,
    title: 'News.News.title',
    load: async () => (await import('@/features/news/home/News')).News,
  },
  {
    route: SCREEN.AccountSettings,
    ofAccount: true,
    title: 'AccountSettings.title',
    load: async () =>
      (await import('@/features/settings/accountSettings/AccountSettings')).AccountSettings,
  },
  {
    route: SCREEN.ExchangeConnection,
    ofAccount: true,
    title: 'Auth.ExchangeConnection.header',
    // The log-in stack uses this loader and repeats `ofAccount` and `startsEmpty` in its own
    // entry. A flag changed here has to be changed there too if both are to behave alike.
    load: async () =>
      (await import('@/features/apikeys/choose/ExchangeConnection')).ExchangeConnection,
    startsEmpty: true,
  },
  {
    route: SCREEN.ApiCreateSelect,
    ofAccount: true,
    title: 'ApiCreate.ApiCreateSelect.header',
    // Borrowed by the log-in stack in the same way, with its flags stated in both places.
    load: async () => (await import('@/features/apikeys/choose/ApiCreateSelect')).ApiCreateSelect,
    startsEmpty: true,
  },
  {
    route: SCREEN.ExchangeAlliance,
    title: 'ApiAlliance.header',
    // Starts without parameters yet needs no account: `startsEmpty` and `ofAccount` are
    // independent of each other.
    load: async () => (await import('@/features/apikeys/choose/ExchangeAlliance')).ExchangeAlliance,
    startsEmpty: true,
  },
  {
    route: SCREEN.ApiSelection,
    title: 'ApiList.ApiList.connect.header',
    // Has no account check either, so the screen must be able to draw itself for someone who isn't
    // signed in.
    load: async () => (await import('@/features/apikeys/choose/ApiSelection')).ApiSelection,
    startsEmpty: true,
  },
]
