import Intercom, {
  IntercomContent,
  IntercomEvents,
  Space,
  type UserAttributes,
} from '@intercom/intercom-react-native'
import { NativeEventEmitter, NativeModules } from 'react-native'
import { kvGetString, kvRemove, kvSetString } from '@/core/storage/store'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { pushMessaging } from '../pushMessaging'

type Attributes = Omit<UserAttributes, 'customAttributes'> & {
  customAttributes?: Record<string, unknown>
}

/** Gives a signed token that proves who the user is, and none for whoever isn't current any more. */
export type Proof = () => Promise<string | undefined>

/** For whom a visitor was logged in, over restarts: the talk goes on with the same person. */
const VISITOR_OF = 'messenger_visitor_of'
const GUEST = 'guest'

let userId = ''
let proof: Proof | undefined
let isIdentified = false
/** What support may know of the user, once it is proven who that is. */
let record: Attributes = {}

/** Another one from each log-out on. */
let session = {}

/** What support may know besides keeps nobody from talking, not even while its server is silent. */
const tell = (attributes: Attributes) => void Intercom.updateUser(attributes).catch(() => {})

/**
 * Support's answers reach the phone of whoever is logged in when the messenger hears of it. Visitors stay logged
 * in for long: what failed at first, or has changed since, is told with their next press.
 */
async function tellOfPhone() {
  const token = await pushMessaging.getToken()
  if (token) await Intercom.sendTokenToIntercom(token)
}

/** An answer that comes after the log-out lets in nobody. */
async function enter(answer: Promise<boolean>) {
  const own = session
  await answer
  if (own !== session) throw new Error('Logged out meanwhile')
}

async function leave() {
  session = {}
  isIdentified = false
  kvRemove(VISITOR_OF)
  await Intercom.logout()
}

async function identify(prove: Proof) {
  const token = await prove()
  if (!token) throw new Error('Nobody knows who the user is')
  await Intercom.setUserJwt(token)
  await enter(Intercom.loginUserWithUserAttributes({ userId }))
  isIdentified = true
  void tellOfPhone().catch(() => {})
  tell(record)
}

async function visit() {
  const person = userId || GUEST
  if (kvGetString(VISITOR_OF) !== person) {
    await leave()
    await enter(Intercom.loginUnidentifiedUser())
    kvSetString(VISITOR_OF, person)
  }
  void tellOfPhone().catch(() => {})
  tell({ languageOverride: currentLanguageCode() })
}

/** Talks with the service's support, and its help centre. */
export const messenger = {
  /**
   * An id alone proves nothing, since it stands in every link to a profile: without a proof the user is a
   * visitor, who comes in with the first press.
   */
  async login(id: string, prove?: Proof) {
    userId = id
    proof = prove
    record = { userId }
    if (!proof && kvGetString(VISITOR_OF) === id) return
    await leave()
    if (proof) await identify(proof)
  },
  async logout() {
    userId = ''
    proof = undefined
    record = {}
    await leave()
  },
  updateUser(attributes: Attributes) {
    const customAttributes = { ...record.customAttributes, ...attributes.customAttributes }
    record = { ...record, ...attributes, customAttributes }
    const { languageOverride } = attributes
    if (isIdentified) tell(attributes)
    else if (!proof && kvGetString(VISITOR_OF) && languageOverride) tell({ languageOverride })
  },
  /** Comes before whatever opens: the messenger opens for nobody who isn't logged in, be it as a visitor. */
  async letIn() {
    if (!proof) await visit()
    else if (!isIdentified) await identify(proof)
  },
  present: () => Intercom.present(),
  presentHelpCentre: () => Intercom.presentSpace(Space.helpCenter),
  presentCollections: (ids: string[]) =>
    Intercom.presentContent(IntercomContent.helpCenterCollectionsWithIds(ids)),
  presentArticle: (id: string) => Intercom.presentContent(IntercomContent.articleWithArticleId(id)),
  listenUnreadCount(fn: (count: number) => void) {
    const stop = Intercom.bootstrapEventListeners()
    const events = new NativeEventEmitter(NativeModules.IntercomEventEmitter)
    const listener = events.addListener(
      IntercomEvents.IntercomUnreadCountDidChange,
      ({ count }: { count: number }) => fn(count),
    )
    // The listener hears of changes only.
    void Intercom.getUnreadConversationCount().then(fn, () => {})
    return () => {
      listener.remove()
      stop()
    }
  },
  setBottomInset: (inset: number) => Intercom.setBottomPadding(inset),
}
