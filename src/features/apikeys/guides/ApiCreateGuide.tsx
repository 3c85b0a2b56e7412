/*
 * Draws the way to a key made by hand as a column of steps. guideStepsOf decides which steps an
 * exchange needs and in what order, and the steps table turns each name into a component that gets
 * the exchange record. Most steps are an icon with a text; those for permissions and addresses
 * also open something over the page and keep the state for it themselves. The help beneath the
 * steps reads the ApiCreate context and stays away without one.
 */
import { useState, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage, getMessageOr } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelImageViewer } from '@/ui/ZelImageViewer/ZelImageViewer'
import { ApiIPsUpdateModal } from '../shared/ApiIPsUpdateModal'
import { guidePicturesOf } from '../shared/guidePictures'
import { ApiDetailGuide } from './ApiDetailGuide'
import { GuideStep } from './GuideStep'
import { guideStepsOf, type GuideStepName } from './guideSteps'

type StepProps = { exchange: ExchangeRecord }

/** How to make a key at the exchange, step by step. */
export function ApiCreateGuide({ exchange }: StepProps) {
  return (
    <View>
      <Text role="heading" aria-level={2} font="bodyTitle">
        {getMessage('ApiCreate.manual.guide.title')}
      </Text>
      <View style={styles.steps}>
        {guideStepsOf(exchange).map(name => {
          // Capitalised because JSX takes a lower-case tag for a built-in element. The table
          // stands further down the module, which works since it is read only while rendering.
          const Step = steps[name]
          return <Step key={name} exchange={exchange} />
        })}
      </View>
      <ApiDetailGuide isActiveAppTour />
    </View>
  )
}

/** The exchange's own text, where there is one. */
const ownText = (step: string, { name }: ExchangeRecord) =>
  getMessageOr(
    `ApiCreate.manual.guide.${step}.${name}`,
    getMessageOr(`ApiCreate.manual.guide.${step}.default`),
  )

const ApiGuideLoginItem = ({ exchange }: StepProps) => (
  <GuideStep
    icon="user"
    text={getMessage('ApiCreate.manual.guide.login.default', { name: exchange.display_name })}
  />
)

// There the page stands in the menu of the account.
const inAccountMenu = ['binance', 'bingx', 'bitget']

/**
 * For bingx the icon is user-circle, for okex it is gear. The text falls back to the default where
 * the exchange has none of its own.
 */
const ApiGuideManageItem = ({ exchange }: StepProps) => (
  <GuideStep
    icon={inAccountMenu.includes(exchange.name) ? 'user-circle' : 'gear'}
    text={ownText('management', exchange)}
  />
)

const ApiGuideGenerateItem = () => (
  <GuideStep icon="key" text={getMessage('ApiCreate.manual.guide.generate.default')} />
)

function ApiGuidePermissionItem({ exchange }: StepProps) {
  const [isOpen, setIsOpen] = useState(false)
  // Serves the button and the viewer's request to close alike: the first call opens, the next one
  // closes.
  const toggle = () => {
    sendEvent('api_create__guide_permission_button_pressed')
    setIsOpen(!isOpen)
  }
  // Without pictures the step gets another text and no button, so nothing can set isOpen and the
  // viewer stays closed over its empty list.
  const images = guidePicturesOf(exchange)
  const hasPictures = images.length > 0
  return (
    <GuideStep
      icon="lock"
      text={getMessage(
        `ApiCreate.manual.guide.permission.${hasPictures ? 'default' : 'unpictured'}`,
      )}
    >
      {hasPictures && (
        <ZelButton
          type="border"
          heightSize="small"
          text={getMessage('ApiCreate.manual.guide.button.permission')}
          onPress={toggle}
        />
      )}
      <ZelImageViewer
        images={images}
        visible={isOpen}
        animationType="slide"
        onRequestClose={toggle}
      />
    </GuideStep>
  )
}

function ApiGuideCopyIpItem({ exchange }: StepProps) {
  const addresses = useBottomSheetModal<string>()
  const open = () => {
    sendEvent('api_create__guide_ip_button_pressed')
    // The sheet is opened with the name that identifies the exchange, not with the display name.
    addresses.open(exchange.name)
  }
  return (
    <GuideStep icon="globe" text={getMessage('ApiCreate.manual.guide.IpAddress.default')}>
      <ZelButton
        type="border"
        heightSize="small"
        text={getMessage('ApiCreate.manual.guide.button.ipAddress')}
        rightIcon={<Icon name="copy" size={12} style={styles.copy} />}
        onPress={open}
      />
      <ApiIPsUpdateModal sheet={addresses} />
    </GuideStep>
  )
}

/**
 * isLast can be fixed here because guideStepsOf ends with this step for every exchange. A step put
 * after it would have to take isLast over, or no arrow would lead to it.
 */
const ApiGuideIntoItem = ({ exchange }: StepProps) => (
  <GuideStep icon="check-circle" text={ownText('key.paste', exchange)} isLast />
)

/**
 * The Record type demands a component for each GuideStepName, so a new name without one doesn't
 * compile. The table must stay below the arrow functions it lists, as a const can't be read before
 * its own line has run.
 */
const steps: Record<GuideStepName, ComponentType<StepProps>> = {
  login: ApiGuideLoginItem,
  manage: ApiGuideManageItem,
  generate: ApiGuideGenerateItem,
  permission: ApiGuidePermissionItem,
  copyIp: ApiGuideCopyIpItem,
  into: ApiGuideIntoItem,
}

const styles = StyleSheet.create({
  steps: { marginVertical: spacing.spacing_20 },
  copy: { marginLeft: spacing.spacing_05 },
})
