/*
 * Holds the texts for inviting friends: the referral list and its header, the form for entering a
 * friend's code, the page that explains the rewards, and the invitation message to send. The
 * sign-up link is built by one helper and used twice, as the link shown in the list header and as
 * the last line of the invitation, so both lead to the same address. The reward figures are
 * written into the sentences as fixed text, not passed in. A changed rate therefore means editing
 * several entries in both languages.
 */
import { serviceLinks } from '@/core/config/serviceLinks'
import { defineMessages } from '../defineMessages'
import type { LanguageCode } from '../languages'

/**
 * The two kinds of braces work at different times. ${serviceLinks.web} and ${language} are filled
 * in when the table is built, while {code} has no dollar sign and stays in the text as a
 * placeholder. referralLink('ko') gives the web address followed by /ko/login?referral={code}. The
 * language is part of the path, so each translation needs its own call. The code lands directly in
 * a query string, so a character such as & or # in it would end the value early.
 */
const referralLink = (language: LanguageCode) =>
  `${serviceLinks.web}/${language}/login?referral={code}`

/**
 * The 10% share appears in benefit1, headerSubBody, the example B texts and the Korean
 * headerTitle, so these have to change together. The split labels use a $100 fee, which makes
 * percentages equal dollars: 50 for the Copy Leader, 10 for the referrer and 10 saved by the Copy
 * Trader, leaving 30 of the 100 for the service. The invite.friends.code message contains {code}
 * twice, once as plain text and once inside the link, so a replacement that stopped after the
 * first would leave a broken link.
 */
