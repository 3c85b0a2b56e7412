import { defineMessages } from '../defineMessages'

export const ApiCreate = defineMessages({
  'ApiCreate.container.guide': { en: 'See detailed guide', ko: '상세 가이드 보기' },
  'ApiCreate.binance.quick.disc.text': {
    en: 'Binance Fast API will automatically create an API key and link it to your Quillorn account.',
    ko: 'Binance Fast API를 이용하면 API 키가 자동으로 생성되어 퀼론 계정에 연결됩니다.',
  },
  'ApiCreate.binance.option.quick': { en: 'Continue with Binance', ko: 'Binance로 계속하기' },
  'ApiCreate.binance.option.manual': { en: 'Enter manually', ko: '직접 입력' },
  'ApiCreate.binance.quick.connectBinance': {
    en: 'Binance Fast API',
    ko: 'Binance Fast API로 연결',
  },
  'ApiCreate.binance.quick.loading.title': {
    en: 'Connecting to Binance Fast API',
    ko: 'Binance Fast API로 연결 중',
  },
  'ApiCreate.binance.quick.loading.verifying': { en: 'Verifying', ko: '인증' },
  'ApiCreate.binance.quick.loading.confirming': { en: 'Confirming', ko: '확인' },
  'ApiCreate.binance.quick.loading.complete': { en: 'Complete', ko: '완료' },
  'ApiCreate.binance.quick.loading.error': { en: 'Error', ko: '오류' },
  'ApiCreate.binance.quick.complete.state': {
    en: 'Successfully connected to Binance Fast API',
    ko: 'Binance Fast API 연결 완료',
  },
  'ApiCreate.binance.quick.complete.text01': {
    en: 'You have successfully connected to Binance.',
    ko: 'Binance 계정이 연결되었습니다.',
  },
  'ApiCreate.binance.quick.complete.text02': {
    en: 'Please wait a few moments before your portfolio is updated.',
    ko: '포트폴리오에 반영되기까지 잠시 기다려 주세요.',
  },
  'ApiCreate.binance.quick.error.state': {
    en: 'Failed to connect to the Binance Fast API',
    ko: 'Binance Fast API 연결 실패',
  },
  'ApiCreate.binance.quick.error.title': { en: 'Potential Reasons', ko: '예상 원인' },
  'ApiCreate.binance.quick.error.list.title01': { en: 'Server error', ko: '서버 오류' },
  'ApiCreate.binance.quick.error.list.text01': {
    en: 'Please try again',
    ko: '다시 시도해 주세요.',
  },
  'ApiCreate.binance.quick.error.list.title02': {
    en: 'If you have already created an API key through Binance Fast API:',
    ko: 'Binance Fast API로 만든 API 키가 이미 있는 경우',
  },
  'ApiCreate.binance.quick.error.list.text02': {
    en: 'You must go to <tag underline=true link=binance>Binance</tag> and delete the API key created through Binance Fast API to create a new one.',
    ko: '<tag underline=true link=binance>Binance</tag>에서 Binance Fast API로 만든 API 키를 삭제한 뒤 새로 만들어 주세요.',
  },
  'ApiCreate.binance.quick.error.list.title03': { en: 'No KYC', ko: '본인 인증(KYC) 미완료' },
  'ApiCreate.binance.quick.error.list.text03': {
    en: 'Binance KYC required in order to use Binance Fast API.',
    ko: 'Binance Fast API를 이용하려면 Binance에서 본인 인증(KYC)을 완료해야 합니다.',
  },
  'ApiCreate.binance.quick.result.button.success': {
    en: 'Go to Portfolio',
    ko: '포트폴리오로 이동',
  },
  'ApiCreate.binance.quick.result.button.error': { en: 'Try again', ko: '다시 시도' },
  'ApiCreate.okex.quick.disc.text': {
    en: 'OKX Fast API will automatically create an API key and link it to your Quillorn account.',
    ko: 'OKX Fast API를 이용하면 API 키가 자동으로 생성되어 퀼론 계정에 연결됩니다.',
  },
  'ApiCreate.okex.option.quick': { en: 'Continue with OKX', ko: 'OKX로 계속하기' },
  'ApiCreate.okex.option.manual': { en: 'Enter manually', ko: '직접 입력' },
  'ApiCreate.okex.quick.connectBinance': { en: 'OKX Fast API', ko: 'OKX Fast API로 연결' },
  'ApiCreate.okex.quick.loading.title': {
    en: 'Connecting to OKX Fast API',
    ko: 'OKX Fast API로 연결 중',
  },
  'ApiCreate.okex.quick.loading.verifying': { en: 'Verifying', ko: '인증' },
  'ApiCreate.okex.quick.loading.confirming': { en: 'Confirming', ko: '확인' },
  'ApiCreate.okex.quick.loading.complete': { en: 'Complete', ko: '완료' },
  'ApiCreate.okex.quick.loading.error': { en: 'Error', ko: '오류' },
  'ApiCreate.okex.quick.complete.state': {
    en: 'Successfully connected to OKX Fast API',
    ko: 'OKX Fast API 연결 완료',
  },
  'ApiCreate.okex.quick.complete.text01': {
    en: 'You have successfully connected to OKX.',
    ko: 'OKX 계정이 연결되었습니다.',
  },
  'ApiCreate.okex.quick.complete.text02': {
    en: 'Please wait a few moments before your portfolio is updated.',
    ko: '포트폴리오에 반영되기까지 잠시 기다려 주세요.',
  },
  'ApiCreate.okex.quick.error.state': {
    en: 'Failed to connect to the OKX Fast API',
    ko: 'OKX Fast API 연결 실패',
  },
  'ApiCreate.okex.quick.error.title': { en: 'Potential Reasons', ko: '예상 원인' },
  'ApiCreate.okex.quick.error.list.title01': { en: 'Server error', ko: '서버 오류' },
  'ApiCreate.okex.quick.error.list.text01': { en: 'Please try again', ko: '다시 시도해 주세요.' },
  'ApiCreate.okex.quick.error.list.title02': {
    en: 'If you have already created an API key through OKX Fast API',
    ko: 'OKX Fast API로 만든 API 키가 이미 있는 경우',
  },
  'ApiCreate.okex.quick.error.list.text02': {
    en: 'You must go to <tag underline=true link=okex>OKX</tag> and delete the API key created through OKX Fast API in order to create a new one.',
    ko: '<tag underline=true link=okex>OKX</tag>에서 OKX Fast API로 만든 API 키를 삭제한 뒤 새로 만들어 주세요.',
  },
  'ApiCreate.okex.quick.error.list.title03': { en: 'No KYC', ko: '본인 인증(KYC) 미완료' },
  'ApiCreate.okex.quick.error.list.text03': {
    en: 'OKX KYC required in order to use OKX Fast API.',
    ko: 'OKX Fast API를 이용하려면 OKX에서 본인 인증(KYC)을 완료해야 합니다.',
  },
  'ApiCreate.okex.quick.result.button.success': { en: 'Go to Portfolio', ko: '포트폴리오로 이동' },
  'ApiCreate.okex.quick.result.button.error': { en: 'Try again', ko: '다시 시도' },
  'ApiCreate.manual.guide.title': { en: 'How to Create an API Key', ko: 'API 키 생성 방법' },
  'ApiCreate.manual.guide.login.default': {
    en: 'Log in to your {name} account.',
    ko: '{name} 계정에 로그인합니다.',
  },
  'ApiCreate.manual.guide.management.default': {
    en: 'Head to your API management page to begin creating an API key.',
    ko: 'API 관리 페이지로 이동해 API 키 생성을 시작합니다.',
  },
  'ApiCreate.manual.guide.generate.default': {
    en: 'Generate a pair of API keys.',
    ko: 'API 키를 생성합니다.',
  },
  'ApiCreate.manual.guide.permission.default': {
    en: 'Edit the API key restrictions. Click below to see which permissions you need to enable.',
    ko: 'API 키 권한을 설정합니다. 아래 버튼을 누르면 필요한 권한을 볼 수 있습니다.',
  },
  'ApiCreate.manual.guide.permission.unpictured': {
    en: 'Edit the API key restrictions.',
    ko: 'API 키 권한을 설정합니다.',
  },
  'ApiCreate.manual.guide.IpAddress.default': {
    en: 'Paste the following IP address into the IP access field:',
    ko: 'IP 주소 항목에 아래 IP 주소를 붙여넣습니다.',
  },
  'ApiCreate.manual.guide.key.paste.default': {
    en: 'Generate a pair of API keys and copy them into the above fields.',
    ko: 'API 키를 생성한 뒤 복사해 위 입력란에 붙여넣습니다.',
  },
  'ApiCreate.manual.guide.button.permission': {
    en: 'See required permissions',
    ko: '필요한 권한 보기',
  },
  'ApiCreate.manual.guide.button.ipAddress': { en: 'Copy IP address', ko: 'IP 주소 복사' },
  'ApiCreate.manual.guide.management.binance': {
    en: 'Head to your API management page to begin creating a system-generated API key.',
    ko: 'API 관리 페이지로 이동해 시스템 생성 방식으로 API 키 생성을 시작합니다.',
  },
  'ApiCreate.manual.guide.management.bingx': {
    en: 'Head to your API management page to begin creating an API key.',
    ko: 'API 관리 페이지로 이동해 API 키 생성을 시작합니다.',
  },
  'ApiCreate.manual.guide.management.bithumb': {
    en: 'Head to your API management page to begin creating an API key.',
    ko: 'API 관리 페이지로 이동해 API 키 생성을 시작합니다.',
  },
  'ApiCreate.manual.guide.management.bybit': {
    en: 'Head to your API management page to begin creating a system-generated API key.',
    ko: 'API 관리 페이지로 이동해 시스템 생성 방식으로 API 키 생성을 시작합니다.',
  },
  'ApiCreate.manual.guide.management.bitmex': {
    en: 'Head to your API management page to begin creating an API key.',
    ko: 'API 키 관리 페이지로 이동해 API 키 생성을 시작합니다.',
  },
  'ApiCreate.manual.guide.management.mexc': {
    en: 'Head to your API management page to begin creating an API key.',
    ko: 'API 관리 페이지로 이동해 API 키 생성을 시작합니다.',
  },
  'ApiCreate.manual.guide.management.okex': {
    en: 'Head to your API management page to begin creating an API key.',
    ko: 'API 관리 페이지로 이동해 API 키 생성을 시작합니다.',
  },
  'ApiCreate.manual.guide.management.phemex': {
    en: 'Head to your API management page to begin creating an API key.',
    ko: 'API 관리 페이지로 이동해 API 키 생성을 시작합니다.',
  },
  'ApiCreate.manual.guide.management.upbit': {
    en: 'Head to your API management page to begin creating an API key.',
    ko: 'Open API 관리 페이지로 이동해 API 키 생성을 시작합니다.',
  },
  'ApiCreate.manual.guide.management.woo': {
    en: 'Head to your API management page to begin creating an API key.',
    ko: 'API 관리 페이지로 이동해 API 키 생성을 시작합니다.',
  },
  'ApiCreate.manual.guide.key.paste.binance': {
    en: 'Copy the API keys into the above fields.',
    ko: 'API 키를 복사해 위 입력란에 붙여넣습니다.',
  },
  'ApiCreate.manual.guide.key.paste.bingx': {
    en: 'Copy the API keys into the above fields.',
    ko: 'API 키를 복사해 위 입력란에 붙여넣습니다.',
  },
  'ApiCreate.guide.detail': { en: 'Click here for a detailed guide', ko: '상세 가이드 보기' },
  'ApiCreate.howto.contact.support': { en: 'Contact support', ko: '문의하기' },
  'ApiCreate.quickLogin.guide.click.button': {
    en: 'Click “{name} Fast API”',
    ko: '“{name} Fast API로 연결”을 클릭합니다.',
  },
  'ApiCreate.quickLogin.guide.exchange.login': {
    en: 'Sign in to {name} when prompted',
    ko: '{name} 계정에 로그인합니다.',
  },
  'ApiCreate.quickLogin.guide.redirect': {
    en: 'You will then be redirected to Quillorn',
    ko: '로그인이 끝나면 퀼론으로 돌아옵니다.',
  },
  'ApiCreate.ApiWarning.info.text': {
    en: '       Recently, there has been an issue with some users being unable to link the newly issued API keys on the Upbit exchange. If you encounter any problems, please contact us through <tag underline=true link=channelTalk>1:1 inquiry</tag>.',
    ko: '       최근 Upbit에서 새로 발급한 API 키가 연결되지 않는 경우가 있습니다. 문제가 계속되면 <tag underline=true link=channelTalk>1:1 문의</tag>로 알려 주세요.',
  },
  'ApiCreate.ApiCreateSelect.header': { en: 'Connect an Exchange', ko: '거래소 연결' },
  'ApiCreate.ApiCreateSelect.has.account.title': {
    en: 'Do you have an account?',
    ko: '거래소 계정이 있으신가요?',
  },
  'ApiCreate.ApiCreateSelect.has.just.account.title': {
    en: 'Ready to connect your new account?',
    ko: '새 계정을 연결할까요?',
  },
  'ApiCreate.ApiCreateSelect.has.account.item.title': {
    en: 'Yes, I’d like to connect my account',
    ko: '네, 계정을 연결할게요',
  },
  'ApiCreate.ApiCreateSelect.has.just.account.item.title': {
    en: 'Yes, I’m ready to connect my account',
    ko: '네, 새 계정을 연결할게요',
  },
  'ApiCreate.ApiCreateSelect.has.account.item.dsc': {
    en: 'Connect to link your API key',
    ko: 'API 키로 거래소 연결',
  },
  'ApiCreate.ApiCreateSelect.has.not.account.title': {
    en: 'No, I’d like to create a new account',
    ko: '아니요, 계정을 새로 만들게요',
  },
  'ApiCreate.ApiCreateSelect.navigate.docs': {
    en: 'See our detailed {exchange} guide for help',
    ko: '{exchange} 거래소 연결이 처음이신가요?',
  },
  'ApiCreate.ApiCreateSelect.next.btn': { en: 'Next', ko: '다음' },
})
