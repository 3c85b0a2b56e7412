/*
 * Puts alerts into words, in two forms: AlertText for the box with a single alert, AlertDetails
 * for a row in the sheet. Both branch on the alert's type, since the kinds carry different data:
 * invoices a copy or a due time, some key alerts one exchange, another a list of them. ALERT_TEXTS
 * turns a type into the middle part of a message key. What needs a hook, such as the name of an
 * exchange or the current minute, sits in a small component of its own, so that no hook is called
 * within a branch.
 */
import { StyleSheet, View } from 'react-native'
import { SECOND } from '@/core/config/time'
import { getDdayRemainTime } from '@/core/display/dates'
import { useExchange } from '@/core/exchanges/exchanges'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeLogo } from '@/ui/ExchangeLogo/ExchangeLogo'
import { Icon } from '@/ui/Icon/Icon'
import { useMinute } from '@/ui/shared/useOverTime'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import type {
  AlertedCopy,
  ImportantAlertRecord,
  KeyAlertKind,
} from '../../shared/alerts/importantAlerts'
import { ALERT_TEXTS } from './alertActions'

/** The catalogue may not be there yet, or lack an exchange. */
const useExchangeName = (name: string) => useExchange(name)?.display_name ?? name

/**
 * Handed to getDdayRemainTime as a function, so that the wording stays in the catalogue of
 * messages while the hours and minutes are worked out there.
 */
const hoursAndMinutes = (hour: string, minute: string) =>
  getMessage('Account.ImportantAlert.invoice.incoming.body.hour', { hour, minute })

/** An alert that stands alone. */
export function AlertText({ alert }: { alert: ImportantAlertRecord }) {
  // The types named here are ruled out one by one, which leaves the default with alerts that have
  // a single exchange. A new kind without one would be stopped there by the type check.
  switch (alert.type) {
    case 'invoice_incoming':
      return (
        <>
          <Title>{getMessage('Account.ImportantAlert.invoice.incoming.title')}</Title>
          <TimeLeft due={alert.due} />
        </>
      )
    // The sentence comes in two messages because the logos stand in the middle of it. Logos drops
    // repeats, so two keys of one exchange and one of another give two logos, and no React key
    // occurs twice.
    case 'api_not_updated_pro':
      return (
        <Text font="bodySmall">
          <TagStyleText>{getMessage('Account.ImportantAlert.api.not.pro.ip.title')}</TagStyleText>
          <Logos exchanges={alert.exchanges} />
          {getMessage('Account.ImportantAlert.api.not.pro.ip.title2')}
        </Text>
      )
    // These messages take no values, so the key alone is enough.
    case 'invoice_unpaid':
    case 'email_connect':
      return <Title>{getMessage(`Account.ImportantAlert.${ALERT_TEXTS[alert.type]}.title`)}</Title>
    default:
      return <KeyTitle kind={alert.type} exchange={alert.exchange} />
  }
}

/**
 * Reads the minute here and not in AlertText, so that the passing of time redraws this line alone,
 * and other kinds of alert don't follow the clock at all. Dividing by SECOND hands the time on in
 * seconds.
 */
const TimeLeft = ({ due }: { due: string }) => (
  <Text font="bodyMedium2_Bold">
    {getDdayRemainTime(due, hoursAndMinutes, useMinute() / SECOND)}
  </Text>
)

const Title = ({ children }: { children: string }) => (
  <TagStyleText font="bodySmall" color="Gray01">
    {children}
  </TagStyleText>
)

/**
 * A component because useExchangeName is a hook: called straight from the switch, it would run for
 * some kinds and not for others, and break the order of hooks when the alert changes.
 */
function KeyTitle({ kind, exchange }: { kind: KeyAlertKind; exchange: string }) {
  const name = useExchangeName(exchange)
  return (
    <Title>
      {getMessage(`Account.ImportantAlert.${ALERT_TEXTS[kind]}.title`, { exchange: name })}
    </Title>
  )
}

/** An alert in the list of all: what is wrong, and with what. */
export function AlertDetails({ alert }: { alert: ImportantAlertRecord }) {
  // The title is found in the same way for every kind; what differs by kind is left to Body.
  return (
    <>
      <Text font="bodyMedium2_Bold">
        {getMessage(`Account.ImportantAlert.${ALERT_TEXTS[alert.type]}.modal.title`)}
      </Text>
      <Body alert={alert} />
    </>
  )
}

function Body({ alert }: { alert: ImportantAlertRecord }) {
  // Both kinds of invoice name the copy they are about, and look the same here: whether the
  // invoice is due or unpaid is said by the title above.
  switch (alert.type) {
    case 'invoice_unpaid':
    case 'invoice_incoming':
      return <InvoiceLine copy={alert.copy} />
    case 'api_not_updated_pro':
      return (
        <Text font="bodySmall" color="Gray02">
          <Logos exchanges={alert.exchanges} />
          {getMessage('Account.ImportantAlert.api.not.pro.ip.modal.body')}
        </Text>
      )
    case 'email_connect':
      return (
        <Text font="bodySmall" color="Gray02">
          {getMessage('Account.ImportantAlert.email.connect.modal.body')}
        </Text>
      )
    default:
      return <KeyBody kind={alert.type} exchange={alert.exchange} />
  }
}

/**
 * Until the catalogue knows the exchange, the message is filled with the name as the alert carries
 * it, and is redrawn once the display name is there.
 */
function KeyBody({ kind, exchange }: { kind: KeyAlertKind; exchange: string }) {
  const name = useExchangeName(exchange)
  return (
    <Text font="bodySmall" color="Gray02">
      {getMessage(`Account.ImportantAlert.${ALERT_TEXTS[kind]}.modal.body`, { exchange: name })}
    </Text>
  )
}

/** The logos of all exchanges, within a text. */
const Logos = ({ exchanges }: { exchanges: readonly string[] }) =>
  [...new Set(exchanges)].map(exchange => (
    <ExchangeLogo key={exchange} exchange={exchange} iconStyle={styles.inText} />
  ))

/** Whose copy of whom. */
function InvoiceLine({ copy: { exchange, copier_name, leader_name } }: { copy: AlertedCopy }) {
  const { colors } = useAppTheme()
  // Stands in for the copier when copier_name is empty or missing, so the left side of the arrow
  // isn't blank. It is looked up in any case, as a hook can't depend on that.
  const exchangeName = useExchangeName(exchange)
  return (
    <View style={styles.line}>
      <ExchangeLogo exchange={exchange} alt="" iconStyle={styles.logo} />
      <Text numberOfLines={1} font="bodySmall" color="Gray02" style={styles.name}>
        {copier_name || exchangeName}
      </Text>
      <Icon name="caret-right" size={10} color={colors.Gray03} />
      <Text numberOfLines={1} font="bodySmall" color="Gray02" style={styles.name}>
        {leader_name}
      </Text>
    </View>
  )
}

/**
 * Two names at 40% each take at most 80% of the line, so a long copier can't push the leader out,
 * and a fifth is left for logo, arrow and gaps.
 */
const styles = StyleSheet.create({
  logo: { marginRight: spacing.spacing_03 },
  // Within a text, pictures stand on its baseline.
  inText: { marginRight: spacing.spacing_03, transform: [{ translateY: 3 }] },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  name: { maxWidth: '40%' },
})