export const Referral = defineMessages({
  'Referral.ReferralList.title': { en: 'Referrals', ko: '친구 초대' },
  'Referral.ReferralList.list.empty': {
    en: 'No earnings (yet)!',
    ko: '아직 받은 수익금이 없습니다.',
  },
  'Referral.ReferralDetailList.title': { en: 'My Referrals', ko: '내 초대 내역' },
  'Referral.ReferralBanner.content': {
    en: 'Enter a friend’s referral code for extra benefits! Time left:',
    ko: '친구의 초대 코드를 입력하고 추가 혜택을 받으세요! 남은 시간:',
  },
  'Referral.InputReferralModal.title': { en: 'Add a referral code', ko: '초대 코드 등록' },
  'Referral.InputReferralModal.info': {
    en: 'Enter the code of the friend who invited you.',
    ko: '친구의 초대 코드를 입력해 주세요.',
  },
  'Referral.InputReferralModal.placeholder': { en: 'Referral Code', ko: '초대 코드' },
  'Referral.InputReferralModal.confirm': { en: 'Confirm', ko: '확인' },
  'Referral.InputReferralModal.success.info': {
    en: 'Your referral code is now activated!',
    ko: '초대 코드가 등록되었습니다!',
  },
  'Referral.InputReferralModal.fail.isMine': {
    en: 'You cannot use your own referral code.',
    ko: '본인의 초대 코드는 사용할 수 없습니다.',
  },
  'Referral.ReferralListHeader.benefit1': { en: 'Benefit 1', ko: '혜택 1' },
  'Referral.ReferralListHeader.benefit1.title': { en: '10% Profit\nShare!', ko: '10%\n수익 배분!' },
  'Referral.ReferralListHeader.benefit1.desc': {
    en: 'Refer a friend & receive a \n10% revenue share!',
    ko: '친구가 내는 수수료의\n10% 지급',
  },
  'Referral.ReferralListHeader.benefit1.link': { en: 'About Profit Share', ko: '수익 배분 안내' },
  'Referral.ReferralListHeader.benefit2': { en: 'Benefit 2', ko: '혜택 2' },
  'Referral.ReferralListHeader.benefit2.title': {
    en: 'GET 20LP + \n20% Bonus!',
    ko: '20LP +\n20% 보너스!',
  },
  'Referral.ReferralListHeader.benefit2.desc': {
    en: 'Refer a friend & get 20LP + \n20% of Friend’s earned LP',
    ko: '친구 초대 시 20LP +\n친구 LP의 20% 지급',
  },
  'Referral.ReferralListHeader.benefit2.link': {
    en: 'About Zozevu Vovora',
    ko: '리그 포인트 안내',
  },
  'Referral.ReferralListHeader.code': { en: 'Referral Code', ko: '초대 코드' },
  'Referral.ReferralListHeader.link': { en: 'Referral Link', ko: '초대 링크' },
  'Referral.ReferralListHeader.link.content': { en: referralLink('en'), ko: referralLink('ko') },
  'Referral.ReferralListHeader.copied.code': {
    en: 'Referral code copied ',
    ko: '초대 코드를 복사했습니다.',
  },
  'Referral.ReferralListHeader.copied.link': {
    en: 'Referral link copied ',
    ko: '초대 링크를 복사했습니다.',
  },
  'Referral.ReferralListHeader.total.referrals': { en: 'Total Referrals', ko: '초대한 친구' },
  'Referral.ReferralListHeader.profit.share': { en: 'Profit Share Referrals', ko: '수익 배분' },
  'Referral.ReferralListHeader.league.point': { en: 'League Point Referrals', ko: '리그 포인트' },
  'Referral.ReferralListHeader.eligible': {
    en: 'Eligible Referrals: {count}',
    ko: '혜택 대상: {count}명',
  },
  'Referral.ReferralListTitleHeader.user': { en: 'Referred User', ko: '초대한 친구' },
  'Referral.ReferralListTitleHeader.earnings': { en: 'Earnings (USD)', ko: '수익금 (USD)' },
  'Referral.ReferralListTitleHeader.date': { en: 'Date', ko: '날짜' },
  'Referral.ReferralRule.title': { en: 'Referral Details ', ko: '친구 초대 안내' },
  'Referral.ReferralRule.headerTitle': {
    en: 'Invite your friends & receive a revenue share of their fees!',
    ko: '친구를 초대하고 수수료의 10%를 받으세요!',
  },
  'Referral.ReferralRule.headerSubTitle': {
    en: 'The more you refer, the more you earn!',
    ko: '많이 초대할수록 수익도 커집니다!',
  },
  'Referral.ReferralRule.headerBody': { en: 'How does it work?', ko: '어떻게 받나요?' },
  'Referral.ReferralRule.headerSubBody': {
    en: 'When a user signs up with your referral code and begins Copy Trading, you’ll receive <tag bold=true color=gray>10%</tag> of their Copy Trading fees in your Quillorn wallet!',
    ko: '친구가 내 초대 코드로 가입해 카피 트레이딩을 시작하면, 친구가 내는 카피 트레이딩 수수료의 10%를 퀼론 지갑으로 받습니다!',
  },
  'Referral.ReferralRule.headerButton': { en: 'Invite Friends', ko: '친구 초대하기' },
  'Referral.ReferralRule.exampleATitle': { en: 'Example A: ', ko: '예시 A: ' },
  'Referral.ReferralRule.exampleATitleContent': { en: 'No Referral', ko: '초대 코드 미사용' },
  'Referral.ReferralRule.exampleAInfo': {
    en: 'The Copy Trading system <tag underline=true>without</tag> a referral',
    ko: '초대 코드 <tag underline=true>없이</tag> 카피 트레이딩을 하는 경우',
  },
  'Referral.ReferralRule.exampleAInfoCopyLeader': {
    en: 'Copy Leader receives <tag bold=true color=gray>50% of the fee</tag>',
    ko: '카피 리더는 <tag bold=true color=gray>수수료의 50%</tag>를 받습니다',
  },
  'Referral.ReferralRule.exampleBTitle': { en: 'Example B: ', ko: '예시 B: ' },
  'Referral.ReferralRule.exampleBTitleContent': { en: 'With Referral', ko: '초대 코드 사용' },
  'Referral.ReferralRule.exampleBInfo': {
    en: 'The Copy Trading system <tag underline=true>with</tag> referral',
    ko: '초대 코드를 <tag underline=true>사용해</tag> 카피 트레이딩을 하는 경우',
  },
  'Referral.ReferralRule.exampleBInfoCopyTrader': {
    en: 'Copy Trader receives <tag bold=true color=gray>10% fee discount</tag>',
    ko: '카피어는 <tag bold=true color=gray>수수료의 10%</tag>를 할인받습니다',
  },
  'Referral.ReferralRule.exampleBInfoCopyLeader': {
    en: 'Copy Leader receives <tag bold=true color=gray>50% of the fee</tag>',
    ko: '카피 리더는 <tag bold=true color=gray>수수료의 50%</tag>를 받습니다',
  },
  'Referral.ReferralRule.exampleBInfoReferrer': {
    en: 'Referrer receives <tag bold=true color=gray>10% of the fee</tag>',
    ko: '초대한 사람은 <tag bold=true color=gray>수수료의 10%</tag>를 받습니다',
  },
  'Referral.ReferralRule.split.fee': {
    en: 'A Copy Trading fee of $100',
    ko: '카피 트레이딩 수수료 $100',
  },
  'Referral.ReferralRule.split.leader': { en: 'Copy Leader', ko: '카피 리더' },
  'Referral.ReferralRule.split.referrer': { en: 'Referrer', ko: '초대한 사람' },
  'Referral.ReferralRule.split.discount': { en: 'Copy Trader saves', ko: '카피어 할인' },
  'Referral.ReferralRule.split.service': { en: 'Quillorn', ko: '퀼론' },
  'Referral.ReferralRule.faqTitle': { en: 'FAQ', ko: '자주 묻는 질문' },
  'Referral.ReferralRule.QuestionItem.pay.title': {
    en: 'When will the Leader get paid?',
    ko: '카피 리더는 언제 수수료를 받나요?',
  },
  'Referral.ReferralRule.QuestionItem.pay.body': {
    en: 'The Leader is paid once the Copier has paid the Copy Trading invoice.',
    ko: '카피어가 카피 트레이딩 청구서를 납부하면 카피 리더에게 지급됩니다.',
  },
  'Referral.ReferralRule.QuestionItem.period.title': {
    en: 'Referral Validity Period',
    ko: '초대 혜택은 얼마 동안 받을 수 있나요?',
  },
  'Referral.ReferralRule.QuestionItem.period.body': {
    en: 'Both you and the user you referred receive your referral benefits for 2 years.',
    ko: '초대한 사람과 초대받은 친구 모두 2년 동안 혜택을 받습니다.',
  },
  'Referral.ReferralRule.QuestionItem.leader.title': {
    en: 'Can Copy Leaders refer other users themselves?',
    ko: '카피 리더도 다른 사용자를 초대할 수 있나요?',
  },
  'Referral.ReferralRule.QuestionItem.leader.body': {
    en: 'Yes. Copy Leaders have their own referral code and receive the same referral benefits.',
    ko: '네. 카피 리더도 자신의 초대 코드로 다른 사용자를 초대하고 같은 혜택을 받을 수 있습니다.',
  },
  'Referral.ReferralRule.invite.friends.code': {
    en: `You're invited to join the crypto trading community, Quillorn.\nReferral code: {code}\n${referralLink('en')}`,
    ko: `가상자산 트레이딩 커뮤니티 퀼론에 초대합니다.\n초대 코드: {code}\n${referralLink('ko')}`,
  },
})
