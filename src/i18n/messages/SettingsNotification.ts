/*
 * Holds the English and Korean wording for the notification settings: the main list, the pause
 * choices, and the general, social, trading, copy trading, account and league groups. In the
 * groups with individual switches, a label or title names the kind of notification and a matching
 * desc mostly shows what such a message looks like, with invented names and amounts written
 * straight into the text. Only the description of the user's own trading notifications takes
 * values from outside, through {text} and {example}, and the entries after it supply wording for
 * both. The table is built once at module load and passed through defineMessages.
 */
import { defineMessages } from '../defineMessages'

/**
 * In myNotification.desc, {text} names the chosen label and {example} shows it in use: "API key
 * name" with "API_1..." reads "according to API key name.", then on the next line "API_1... bought
 * 1.345 ETH/USDT at 2126". The Korean sentence fixes the particle 을 after {text}, which fits 닉네임
 * and API 키 이름 because both end in a consonant; a label ending in a vowel would need 를. The <tag>
 * markup belongs to each translation, so its order and number may differ: payout.desc puts the
 * amount first in English and the leader first in Korean, and top10.desc has one tag in English,
 * two in Korean.
 */
export const SettingsNotification = defineMessages({
  'SettingsNotification.SettingsNotification.title': { en: 'Notifications', ko: '알림' },
  'SettingsNotification.SettingsNotification.pause.all': {
    en: 'Pause All',
    ko: '모든 알림 일시 중지',
  },
  'SettingsNotification.SettingsNotification.general.title': { en: 'General', ko: '일반' },
  'SettingsNotification.SettingsNotification.social.title': { en: 'Social', ko: '소셜' },
  'SettingsNotification.SettingsNotification.trading.title': { en: 'Trading', ko: '거래' },
  'SettingsNotification.SettingsNotification.copy.trading.title': {
    en: 'Copy Trading',
    ko: '카피 트레이딩',
  },
  'SettingsNotification.PauseNotificationModal.title': {
    en: 'Pause All',
    ko: '모든 알림 일시 중지',
  },
  'SettingsNotification.PauseNotificationModal.desc': {
    en: 'You won’t receive any push notifications, but you’ll still be able to see new notifications when you open Quillorn. Note: We will still send you time-sensitive push notifications.',
    ko: '푸시 알림이 오지 않습니다. 새 알림은 퀼론 앱에서 확인할 수 있습니다. 단, 긴급한 알림은 계속 보내드립니다.',
  },
  'SettingsNotification.PauseNotificationModal.choice.eight': { en: '8 hours', ko: '8시간' },
  'SettingsNotification.PauseNotificationModal.choice.twentyFour': { en: '24 hours', ko: '24시간' },
  'SettingsNotification.PauseNotificationModal.choice.always': {
    en: 'Always',
    ko: '직접 해제할 때까지',
  },
  'SettingsNotification.NotificationControlItem.off': { en: 'Off', ko: '끔' },
  'SettingsNotification.NotificationControlItem.on': { en: 'On', ko: '켬' },
  'SettingsNotification.SettingsNotificationGeneral.title': { en: 'General', ko: '일반' },
  'SettingsNotification.SettingsNotificationGeneral.official.label': {
    en: 'Quillorn official posts',
    ko: '퀼론 공식 게시글',
  },
  'SettingsNotification.SettingsNotificationGeneral.official.desc': {
    en: '<tag bold=true color=gray>Quillorn</tag> posted something new.',
    ko: '퀼론에서 새로운 글을 게시했습니다.',
  },
  'SettingsNotification.SettingsNotificationGeneral.leaguePoint.label': {
    en: 'Zozevu Vovora',
    ko: '리그 포인트',
  },
  'SettingsNotification.SettingsNotificationGeneral.leaguePoint.desc': {
    en: 'You have unclaimed Zozevu Vovora. Claim them now.',
    ko: '아직 받지 않은 리그 포인트가 있습니다. 지금 받아 보세요!',
  },
  'SettingsNotification.SettingsNotificationGeneral.portfolio.label': {
    en: 'Daily Portfolio Report',
    ko: '데일리 리포트',
  },
  'SettingsNotification.SettingsNotificationGeneral.portfolio.desc': {
    en: 'Your daily portfolio report is ready.',
    ko: '데일리 리포트가 도착했습니다.',
  },
  'SettingsNotification.SettingsNotificationGeneral.marketing.label': {
    en: 'Events',
    ko: '이벤트',
  },
  'SettingsNotification.SettingsNotificationGeneral.marketing.desc': {
    en: 'A new event has started.',
    ko: '새로운 이벤트가 시작되었습니다.',
  },
  'SettingsNotification.SettingsNotificationGeneral.myNotification.label': {
    en: 'My Trading Notifications',
    ko: '내 거래 알림',
  },
  'SettingsNotification.SettingsNotificationGeneral.myNotification.desc': {
    en: 'Receive my trading notifications according to {text}.\n{example} bought 1.345 ETH/USDT at 2126 on BitMEX.',
    ko: '내 거래 알림에 {text}을 포함하여 수신합니다.\n{example} ETH/USDT 매수 (가격 2126 / 수량 1.345 / BitMEX)',
  },
  'SettingsNotification.SettingsNotificationGeneral.myNotification.nickname.ex': {
    en: 'Happy_Trader ',
    ko: 'Happy_Trader ',
  },
  'SettingsNotification.SettingsNotificationGeneral.myNotification.apiname.ex': {
    en: 'API_1...',
    ko: 'API_1...',
  },
  'SettingsNotification.SettingsNotificationGeneral.myNotification.on.text': {
    en: 'Username',
    ko: '닉네임',
  },
  'SettingsNotification.SettingsNotificationGeneral.myNotification.off.text': {
    en: 'API key name',
    ko: 'API 키 이름',
  },
  'SettingsNotification.SettingsNotificationSocial.title': { en: 'Social', ko: '소셜' },
  'SettingsNotification.SettingsNotificationSocial.follow.label': {
    en: 'New Followers',
    ko: '새 구독자',
  },
  'SettingsNotification.SettingsNotificationSocial.follow.desc': {
    en: '<tag bold=true color=gray>Happy_Trader</tag> started following you.',
    ko: '<tag bold=true color=gray>Happy_Trader</tag> 님이 회원님을 구독했습니다.',
  },
  'SettingsNotification.SettingsNotificationSocial.postLike.label': { en: 'Likes', ko: '좋아요' },
  'SettingsNotification.SettingsNotificationSocial.postLike.desc': {
    en: '<tag bold=true color=gray>Happy_Trader</tag> liked your post.',
    ko: '<tag bold=true color=gray>Happy_Trader</tag> 님이 회원님의 게시글에 좋아요를 눌렀습니다.',
  },
  'SettingsNotification.SettingsNotificationSocial.comment.label': { en: 'Comments', ko: '댓글' },
  'SettingsNotification.SettingsNotificationSocial.comment.desc': {
    en: '<tag bold=true color=gray>Happy_Trader</tag> commented on your post.',
    ko: '<tag bold=true color=gray>Happy_Trader</tag> 님이 회원님의 게시글에 댓글을 남겼습니다.',
  },
  'SettingsNotification.SettingsNotificationSocial.commentLike.label': {
    en: 'Comment Likes',
    ko: '댓글 좋아요',
  },
  'SettingsNotification.SettingsNotificationSocial.commentLike.desc': {
    en: '<tag bold=true color=gray>Happy_Trader</tag> liked your comment.',
    ko: '<tag bold=true color=gray>Happy_Trader</tag> 님이 회원님의 댓글에 좋아요를 눌렀습니다.',
  },
  'SettingsNotification.SettingsNotificationSocial.reply.label': { en: 'Replies', ko: '답글' },
  'SettingsNotification.SettingsNotificationSocial.reply.desc': {
    en: '<tag bold=true color=gray>Happy_Trader</tag> replied to your comment.',
    ko: '<tag bold=true color=gray>Happy_Trader</tag> 님이 회원님의 댓글에 답글을 남겼습니다.',
  },
  'SettingsNotification.SettingsNotificationTrading.title': { en: 'Trading', ko: '거래' },
  'SettingsNotification.SettingsNotificationTrading.subscribing.empty.title': {
    en: 'You are not following anyone.',
    ko: '구독 중인 트레이더가 없습니다.',
  },
  'SettingsNotification.SettingsNotificationTrading.header.desc': {
    en: 'Select the users you’d like to receive trading notifications from.',
    ko: '거래 알림을 받을 트레이더를 선택해 주세요.',
  },
  'SettingsNotification.SettingsNotificationTrading.header.controller': {
    en: 'Everyone Off',
    ko: '모두 끄기',
  },
  'SettingsNotification.SettingsNotificationCopyTrading.title': {
    en: 'Copy Trading',
    ko: '카피 트레이딩',
  },
  'SettingsNotification.SettingsNotificationCopyTrading.newCopier.title': {
    en: 'New Copier (for Leader)',
    ko: '새 카피어 (리더용)',
  },
  'SettingsNotification.SettingsNotificationCopyTrading.newCopier.desc': {
    en: 'A new user is copying your <tag bold=true color=gray>Happy_Leader</tag> account.',
    ko: '<tag bold=true color=gray>Happy_Leader</tag> 계정에 새 카피어가 생겼습니다.',
  },
  'SettingsNotification.SettingsNotificationAccount.title': { en: 'Accounts', ko: '계정' },
  'SettingsNotification.SettingsNotificationAccount.deposit.label': { en: 'Deposits', ko: '입금' },
  'SettingsNotification.SettingsNotificationAccount.deposit.desc': {
    en: '<tag bold=true color=gray>300 USD</tag> has been deposited to your account.',
    ko: '<tag bold=true color=gray>300 USD</tag> 입금이 완료되었습니다.',
  },
  'SettingsNotification.SettingsNotificationAccount.withdraw.label': {
    en: 'Withdrawals',
    ko: '출금',
  },
  'SettingsNotification.SettingsNotificationAccount.withdraw.desc': {
    en: '<tag bold=true color=gray>300 USD</tag> has been withdrawn from your account.',
    ko: '<tag bold=true color=gray>300 USD</tag> 출금이 완료되었습니다.',
  },
  'SettingsNotification.SettingsNotificationAccount.receipt.label': {
    en: 'Fee Receipts',
    ko: '수익금 입금',
  },
  'SettingsNotification.SettingsNotificationAccount.receipt.desc': {
    en: 'You have received <tag bold=true color=gray>1,500 USD</tag> in Copy Trading fees.',
    ko: '카피 트레이딩 수익금 <tag bold=true color=gray>1,500 USD</tag> 입금이 완료되었습니다.',
  },
  'SettingsNotification.SettingsNotificationAccount.payout.label': {
    en: 'Fee Payouts',
    ko: '수수료 납부',
  },
  'SettingsNotification.SettingsNotificationAccount.payout.desc': {
    en: 'You have paid <tag bold=true color=gray>300 USD</tag> in Copy Trading fees for Copying <tag bold=true color=gray>Happy_Leader</tag>.',
    ko: '<tag bold=true color=gray>Happy_Leader</tag> 카피 트레이딩 수수료 <tag bold=true color=gray>300 USD</tag> 납부가 완료되었습니다.',
  },
  'SettingsNotification.SettingsNotificationLeagues.title': {
    en: 'Leagues and Competitions',
    ko: '리그 및 대회',
  },
  'SettingsNotification.SettingsNotificationLeagues.start.title': {
    en: 'League Start',
    ko: '리그 시작',
  },
  'SettingsNotification.SettingsNotificationLeagues.start.desc': {
    en: 'The <tag bold=true color=gray>Monthly League</tag> will start in <tag bold=true color=gray>3 day(s)</tag>.',
    ko: '<tag bold=true color=gray>월간 리그</tag> 시작까지 <tag bold=true color=gray>3일</tag> 남았습니다.',
  },
  'SettingsNotification.SettingsNotificationLeagues.end.title': {
    en: 'League End',
    ko: '리그 종료',
  },
  'SettingsNotification.SettingsNotificationLeagues.end.desc': {
    en: 'The <tag bold=true color=gray>Monthly League</tag> will end in <tag bold=true color=gray>2 day(s)</tag>.',
    ko: '<tag bold=true color=gray>월간 리그</tag> 종료까지 <tag bold=true color=gray>2일</tag> 남았습니다.',
  },
  'SettingsNotification.SettingsNotificationLeagues.top10.title': { en: 'Top 10', ko: 'TOP 10' },
  'SettingsNotification.SettingsNotificationLeagues.top10.desc': {
    en: "You are now ranked in the <tag bold=true color=gray>Monthly League's Top 10</tag>.",
    ko: '<tag bold=true color=gray>월간 리그</tag> <tag bold=true color=gray>TOP 10</tag>에 진입했습니다.',
  },
  'SettingsNotification.SettingsNotificationLeagues.top3.title': { en: 'Top 3', ko: 'TOP 3' },
  'SettingsNotification.SettingsNotificationLeagues.top3.desc': {
    en: "You are now ranked in the <tag bold=true color=gray>Monthly League's Top 3</tag>.",
    ko: '<tag bold=true color=gray>월간 리그</tag> <tag bold=true color=gray>TOP 3</tag>에 진입했습니다.',
  },
})
