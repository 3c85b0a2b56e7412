import { Dimensions, Platform } from 'react-native'
import { environment } from './environment'

export const PRODUCTION_API_URL = environment.apiUrl
export const TEST_SERVER_API_URL = environment.testApiUrl
export const PUBLIC_WEB_URL = environment.webUrl
export const IMAGE_URI_END_POINT = environment.imageUrl

export const ANDROID_APP_ID = environment.appId
/** The build that developers install beside the one from the store. */
export const DEVELOPMENT_APP_ID = 'com.quillorn.app.dev'
export const PLAY_STORE_LINK = `market://details?id=${ANDROID_APP_ID}`

export const MAX_STATUS_LENGTH = 200
export const MAX_COPY_LEADER_STATUS_LENGTH = 600
export const MAX_POST_CONTENT_LENGTH = 2000
export const MIN_NICKNAME_LENGTH = 4
export const MAX_NICKNAME_LENGTH = 25
export const MIN_LOCAL_NICKNAME_LENGTH = 2
export const MAX_LOCAL_NICKNAME_LENGTH = 25
export const MIN_BALANCE_COPIER = 200
export const MAX_BALANCE_COPIER = 2000
export const MIN_COPIERS = 10
export const MAX_COPIERS = 50
export const MAX_CODE_LENGTH = 6
export const RESEND_CODE_COUNT_NUM = 180
export const MAX_API_NAME_LENGTH = 25
/**
 * Pictures from these hosts are never shown. The home-screen widget keeps a list of its own, in `modules/widget`:
 * whatever changes here changes there.
 */
export const BLOCKED_IMAGE_HOSTS = ['kakaocdn.net']
/** With small balances hidden, only what is worth more than this (US dollars) shows. */
export const HIDE_SMALL_MIN_VALUE = 5

// The window as it was at the start: these don't follow a rotation. A push message may start the app
// while the phone lies on its side, though it is used upright.
const { width, height } = Dimensions.get('window')
const isUpright = Platform.OS !== 'android' || width < height
export const APP_DEVICE_WIDTH = isUpright ? width : height
export const APP_DEFAULT_MAX_WIDTH = 450
export const APP_MAX_WIDTH = Math.min(APP_DEVICE_WIDTH, APP_DEFAULT_MAX_WIDTH)

/** On the narrowest phones filters stand closer together: cut, they would name nothing. */
export const IS_NARROW = APP_DEVICE_WIDTH < 360

export const ONE_MIN_SECONDS = 60
export const ONE_HOUR_SECONDS = 3600
export const ONE_DAY_SECONDS = 86_400

export const GLOBAL_NICKNAME_EXP = /^[A-Za-z0-9[\]_]*$/
export const LOCAL_NICKNAME_EXP = /^[ㄱ-ㅎ가-힣A-Za-z0-9[\]_]*$/

const symbols = String.raw`!#$%&'*+./=?^_,{()}~@|\x60\-`
const passwordCharacter = `[A-Za-z0-9${symbols}]`
export const PASSWORD_CHAR_EXP = new RegExp(`^${passwordCharacter}*$`)
export const PASSWORD_CHECK_WEEK_EXP = new RegExp(`^${passwordCharacter}{8,}$`)
export const PASSWORD_CHECK_MEDIUM_EXP = /^(?=.*[A-Za-z])(?=.*[0-9])[A-Za-z0-9]{8,}$/
export const PASSWORD_CHECK_STRONG_EXP = new RegExp(
  `^(?=.*[A-Za-z])(?=.*[0-9])(?=.*[${symbols}])${passwordCharacter}{8,}$`,
)

export const CACHE_KEY_DEVICE_RANDOM_ID = 'deviceUniqueRandomID'
export const KEY_MINIMUM_VERSION = 'KEY_MINIMUM_VERSION'
export const KEY_RECENT_VERSION = 'KEY_RECENT_VERSION'
export const KEY_STORE_VERSION = 'KEY_STORE_VERSION'
export const REQUEST_REVIEW_AT = 'Request_Review_At'
