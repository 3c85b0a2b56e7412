import { linkTo, withParameters } from '../../e2e/steps/followLink'
import { registry } from '../../src/app/registry'
import { homeOf, linkRules, SCREEN, type ScreenName } from '../../src/app/routes'

/** What a picture shows. */
export type Scene = {
  /** The screen, as a link names it: "Wallet", "Copybot&id=7". */
  link: string
  /** What is pressed there, by its English name, or by the beginning of it: "Language…". */
  press: string[]
  /** The e-mail address of whoever is signed in; nobody is if it is empty. */
  account: string
  /** Of the phone, where more is to be seen than fits on one. */
  height?: number
}

const guest = { account: '' }
const copier = { account: 'bots@example.com' }

/** The link that opens the screen of a scene. */
export const addressOf = ({ link }: Scene) =>
  linkTo(link.includes('&') ? link : withParameters(link))

/** Where a screen has more to show than the usual account finds by its name alone. */
const samples: Partial<Record<ScreenName, Partial<Scene>>> = {
  Account: { height: 1200 },
  AnnouncementDetail: { link: 'AnnouncementDetail&id=45' },
  CopierHistory: { link: 'CopierHistory&key_id=b2301-4', ...copier },
  Copybot: { link: 'Copybot&id=b2301-1', ...copier, height: 1900 },
  CopyLeader: { link: 'CopyLeader&id=k2101-1', height: 1900 },
  CopyTrading: { height: 1500 },
  EmailConfirm: guest,
  HistoryList: { link: 'HistoryList&id=1&type=user' },
  Invoice: { link: 'Invoice&id=INV-44846810', account: 'owing@example.com' },
  InvoiceList: copier,
  LeaderControl: { link: 'LeaderControl&id=k2101-1', account: 'twin@example.com', height: 1500 },
  LeaderHistory: { link: 'LeaderHistory&key_id=k2101-1' },
  LoginNew: guest,
  MainLeaderboard: { height: 2200 },
  PasswordConfirm: { ...guest, link: 'PasswordConfirm&email=trader@example.com' },
  ProfileMine: { height: 1500 },
  ProfileOther: { link: 'ProfileOther&id=5', height: 1500 },
  ReferralList: { height: 1500 },
  Settings: { height: 1200 },
  StartCopy: { link: 'StartCopy&id=k2351-1', height: 1300 },
  Summary: { link: 'Summary&id=1', height: 1300 },
  UserEarning: { link: 'UserEarning&id=1' },
  UserTimeline: { link: 'UserTimeline&id=5' },
}

/** What opens the sheets of a screen, and shows its other parts. */
const parts: Partial<Record<ScreenName, string[][]>> = {
  AccountSettings: [['Sign Out'], ['Switch Account']],
  ApiList: [['Connect an exchange']],
  CopyLeader: [['Leader Memo']],
  CopyLeaderboard: [['All Exchanges']],
  CopyTrading: [['Copy Leading']],
  MainLeaderboard: [['League'], ['All'], ['About the ranking']],
  MainLeaderboard2: [['All Leagues…']],
  News: [['Price Alert']],
  Post: [['Actions']],
  PriceAlarmList: [['Add Alert']],
  Profile: [['Share']],
  ProfileOther: [['Detailed'], ['Memo']],
  Settings: [['Appearance…'], ['Language…']],
  TimelinePostEditorContainer: [['Public - Anyone']],
  Wallet: [['PayPal'], ['Bank'], ['Crypto']],
}

/** All that a link opens for everybody, the first screens of the tabs and the steps of the log-in among them. */
const routes = [
  ...registry.map(({ route }) => route),
  ...Object.values(SCREEN).filter(route => homeOf.has(route)),
].filter(route => !['never', 'developers'].includes(linkRules[route] as string))

/** A screen, with what a link tells it beside its name, and what is pressed there. */
export function sceneOf(link: string, press: string[] = []): Scene {
  const route = routes.find(route => route === link.replace(/&.*/, ''))
  if (!route) throw new Error(`No link opens a screen "${link}".`)
  return {
    link,
    account: 'trader@example.com',
    ...samples[route],
    ...(link !== route && { link }),
    press,
  }
}

/** A screen with its sheets and its other parts. */
export const scenesOf = (link: string) =>
  [[], ...(parts[link as ScreenName] ?? [])].map(press => sceneOf(link, press))

export const allScenes = () => routes.flatMap(scenesOf)
