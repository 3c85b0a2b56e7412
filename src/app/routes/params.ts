import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import type { ApiKeyInput } from '@/core/exchanges/apiKeys'
import type { PostMode, PostVisibility } from '@/features/community/api/posts'
import type { CopyWizardState } from '@/features/copy/bots/shared/copyWizardState'
import type { LeaderPortfolio } from '@/features/copy/leaders/api/leader'
import type { LeaderCreateState } from '@/features/copy/leaders/wizard/leaderCreateState'
import type { ScreenName, TabName } from './names'

/** Any screen may be opened with a title of its own. */
type Titled = { title?: string }
type KeyOfEarnings = { key_id: string; exchange?: string; key_name?: string; keyType?: string }

/** With both, the log-in signs in by itself. */
type CoinbaseSignIn = { coinbase?: boolean | string; code?: string }

/** What each screen reads from its route; a screen that isn't listed reads nothing. */
type OwnParams = {
  Main: { initialRouteName?: TabName }
  Login: { initialRoute?: string; initialParams?: Record<string, unknown> } & CoinbaseSignIn
  LoginNew: CoinbaseSignIn
  MainLeaderboard: { reportId?: string; title?: string }
  MainLeaderboard2: { leagueId?: string }
  SuggestedTrader: { index?: number | string }
  FindPassword: { email?: string }
  SettingsChangeEmail: { nextRoute?: string }
  CodeConfirm: {
    name?: string
    email?: string
    refCode?: string
    type?: 'login' | 'register' | 'set' | 'reset'
    /** The user is signed in already, with an address that nobody has confirmed yet. */
    isUnconfirmed?: boolean
  }
  SettingPassword: { email?: string; code?: string; type?: 'reset' | 'set' | 'register' }
  PasswordConfirm: { email?: string }
  AddNickname: { isNetwork?: boolean; email?: string }
  /** A link gives it as text. */
  AddReferral: { isSkip?: boolean | string }
  ApiCreateContainer: { exchange?: string; code?: string; isReset?: boolean; isFailed?: boolean }
  /** Holds a secret: no link may open it, and no address tells it. */
  ApiCheckKey: { keyInfo?: ApiKeyInput }
  ApiList: { id?: string }
  ApiCreateSelect: { exchange?: string }
  ProfileMine: { keyId?: string; screen?: string }
  Profile: { keyId?: string; screen?: string }
  ProfileOther: { id?: string; graphType?: string; graphPeriod?: string }
  ManageSubscribeList: { pageType?: 'Subscribing' | 'Subscriber' }
  Summary: { id?: string }
  HistoryList: { id?: string; type?: 'user' | 'key' | 'copier' | 'leader' }
  CopyLeader: { id?: string; name?: string; thumbnail?: string }
  /** A link gives all of them as texts. */
  CopyLeaderboard: {
    showBanner?: boolean | string
    isOnlyFavorite?: boolean | string
    refreshToken?: string
  }
  LeaderControl: { id?: string; type?: 'leader_status' | 'leader_detail'; refreshToken?: string }
  LeaderEditStatus: { id?: string }
  LeaderCreateInformation: { keyId?: string; exchangeName?: string; balance?: number }
  CopyLeaderMinBalance: { state?: LeaderCreateState; balance?: number }
  CopyLeaderMaxCopiers: { state?: LeaderCreateState }
  CopyLeaderReview: { state?: LeaderCreateState }
  Copybot: { id?: string }
  StartCopy: { id?: string; leader?: LeaderPortfolio }
  StartCopyOptionMirror: { state?: CopyWizardState }
  StartCopyOptionStopLoss: { state?: CopyWizardState }
  StartCopyOptionsTakeProfit: { state?: CopyWizardState }
  StartCopyReview: { state?: CopyWizardState }
  StartCopyTermsConditions: { state?: CopyWizardState }
  CopyTrading: { type?: 'copy_trading' | 'copy_leading' }
  LeaderHistory: { key_id?: string }
  CopierHistory: { key_id?: string }
  Invoice: { id?: string }
  UserEarning: { id?: string }
  CopyTradingEarning: { key?: KeyOfEarnings }
  CopyLeaderEarning: { key?: KeyOfEarnings }
  Post: { id?: string; isVisibleWriteComment?: boolean }
  TimelinePostEditorContainer: {
    postMode?: PostMode
    id?: string
    postTitle?: string
    content?: string
    images?: string[]
    visibility?: PostVisibility
    channel?: string
    /** Where the way leads after a success: "user" goes back, "timeline" to the community's tab. */
    pageType?: 'timeline' | 'user'
  }
  UserTimeline: { id?: string }
  Market: { exchange?: string }
  PriceAlarmList: { exchange?: string; symbol?: string }
  AnnouncementDetail: { id?: string; category?: string }
  NotificationList: { reportId?: string }
  Wallet: { id?: string }
  QorSimpleWebview: { url?: string }
  WidgetSettings: {
    widgetId?: string
    userId?: string
    isDetailBalance?: boolean
    currency?: string
    theme?: string
  }
}

export type ScreenParams = {
  [Name in ScreenName]:
    (Name extends keyof OwnParams ? OwnParams[Name] & Titled : Titled) | undefined
}

/** The properties of the screen component behind a route. */
export type ScreenProps<Name extends ScreenName> = NativeStackScreenProps<ScreenParams, Name>

/** A tab may be asked to open one of its screens; `initial: false` keeps its own first screen beneath. */
export type TabParams = {
  [Name in ScreenName]: { screen: Name; params?: ScreenParams[Name]; initial?: boolean }
}[ScreenName]

export type AppParams = ScreenParams & { [Tab in TabName]: TabParams | undefined }

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends AppParams {}
  }
}
