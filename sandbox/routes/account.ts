import { Hono } from 'hono'
import { bodyOf, ok, refuse, type SandboxEnv } from '../answers'
import { signedIn } from '../sessions'
import { checkCode, sendCode } from '../world/mail'
import { meRecord } from '../world/profiles'
import { findByEmail, isNameTaken, users, type User } from '../world/users'
import { daySeconds, now, type World } from '../world/world'

const nameRest = 30 * daySeconds
const mayRename = (changedAt: number) => now() - changedAt >= nameRest

type Edit = {
  name: string
  status: string
  thumbnail: string
  email: string
  email_code: string
  phone: string
  phone_code: string
  promo_code: string
}

/** Refuses an edit whole: of one that is refused nothing may be changed. */
function checkEdit(world: World, user: User, edit: Partial<Edit>) {
  const { name, email, phone, promo_code: referral } = edit
  if (name !== undefined && name !== user.name) {
    if (isNameTaken(world, name)) refuse(5012)
    // A new account names itself freely at first.
    if (user.nameChangedAt !== user.createdAt && !mayRename(user.nameChangedAt)) refuse(5038)
  }
  if (referral !== undefined) {
    const owner = ownerOf(world, referral)
    if (!owner || owner.isDeleted || owner.id === user.id || user.usedReferralCode) refuse(5017)
  }
  if (email !== undefined && isOthers(user, findByEmail(world, email))) refuse(5018)
  if (phone !== undefined && isOthers(user, findByPhone(world, phone))) refuse(5019)
  if (email !== undefined) checkCode(world, email, 'address', edit.email_code)
  if (phone !== undefined) checkCode(world, phone, 'phone', edit.phone_code)
}

function applyEdit(user: User, edit: Partial<Edit>) {
  const { name, status, thumbnail, email, phone, promo_code: referral } = edit
  if (name !== undefined && name !== user.name) Object.assign(user, { name, nameChangedAt: now() })
  if (status !== undefined) user.status = status
  if (thumbnail !== undefined) user.thumbnail = thumbnail
  if (email !== undefined) Object.assign(user, { email, emailConfirmed: true })
  if (phone !== undefined) user.phone = phone
  if (referral !== undefined) user.usedReferralCode = referral
}

/** The user's own record and what can be changed in it. */
export const api = new Hono<SandboxEnv>()
  .get('/me', c => {
    const user = signedIn(c)
    return user.isDeleted ? refuse(5013) : ok(meRecord(c.var.world, user))
  })
  .post('/privacy_level', async c => {
    const user = signedIn(c)
    const { privacy_level = -1 } = await bodyOf<{ privacy_level: number }>(c)
    if (![0, 1, 2, 3].includes(privacy_level)) refuse(5000)
    user.privacyLevel = privacy_level
    return ok({ success: true })
  })
  .delete('/account', c => {
    const user = signedIn(c)
    // Every device of theirs finds out by its next "/me".
    Object.assign(user, { isDeleted: true, email: '', phone: '' })
    return ok({ success: true })
  })
  .post('/edit/prefs', async c => {
    const user = signedIn(c)
    Object.assign(user.preferences, await bodyOf(c))
    return ok({ success: true })
  })
  .post('/edit', async c => {
    const user = signedIn(c)
    const edit = await bodyOf<Edit>(c)
    checkEdit(c.var.world, user, edit)
    applyEdit(user, edit)
    return ok({ success: true })
  })
  .post('/edit_nickname', async c => {
    const user = signedIn(c)
    const { nickname = '' } = await bodyOf<{ language: string; nickname: string }>(c)
    if (user.koreanName !== '' && !mayRename(user.koreanNameChangedAt)) refuse(5038)
    Object.assign(user, { koreanName: nickname, koreanNameChangedAt: now() })
    return ok({ success: true })
  })
  .post('/edit/password', async c => {
    const user = signedIn(c)
    const { old = '', new: password = '' } = await bodyOf<{ old: string; new: string }>(c)
    if ((user.password ?? '') !== old) refuse(5011)
    if (password.length < 8) refuse(5003)
    user.password = password
    return ok({ success: true })
  })
  .post('/confirm/email', async c => {
    const user = signedIn(c)
    const { email } = await bodyOf<Edit>(c)
    if (!email) refuse(5004)
    if (isOthers(user, findByEmail(c.var.world, email))) {
      return ok({ success: false, user_exists: true })
    }
    sendCode(c.var.world, email, 'address')
    return ok({ success: true, user_exists: false })
  })
  .post('/confirm/phone', async c => {
    const user = signedIn(c)
    const { phone } = await bodyOf<Edit>(c)
    if (!phone) refuse(5004)
    if (isOthers(user, findByPhone(c.var.world, phone))) refuse(5019)
    sendCode(c.var.world, phone, 'phone')
    return ok({ success: true })
  })
  .get('/username/:name', c => ok({ can_use: !isNameTaken(c.var.world, c.req.param('name')) }))
  .get('/user/referral/check/:code', c =>
    ok({ is_valid: ownerOf(c.var.world, c.req.param('code')) !== undefined }),
  )

/** Who invites with a code. */
const ownerOf = (world: World, code: string) =>
  [...users(world).values()].find(user => code !== '' && user.referralCode === code)

const findByPhone = (world: World, phone: string) =>
  [...users(world).values()].find(user => user.phone === phone)

const isOthers = (user: User, owner?: User) => owner !== undefined && owner.id !== user.id
