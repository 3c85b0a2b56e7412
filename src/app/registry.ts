import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { SCREEN, type ScreenName } from './routes'
import type { LoadScreen, ScreenComponent } from './screens/lazyScreen'

export type RegistryEntry = {
  route: ScreenName
  /** The key of the default header title, or the title itself where it is the same in all languages. */
  title?: string
  /** Loads the screen when it is first opened; without it the screen isn't built yet. */
  load?: LoadScreen
  /** In place of `load`, the screen itself, for what every start shows first. */
  screen?: ScreenComponent
  /** Gets no initial parameters at all, not even an empty record. */
  startsEmpty?: true
  options?: NativeStackNavigationOptions
}

/** The screens that open from anywhere, inside the tab that is in view. */
export const registry: readonly RegistryEntry[] = [
  {
    route: SCREEN.SearchUser,
    title: 'SearchUser.SearchUser.title',
    load: async () => (await import('@/features/leaderboard/search/SearchUser')).SearchUser,
  },
  { route: SCREEN.ApiCreateContainer, title: 'ApiList.ApiEditor.title' },
  { route: SCREEN.ApiCheckKey, title: 'ApiList.ApiCheck.title' },
  { route: SCREEN.CopyLeader },
  { route: SCREEN.Copybot },
  { route: SCREEN.Wallet, title: 'Wallet' },
  { route: SCREEN.StartCopy, title: 'StartCopy.StartCopy.title' },
  { route: SCREEN.CopyLeaderboard, title: 'CopyLeaderboard.CopyLeaderboard.title' },
  { route: SCREEN.LeaderControl },
  { route: SCREEN.LeaderEditStatus, title: 'LeaderEditStatus.LeaderEditStatus.title' },
  { route: SCREEN.ProfileEditor, title: 'Profile.EditProfile.title' },
  { route: SCREEN.Summary, title: 'Profile.KeySummary.title' },
  { route: SCREEN.Post, title: 'Timeline.PostDetail.title' },
  { route: SCREEN.TimelinePostEditorContainer, title: 'Timeline.PostEditor.writePost.title' },
  { route: SCREEN.UserTimeline, title: 'Timeline.UserTimeline.title' },
  {
    route: SCREEN.FindPassword,
    title: 'Auth.FindPassword.forgot.title',
    load: async () => (await import('@/features/auth/password/FindPassword')).FindPassword,
  },
  { route: SCREEN.ApiList, title: 'ApiList.ApiList.title' },
  { route: SCREEN.Profile, title: 'Profile.Profile.title' },
  { route: SCREEN.ProfileOther },
  { route: SCREEN.Settings, title: 'Settings.Settings.title' },
  { route: SCREEN.SettingsGuide, title: 'Settings.SettingsGuide.title' },
  { route: SCREEN.HistoryList, title: 'HistoryList.History.order.total.title' },
  { route: SCREEN.LeaderHistory, title: 'HistoryList.History.order.total.title' },
  { route: SCREEN.CopierHistory, title: 'HistoryList.History.order.total.title' },
  { route: SCREEN.NotificationList, title: 'Notification.NotificationList.title' },
  { route: SCREEN.Market, title: 'Market.Market.title' },
  { route: SCREEN.ManageSubscribeList, title: 'ManageSubscribers.ManageSubscribeList.title' },
  { route: SCREEN.QorSimpleWebview },
  { route: SCREEN.PriceAlarmList, title: 'PriceAlarm.PriceAlarmList.title' },
  {
    route: SCREEN.SettingsChangeEmail,
    title: 'SettingsAccount.SettingsChangeEmail.changeEmail.title',
    load: async () =>
      (await import('@/features/auth/change/SettingsChangeEmail')).SettingsChangeEmail,
    startsEmpty: true,
  },
  {
    route: SCREEN.SettingsChangePhone,
    title: 'SettingsAccount.SettingsChangePhone.title',
    load: async () =>
      (await import('@/features/auth/change/SettingsChangePhone')).SettingsChangePhone,
    startsEmpty: true,
  },
  {
    route: SCREEN.SettingsChangePassword,
    title: 'SettingsAccount.SettingsChangePassword.title',
    load: async () =>
      (await import('@/features/auth/change/SettingsChangePassword')).SettingsChangePassword,
    startsEmpty: true,
  },
  { route: SCREEN.NetworkLogViewer, title: 'Network Logs', startsEmpty: true },
  {
    route: SCREEN.SettingsDeveloper,
    title: 'SettingsDeveloper.SettingsDeveloper.title',
    startsEmpty: true,
  },
  { route: SCREEN.SettingsBlockUserList, title: 'SettingsAccount.SettingsBlockUser.title' },
  { route: SCREEN.SettingsNotification, title: 'SettingsNotification.SettingsNotification.title' },
  {
    route: SCREEN.SettingNotificationGeneral,
    title: 'SettingsNotification.SettingsNotificationGeneral.title',
  },
  {
    route: SCREEN.SettingNotificationSocial,
    title: 'SettingsNotification.SettingsNotificationSocial.title',
  },
  {
    route: SCREEN.SettingNotificationTrading,
    title: 'SettingsNotification.SettingsNotificationTrading.title',
  },
  {
    route: SCREEN.SettingNotificationCopyTrading,
    title: 'SettingsNotification.SettingsNotificationCopyTrading.title',
  },
  {
    route: SCREEN.SettingNotificationAccount,
    title: 'SettingsNotification.SettingsNotificationAccount.title',
  },
  {
    route: SCREEN.SettingNotificationLeagues,
    title: 'SettingsNotification.SettingsNotificationLeagues.title',
  },
  {
    route: SCREEN.SuggestedTrader,
    title: 'SuggestedTrader.SuggestedTrader.title',
    load: async () =>
      (await import('@/features/leaderboard/suggested/SuggestedTrader')).SuggestedTrader,
  },
  { route: SCREEN.UpdateCodepush, title: 'Settings.AppManagement.title' },
  { route: SCREEN.SelectKey, title: 'LeaderCreate.LeaderCreate.title' },
  { route: SCREEN.Information, title: 'LeaderCreate.CopyLeaderSetUp.title' },
  { route: SCREEN.CopyLeaderMinBalance, title: 'LeaderCreate.CopyLeaderMinBalance.title' },
  { route: SCREEN.CopyLeaderMaxCopiers, title: 'LeaderCreate.CopyLeaderMaxCopiers.title' },
  { route: SCREEN.CopyLeaderReview, title: 'LeaderCreate.CopyLeaderReview.title' },
  { route: SCREEN.CopyLeaderDone, title: 'LeaderCreate.CopyLeaderSetUp.title' },
  { route: SCREEN.StartCopyOptionMirror, title: 'StartCopy.StartCopyOptionMirror.title' },
  { route: SCREEN.StartCopyOptionStopLoss, title: 'StartCopy.StartCopyOptionStopLoss.title' },
  { route: SCREEN.StartCopyOptionsTakeProfit, title: 'StartCopy.StartCopyOptionTakeProfit.title' },
  { route: SCREEN.StartCopyReview, title: 'StartCopy.StartCopyOptionReview.title' },
  { route: SCREEN.StartCopyTermsConditions, title: 'StartCopy.StartCopyTermsAndConditions.title' },
  { route: SCREEN.InvoiceList, title: 'Invoice.InvoiceList.title' },
  { route: SCREEN.Invoice, title: 'Invoice.Invoice.title' },
  { route: SCREEN.ReferralList, title: 'Referral.ReferralList.title' },
  { route: SCREEN.ReferralDetailList, title: 'Referral.ReferralDetailList.title' },
  { route: SCREEN.ReferralRule, title: 'Referral.ReferralRule.title' },
  {
    route: SCREEN.CodeConfirm,
    load: async () => (await import('@/features/auth/login/CodeConfirm')).CodeConfirm,
  },
  {
    route: SCREEN.SettingPassword,
    load: async () => (await import('@/features/auth/password/SettingPassword')).SettingPassword,
  },
  { route: SCREEN.ProServiceHistory, title: 'ProService.title' },
  {
    route: SCREEN.Share,
    options: {
      headerTransparent: true,
      // The ground that every header has would cover the screen.
      headerStyle: { backgroundColor: 'transparent' },
      statusBarStyle: 'light',
    },
  },
  { route: SCREEN.UserEarning, title: 'Earning.page.title' },
  { route: SCREEN.CopyTradingEarning, title: 'Earning.page.title' },
  { route: SCREEN.CopyLeaderEarning, title: 'Earning.LeaderPage.title' },
  { route: SCREEN.AnnouncementDetail, title: 'News.News.title' },
  { route: SCREEN.GuideCopyTrading, title: 'CopyTrading.GuideCopyTrading.title' },
  { route: SCREEN.GuideCopyLeading, title: 'CopyTrading.GuideCopyLeading.title' },
  { route: SCREEN.TestContainer, title: 'Testing' },
  { route: SCREEN.TradingHistory, title: 'CopyTradingHistory.title' },
  { route: SCREEN.LeadingPaymentHistory, title: 'CopyLeadingHistory.title' },
  { route: SCREEN.News, title: 'News.News.title' },
  {
    route: SCREEN.AccountSettings,
    title: 'AccountSettings.title',
    load: async () =>
      (await import('@/features/settings/accountSettings/AccountSettings')).AccountSettings,
  },
  {
    route: SCREEN.ExchangeConnection,
    title: 'Auth.ExchangeConnection.header',
    load: async () =>
      (await import('@/features/apikeys/connection/ExchangeConnection')).ExchangeConnection,
    startsEmpty: true,
  },
  { route: SCREEN.ApiCreateSelect, title: 'ApiCreate.ApiCreateSelect.header', startsEmpty: true },
  { route: SCREEN.ExchangeAlliance, title: 'ApiAlliance.header', startsEmpty: true },
  { route: SCREEN.ApiSelection, title: 'ApiList.ApiList.connect.header', startsEmpty: true },
]
