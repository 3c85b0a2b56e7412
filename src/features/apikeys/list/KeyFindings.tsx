import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { IPStatus, KeyPermission, type ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { useExchange } from '@/core/exchanges/exchanges'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage, type MessageKey } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelTooltip } from '@/ui/ZelTooltip/ZelTooltip'
import { getUpbitExpireIn3Months, lacksAddresses, lacksPermissions } from '../shared/keyWarnings'
import { SeeGuide } from '../shared/SeeGuide'

const updatable = ['upbit', 'bybit', 'binance']

export type KeyActions = Record<
  'openDetailModal' | 'openApiUpdateModal' | 'openUpdateIPModal',
  (key: ApiKeyRecord) => void
>

/** What a key may do, what is wrong with it, and the buttons that mend it. */
export function KeyFindings({ item, ...actions }: { item: ApiKeyRecord } & KeyActions) {
  const name = useExchange(item.exchange)?.name ?? ''
  const isActive = item.is_active
  const isDue = isActive && name === 'upbit' && getUpbitExpireIn3Months(item)
  const isShutOut = isActive && name === 'binance' && lacksAddresses(item)
  const isUpdatable = isDue || (!isActive && updatable.includes(name))
  const needsFixedIp = isActive && item.pro_ip_status === IPStatus.NOT_SET
  const isLacking = lacksPermissions(item)
  const issue = { item, onPress: () => actions.openDetailModal(item) }
  return (
    <>
      {isActive && <Permissions item={item} isLacking={isLacking} />}
      {isDue && <Issue {...issue} text="renew.desc" isUrgent />}
      {isShutOut && <Issue {...issue} text="update.ip.text" />}
      {isLacking && <Issue {...issue} text="missing.permission.text" guide={1} />}
      {!isActive && <Issue {...issue} text="inactive.text" isUrgent />}
      {(isUpdatable || needsFixedIp) && (
        <View style={styles.buttons}>
          {isUpdatable && (
            <ZelButton
              type="primary"
              heightSize="small"
              text={getMessage('ApiList.ApiListItem.update.api.button.text')}
              onPress={() => actions.openApiUpdateModal(item)}
              containerStyle={styles.button}
            />
          )}
          {needsFixedIp && (
            <ZelButton
              type="primary"
              heightSize="small"
              text={getMessage('ApiList.ApiListItem.update.pro.ip.button.text')}
              onPress={() => actions.openUpdateIPModal(item)}
              containerStyle={styles.button}
            />
          )}
        </View>
      )}
    </>
  )
}

type TooltipGuide = { id: string; content: MessageKey }

/** What is told of a permission. */
const tooltipGuides: Partial<Record<KeyPermission, TooltipGuide & { label: MessageKey }>> = {
  [KeyPermission.ReadOnly]: {
    id: 'apiListItem_leadOnly',
    label: 'ApiList.ApiListItem.permission.readOnly',
    content: 'components.ExplanationModal.guides.readOnlyPermission.desc',
  },
  [KeyPermission.Order]: {
    id: 'apiListItem_order',
    label: 'ApiList.ApiListItem.permission.order',
    content: 'components.ExplanationModal.guides.orderPermission.desc',
  },
}

function Permissions({ item, isLacking }: { item: ApiKeyRecord; isLacking: boolean }) {
  const { colors } = useAppTheme()
  const { permission, pro_ip_status } = item
  const allowed = isLacking ? undefined : tooltipGuides[permission]
  if (!allowed && !isLacking && !pro_ip_status) return null

  const isSet = pro_ip_status === IPStatus.SET
  const isNotSet = pro_ip_status === IPStatus.NOT_SET
  return (
    <View style={[styles.findings, { borderColor: colors.Gray07 }]}>
      {allowed && (
        <Finding {...allowed}>
          <Text font="bodySmall" color="Gray02">
            {getMessage(allowed.label)}
          </Text>
        </Finding>
      )}
      {isLacking && (
        <Finding
          id="apiListItem_no_permission"
          content="components.ExplanationModal.guides.missingPermission.desc"
        >
          <Text font="bodySmall" color="Red_Shade">
            {getMessage('ApiList.ApiListItem.permission.missing')}
          </Text>
        </Finding>
      )}
      {pro_ip_status && (
        <Finding
          {...(isNotSet && {
            id: 'apiListItem_pro_notconnected',
            content: 'components.ExplanationModal.guides.proNotconnected.desc',
          })}
        >
          <Text font="bodySmall" color="Gray02">
            {getMessage('ApiList.ApiListItem.permission.pro.ips.status.title')}{' '}
            {isSet && getMessage('ApiList.ApiListItem.permission.pro.ips.status.connected')}
            {isNotSet && getMessage('ApiList.ApiListItem.permission.pro.ips.status.notConnected')}
          </Text>
        </Finding>
      )}
    </View>
  )
}

/** A line that explains itself when its icon is pressed. */
function Finding({ id, content, children }: Partial<TooltipGuide> & { children: ReactNode }) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.finding}>
      <View style={styles.silent}>{children}</View>
      {id && content && (
        <ZelTooltip id={id} content={getMessage(content)}>
          <Icon name="info" size={16} color={colors.Gray03} />
        </ZelTooltip>
      )}
    </View>
  )
}

type IssueProps = {
  item: ApiKeyRecord
  /** A press on the words is one on the card. */
  onPress: () => void
  text: 'renew.desc' | 'update.ip.text' | 'missing.permission.text' | 'inactive.text'
  isUrgent?: boolean
  /** Which words lead to the guide. */
  guide?: 0 | 1
}

// For the keyboard and screen readers the card itself is the button.
const onCard = { role: undefined, tabIndex: -1 } as object

const Issue = ({ item, onPress, text, isUrgent = false, guide = 0 }: IssueProps) => (
  <Text
    font="bodySmall"
    color={isUrgent ? 'Red_Shade' : 'Gray02'}
    {...onCard}
    onPress={onPress}
    suppressHighlighting
  >
    {getMessage(`ApiList.ApiListItem.${text}`)}
    <SeeGuide exchange={item.exchange} event="api_list__seeGuide">
      {getMessage('ApiList.ApiListItem.see.guide', { type: guide })}
    </SeeGuide>
  </Text>
)

const styles = StyleSheet.create({
  findings: {
    gap: spacing.spacing_05,
    paddingTop: spacing.spacing_10,
    borderTopWidth: 1,
    pointerEvents: 'box-none',
  },
  finding: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    minHeight: 20,
    pointerEvents: 'box-none',
  },
  silent: { pointerEvents: 'none' },
  buttons: { flexDirection: 'row', gap: spacing.spacing_10, pointerEvents: 'box-none' },
  button: { paddingHorizontal: spacing.spacing_15 },
})
