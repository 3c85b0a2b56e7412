import { wait } from '@/core/config/time'
import { loadFirstRanking } from '@/features/rankings/queries/rank'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { reloadGlobalLanguage } from '@/i18n/language'

// About what a slow device needs to draw everything, which it would have to do once more for a later answer.
const LONGEST_WAIT_MS = 300

/** Drawing takes longer than a good network's answer: waiting for it saves drawing everything twice. */
export function withFirstRanking(prepare: () => void, draw: () => void) {
  reloadGlobalLanguage(currentLanguageCode())
  const ranking = loadFirstRanking()
  prepare()
  void Promise.race([ranking, wait(LONGEST_WAIT_MS)]).then(draw)
}
