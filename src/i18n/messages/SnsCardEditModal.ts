/*
 * Holds the English and Korean wording for editing a share card: its design, the items and date
 * range shown, the username option and the explanation of the QR code.
 */
import { defineMessages } from '../defineMessages'

/**
 * The QR explanation says that people who scan it join with the sharer's own referral code, so it
 * has to be reworded if the code ever leads elsewhere. No entry here takes a placeholder.
 */
export const SnsCardEditModal = defineMessages({
  'SnsCardEditModal.design.title': { en: 'Design', ko: '디자인' },
  'SnsCardEditModal.item.title': { en: 'Select which items to share', ko: '공유할 항목 선택' },
  'SnsCardEditModal.date.title': { en: 'Select date range', ko: '기간 선택' },
  'SnsCardEditModal.name.title': { en: 'Display username', ko: '닉네임 표시' },
  'SnsCardEditModal.qr.decs': {
    en: 'Share this QR code to allow users to sign up for Quillorn using your referral code to grow your network of Traders. ',
    ko: '이 QR 코드를 공유하면 다른 사용자가 내 초대 코드로 퀼론에 가입할 수 있습니다.',
  },
})
