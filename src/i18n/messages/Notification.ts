import { defineMessages } from '../defineMessages'

export const Notification = defineMessages({
  'Notification.NotificationList.title': { en: 'Notifications', ko: '알림' },
  'Notification.NotificationList.empty.title': {
    en: "You don't have any new notifications.",
    ko: '새로운 알림이 없습니다.',
  },
  'Notification.NotificationSettingModal.readAllNotification.button.title': {
    en: 'Mark all as read',
    ko: '모두 읽음',
  },
  'Notification.useNotificationItem.sectionList.title.new': { en: 'New', ko: '새로운 알림' },
  'Notification.useNotificationItem.sectionList.title.earlier': { en: 'Earlier', ko: '이전 알림' },
  'Notification.NotificationItem.post.official': {
    en: '<tag bold=true>Quillorn</tag> posted: {short_title}',
    ko: '<tag bold=true>퀼론</tag>의 새 게시글: {short_title}',
  },
  'Notification.NotificationItem.portfolio.gain': {
    en: 'Current Balance: <tag bold=true>{balance}</tag>\nUp <tag bold=true>{earning}</tag> <tag bold=true color=primary>(+{score}%)</tag> from yesterday.',
    ko: '현재 자산 <tag bold=true>{balance}</tag>\n전일 대비 <tag bold=true>+{earning}</tag> <tag bold=true color=primary>(+{score}%)</tag>',
  },
  'Notification.NotificationItem.portfolio.loss': {
    en: 'Current Balance: <tag bold=true>{balance}</tag>\nDown <tag bold=true>{earning}</tag> <tag bold=true color=red>({score}%)</tag> from yesterday.',
    ko: '현재 자산 <tag bold=true>{balance}</tag>\n전일 대비 <tag bold=true>-{earning}</tag> <tag bold=true color=red>({score}%)</tag>',
  },
  'Notification.NotificationItem.portfolio.same': {
    en: 'Current Balance: <tag bold=true>{balance}</tag>\nUnchanged <tag bold=true>{earning} ({score}%)</tag> from yesterday.',
    ko: '현재 자산 <tag bold=true>{balance}</tag>\n전일 대비 변동 없음 <tag bold=true>{earning} ({score}%)</tag>',
  },
  'Notification.NotificationItem.follow': {
    en: '<tag bold=true>{follower_name}</tag> started following you.',
    ko: '<tag bold=true>{follower_name}</tag> 님이 회원님을 구독했습니다.',
  },
  'Notification.NotificationItem.post': {
    en: '<tag bold=true>{creator_name}</tag> posted: {short_title}',
    ko: '<tag bold=true>{creator_name}</tag> 님의 새 게시글: {short_title}',
  },
  'Notification.NotificationItem.comment': {
    en: '<tag bold=true>{username}</tag> commented on your post.',
    ko: '<tag bold=true>{username}</tag> 님이 회원님의 게시글에 댓글을 남겼습니다.',
  },
  'Notification.NotificationItem.reply.comment': {
    en: '<tag bold=true>{username}</tag> replied to your comment.',
    ko: '<tag bold=true>{username}</tag> 님이 회원님의 댓글에 답글을 남겼습니다.',
  },
  'Notification.NotificationItem.like.post': {
    en: '<tag bold=true>{username}</tag> liked your post.',
    ko: '<tag bold=true>{username}</tag> 님이 회원님의 게시글에 좋아요를 눌렀습니다.',
  },
  'Notification.NotificationItem.like.comment': {
    en: '<tag bold=true>{username}</tag> liked your comment.',
    ko: '<tag bold=true>{username}</tag> 님이 회원님의 댓글에 좋아요를 눌렀습니다.',
  },
  'Notification.NotificationItem.league.start': {
    en: 'The <tag bold=true>{league_name}</tag> will start in {days} day(s).',
    ko: '<tag bold=true>{league_name}</tag> 시작까지 {days}일 남았습니다.',
  },
  'Notification.NotificationItem.league.end': {
    en: 'The <tag bold=true>{league_name}</tag> will end in {days} day(s).',
    ko: '<tag bold=true>{league_name}</tag> 종료까지 {days}일 남았습니다.',
  },
  'Notification.NotificationItem.rank': {
    en: 'You are now ranked in the <tag bold=true>{league_name}’s Top {rank}</tag>.',
    ko: '<tag bold=true>{league_name} TOP {rank}</tag>에 진입했습니다.',
  },
  'Notification.NotificationItem.events': {
    en: 'You will receive marketing information from Quillorn.',
    ko: '앞으로 퀼론의 광고성 정보를 보내드립니다.',
  },
  'Notification.NotificationItem.key.failed': {
    en: 'Your API key "{key_name}" could not be registered. Check the key and register it again.',
    ko: 'API 키 "{key_name}" 등록에 실패했습니다. 키를 확인한 후 다시 등록해 주세요.',
  },
  'Notification.NotificationItem.alert.price.above': { en: 'above', ko: '이상' },
  'Notification.NotificationItem.alert.price.below': { en: 'below', ko: '이하' },
  'Notification.NotificationItem.alert.price': {
    en: '{symbol} has gone {action} {price} on {exchange}.',
    ko: '{exchange} {symbol} 가격 알림: {price} {action}',
  },
  'Notification.NotificationItem.orders': {
    en: '{action} <tag bold=true>{amount} {symbol}</tag> at {price} on {exchange}',
    ko: '{symbol} {action} (가격 {price} / 수량 {amount} / {exchange})',
  },
  'Notification.NotificationItem.announce': { en: '{contents}', ko: '{contents}' },
  'Notification.NotificationItem.point.daily': {
    en: 'You have unclaimed <tag bold=true>Zozevu Vovora!</tag> Claim them now',
    ko: '아직 받지 않은 <tag bold=true>리그 포인트</tag>가 있습니다. 지금 받아 보세요!',
  },
  'Notification.NotificationItem.bot.create': {
    en: 'You have successfully started Copying <tag bold=true>{leader_name}</tag>.',
    ko: '<tag bold=true>{leader_name}</tag> 카피 트레이딩을 시작했습니다.',
  },
  'Notification.NotificationItem.bot.stop': {
    en: 'You have stopped Copying <tag bold=true>{leader_name}</tag>.',
    ko: '<tag bold=true>{leader_name}</tag> 카피 트레이딩을 중단했습니다.',
  },
  'Notification.NotificationItem.bot.unlink': {
    en: 'You have stopped Copying <tag bold=true>{leader_name}</tag>.',
    ko: '<tag bold=true>{leader_name}</tag> 카피 트레이딩을 삭제했습니다.',
  },
  'Notification.NotificationItem.bot.error.6003': {
    en: '<tag bold=true color=red>Warning!</tag> <tag bold=true>{leader_name}</tag> that you are Copying has deleted their API key. Your Copy Trading has stopped. All open positions have been closed.',
    ko: '<tag bold=true color=red>주의!</tag> 카피 중인 <tag bold=true>{leader_name}</tag> 리더가 API 키를 삭제했습니다. 카피 트레이딩이 중단되고 보유 포지션이 모두 종료되었습니다.',
  },
  'Notification.NotificationItem.bot.error.6011': {
    en: 'An unexpected error has occurred with your Copy Trading. Please check your account. \n<tag bold=true color=red>Warning!</tag> Your positions might still be open.',
    ko: '카피 트레이딩 중 알 수 없는 오류가 발생했습니다. 거래소 계정을 확인해 주세요.\n<tag bold=true color=red>주의!</tag> 아직 종료되지 않은 포지션이 있을 수 있습니다.',
  },
  'Notification.NotificationItem.copy.gain': {
    en: 'You have gained a <tag bold=true color=primary>+{pnl_rate}%</tag> profit from Copying <tag bold=true>{leader_name}</tag>.',
    ko: '<tag bold=true>{leader_name}</tag> 카피 트레이딩에서 <tag bold=true color=primary>+{pnl_rate}%</tag> 수익이 났습니다.',
  },
  'Notification.NotificationItem.copy.loss': {
    en: 'You have a <tag bold=true color=red>{pnl_rate}%</tag> loss from Copying <tag bold=true>{leader_name}</tag>.',
    ko: '<tag bold=true>{leader_name}</tag> 카피 트레이딩에서 <tag bold=true color=red>{pnl_rate}%</tag> 손실이 났습니다.',
  },
  'Notification.NotificationItem.copier': {
    en: 'A new user is Copying your <tag bold=true>{leader_name}</tag> account.',
    ko: '<tag bold=true>{leader_name}</tag> 계정에 새 카피어가 생겼습니다.',
  },
  'Notification.NotificationItem.stop.loss': {
    en: 'Your <tag bold=true>stop-loss {pnl_rate}%</tag> has been triggered. Copy Trading of <tag bold=true>{leader_name}</tag> has now been stopped and all open positions have been closed.',
    ko: '<tag bold=true>손절 기준 {pnl_rate}%</tag>에 도달했습니다. <tag bold=true>{leader_name}</tag> 카피 트레이딩이 중단되고 보유 포지션이 모두 종료되었습니다.',
  },
  'Notification.NotificationItem.take.profit': {
    en: 'Your <tag bold=true>take-profit +{pnl_rate}%</tag> has been triggered. Copy Trading of <tag bold=true>{leader_name}</tag> has now been stopped and all open positions have been closed.',
    ko: '<tag bold=true>익절 기준 +{pnl_rate}%</tag>에 도달했습니다. <tag bold=true>{leader_name}</tag> 카피 트레이딩이 중단되고 보유 포지션이 모두 종료되었습니다.',
  },
  'Notification.NotificationItem.activate.stop.loss': {
    en: 'The stop-loss threshold is now set at <tag bold=true color=red>{pnl_rate}%</tag> for Copying <tag bold=true>{leader_name}</tag>.',
    ko: '<tag bold=true>{leader_name}</tag> 카피 트레이딩의 손절 기준을 <tag bold=true color=red>{pnl_rate}%</tag>로 설정했습니다.',
  },
  'Notification.NotificationItem.activate.take.profit': {
    en: 'The take-profit threshold is now at <tag bold=true color=primary>+{pnl_rate}%</tag> for Copying <tag bold=true>{leader_name}</tag>.',
    ko: '<tag bold=true>{leader_name}</tag> 카피 트레이딩의 익절 기준을 <tag bold=true color=primary>+{pnl_rate}%</tag>로 설정했습니다.',
  },
  'Notification.NotificationItem.deposit': {
    en: '<tag bold=true>{amount} {symbol}</tag> has been deposited to your account.',
    ko: '<tag bold=true>{amount} {symbol}</tag> 입금이 완료되었습니다.',
  },
  'Notification.NotificationItem.withdraw.processing': {
    en: '<tag bold=true>{amount} {symbol}</tag> is now processing to be withdrawn from your account.',
    ko: '<tag bold=true>{amount} {symbol}</tag> 출금을 처리하고 있습니다.',
  },
  'Notification.NotificationItem.withdraw.confirmed': {
    en: '<tag bold=true>{amount} {symbol}</tag> has been withdrawn from your account.',
    ko: '<tag bold=true>{amount} {symbol}</tag> 출금이 완료되었습니다.',
  },
  'Notification.NotificationItem.withdraw.created': {
    en: '<tag bold=true>{amount} {symbol}</tag> has been requested to be withdrawn from your account.',
    ko: '<tag bold=true>{amount} {symbol}</tag> 출금 신청이 접수되었습니다.',
  },
  'Notification.NotificationItem.fee.receipt': {
    en: 'You have received <tag bold=true>{amount} {symbol}</tag> in Copy Trading fees.',
    ko: '카피 트레이딩 수익금 <tag bold=true>{amount} {symbol}</tag> 입금이 완료되었습니다.',
  },
  'Notification.NotificationItem.fee.payout': {
    en: 'You have paid <tag bold=true>{amount} {symbol}</tag> in Copy Trading fees for Copying <tag bold=true>{leader_name}</tag>.',
    ko: '<tag bold=true>{leader_name}</tag> 카피 트레이딩 수수료 <tag bold=true>{amount} {symbol}</tag> 납부가 완료되었습니다.',
  },
  'Notification.NotificationItem.invoice.new': {
    en: 'Your invoice for Copy Trading <tag bold=true>{leader_name}</tag> is ready. See the details on the invoice page.',
    ko: '<tag bold=true>{leader_name}</tag> 카피 트레이딩 청구서가 발행되었습니다. 자세한 내용은 청구서 페이지에서 확인해 주세요.',
  },
  'Notification.NotificationItem.invoice.missing': {
    en: 'The Copy Trading fee of <tag bold=true>{amount} {symbol}</tag> has not been paid. Copying of <tag bold=true>{leader_name}</tag> has temporarily <tag bold=true color=red>stopped</tag>. All open positions have been closed.',
    ko: '카피 트레이딩 수수료 <tag bold=true>{amount} {symbol}</tag> 미납으로 <tag bold=true>{leader_name}</tag> 카피 트레이딩이 일시 <tag bold=true color=red>중단</tag>되었습니다. 보유 포지션은 모두 종료되었습니다.',
  },
  'Notification.NotificationItem.invoice.reminder': {
    en: 'You have <tag bold=true>{amount} {symbol}</tag> in Copy Trading fees due in <tag bold=true color=red>{days} day(s)</tag>. Please complete the payment ASAP to prevent Copy Trading interruptions.',
    ko: '카피 트레이딩 수수료 <tag bold=true>{amount} {symbol}</tag> 납부 기한이 <tag bold=true color=red>{days}일</tag> 남았습니다. 카피 트레이딩이 중단되지 않도록 기한 내에 납부해 주세요.',
  },
  'Notification.NotificationItem.invoice.reminder.new': {
    en: 'You have <tag bold=true>{count, plural, =1 {1 unpaid invoice!} other {# unpaid invoices!}}</tag>',
    ko: '지불해야 할 청구서가 <tag bold=true>{count}개</tag> 있습니다.',
  },
  'Notification.NotificationItem.invoice.reminder.day': {
    en: 'Your Copy Trade payment to <tag bold=true>{leader_name}</tag> is due in <tag bold=true color=red>{left_time} day(s)</tag>. Please make your payment of <tag bold=true>{amount} {symbol}</tag> ASAP to prevent interruptions.',
    ko: '<tag bold=true>{leader_name}</tag> 카피 트레이딩 수수료 <tag bold=true>{amount} {symbol}</tag> 납부 기한이 <tag bold=true color=red>{left_time}일</tag> 남았습니다. 카피 트레이딩이 중단되지 않도록 기한 내에 납부해 주세요.',
  },
  'Notification.NotificationItem.invoice.reminder.hour': {
    en: 'Your Copy Trade payment to <tag bold=true>{leader_name}</tag> is due in <tag bold=true color=red>{left_time} hour(s)</tag>. Please make your payment of <tag bold=true>{amount} {symbol}</tag> ASAP to prevent interruptions.',
    ko: '<tag bold=true>{leader_name}</tag> 카피 트레이딩 수수료 <tag bold=true>{amount} {symbol}</tag> 납부 기한이 <tag bold=true color=red>{left_time}시간</tag> 남았습니다. 카피 트레이딩이 중단되지 않도록 기한 내에 납부해 주세요.',
  },
  'Notification.NotificationItem.invoice.stopped': {
    en: 'Copy Trading period has ended, Copy Trading has been <tag color=red>stopped</tag>.',
    ko: '이용 기간이 끝나 카피 트레이딩이 <tag color=red>중단</tag>되었습니다.',
  },
  'Notification.NotificationItem.invoice.submitted.restart': {
    en: 'Your payment has been processed. You can now resume Copy Trading.',
    ko: '납부가 완료되었습니다. 이제 카피 트레이딩을 다시 시작할 수 있습니다.',
  },
  'Notification.NotificationItem.invoice.submitted.auto': {
    en: 'Your invoice has been paid automatically from your Quillorn wallet.',
    ko: '퀼론 지갑에서 청구서 금액이 자동으로 납부되었습니다.',
  },
  'Notification.NotificationItem.invoice.submitted.partial': {
    en: 'We have received a partial payment of your invoice. Please pay the remaining amount.',
    ko: '청구서 금액의 일부가 납부되었습니다. 남은 금액을 납부해 주세요.',
  },
  'Notification.NotificationItem.invoice.expected.reminder': {
    en: 'Copy Trading invoice will be issued in {days, plural, =1{# day} other{# days}}. ',
    ko: '카피 트레이딩 청구서가 {days}일 뒤 발행될 예정입니다.',
  },
})
