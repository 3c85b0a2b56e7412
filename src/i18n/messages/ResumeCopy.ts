/*
 * Supplies the texts for starting to copy again, either with the present settings or after
 * changing the mirror, stop-loss and take-profit options.
 */
import { defineMessages } from '../defineMessages'

/**
 * The start button's label includes the user's agreement, so one press both consents and starts.
 */
export const ResumeCopy = defineMessages({
  'ResumeCopy.StartCopyOption.change.options.button.title': {
    en: 'Change settings',
    ko: '설정 변경',
  },
  'ResumeCopy.StartCopyOption.agree.start.copy.button.title': {
    en: 'Agree and Start Copying',
    ko: '동의하고 카피 시작',
  },
  'ResumeCopy.ChangeCopySettings.modal.title': { en: 'Change settings', ko: '설정 변경' },
  'ResumeCopy.ChangeCopySettings.modal.mirror.option.title': {
    en: 'Mirror Mode Options',
    ko: '미러링 설정',
  },
  'ResumeCopy.ChangeCopySettings.modal.stop.loss.option.title': {
    en: 'Stop-Loss Set Up',
    ko: '손절 설정',
  },
  'ResumeCopy.ChangeCopySettings.modal.take.profit.option.title': {
    en: 'Take-Profit Set Up',
    ko: '익절 설정',
  },
})
