import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'

/** The service features no league at the moment. */
export const NoLeague = () => <EmptyView text={getMessage('Leaderboard.league.none')} />
