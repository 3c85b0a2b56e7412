import { darkTheme, lightTheme, type AppTheme } from '@/core/theme/theme'

type Gradient = readonly [string, string, ...string[]]

/** One design of the card: its grounds, and the colours of all that stands on them. */
export type SnsCardFormat = {
  id: 'default' | 'second'
  /** Behind the card on its screen. */
  background: Gradient
  /** Of the texts and icons there. */
  foreground: string
  /** Of the card itself. */
  face: Gradient
  /** For what looks on it as in the app: the wait, and why nothing came. */
  theme: AppTheme
  /** Behind the card on the shared picture. Below, the app's name and the time stand on it in white. */
  saveFeed: Gradient
  /** Of what is drawn on the face without a meaning. */
  ornament: string
  qrCodeColor: string
  qrBackgroundColor: string
  textPrimaryColor: string
  textLabelColor: string
  textValuePlusColor: string
  textValueMinusColor: string
  graphLinePlusColor: string
  graphLineMinusColor: string
  graphLineBalanceColor: string
  viewPortfolioOtherColor: string
  /** Of the head of the front and all texts of the back. */
  headerColor: string
  badgeColor: string
  badgeLineColor: string
  joinedColor: string
}

export const snsDefaultFormat: SnsCardFormat = {
  id: 'default',
  background: ['#0E8F74', '#17B883', '#0C5C60'],
  foreground: '#FFFFFF',
  face: ['#2A3547', '#1C2433'],
  theme: darkTheme,
  saveFeed: ['#12A07C', '#0C6A66'],
  ornament: '#FFFFFF0A',
  qrCodeColor: '#FFFFFF',
  qrBackgroundColor: '#2A3547',
  textPrimaryColor: '#FFFFFF',
  textLabelColor: '#CACACA',
  textValuePlusColor: '#7EEBC4',
  textValueMinusColor: '#FF5050',
  graphLinePlusColor: '#7EEBC4',
  graphLineMinusColor: '#FF5050',
  graphLineBalanceColor: '#7EE4EB',
  viewPortfolioOtherColor: '#EEEEEE20',
  headerColor: '#FFFFFF',
  badgeColor: '#FFFFFF1A',
  badgeLineColor: '#FFFFFF0D',
  joinedColor: '#FFFFFFB2',
}

export const snsSecondFormat: SnsCardFormat = {
  id: 'second',
  background: ['#7FB6DC', '#8FD3C9', '#6FA9D0'],
  foreground: '#2A3547',
  face: ['#FFFFFF', '#EAF4FA'],
  theme: lightTheme,
  saveFeed: ['#A7D3F0', '#1E6478'],
  ornament: '#2A35470A',
  qrCodeColor: '#2A3547',
  qrBackgroundColor: '#FFFFFF00',
  textPrimaryColor: '#2A3547',
  textLabelColor: '#2A3547',
  textValuePlusColor: '#00675B',
  textValueMinusColor: '#D7434D',
  graphLinePlusColor: '#0FB5BF',
  graphLineMinusColor: '#E65862',
  graphLineBalanceColor: '#67A0CA',
  viewPortfolioOtherColor: '#00000026',
  headerColor: '#000000',
  badgeColor: '#0000000D',
  badgeLineColor: '#00000012',
  joinedColor: '#2A3547B2',
}
