import { defineMessages } from '../defineMessages'

export const CopyTrading = defineMessages({
  'CopyTrading.CopyTrading.title': { en: 'Copy Trading', ko: '카피 트레이딩' },
  'CopyTrading.CopyTrading.tab.copy': { en: 'Copy Trading', ko: '카피 트레이딩' },
  'CopyTrading.CopyTrading.tab.leader': { en: 'Copy Leading', ko: '카피 리더' },
  'CopyTrading.CopyTradingGuide.title': { en: 'Copy Trading', ko: '카피 트레이딩' },
  'CopyTrading.CopyTradingGuide.copytrading.body': {
    en: 'I want to Copy the best Leaders and make profits!',
    ko: '최고의 리더를 카피해서 수익을 내고 싶어요!',
  },
  'CopyTrading.CopyTradingGuide.copytrading.underline': {
    en: 'What is Copy Trading?',
    ko: '카피 트레이딩이란?',
  },
  'CopyTrading.CopyTradingGuide.copytrading.button': {
    en: 'Start Copy Trading',
    ko: '카피 트레이딩 시작',
  },
  'CopyTrading.CopyTradingGuide.copyleader.header': { en: 'Copy Leader', ko: '카피 리더' },
  'CopyTrading.CopyTradingGuide.copyleader.body': {
    en: 'I want to become a Leader and receive a 15% profit share!',
    ko: '리더가 되어 카피어 수익의 15%를 받고 싶어요!',
  },
  'CopyTrading.CopyTradingGuide.copyleader.underline': {
    en: 'What is Copy Leading?',
    ko: '카피 리더란?',
  },
  'CopyTrading.CopyTradingGuide.copyleader.button': { en: 'Start Leading', ko: '카피 리더 시작' },
  'CopyTrading.GuideCopyTrading.title': { en: 'What is Copy Trading?', ko: '카피 트레이딩이란?' },
  'CopyTrading.GuideCopyTrading.body': {
    en: 'Copy Trading copies the trades of a Leader you choose on your own exchange account. If the Leader loses money, you can lose money too.',
    ko: '카피 트레이딩은 직접 고른 리더의 거래를 내 거래소 계정에서 그대로 따라 하는 투자 방식입니다. 리더가 손실을 보면 나도 손실을 볼 수 있습니다.',
  },
  'CopyTrading.GuideCopyTrading.list.title': {
    en: 'What to know before you start:',
    ko: '시작하기 전에 알아 두세요',
  },
  'CopyTrading.GuideCopyTrading.list.one': {
    en: 'Copy Trading is a paid service, up to\u00a0<tag bold=true>30% of your profits</tag>\u00a0will be subject to a fee. You will only be charged for your profits and never for any losses.',
    ko: '카피 트레이딩은 유료 서비스이며 <tag bold=true>수익의 최대 30%</tag>가 수수료로 부과됩니다. 수수료는 수익이 났을 때만 부과되고, 손실에는 부과되지 않습니다.',
  },
  'CopyTrading.GuideCopyTrading.list.two': {
    en: 'Copy Trading\u00a0<tag bold=true>runs automatically</tag>. You share your Copy Leader’s profits and losses.',
    ko: '카피 트레이딩은 <tag bold=true>자동으로 진행</tag>되며, 수익과 손실 모두 카피 리더의 거래를 따라갑니다.',
  },
  'CopyTrading.GuideCopyTrading.list.three': {
    en: 'You must use the\u00a0<tag bold=true>same exchange</tag>\u00a0as your Copy Leader for Copy Trading to run smoothly.',
    ko: '카피 리더와 <tag bold=true>같은 거래소</tag>를 사용해야 합니다.',
  },
  'CopyTrading.GuideCopyTrading.list.four': {
    en: 'Some Leaders will have a\u00a0<tag bold=true>minimum balance</tag>\u00a0for their Copiers, you may need to deposit funds in your wallet.',
    ko: '리더에 따라 <tag bold=true>최소 자산</tag> 조건이 있어 추가 입금이 필요할 수 있습니다.',
  },
  'CopyTrading.GuideCopyTrading.list.five': {
    en: 'You can always stop Copy Trading\u00a0<tag bold=true>whenever you want</tag>.\u2028',
    ko: '카피 트레이딩은 <tag bold=true>언제든지</tag> 중단할 수 있습니다.\u2028',
  },
  'CopyTrading.GuideCopyTrading.benefit': {
    en: 'Don’t forget:',
    ko: '친구 초대 혜택도 놓치지 마세요',
  },
  'CopyTrading.GuideCopyTrading.list.six': {
    en: 'We have a great\u00a0<tag bold=true>referral program</tag>!\u00a0You’ll\u00a0<tag bold=true>earn 10%</tag>\u00a0of their Copy Trading fees for 2 years when you refer a friend. They’ll also receive a\u00a0<tag bold=true>10%</tag> discount\u00a0on Copy Trading.',
    ko: '친구를 <tag bold=true>초대</tag>하면 2년 동안 친구가 내는 카피 트레이딩 수수료의 <tag bold=true>10%</tag>를 받습니다. 친구도 카피 트레이딩 수수료를 <tag bold=true>10%</tag> 할인받습니다.',
  },
  'CopyTrading.GuideCopyTrading.faq': { en: 'FAQ', ko: '자주 묻는 질문' },
  'CopyTrading.GuideCopyTrading.faq1': {
    en: 'What is Copy Trading?',
    ko: '카피 트레이딩이란 무엇인가요?',
  },
  'CopyTrading.GuideCopyTrading.faq2': {
    en: 'How do I start Copy Trading?',
    ko: '카피 트레이딩은 어떻게 시작하나요?',
  },
  'CopyTrading.GuideCopyTrading.faq3': {
    en: 'Which exchanges support Copy Trading?',
    ko: '카피 트레이딩을 지원하는 거래소는 어디인가요?',
  },
  'CopyTrading.GuideCopyTrading.faq4': {
    en: 'Copy Trading exchange specific rules',
    ko: '거래소별 카피 트레이딩 유의 사항',
  },
  'CopyTrading.GuideCopyTrading.support': { en: '💬  Support', ko: '💬  문의하기' },
  'CopyTrading.GuideCopyLeading.title': { en: 'What is Copy Leading?', ko: '카피 리더란?' },
  'CopyTrading.GuideCopyLeading.body': {
    en: 'Copy Leaders earn up to 15% of the profits made by their Copiers. For example, if your Copiers make a total profit of $10,000, you will earn up to $1,500.',
    ko: '카피 리더는 카피어가 얻은 수익의 최대 15%를 받습니다. 예를 들어 카피어들이 총 $10,000의 수익을 내면 리더는 최대 $1,500를 받습니다.',
  },
  'CopyTrading.GuideCopyLeading.benefit': {
    en: 'Don’t forget:',
    ko: '친구 초대 혜택도 놓치지 마세요',
  },
  'CopyTrading.GuideCopyLeading.one': {
    en: 'We also have a great\u00a0<tag bold=true>referral program!</tag>\u00a0You’ll\u00a0<tag bold=true>earn 10%</tag>\u00a0of their Copy Trading fees for 2 years when you refer a friend. They’ll also receive a\u00a0<tag bold=true>10% discount</tag>\u00a0on Copy Trading fees.',
    ko: '친구를 <tag bold=true>초대</tag>하면 2년 동안 친구가 내는 카피 트레이딩 수수료의 <tag bold=true>10%</tag>를 받습니다. 친구도 카피 트레이딩 수수료를 <tag bold=true>10% 할인</tag>받습니다.',
  },
  'CopyTrading.GuideCopyLeading.faq': { en: 'FAQ', ko: '자주 묻는 질문' },
  'CopyTrading.GuideCopyLeading.faq1': {
    en: 'How do I become a Copy Leader?',
    ko: '카피 리더로 등록하려면 어떻게 하나요?',
  },
  'CopyTrading.GuideCopyLeading.faq2': {
    en: 'What incentives are there to Copy Leading?',
    ko: '카피 리더가 되면 어떤 혜택이 있나요?',
  },
  'CopyTrading.GuideCopyLeading.faq3': {
    en: 'When do I get paid as a Copy Leader?',
    ko: '카피 리더의 수익금은 언제 받나요?',
  },
  'CopyTrading.GuideCopyLeading.faq4': {
    en: 'What if my Copy Trader doesn’t pay their invoice?',
    ko: '카피어가 청구서를 납부하지 않으면 어떻게 되나요?',
  },
  'CopyTrading.GuideCopyLeading.faq5': {
    en: 'What if I delete my API key?',
    ko: 'API 키를 삭제하면 어떻게 되나요?',
  },
  'CopyTrading.GuideCopyLeading.faq6': {
    en: 'What happens to my Copiers if I stop Copy Leading?',
    ko: '카피 리더를 중단하면 카피어는 어떻게 되나요?',
  },
  'CopyTrading.GuideCopyLeading.faq7': {
    en: 'What if I didn’t make any profits?',
    ko: '수익이 나지 않으면 어떻게 되나요?',
  },
  'CopyTrading.GuideCopyLeading.support': { en: '💬  Support', ko: '💬  문의하기' },
  'CopyTrading.CopyTradingPromotion.banner.no.api': {
    en: "Looks like you're interested in Copy Trading. <tag bold=true>Connect an exchange</tag> and you’ll be ready to go!",
    ko: '카피 트레이딩에 관심이 있으신가요? <tag bold=true>거래소를 연결</tag>하면 바로 시작할 수 있습니다.',
  },
  'CopyTrading.CopyTradingPromotion.banner.connect.btn': {
    en: 'Connect an exchange',
    ko: '거래소 연결',
  },
  'CopyTrading.CopyTradingPromotion.banner.start.btn': {
    en: 'Start Copy Trading',
    ko: '카피 트레이딩 시작',
  },
  'CopyTrading.CopyTradingPromotion.support.exchange': {
    en: 'Supported exchanges',
    ko: '지원 거래소',
  },
  'CopyTrading.CopyTradingPromotion.banner2': {
    en: 'A Leader you recently saved has made <tag bold=true>{value}%</tag> in profits. Ready to give Copy Trading a try?',
    ko: '즐겨찾기한 리더가 <tag bold=true>{value}%</tag>의 수익을 냈습니다. 카피 트레이딩을 시작해 볼까요?',
  },
  'CopyTrading.CopyTradingPromotion.banner3': {
    en: 'A Trader you recently viewed has made <tag bold=true>{value}%</tag> in profits! Ready to give Copy Trading a try?',
    ko: '최근에 본 트레이더가 <tag bold=true>{value}%</tag>의 수익을 냈습니다. 카피 트레이딩을 시작해 볼까요?',
  },
  'CopyTrading.CopyTradingPromotion.banner4': {
    en: 'Pick a Leader and copy their trades automatically. Ready to give Copy Trading a try?',
    ko: '리더를 골라 거래를 자동으로 따라 해 보세요.',
  },
  'CopyTrading.CopyTradingPromotion.faq': {
    en: '🤔 What is Copy Trading?',
    ko: '🤔 카피 트레이딩이란?',
  },
  'CopyTrading.CopyTradingPromotion.text.banner1': {
    en: 'There are <tag color=blue>{value}</tag> Traders earning profits with Copy Trading right now.',
    ko: '지금 <tag color=blue>{value}명</tag>의 트레이더가 카피 트레이딩으로 수익을 내고 있습니다.',
  },
  'CopyTrading.CopyTradingPromotion.text.banner2': {
    en: 'The highest Copy Trading profit made for a single user is <tag color=blue>{value}%</tag>! ',
    ko: '카피 트레이딩 최고 수익률은 <tag color=blue>{value}%</tag>입니다.',
  },
  'CopyTrading.CopyTradingPromotion.text.banner3': {
    en: '<tag color=blue>{value}</tag> Traders have made profits with Copy Trading so far.',
    ko: '카피 트레이딩으로 지금까지 <tag color=blue>{value}명</tag>의 트레이더가 수익을 얻고 있습니다.',
  },
  'CopyTrading.CopyTradingPromotion.text.banner4': {
    en: 'Our users have put a combined total of <tag color=blue>{value}</tag> into Copy Trading.',
    ko: '지금까지 총 <tag color=blue>{value}</tag>의 자산이 카피 트레이딩에 모였습니다.',
  },
  'CopyTrading.CopyTradingPromotion.see.all.leaders': {
    en: 'See all Leaders',
    ko: '리더 전체 보기',
  },
  'CopyTrading.CopyTradingPromotion.support': { en: 'FAQ', ko: '자주 묻는 질문' },
  'CopyTrading.CopyTradingPromotion.item.exchange': { en: 'Exchange', ko: '거래소' },
  'CopyTrading.CopyTradingPromotion.item.aum': { en: 'AUM', ko: 'AUM' },
  'CopyTrading.CopyLeadingPromotion.banner.no.api': {
    en: "Looks like you're interested in becoming a Copy Leader. <tag bold=true>Connect an exchange</tag> to begin your Copy Leading journey.",
    ko: '카피 리더가 되고 싶으신가요? <tag bold=true>거래소를 연결</tag>하면 카피 리더 등록을 준비할 수 있습니다.',
  },
  'CopyTrading.CopyLeadingPromotion.banner.connect.btn': {
    en: 'Connect an exchange',
    ko: '거래소 연결',
  },
  'CopyTrading.CopyLeadingPromotion.support.exchange': {
    en: 'Supported exchanges',
    ko: '지원 거래소',
  },
  'CopyTrading.CopyLeadingPromotion.banner.start.btn': {
    en: 'Enroll as a Leader',
    ko: '카피 리더 등록',
  },
  'CopyTrading.CopyLeadingPromotion.banner.over.sevenDays': {
    en: 'You have successfully connected your exchange! <tag bold=true>You can begin Copy Leading 7 days after connecting it!</tag>',
    ko: '거래소가 연결되었습니다. <tag bold=true>연결하고 7일이 지나면 카피 리더를 등록할 수 있습니다.</tag>',
  },
  'CopyTrading.CopyLeadingPromotion.banner.profit.positive': {
    en: 'You made a <tag bold=true>{value}%</tag> profit so far. Enroll as a Leader for even more profits!',
    ko: '지금까지 <tag bold=true>{value}%</tag>의 수익을 냈습니다. 카피 리더로 등록하고 추가 수익을 얻어 보세요.',
  },
  'CopyTrading.CopyLeadingPromotion.banner.profit.negative': {
    en: 'You’re all set! Enroll as a <tag bold=true>Copy Leader</tag> and you could earn even more profits!',
    ko: '모든 준비가 끝났습니다. <tag bold=true>카피 리더</tag>로 등록하고 추가 수익을 얻어 보세요.',
  },
  'CopyTrading.CopyLeadingPromotion.faq': {
    en: '🤔 What is Copy Leading?',
    ko: '🤔 카피 리더란?',
  },
  'CopyTrading.CopyLeadingPromotion.support': { en: 'FAQ', ko: '자주 묻는 질문' },
  'CopyTrading.CopyLeadingPromotion.title1': {
    en: 'Ready to start Copy Leading?',
    ko: '카피 리더를 준비하고 계신가요?',
  },
  'CopyTrading.CopyLeadingPromotion.body1': {
    en: 'Copiers follow your trades, and you earn a share of their profits. Take a look at how it works while you wait.',
    ko: '카피어가 내 거래를 따라 해 수익을 내면 그 일부를 받습니다. 기다리는 동안 카피 리더에 대해 미리 알아보세요.',
  },
  'CopyTrading.CopyLeadingPromotion.title2': {
    en: 'How much do Copy Leaders earn?',
    ko: '카피 리더는 얼마를 받나요?',
  },
  'CopyTrading.CopyLeadingPromotion.body2': {
    en: 'Copy Leaders earn up to 15% of the profits made by their Copiers. For example, if your Copiers make a total profit of $10,000, you will earn up to $1,500.',
    ko: '카피 리더는 카피어가 얻은 수익의 최대 15%를 받습니다. 예를 들어 카피어들이 총 $10,000의 수익을 내면 리더는 최대 $1,500를 받습니다.',
  },
  'CopyTrading.CopyLeadingPromotion.body3': {
    en: 'For more about Copy Leading,\u00a0<tag underline=true link=copyTrading>visit our Copy Leader FAQ.</tag>',
    ko: '더 궁금한 점은 <tag underline=true link=copyTrading>카피 리더 FAQ</tag>에서 확인해 주세요.',
  },
  'CopyTrading.CopyLeadingPromotion.referral': {
    en: 'Don’t forget:',
    ko: '친구 초대 혜택도 놓치지 마세요',
  },
  'CopyTrading.CopyLeadingPromotion.body4': {
    en: 'We also have a great referral program! You’ll earn 10% of their Copy Trading fees for 2 years when you refer a friend. They’ll also receive a 10% discount on Copy Trading fees.',
    ko: '친구를 초대하면 2년 동안 친구가 내는 카피 트레이딩 수수료의 10%를 받습니다. 친구도 카피 트레이딩 수수료를 10% 할인받습니다.',
  },
  'CopyTrading.CopyLeading.blocked.date.title': {
    en: 'You can begin Copy Leading in {day, plural, =1 {# day} other{# days}}.',
    ko: '{day}일 후에 카피 리더를 등록할 수 있습니다.',
  },
  'CopyTrading.CopyLeading.blocked.date.title.on.day': {
    en: 'You can begin Copy Leading in {hour}h {minute}m',
    ko: '{hour}시간 {minute}분 후에 카피 리더를 등록할 수 있습니다.',
  },
  'CopyTrading.CopyLeading.blocked.date.desc': {
    en: 'Once you resign as a Copy Leader, you must wait 14 days before you can enroll again.',
    ko: '카피 리더를 중단하면 14일이 지나야 다시 등록할 수 있습니다.',
  },
  'CopyTrading.Component.RiskLevel.text': { en: 'Risk Level', ko: '위험도' },
  'CopyTrading.Component.RiskLevelModal.title': { en: 'Risk Level', ko: '위험도' },
  'CopyTrading.Component.RiskLevelModal.desc': {
    en: 'A Leader’s risk level is based on how long they have been leading and on their volatility. It has three levels: low, moderate and high. The lower the level, the longer the Leader has been trading steadily. You can lose money at any level.',
    ko: '위험도는 리더로 활동한 기간과 변동성을 기준으로 낮음, 보통, 높음의 3단계로 표시됩니다. 위험도가 낮을수록 오랫동안 안정적으로 운용한 리더입니다. 위험도가 낮아도 손실이 날 수 있습니다.',
  },
  'CopyTrading.Trading.Summary.currentBalance': { en: 'Current Balance', ko: '현재 자산' },
  'CopyTrading.Trading.Summary.total.earning': { en: 'Total Earnings', ko: '누적 손익' },
  'CopyTrading.Trading.Summary.today.earning': { en: 'Last 24h Earnings', ko: '최근 24시간 손익' },
  'CopyTrading.Trading.Summary.trading': { en: ' + Copy Trading', ko: '+ 카피 트레이딩' },
  'CopyTrading.Trading.Summary.invoice': { en: 'Invoice', ko: '청구서' },
  'CopyTrading.Trading.Summary.history': { en: 'Copy History', ko: '카피 내역' },
  'CopyTrading.Trading.ListItem.today.earning': { en: 'Last 24h Earnings', ko: '최근 24시간 손익' },
  'CopyTrading.Trading.ListItem.currentBalance': { en: 'Current Balance', ko: '현재 자산' },
  'CopyTrading.Trading.ListItem.pendingInvoice': { en: 'Unpaid Invoice', ko: '미납 청구서' },
  'CopyTrading.Trading.ListItem.invoice': { en: 'Invoice ', ko: '다음 청구서' },
  'CopyTrading.Trading.ListItem.invoice.completed': {
    en: 'Invoice payment completed',
    ko: '청구서 납부 완료',
  },
  'CopyTrading.Trading.List.add.btn.text': { en: 'Copy Trading', ko: '카피 트레이딩' },
  'CopyTrading.Trading.List.empty.text': {
    en: 'You are not Copy Trading right now.',
    ko: '진행 중인 카피 트레이딩이 없습니다.',
  },
  'CopyTrading.Trading.List.invoice.text': {
    en: 'Your account has an unpaid invoice. Please complete your payment to begin Copy Trading again.',
    ko: '미납 청구서가 있습니다. 청구서를 납부하면 카피 트레이딩을 다시 시작할 수 있습니다.',
  },
  'CopyTrading.Trading.List.empty.start.btn': {
    en: 'Start Copy Trading',
    ko: '카피 트레이딩 시작',
  },
  'CopyTrading.Trading.List.invoice.btn': { en: 'Pay Invoice', ko: '청구서 납부' },
  'CopyTrading.Trading.List.faq.text': {
    en: 'Do you need help Copy Trading?',
    ko: '카피 트레이딩이 궁금하신가요?',
  },
  'CopyTrading.Trading.List.faq.text2': { en: 'Frequently Asked Questions', ko: '자주 묻는 질문' },
  'CopyTrading.Leading.total.income': { en: 'Total Income', ko: '총 수익금' },
  'CopyTrading.Leading.expected.income': { en: 'Total Expected Income', ko: '총 예상 수익금' },
  'CopyTrading.Leading.expected.income.tooltip.title': {
    en: 'Total Expected Income\u2028',
    ko: '총 예상 수익금\u2028',
  },
  'CopyTrading.Leading.expected.income.tooltip.desc': {
    en: 'Copy Leaders earn up to 15% of the profits generated by their Copiers, your expected income is reflected by this number. However, this number will change depending on the Copier’s final profits at the end of their Copy Trading period.',
    ko: '카피 리더는 카피어가 얻은 수익의 최대 15%를 받으며, 예상 수익금은 이를 기준으로 계산한 금액입니다. 실제 금액은 카피 트레이딩 기간이 끝날 때 카피어의 최종 수익에 따라 달라집니다.',
  },
  'CopyTrading.Leading.add.leader': { en: ' + Add Leader Profile', ko: '+ 리더 등록' },
  'CopyTrading.Leading.payment.history': { en: 'Payment History', ko: '정산 내역' },
  'CopyTrading.Leading.wallet': { en: 'My Wallet', ko: '내 지갑' },
  'CopyTrading.Leading.start.btn': { en: 'Add Leader Profile', ko: '리더 등록' },
  'CopyTrading.Leading.List.faq.text': { en: 'Need any help?', ko: '도움이 필요하신가요?' },
  'CopyTrading.Leading.List.faq.text2': { en: 'Frequently Asked Questions', ko: '자주 묻는 질문' },
  'CopyTrading.Leading.ListItem.income': { en: 'Income', ko: '수익금' },
  'CopyTrading.Leading.ListItem.expected.income': { en: 'Expected Income ', ko: '예상 수익금' },
  'CopyTrading.Leading.ListItem.aum': { en: 'AUM', ko: 'AUM' },
  'CopyTrading.Leading.ListItem.copier': { en: 'Copiers', ko: '카피어' },
  'CopyTrading.Leading.ListItem.empty': {
    en: 'You are currently not Copy Leading.',
    ko: '등록된 카피 리더가 없습니다.',
  },
  'CopyTrading.Leading.ListItem.start.btn': { en: 'Enroll as a Leader', ko: '카피 리더 등록' },
  'CopyTrading.Toast.bookmark.add': {
    en: 'Added to your favorites.',
    ko: '즐겨찾기에 추가했습니다.',
  },
  'CopyTrading.Toast.bookmark.add.view': { en: 'View', ko: '보기' },
  'CopyTrading.Toast.bookmark.remove': {
    en: 'Removed from favorites. ',
    ko: '즐겨찾기에서 삭제했습니다.',
  },
  'CopyTrading.Toast.bookmark.limit': {
    en: 'You can favorite up to 50 users.',
    ko: '즐겨찾기는 최대 50명까지 추가할 수 있습니다.',
  },
  'CopyTrading.Toast.bookmark.no.bookmark': {
    en: 'You have not added any users to your favorites. ',
    ko: '즐겨찾기에 추가한 리더가 없습니다.',
  },
})
