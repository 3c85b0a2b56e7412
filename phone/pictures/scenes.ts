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

/** Where a screen has more to show than the usual account finds by its name alone. */
const samples: Partial<Record<ScreenName, Partial<Scene>>> = {
  Account: { height: 1200 },
  Copybot: { link: 'Copybot&id=b2301-1', account: 'bots@example.com', height: 1900 },
  CopyLeader: { link: 'CopyLeader&id=k2101-1', height: 1900 },
  CopyTrading: { height: 1500 },
  EmailConfirm: guest,
  LeaderControl: { link: 'LeaderControl&id=k2101-1', account: 'twin@example.com', height: 1500 },
  LoginNew: guest,
  MainLeaderboard: { height: 2200 },
  PasswordConfirm: { ...guest, link: 'PasswordConfirm&email=trader@example.com' },
  ProfileMine: { height: 1500 },
  ProfileOther: { link: 'ProfileOther&id=5', height: 1500 },
  ReferralList: { height: 1500 },
  Settings: { height: 1200 },
  StartCopy: { link: 'StartCopy&id=k2351-1', height: 1300 },
}

/** What opens the sheets of a screen, and shows its other parts. */
const parts: Partial<Record<ScreenName, string[][]>> = {
  AccountSettings: [['Sign Out'], ['Switch Account']],
  ApiList: [['Connect an exchange']],
  CopyLeader: [['Leader Memo']],
  CopyTrading: [['Copy Leading']],
  MainLeaderboard: [['League'], ['All'], ['About the ranking']],
  News: [['Price Alert'], ['Official'], ['Events']],
  PriceAlarmList: [['Add Alert']],
  ProfileOther: [['Detailed'], ['Sort'], ['Memo']],
  Settings: [['Appearance…'], ['Language…']],
  Wallet: [['PayPal'], ['Bank'], ['Crypto']],
}

/** All that a link opens, the first screens of the tabs and the steps of the log-in among them. */
const routes = [
  ...registry.map(({ route }) => route),
  ...Object.values(SCREEN).filter(route => homeOf.has(route)),
].filter(route => linkRules[route] !== 'never')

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
