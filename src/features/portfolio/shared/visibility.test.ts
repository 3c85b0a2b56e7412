/*
 * Runs one table of viewers through both visibility rules, because neither answer follows from the
 * other: a follower of a completely private portfolio sees exact figures but no earnings.
 */
import { UserPrivacy } from '@/core/profiles/profile'
import { showsEarnings, visibilityOf } from './visibility'

const { OpenToAll, OpenToSubscriber, Private, CompletelyPrivate } = UserPrivacy
/**
 * Says outright that nobody follows, because visibilityOf takes a missing isFollowing as true.
 */
const stranger = { isMe: false, isManager: false, isFollowing: false }
const follower = { ...stranger, isFollowing: true }

// The last row gives neither a level nor isFollowing. visibilityOf then assumes a follower and
// answers "exact", while showsEarnings assumes nothing and answers false.
test.each([
  ['the owner', { ...stranger, isMe: true, privacyLevel: CompletelyPrivate }, 'exact', true],
  [
    'a manager',
    { ...stranger, isManager: true, privacyLevel: Private, isMasked: true },
    'exact',
    true,
  ],
  ['a stranger', { ...stranger, privacyLevel: OpenToAll }, 'exact', true],
  ['a stranger', { ...stranger, privacyLevel: OpenToAll, isMasked: true }, 'approximate', true],
  ['a stranger', { ...stranger, privacyLevel: OpenToSubscriber }, 'nothing', false],
  ['a stranger', { ...stranger, privacyLevel: Private }, 'nothing', false],
  ['a stranger', { ...stranger, privacyLevel: CompletelyPrivate }, 'nothing', false],
  ['a follower', { ...follower, privacyLevel: OpenToSubscriber }, 'exact', true],
  ['a follower', { ...follower, privacyLevel: Private }, 'approximate', false],
  ['a follower', { ...follower, privacyLevel: CompletelyPrivate }, 'exact', false],
  [
    'a follower',
    { ...follower, privacyLevel: CompletelyPrivate, isMasked: true },
    'approximate',
    false,
  ],
  ['a block that knows no level', { isMe: false, isManager: false }, 'exact', false],
])('%s of %j sees %s figures, and earnings: %p', (_who, viewed, figures, earnings) => {
  expect(visibilityOf(viewed)).toBe(figures)
  expect(showsEarnings(viewed)).toBe(earnings)
})
