/*
 * Tables for the two pure functions that rewrite a draft: one changes whom it answers, the other
 * takes away what has been sent. No store or service is needed.
 */
import { turnTo, withoutSent, type Draft } from './commentDraft'

const ann = { name: 'Ann', id: 'c1', userId: '7' }
const bob = { name: 'Bob', id: 'c2', userId: '8' }
const draft = (text: string, target?: Draft['target']): Draft => ({ text, target })

test.each([
  ['a long text to its first reply', draft('A long text'), ann, '@Ann A long text'],
  ['one reply to another', draft('@Ann Yes', ann), bob, '@Bob Yes'],
  ['a reply to the post', draft('@Ann Yes', ann), undefined, 'Yes'],
  ['a mention that was changed by hand', draft('@Anna Yes', ann), bob, '@Bob @Anna Yes'],
])('only the mention changes from %s', (_case, before, target, text) =>
  expect(turnTo(before, target)).toEqual({ text, target }),
)

test.each([
  ['nothing else', draft('Yes'), draft('Yes'), draft('')],
  ['more of the text', draft('Yes'), draft('Yes, and'), draft(', and')],
  ['another text', draft('Yes'), draft('No'), draft('No')],
  ['another target', draft('@Ann Yes', ann), draft('@Bob Yes', bob), draft('@Bob ', bob)],
  ['a first target', draft('Yes'), draft('@Ann Yes', ann), draft('@Ann ', ann)],
])('after a comment was sent, %s stays that was written meanwhile', (_case, sent, now, left) =>
  expect(withoutSent(now, sent)).toEqual(left),
)
