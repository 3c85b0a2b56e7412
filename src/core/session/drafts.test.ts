import { ann } from '@/testing/people'
import { setCurrentUser } from './currentUser'
import { draftAt, forgetDraft, keepDraft, noteSending, throwDraftAway } from './drafts'
import { leaveDoubtful } from './sendOnce'

test('whoever goes back after silence finds what they sent once more, and nothing that they wrote after it', () => {
  setCurrentUser(ann)
  const write = (text: string) => keepDraft(ann.id, 'place', text)
  const goBack = () => {
    throwDraftAway('place')
    return draftAt(ann.id, 'place')
  }
  const endInSilence = () => {
    noteSending('place', 'send it')
    leaveDoubtful('send it')
  }
  write('Sent')
  endInSilence()
  expect([goBack(), goBack()]).toEqual(['Sent', undefined])

  write('Sent')
  endInSilence()
  // It was found.
  forgetDraft(ann.id, 'place')
  write('Another')
  expect(goBack()).toBeUndefined()
})
