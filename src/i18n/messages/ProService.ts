/*
 * Holds the texts that tell a user whether the exchange API keys use the PRO IPs and how to
 * register them. The header texts come in a connected and a not connected set, and a separate
 * modal explains the steps.
 */
import { defineMessages } from '../defineMessages'

/**
 * The not connected sentence already applies when a single key lacks the PRO IPs: with three keys
 * and two updated, it is the one that fits, since the connected sentence speaks of all exchanges.
 * The info.title text carries <tag bold=true> markup inside the string, so a translation has to
 * keep the opening and closing tag. The info.desc text ends with a space in both languages, which
 * keeps it apart from anything placed directly after it.
 */
export const ProService = defineMessages({
  'ProService.title': { en: 'Quillorn PRO', ko: 'Quillorn PRO' },
  'ProService.ProServiceHistoryHeader.pro.ips.title': { en: 'PRO IPs', ko: 'PRO IP' },
  'ProService.ProServiceHistoryHeader.pro.ips.badge.notConnected': {
    en: 'Not connected',
    ko: '연결 안 됨',
  },
  'ProService.ProServiceHistoryHeader.pro.ips.badge.connected': { en: 'Connected', ko: '연결됨' },
  'ProService.ProServiceHistoryHeader.pro.ips.not.connected': {
    en: 'One or more API keys from your connected exchanges have not been updated to PRO IPs. ',
    ko: '연결한 API 키 중 PRO IP가 등록되지 않은 키가 있습니다.',
  },
  'ProService.ProServiceHistoryHeader.pro.ips.update.title': { en: 'Update', ko: '등록하기' },
  'ProService.ProServiceHistoryHeader.pro.ips.connected': {
    en: 'All of your exchanges are currently receiving PRO benefits.',
    ko: '모든 거래소에 PRO 혜택이 적용되고 있습니다.',
  },
  'ProService.ProServiceHistoryHeader.pro.ips.info.title': {
    en: '<tag bold=true>How to connect PRO IPs:</tag>',
    ko: '<tag bold=true>PRO IP 등록 방법</tag>',
  },
  'ProService.ProServiceHistoryHeader.pro.ips.info.desc': {
    en: 'We update most PRO IP addresses automatically. However, certain exchanges must be manually updated. For specific instructions select an exchange and copy the PRO IP into your exchange’s IP address settings found in the API permissions. ',
    ko: 'PRO IP 주소는 대부분 자동으로 업데이트되지만, 일부 거래소는 직접 등록해야 합니다. 거래소를 선택해 PRO IP를 복사한 뒤 거래소 API 관리 페이지의 IP 주소 항목에 입력해 주세요. ',
  },
  'ProService.ProServiceHistoryHeader.pro.ips.info.desc.button.text': {
    en: 'PRO IP GUIDE',
    ko: 'PRO IP 가이드',
  },
  'ProService.ProServiceHistoryHeader.pro.ips.exchange.default.title': {
    en: 'Select an exchange',
    ko: '거래소 선택',
  },
  'ProService.ProServiceHowToUseModal.title': { en: 'How to use PRO IPs', ko: 'PRO IP 사용 방법' },
  'ProService.ProServiceHowToUseModal.desc1': {
    en: 'PRO IPs are fixed IP addresses that Quillorn uses to connect to your exchange.',
    ko: 'PRO IP는 퀼론이 거래소에 접속할 때 사용하는 고정 IP 주소입니다.',
  },
  'ProService.ProServiceHowToUseModal.desc2': {
    en: 'Copy the PRO IP and enter it in the IP address settings of your API key on the exchange.',
    ko: 'PRO IP를 복사해 거래소 API 관리 페이지의 IP 주소 항목에 입력해 주세요.',
  },
  'ProService.ProServiceHowToUseModal.FAQ.button.text': { en: 'API key FAQ', ko: 'API 키 FAQ' },
  'ProService.ProServiceHowToUseModal.example.button.text': { en: 'See example', ko: '예시 보기' },
})
