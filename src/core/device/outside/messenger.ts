import Intercom, {
  IntercomContent,
  IntercomEvents,
  Space,
  type UserAttributes,
} from '@intercom/intercom-react-native'
import { NativeEventEmitter, NativeModules } from 'react-native'
import { kvGetString, kvRemove, kvSetString } from '@/core/storage/store'
import { currentLanguageCode } from '@/i18n/currentLanguage'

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

/** What support may know besides keeps nobody from talking. */
const tell = (attributes: Attributes) => Intercom.updateUser(attributes).catch(() => {})

async function leave() {
  isIdentified = false
  kvRemove(VISITOR_OF)
  await Intercom.logout()
}

async function identify(prove: Proof) {
  const token = await prove()
  if (!token) throw new Error('Nobody knows who the user is')
  await Intercom.setUserJwt(token)
  await Intercom.loginUserWithUserAttributes({ userId })
  isIdentified = true
  await tell(record)
}

async function visit() {
  const person = userId || GUEST
  if (kvGetString(VISITOR_OF) !== person) {
    await leave()
    await Intercom.loginUnidentifiedUser()
    kvSetString(VISITOR_OF, person)
  }
  await tell({ languageOverride: currentLanguageCode() })
}

/** The messenger opens for nobody who isn't logged in, be it as a visitor. */
async function letIn() {
  if (!proof) await visit()
  else if (!isIdentified) await identify(proof)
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
  async updateUser(attributes: Attributes) {
    const customAttributes = { ...record.customAttributes, ...attributes.customAttributes }
    record = { ...record, ...attributes, customAttributes }
    const { languageOverride } = attributes
    if (isIdentified) await Intercom.updateUser(attributes)
    else if (!proof && kvGetString(VISITOR_OF) && languageOverride)
      await Intercom.updateUser({ languageOverride })
  },
  async present() {
    await letIn()
    await Intercom.present()
  },
  async presentHelpCentre() {
    await letIn()
    await Intercom.presentSpace(Space.helpCenter)
  },
  async presentCollections(ids: string[]) {
    await letIn()
    await Intercom.presentContent(IntercomContent.helpCenterCollectionsWithIds(ids))
  },
  async presentArticle(id: string) {
    await letIn()
    await Intercom.presentContent(IntercomContent.articleWithArticleId(id))
  },
  listenUnreadCount(fn: (count: number) => void) {
    const stop = Intercom.bootstrapEventListeners()
    const events = new NativeEventEmitter(NativeModules.IntercomEventEmitter)
    const listener = events.addListener(
      IntercomEvents.IntercomUnreadCountDidChange,
      ({ count }: { count: number }) => fn(count),
    )
    return () => {
      listener.remove()
      stop()
    }
  },
  setBottomInset: (inset: number) => Intercom.setBottomPadding(inset),
}
