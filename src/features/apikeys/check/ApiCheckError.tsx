/*
 * Shows why a check or registration ended without a usable result, and which ways lead on from
 * there. ApiCheckError adds the link to support beneath every case, and Reason picks the text and
 * the buttons by the error status. The actions come from the check's context, except the way back
 * to the form, which goes through the navigation.
 */
import { StackActions, useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { SCREEN } from '@/app/routes'
import { ApiStatus } from '@/core/http/api'
import { getMessage } from '@/i18n/getMessage'
import { TextLink } from '@/ui/TextLink/TextLink'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { useApiCheck } from './ApiCheckContext'
import { ButtonPair } from './ButtonPair'
import { ResultHead } from './ResultHead'

/** Nothing is known of the key, or it is there already. */
export function ApiCheckError() {
  const { handleContactUs } = useApiCheck()
  return (
    <>
      <Reason />
      <TextLink
        text={getMessage('ApiList.ApiCheck.error.support.text')}
        color="Gray02"
        onPress={handleContactUs}
      />
    </>
  )
}

function Reason() {
  const navigation = useNavigation()
  const check = useApiCheck()
  const retry = {
    text: getMessage('ApiList.ApiCheck.error.retry.button.text'),
    onPress: check.onRetryCheckKey,
  }
  switch (check.errorStatus) {
    // Waiting is the main choice here and the retry the other one, the reverse of the default
    // case. An empty errorText falls back to the general words.
    case ApiStatus.UnknownErrorFromExchange:
      return (
        <>
          <ResultHead
            text={check.errorText || getMessage('ApiList.ApiCheck.exchange.error.desc')}
          />
          <ButtonPair
            other={retry}
            main={{
              text: getMessage('ApiList.ApiCheck.error.connect.and.wait.button.text'),
              onPress: check.handleConnectAndWait,
            }}
          />
        </>
      )
    // No retry is offered for a key that is already there. popTo returns to the form further down
    // the stack and drops the screens above it, where a push would add a second form.
    case ApiStatus.DuplicateAPIKey: {
      const params = { exchange: check.exchangeName, isReset: true }
      return (
        <>
          <ResultHead text={getMessage('ApiList.ApiCheck.duplication.error.desc')} />
          <ZelButton
            type="primary"
            text={getMessage('ApiList.ApiCheck.error.back.button.text')}
            onPress={() =>
              navigation.dispatch(StackActions.popTo(SCREEN.ApiCreateContainer, params))
            }
            containerStyle={styles.wide}
          />
        </>
      )
    }
    // Also taken when there is no status at all, as after silence.
    default:
      return (
        <>
          <ResultHead text={check.errorText || getMessage('ApiList.ApiCheck.qor.error.desc')} />
          <ButtonPair
            other={{
              text: getMessage('ApiList.ApiCheck.error.guide.button.text'),
              isOutside: true,
              onPress: check.openNotionGuidePage,
            }}
            main={retry}
          />
        </>
      )
  }
}

const styles = StyleSheet.create({ wide: { alignSelf: 'stretch' } })
