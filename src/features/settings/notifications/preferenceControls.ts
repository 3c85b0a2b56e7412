/*
 * Lists the notification switches as plain data, grouped under one key for each settings screen.
 * The screens in preferenceScreens.tsx hand such a key to `PreferencePage` as `name`. An entry
 * ties together an analytics name, a field of the user's preferences and a text key, so a new
 * switch in an existing group is a new entry here. `satisfies` checks the entries against
 * `Control` without widening the object, so its type keeps the exact group keys.
 */
import type { MePreferences } from '@/core/session/me'
import type { MessageKeyIn } from '@/i18n/getMessage'

/**
 * A wrong `preference` or `texts` doesn't compile, but `prefName` is a plain string and takes any
 * spelling. It can't be derived from the preference either: 'league_point' goes with
 * 'point_daily_msg_enabled'. An entry that leaves out `isOnByDefault` has it undefined, which is
 * so for all but 'portfolio_daily'.
 */
export type Control = {
  /** By this name the analytics know it. */
  prefName: string
  /**
   * An entry for either excluded key doesn't compile. Any other key is accepted, also one that is
   * added to `MePreferences` later, so a new field that isn't a switch has to be excluded here
   * too.
   */
  preference: Exclude<keyof MePreferences, 'language' | 'pause_until_time'>
  /** Its texts: what it is called, and a notification of its kind. */
  texts: MessageKeyIn<'SettingsNotification', '.desc'>
  /** What holds where the service has no value. */
  isOnByDefault?: boolean
}

/** What the user can switch on each screen, by the name that the analytics have for the screen. */
export const preferenceControls = {
  general: [
    {
      prefName: 'official',
      preference: 'official_posts_enabled',
      texts: 'SettingsNotificationGeneral.official',
    },
    {
      prefName: 'league_point',
      preference: 'point_daily_msg_enabled',
      texts: 'SettingsNotificationGeneral.leaguePoint',
    },
    {
      prefName: 'portfolio_daily',
      preference: 'portfolio_msg_enabled',
      texts: 'SettingsNotificationGeneral.portfolio',
      isOnByDefault: true,
    },
    {
      prefName: 'event',
      preference: 'event_msg_enabled',
      texts: 'SettingsNotificationGeneral.marketing',
    },
  ],
  social: [
    {
      prefName: 'follow',
      preference: 'follow_msg_enabled',
      texts: 'SettingsNotificationSocial.follow',
    },
    {
      prefName: 'post_like',
      preference: 'post_like_msg_enabled',
      texts: 'SettingsNotificationSocial.postLike',
    },
    {
      prefName: 'comments',
      preference: 'comments_msg_enabled',
      texts: 'SettingsNotificationSocial.comment',
    },
    {
      prefName: 'comment_like',
      preference: 'comment_like_msg_enabled',
      texts: 'SettingsNotificationSocial.commentLike',
    },
    {
      prefName: 'reply',
      preference: 'reply_msg_enabled',
      texts: 'SettingsNotificationSocial.reply',
    },
  ],
  copy_trading: [
    {
      prefName: 'new_copier',
      preference: 'new_copier_msg_enabled',
      texts: 'SettingsNotificationCopyTrading.newCopier',
    },
  ],
  account: [
    {
      prefName: 'deposit',
      preference: 'deposit_msg_enabled',
      texts: 'SettingsNotificationAccount.deposit',
    },
    {
      prefName: 'withdraw',
      preference: 'withdraw_msg_enabled',
      texts: 'SettingsNotificationAccount.withdraw',
    },
    {
      prefName: 'fee_receipt',
      preference: 'fee_receipt_msg_enabled',
      texts: 'SettingsNotificationAccount.receipt',
    },
    {
      prefName: 'fee_payout',
      preference: 'fee_payout_msg_enabled',
      texts: 'SettingsNotificationAccount.payout',
    },
  ],
  league: [
    {
      prefName: 'league_start',
      preference: 'league_start_msg_enabled',
      texts: 'SettingsNotificationLeagues.start',
    },
    {
      prefName: 'league_end',
      preference: 'league_end_msg_enabled',
      texts: 'SettingsNotificationLeagues.end',
    },
    {
      prefName: 'rank_top_10',
      preference: 'rank_top_10_msg_enabled',
      texts: 'SettingsNotificationLeagues.top10',
    },
    {
      prefName: 'rank_top_3',
      preference: 'rank_top_3_msg_enabled',
      texts: 'SettingsNotificationLeagues.top3',
    },
  ],
} satisfies Record<string, Control[]>
