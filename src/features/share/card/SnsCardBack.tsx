import { StyleSheet, View } from 'react-native'
import { formatDate } from '@/core/display/dates'
import { filled } from '@/core/query/useLoad'
import { useMe } from '@/core/session/useMe'
import { getMessage } from '@/i18n/getMessage'
import { AppMark } from '@/ui/AppMark/AppMark'
import { Icon } from '@/ui/Icon/Icon'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { QrCode } from '@/ui/QrCode/QrCode'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import { referralAddress } from '../shared/referralAddress'
import { changeCard, useCard, useCardField } from './card'
import { CardFace } from './CardFace'
import { CardText } from './CardText'

/** Invites whoever sees the card. */
export function SnsCardBack() {
  const { headerColor } = useCardField('type')
  const isShowingName = useCardField('isShowingName')
  return (
    <CardFace>
      <View style={styles.mark}>
        <Icon name="check-circle" filled size={30} color={headerColor} />
      </View>
      <View style={styles.content}>
        <Loaded load={filled(useMe())} placeholder={<Loading isLoading />}>
          {() => (
            <>
              <Invitation />
              <View style={styles.bottom}>{isShowingName ? <Person /> : <Slogan />}</View>
            </>
          )}
        </Loaded>
      </View>
    </CardFace>
  )
}

function Invitation() {
  const { headerColor } = useCardField('type')
  const code = useMe().me?.my_referral_code
  return (
    <View style={styles.invitation}>
      {code ? (
        <View style={styles.code}>
          <QrCode
            value={referralAddress(code)}
            size={130}
            level="Q"
            color="#000000"
            background="#FFFFFF"
            radius={5}
          >
            <View style={styles.logo}>
              <AppMark size={26} color="#FFFFFF" />
            </View>
          </QrCode>
        </View>
      ) : null}
      <CardText
        text={getMessage('SnsCard.SnsCardBack.body.text')}
        size={11}
        lineHeight={13}
        color={headerColor}
      />
      {code ? (
        <CardText
          text={getMessage('SnsCard.SnsCardBack.code.text', { code })}
          size={16}
          lineHeight={18}
          color={headerColor}
          isBold
        />
      ) : null}
    </View>
  )
}

function Person() {
  const card = useCard()
  const { headerColor, joinedColor } = useCardField('type')
  const isOnOneLine = useCardField('isNameOnOneLine')
  const { me, getName } = useMe()
  const joined = formatDate(me?.created_at, getMessage('SnsCard.SnsCardBack.joined.format'))
  return (
    <View style={styles.person}>
      <ZelThumbnail id={me?.id} uri={me?.thumbnail} style={styles.picture} />
      <View style={styles.names}>
        <CardText
          text={getName() ?? ''}
          size={isOnOneLine ? 19 : 15}
          lineHeight={isOnOneLine ? 22.27 : 17.58}
          color={headerColor}
          isBold
          onTextLayout={({ nativeEvent: { lines } }) => {
            if (lines.length > 1) changeCard(card, 'isNameOnOneLine', false)
          }}
        />
        <CardText
          text={getMessage('SnsCard.SnsCardBack.joined.text') + joined}
          size={10}
          lineHeight={11.72}
          color={joinedColor}
        />
      </View>
    </View>
  )
}

function Slogan() {
  const card = useCard()
  const { headerColor } = useCardField('type')
  const isOnOneLine = useCardField('isSloganOnOneLine')
  return (
    <CardText
      text={card.slogan}
      size={isOnOneLine ? 20 : 16}
      lineHeight={isOnOneLine ? 24 : 22}
      color={headerColor}
      isBold
      style={styles.slogan}
      onTextLayout={({ nativeEvent: { lines } }) => {
        if (lines.length > 1) changeCard(card, 'isSloganOnOneLine', false)
      }}
    />
  )
}

const styles = StyleSheet.create({
  mark: { alignSelf: 'flex-end' },
  content: { flex: 1, paddingHorizontal: 10, paddingBottom: 20 },
  invitation: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10 },
  // As wide as the quiet zone of the code.
  code: { margin: 15 },
  logo: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: '#2A3547',
  },
  bottom: { height: 50, justifyContent: 'center' },
  person: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 50, height: 50 },
  names: { flex: 1, gap: 5 },
  slogan: { textAlign: 'center' },
})
