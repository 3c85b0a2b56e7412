import { getMessage } from '@/i18n/getMessage'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'

/** Leads to all leagues, whichever is chosen. */
export const LeagueSelectBox = ({ openModal }: { openModal: () => void }) => (
  <ZelSelectBoxSmall
    boxCase="bottomSheet"
    selectedOption={getMessage('Leaderboard.league.allLeague')}
    onSelect={openModal}
  />
)
