import { defineMessages } from '../defineMessages'

export const Network = defineMessages({
  'Network.check.alert.message': {
    en: 'You’re offline. Please check your internet connection.',
    ko: '인터넷에 연결되어 있지 않습니다. 네트워크 상태를 확인해 주세요.',
  },
  'Network.unreached': {
    en: 'Quillorn can’t be reached. Check your internet connection and try again.',
    ko: '퀼론에 연결하지 못했습니다. 인터넷 연결을 확인한 후 다시 시도해 주세요.',
  },
  'Network.unsent': {
    en: 'There was no internet connection. Your request wasn’t sent.',
    ko: '인터넷에 연결되어 있지 않아 요청을 보내지 못했습니다.',
  },
  'Network.unknown.end': {
    en: 'No answer came from Quillorn. This may have gone through all the same.',
    ko: '퀼론에서 응답이 오지 않았습니다. 요청이 이미 처리되었을 수도 있습니다.',
  },
  'Network.unknown.end.place': {
    en: 'No answer came from Quillorn. This may have gone through all the same: please look under “{place}”.',
    ko: '퀼론에서 응답이 오지 않았습니다. 요청이 이미 처리되었을 수도 있으니 “{place}”에서 확인해 주세요.',
  },
})
