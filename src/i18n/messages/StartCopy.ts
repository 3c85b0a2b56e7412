import { serviceLinks } from '@/core/config/serviceLinks'
import { defineMessages } from '../defineMessages'

export const StartCopy = defineMessages({
  'StartCopy.StartCopy.title': { en: 'Copy Trading Set up', ko: '카피 트레이딩 설정' },
  'StartCopy.StartCopy.pay.desc': {
    en: 'Copy Trading is a paid service, up to 30% of your profits will be subject to a Copy Trading fee. ',
    ko: '카피 트레이딩은 수익의 최대 30%가 수수료로 부과되는 유료 서비스입니다.',
  },
  'StartCopy.StartCopy.requirements.title': { en: 'Requirements', ko: '카피 조건' },
  'StartCopy.StartCopy.requirements.minBalance.title': {
    en: 'Minimum Copy Trader Balance: ',
    ko: '최소 자산: ',
  },
  'StartCopy.StartCopy.requirements.exchange.title': { en: 'Exchange: ', ko: '거래소: ' },
  'StartCopy.StartCopy.fullSeat.title': {
    en: 'This Copy Leader has reached the maximum number of Copiers. ',
    ko: '이 리더의 카피어 정원이 모두 찼습니다.',
  },
  'StartCopy.StartCopy.selectApiKey.title': { en: 'Select API Key', ko: 'API 키 선택' },
  'StartCopy.StartCopy.selectApiKey.manage': { en: 'Add Keys', ko: 'API 키 추가' },
  'StartCopy.StartCopy.nextBtn.title': { en: 'Next', ko: '다음' },
  'StartCopy.StartCopy.error.unselectedKey': {
    en: 'No API key has been selected. ',
    ko: 'API 키를 선택해 주세요.',
  },
  'StartCopy.StartCopy.error.canNotUseKey': {
    en: 'The selected API key cannot be used for Copy Trading. ',
    ko: '선택한 API 키는 카피 트레이딩에 사용할 수 없습니다.',
  },
  'StartCopy.StartCopy.selectApiKey.empty.title': {
    en: "You don't have any {exchange} API keys.\nAdd one to start copying.",
    ko: '{exchange} API 키가 없습니다.\n{exchange} API 키를 추가하면 카피를 시작할 수 있습니다.',
  },
  'StartCopy.StartCopy.selectApiKey.addBtn.title': { en: ' +Add', ko: '+ 추가' },
  'StartCopy.StartCopy.selectApiKey.keyItem.status.valid': { en: 'Valid', ko: '사용 가능' },
  'StartCopy.StartCopy.selectApiKey.keyItem.status.invalid': { en: 'Invalid', ko: '사용 불가' },
  'StartCopy.StartCopy.selectApiKey.keyItem.empty.name': { en: 'No name', ko: '이름 없음' },
  'StartCopy.StartCopy.selectApiKey.keyItem.balance.title': { en: 'Balance', ko: '자산' },
  'StartCopy.StartCopy.selectApiKey.keyItem.loss.policy': {
    en: 'Loss recovery policy applied',
    ko: '손실 보상 정책 적용 중',
  },
  'StartCopy.StartCopy.selectApiKey.infoModal.update.title': {
    en: 'Activate your PRO IPs to continue',
    ko: 'PRO IP를 등록해 주세요',
  },
  'StartCopy.StartCopy.selectApiKey.infoModal.update.desc': {
    en: 'To use this API key for Copy Trading, register our PRO IPs on the API management page of {exchange}.',
    ko: '이 API 키로 카피 트레이딩을 하려면 {exchange} API 관리 페이지에서 PRO IP를 등록해야 합니다.',
  },
  'StartCopy.StartCopy.selectApiKey.infoModal.update.button.text': {
    en: 'Update now!',
    ko: '지금 등록',
  },
  'StartCopy.StartCopy.selectApiKey.infoModal.cancel.button.text': { en: 'Cancel', ko: '취소' },
  'StartCopy.StartCopyOption.desc': {
    en: 'Please select your preferred settings.',
    ko: '원하는 설정을 선택해 주세요.',
  },
  'StartCopy.StartCopyOption.percentage.title': { en: 'Percentage %', ko: '비율 (%)' },
  'StartCopy.StartCopyOption.estimate.title': { en: 'Est. ', ko: 'Est. ' },
  'StartCopy.StartCopyOption.estimate.desc': {
    en: 'When triggered, all of your assets will be converted to KRW.',
    ko: '손절 기준에 도달하면 모든 자산이 원화(KRW)로 전환됩니다.',
  },
  'StartCopy.StartCopyOption.backButton.title': { en: 'Back', ko: '이전' },
  'StartCopy.StartCopyOption.nextButton.title': { en: 'Next', ko: '다음' },
  'StartCopy.StartCopyOption.confirmButton.title': { en: 'Confirm', ko: '확인' },
  'StartCopy.StartCopyOptionMirror.title': { en: 'Mirror Mode Set Up', ko: '미러링 설정' },
  'StartCopy.StartCopyOptionMirror.button.state.off': { en: 'Mirror Mode Off', ko: '미러링 OFF' },
  'StartCopy.StartCopyOptionMirror.button.state.on': { en: 'Mirror Mode On', ko: '미러링 ON' },
  'StartCopy.StartCopyOptionMirror.mirror.off.desc.off': {
    en: 'Mirror Mode OFF (Default)',
    ko: '미러링 OFF (기본값)',
  },
  'StartCopy.StartCopyOptionMirror.mirror.off.desc.on': { en: 'Mirror Mode ON', ko: '미러링 ON' },
  'StartCopy.StartCopyOptionMirror.mirror.off.desc.option1': {
    en: 'Copying starts with the Leader’s next trade.',
    ko: '리더의 다음 거래부터 카피합니다.',
  },
  'StartCopy.StartCopyOptionMirror.mirror.off.desc.option2': {
    en: 'Positions that the Leader already holds will not be copied.',
    ko: '리더가 이미 보유한 포지션은 카피하지 않습니다.',
  },
  'StartCopy.StartCopyOptionMirror.mirror.off.desc.option3': {
    en: 'Mirror Mode cannot be changed once Copy Trading has started.',
    ko: '카피 트레이딩을 시작한 후에는 미러링 설정을 변경할 수 없습니다.',
  },
  'StartCopy.StartCopyOptionMirror.mirror.on.desc.option1': {
    en: 'The Leader’s current positions will be copied as soon as Copy Trading starts.',
    ko: '카피 트레이딩을 시작하면 리더가 보유한 포지션을 바로 카피합니다.',
  },
  'StartCopy.StartCopyOptionMirror.mirror.on.desc.option2': {
    en: 'Position sizes are based on the ratio of your assets to the Leader’s.',
    ko: '포지션 크기는 나와 리더의 자산 비율에 맞춰 정해집니다.',
  },
  'StartCopy.StartCopyOptionMirror.mirror.on.desc.option3': {
    en: 'Your entry prices will differ from the Leader’s, so your profits may differ as well.',
    ko: '진입 가격이 리더와 다르므로 수익률도 다를 수 있습니다.',
  },
  'StartCopy.StartCopyOptionMirror.mirror.on.desc.option4': {
    en: 'Positions below the minimum order amount may not be copied.',
    ko: '최소 주문 금액보다 작은 포지션은 카피되지 않을 수 있습니다.',
  },
  'StartCopy.StartCopyOptionMirror.mirror.on.desc.option5': {
    en: 'Mirror Mode cannot be changed once Copy Trading has started.',
    ko: '카피 트레이딩을 시작한 후에는 미러링 설정을 변경할 수 없습니다.',
  },
  'StartCopy.StartCopyOptionStopLoss.title': { en: 'Stop-Loss Set Up', ko: '손절 설정' },
  'StartCopy.StartCopyOptionStopLoss.stoploss.button.title': { en: 'Stop-Loss', ko: '손절' },
  'StartCopy.StartCopyOptionStopLoss.stoploss.desc': {
    en: 'When your losses reach the set percentage, Copy Trading will stop and all open positions will be closed. In a fast market, the final loss can be larger. (Min. 3%)',
    ko: '손실률이 설정한 비율에 도달하면 카피 트레이딩이 중단되고 모든 포지션이 종료됩니다. 시장이 급변하면 실제 손실이 더 커질 수 있습니다. (최소 3%)',
  },
  'StartCopy.StartCopyOptionStopLoss.stoploss.risk.desc': {
    en: 'Setting up a Stop-Loss is recommended for risk management.',
    ko: '위험 관리를 위해 손절 설정을 권장합니다.',
  },
  'StartCopy.StartCopyOptionStopLoss.takeprofit.button.title': { en: 'Take-Profit ', ko: '익절' },
  'StartCopy.StartCopyOptionStopLoss.takeprofit.desc': {
    en: 'When your profits reach the set percentage, Copy Trading will stop and all open positions will be closed. (Min. 3%)',
    ko: '수익률이 설정한 비율에 도달하면 카피 트레이딩이 중단되고 모든 포지션이 종료됩니다. (최소 3%)',
  },
  'StartCopy.StartCopyOptionStopLossTakeProfit.desc': {
    en: 'Stop-Loss and Take-Profit settings can be changed after Copy Trading has started.',
    ko: '손절·익절 설정은 카피 트레이딩을 시작한 후에도 변경할 수 있습니다.',
  },
  'StartCopy.StartCopyOptionTakeProfit.title': { en: 'Take-Profit Set Up', ko: '익절 설정' },
  'StartCopy.StartCopyOptionReview.title': {
    en: 'Review Copy Trading Set Up',
    ko: '카피 트레이딩 설정 확인',
  },
  'StartCopy.StartCopyOptionReview.desc': {
    en: 'We can’t wait to see you get started on your Copy Trading journey!',
    ko: '카피 트레이딩을 시작하기 전에 설정을 확인해 주세요.',
  },
  'StartCopy.StartCopyOptionReview.review.me': { en: 'Me', ko: '나' },
  'StartCopy.StartCopyOptionReview.review.leader': { en: 'Leader', ko: '리더' },
  'StartCopy.StartCopyOptionReview.review.copy': { en: 'Copy', ko: '카피' },
  'StartCopy.StartCopyOptionReview.review.exchange.title': { en: 'Exchange', ko: '거래소' },
  'StartCopy.StartCopyOptionReview.review.mirrormode.title': { en: 'Mirror Mode', ko: '미러링' },
  'StartCopy.StartCopyOptionReview.review.mirrormode.on': { en: 'ON', ko: 'ON' },
  'StartCopy.StartCopyOptionReview.review.mirrormode.off': { en: 'OFF', ko: 'OFF' },
  'StartCopy.StartCopyOptionReview.review.stoploss.title': { en: 'Stop-Loss', ko: '손절' },
  'StartCopy.StartCopyOptionReview.review.stoploss.off': { en: '-', ko: '-' },
  'StartCopy.StartCopyOptionReview.review.takeprofit.title': { en: 'Take-Profit', ko: '익절' },
  'StartCopy.StartCopyOptionReview.review.takeprofit.off': { en: '-', ko: '-' },
  'StartCopy.StartCopyTermsAndConditions.runs.already': {
    en: 'This copy is already running, with the settings that were sent first.',
    ko: '이 카피 트레이딩은 처음 보낸 설정 그대로 이미 시작되었습니다.',
  },
  'StartCopy.StartCopyTermsAndConditions.started': {
    en: 'Copy Trading has started.',
    ko: '카피 트레이딩이 시작되었습니다.',
  },
  'StartCopy.StartCopyTermsAndConditions.title': { en: 'Terms and Conditions', ko: '이용약관' },
  'StartCopy.StartCopyTermsAndConditions.carefully.read.desc': {
    en: 'Please read carefully before Copy Trading.',
    ko: '카피 트레이딩을 시작하기 전에 약관을 꼭 읽어 주세요.',
  },
  'StartCopy.StartCopyTermsAndConditions.confirm.desc': {
    en: 'I confirm that I have read and understood the above statements.',
    ko: '위 내용을 모두 읽고 이해했습니다.',
  },
  'StartCopy.StartCopyTermsAndConditions.startCopy.button.title': {
    en: 'Agree and Start Copying',
    ko: '동의하고 카피 시작',
  },
  'StartCopy.StartCopyReviewIPStatusModal.title': {
    en: 'Review Copy Trading Set Up',
    ko: '카피 트레이딩 설정 확인',
  },
  'StartCopy.StartCopyReviewIPStatusModal.subTitle': { en: 'Important', ko: '중요' },
  'StartCopy.StartCopyReviewIPStatusModal.desc1': {
    en: 'The Binance account that you are using for Copy Trading does not have a trusted IP address.',
    ko: '카피 트레이딩에 사용할 Binance API 키에 신뢰할 수 있는 IP 주소가 등록되어 있지 않습니다.',
  },
  'StartCopy.StartCopyReviewIPStatusModal.desc2': {
    en: 'Accounts without trusted IP addresses will be automatically deleted by Binance within 30 days.',
    ko: '신뢰할 수 있는 IP 주소가 없는 API 키는 30일 이내에 Binance에서 자동으로 삭제됩니다.',
  },
  'StartCopy.StartCopyReviewIPStatusModal.desc3': {
    en: 'To prevent any interruptions to your Copy Trading, please input the IP addresses as soon as you finish initiating the Copy Trade.',
    ko: '카피 트레이딩이 중단되지 않도록 시작한 후 바로 IP 주소를 등록해 주세요.',
  },
  'StartCopy.StartCopyReviewIPStatusModal.desc4': {
    en: 'Find more information, including specific instructions, on your Exchange page.',
    ko: '자세한 등록 방법은 내 계정의 거래소 메뉴에서 확인할 수 있습니다.',
  },
  'StartCopy.StartCopyReviewIPStatusModal.startCopy.button.text': {
    en: 'Start Copying',
    ko: '카피 시작',
  },
  'StartCopy.StartCopyReviewIPStatusModal.cancel.button.text': { en: 'Cancel', ko: '취소' },
  'StartCopy.StartCopyOptionDone.subTitle': { en: 'Congratulations!', ko: '축하합니다!' },
  'StartCopy.StartCopyOptionDone.desc': {
    en: 'Congratulations, you have successfully set up Copy Trading!',
    ko: '카피 트레이딩 설정이 완료되었습니다.',
  },
  'StartCopy.StartCopyOptionDone.remind.title': {
    en: 'Make sure to keep in mind:',
    ko: '꼭 확인해 주세요',
  },
  'StartCopy.StartCopyOptionDone.remind.copy.trading.title': {
    en: 'Copy Trading is a paid service: ',
    ko: '카피 트레이딩은 유료 서비스입니다.',
  },
  'StartCopy.StartCopyOptionDone.remind.option1': {
    en: 'Copy Trading will begin as soon as your Copy Leader <tag bold=true color=gray>makes a trade</tag>, no need to worry if there are no immediate changes.',
    ko: '<tag bold=true color=gray>카피 리더가 거래를 하면</tag> 카피 트레이딩이 시작됩니다. 바로 변화가 없더라도 걱정하지 마세요.',
  },
  'StartCopy.StartCopyOptionDone.remind.mirrored': {
    en: 'The positions that your Copy Leader holds <tag bold=true color=gray>are copied right away</tag>, and every trade after that.',
    ko: '카피 리더가 보유한 포지션을 <tag bold=true color=gray>바로 카피</tag>하며, 이후의 거래도 계속 카피합니다.',
  },
  'StartCopy.StartCopyOptionDone.remind.option2': {
    en: 'Warning: You should <tag bold=true color=gray>not attempt</tag> to make any manual trades with the exchange you are Copy Trading with, there could otherwise be interruptions. Use a <tag bold=true color=gray>different exchange</tag> or <tag bold=true color=gray>sub-account</tag> if you’d like to continue making manual trades.',
    ko: '주의: 카피 트레이딩 중인 거래소 계정에서는 <tag bold=true color=gray>직접 거래하지 마세요.</tag> 카피 트레이딩에 문제가 생길 수 있습니다. 직접 거래하려면 <tag bold=true color=gray>다른 거래소</tag>나 <tag bold=true color=gray>서브 계정</tag>을 이용해 주세요.',
  },
  'StartCopy.StartCopyOptionDone.remind.option3': {
    en: `If you have any questions, contact us at <tag color=primary underline=true>${serviceLinks.supportEmail}</tag>.`,
    ko: `궁금한 점은 이메일(<tag color=primary underline=true>${serviceLinks.supportEmail}</tag>)로 문의해 주세요.`,
  },
  'StartCopy.StartCopyOptionDone.remind.option4': {
    en: 'Up to {copier_commission}% of your profits will be subject to a Copy Trading fee.',
    ko: '<tag bold=true color=gray>수익의 최대 {copier_commission}%</tag>는 카피 트레이딩 수수료가 부과됩니다.',
  },
  'StartCopy.StartCopyOptionDone.remind.option5': {
    en: 'Payments should be made as soon as you are invoiced.',
    ko: '청구서가 발행되면 바로 납부해 주세요.',
  },
  'StartCopy.StartCopyOptionDone.understand': { en: 'I Understand!', ko: '확인했습니다' },
})
