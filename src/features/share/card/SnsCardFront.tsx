import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useMe } from '@/core/session/useMe'
import { useMyProfile } from '@/core/session/useMyProfile'
import { getMessage } from '@/i18n/getMessage'
import { AppMark } from '@/ui/AppMark/AppMark'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { QrCode } from '@/ui/QrCode/QrCode'
import { referralAddress } from '../shared/referralAddress'
import { useCardField } from './card'
import { CardFace } from './CardFace'
import { CardText } from './CardText'
import type { SnsCardItem } from './settings'
import { SnsPortfolio } from './SnsPortfolio'
import { useCardData } from './useCardGraph'
import { SnsBalance, SnsEarnings, SnsProfit } from './ValueItem'

const items: Record<SnsCardItem, (props: { isFirst: boolean }) => ReactNode> = {
  profit: SnsProfit,
  balance: SnsBalance,
  earnings: SnsEarnings,
  portfolio: SnsPortfolio,
}

/** What the user has reached. */
export const SnsCardFront = () => (
  <CardFace>
    <Header />
    <View style={styles.content}>
      <Results />
    </View>
  </CardFace>
)

function Header() {
  const { headerColor, qrCodeColor, qrBackgroundColor } = useCardField('type')
  const isShowingName = useCardField('isShowingName')
  const { me, getName } = useMe()
  const code = me?.my_referral_code
  return (
    <View style={styles.header}>
      <AppMark size={30} color={headerColor} />
      <View style={styles.names}>
        <CardText
          text={getMessage('SnsCard.SnsCardFront.header.text')}
          size={10}
          lineHeight={12}
          color={headerColor}
          isBold
        />
        {isShowingName && (
          <CardText
            text={getName() ?? ''}
            size={12}
            lineHeight={16}
            color={headerColor}
            numberOfLines={1}
          />
        )}
      </View>
      {code ? (
        <QrCode
          value={referralAddress(code)}
          size={40}
          level="L"
          color={qrCodeColor}
          background={qrBackgroundColor}
        />
      ) : null}
    </View>
  )
}

function Results() {
  const activeItem = useCardField('activeItem')
  const data = useCardData()
  const { myProfile } = useMyProfile()
  if (activeItem.length === 0) return <Note text={getMessage('SnsCard.SnsCardFront.empty.text')} />
  const hasList = activeItem.includes('portfolio') && Boolean(myProfile?.token_distribution?.length)
  return (
    <Loaded load={data} placeholder={<Loading isLoading />}>
      {({ graph }) =>
        graph.length > 0 ? (
          <>
            {activeItem.map((id, place) => {
              const Item = items[id]
              return <Item key={id} isFirst={place === 0} />
            })}
            {!hasList && <View style={styles.blank} />}
          </>
        ) : (
          <Note text={getMessage('SnsCard.SnsCardFront.empty.data.text')} />
        )
      }
    </Loaded>
  )
}

function Note({ text }: { text: string }) {
  const { textPrimaryColor } = useCardField('type')
  return (
    <>
      <CardText
        text={text}
        size={14}
        lineHeight={21}
        color={textPrimaryColor}
        style={styles.note}
      />
      <View style={styles.blank} />
    </>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  names: { flex: 1, justifyContent: 'center' },
  content: { flex: 1, paddingTop: 25, alignItems: 'center', justifyContent: 'center', gap: 5 },
  note: { textAlign: 'center' },
  blank: { height: 70 },
})
