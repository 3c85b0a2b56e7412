import { Account } from './Account'
import { AccountSettings } from './AccountSettings'
import { Alert } from './Alert'
import { ApiAlliance } from './ApiAlliance'
import { ApiCreate } from './ApiCreate'
import { ApiList } from './ApiList'
import { ApiRegisterModal } from './ApiRegisterModal'
import { AppTour } from './AppTour'
import { Auth } from './Auth'
import { CoachMark } from './CoachMark'
import { Common } from './Common'
import { Community } from './Community'
import { components } from './components'
import { constants } from './constants'
import { CopierControl } from './CopierControl'
import { CopierHistory } from './CopierHistory'
import { Copybot } from './Copybot'
import { CopyLeader } from './CopyLeader'
import { CopyLeaderboard } from './CopyLeaderboard'
import { CopyLeadingHistory } from './CopyLeadingHistory'
import { CopyTrading } from './CopyTrading'
import { CopyTradingHistory } from './CopyTradingHistory'
import { CopyTradingHistoryModal } from './CopyTradingHistoryModal'
import { Earning } from './Earning'
import { error } from './error'
import { Guide } from './Guide'
import { HistoryList } from './HistoryList'
import { hold } from './hold'
import { info } from './info'
import { Invoice } from './Invoice'
import { LastDatePicker } from './LastDatePicker'
import { Leaderboard } from './Leaderboard'
import { LeaderControl } from './LeaderControl'
import { LeaderCreate } from './LeaderCreate'
import { LeaderEditStatus } from './LeaderEditStatus'
import { LeaderHistory } from './LeaderHistory'
import { Lounge } from './Lounge'
import { ManageSubscribers } from './ManageSubscribers'
import { Market } from './Market'
import { NativeUpdateModal } from './NativeUpdateModal'
import { navigation } from './navigation'
import { Network } from './Network'
import { News } from './News'
import { Notification } from './Notification'
import { Permission } from './Permission'
import { PlaceAlarm } from './PlaceAlarm'
import { Points } from './Points'
import { Popup } from './Popup'
import { PriceAlarm } from './PriceAlarm'
import { Profile } from './Profile'
import { ProService } from './ProService'
import { Rank } from './Rank'
import { Recharge } from './Recharge'
import { Referral } from './Referral'
import { Report } from './Report'
import { ResumeCopy } from './ResumeCopy'
import { SearchUser } from './SearchUser'
import { Settings } from './Settings'
import { SettingsAccount } from './SettingsAccount'
import { SettingsDeveloper } from './SettingsDeveloper'
import { SettingsNotification } from './SettingsNotification'
import { ShareCoin } from './ShareCoin'
import { ShareModal } from './ShareModal'
import { SnsCard } from './SnsCard'
import { SnsCardEditModal } from './SnsCardEditModal'
import { Spoken } from './Spoken'
import { StartCopy } from './StartCopy'
import { SuggestedTrader } from './SuggestedTrader'
import { Timeline } from './Timeline'
import { Toast } from './Toast'
import { Tooltip } from './Tooltip'
import { UnpaidInvoiceModal } from './UnpaidInvoiceModal'
import { UpdateModal } from './UpdateModal'
import { utils } from './utils'
import { Wallet } from './Wallet'
import { Widget } from './Widget'

/** Every text of the app. A whole key names it, which begins with the family: no key is split any further. */
export const families = {
  Account,
  AccountSettings,
  Alert,
  ApiAlliance,
  ApiCreate,
  ApiList,
  ApiRegisterModal,
  AppTour,
  Auth,
  CoachMark,
  Common,
  Community,
  components,
  constants,
  CopierControl,
  CopierHistory,
  Copybot,
  CopyLeader,
  CopyLeaderboard,
  CopyLeadingHistory,
  CopyTrading,
  CopyTradingHistory,
  CopyTradingHistoryModal,
  Earning,
  error,
  Guide,
  HistoryList,
  hold,
  info,
  Invoice,
  LastDatePicker,
  Leaderboard,
  LeaderControl,
  LeaderCreate,
  LeaderEditStatus,
  LeaderHistory,
  Lounge,
  ManageSubscribers,
  Market,
  NativeUpdateModal,
  navigation,
  Network,
  News,
  Notification,
  Permission,
  PlaceAlarm,
  Points,
  Popup,
  PriceAlarm,
  Profile,
  ProService,
  Rank,
  Recharge,
  Referral,
  Report,
  ResumeCopy,
  SearchUser,
  Settings,
  SettingsAccount,
  SettingsDeveloper,
  SettingsNotification,
  ShareCoin,
  ShareModal,
  SnsCard,
  SnsCardEditModal,
  Spoken,
  StartCopy,
  SuggestedTrader,
  Timeline,
  Toast,
  Tooltip,
  UnpaidInvoiceModal,
  UpdateModal,
  utils,
  Wallet,
  Widget,
}

type Family = (typeof families)[keyof typeof families]
type KeyOf<Table> = Table extends unknown ? keyof Table : never
export type MessageKey = KeyOf<Family>
