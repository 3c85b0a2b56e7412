/*
 * Holds the texts for two similar forms, one for general feedback and one for reporting something.
 * Each has its own title, placeholder, thanks and buttons, so one can be reworded without touching
 * the other.
 */
import { defineMessages } from '../defineMessages'

/**
 * The report placeholder calls the reason optional, so an empty report has to be accepted. The
 * gone text is for a target that was deleted before the report.
 */
export const Report = defineMessages({
  'Report.FeedbackModal.title': { en: 'Mind leaving some feedback?', ko: '의견을 들려주세요' },
  'Report.FeedbackModal.content.placeholder': {
    en: 'Please describe any inconveniences you may have experienced or any improvements you suggest for our product.',
    ko: '이용하면서 불편했던 점이나 개선되었으면 하는 점을 적어 주세요.',
  },
  'Report.FeedbackModal.toast.text.success': {
    en: 'Thank you for your feedback!',
    ko: '소중한 의견 감사합니다!',
  },
  'Report.FeedbackModal.button.text.cancel': { en: 'Cancel', ko: '취소' },
  'Report.FeedbackModal.button.text.submit': { en: 'Submit', ko: '보내기' },
  'Report.ReportModal.title': { en: 'Report', ko: '신고' },
  'Report.ReportModal.content.placeholder': {
    en: 'Tell us why you are reporting this. (optional)',
    ko: '신고 사유를 적어 주세요. (선택)',
  },
  'Report.ReportModal.toast.text.success': {
    en: 'Thank you for your report!',
    ko: '신고가 접수되었습니다. 감사합니다.',
  },
  'Report.ReportModal.gone': {
    en: 'What you are reporting has already been deleted.',
    ko: '이미 삭제된 내용입니다.',
  },
  'Report.ReportModal.button.text.cancel': { en: 'Cancel', ko: '취소' },
  'Report.ReportModal.button.text.submit': { en: 'Submit', ko: '신고하기' },
})
