import { Hono } from 'hono'
import { bodyOf, languageOf, ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { signedIn } from '../sessions'
import { alarmsOf, isRefused, type Alarm, type SampleAlarm } from '../world/alarms'
import { pairsAt } from '../world/markets'

const mostActive = 100

const refusals = {
  full: {
    en: 'You can have up to 100 active alerts.',
    ko: '활성 알림은 최대 100개까지 등록할 수 있습니다.',
  },
  switching: {
    en: 'This alert can’t be switched any more.',
    ko: '이 알림은 더 이상 켜거나 끌 수 없습니다.',
  },
  deleting: { en: 'This alert can’t be deleted yet.', ko: '이 알림은 아직 삭제할 수 없습니다.' },
}

const refuseIn = (c: SandboxContext, why: keyof typeof refusals) =>
  refuse(5099, refusals[why][languageOf(c)])

const ownAlarms = (c: SandboxContext) => alarmsOf(c.var.world, signedIn(c).id)

/** An alarm of the user who asks. */
function ownAlarm(c: SandboxContext, id: string | undefined, what: SampleAlarm['refuses']) {
  const alarm = ownAlarms(c).find(alarm => alarm.id === id) ?? refuse(5000)
  return isRefused(alarm, what) ? refuseIn(c, what!) : alarm
}

export const api = new Hono<SandboxEnv>()
  .get('/pricealarm', c => ok(ownAlarms(c)))
  .post('/pricealarm', async c => {
    const own = ownAlarms(c)
    const { exchange = '', symbol = '', action = '', price = 0 } = await bodyOf<Alarm>(c)
    const isKnown = pairsAt(c.var.world, exchange)?.some(pair => pair.symbol === symbol)
    if (!isKnown || !['above', 'below'].includes(action) || !(price > 0)) return refuse(5000)
    if (own.filter(alarm => alarm.is_active).length >= mostActive) return refuseIn(c, 'full')
    const alarm = { id: crypto.randomUUID(), exchange, symbol, action, price, is_active: true }
    own.unshift(alarm)
    return ok(alarm)
  })
  .post('/pricealarm_edit', async c => {
    const { id, is_active = false } = await bodyOf<Alarm>(c)
    Object.assign(ownAlarm(c, id, 'switching'), { is_active })
    return ok({ success: true })
  })
  .delete('/pricealarm/triggered', c => {
    const own = ownAlarms(c)
    own.splice(0, own.length, ...own.filter(alarm => alarm.is_active))
    return ok({ success: true })
  })
  .delete('/pricealarm/:id', c => {
    const own = ownAlarms(c)
    own.splice(own.indexOf(ownAlarm(c, c.req.param('id'), 'deleting')), 1)
    return ok({ success: true })
  })
