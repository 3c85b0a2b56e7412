import type { LoggedRequest } from '../../sandbox/controls'

/** The id of the user who asked: a token of the stand-in begins with it. */
export const userOf = ({ headers }: LoggedRequest) => headers['access-token']?.split('.')[0]
