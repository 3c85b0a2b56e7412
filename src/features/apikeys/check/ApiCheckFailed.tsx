/*
 * Shows the outcome when the exchange has answered but the key can't be used yet. A key that is
 * valid but lacks something gets ValidKey, with its gaps and a way to the exchange's page; any
 * other gets InvalidKey, which leads back to the form. A missing result counts as invalid. The
 * views share the state and actions of the check's context.
 */
import { StackActions, useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { LiText } from '@/ui/LiText/LiText'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { useApiCheck } from './ApiCheckContext'
import { ButtonPair } from './ButtonPair'
import { ResultHead } from './ResultHead'

/** The exchange answered, and the key can't be connected as it is. */
export const ApiCheckFailed = () =>
  useApiCheck().keyCheckedRes?.is_valid ? <ValidKey /> : <InvalidKey />

function ValidKey() {
  const { colors } = useAppTheme()
  const { isRetried, openExchangePage, openNotionGuidePage, onRetryCheckKey } = useApiCheck()
  // After a further check the title changes, so the user can see that the retry took place
  // although the outcome is the same.
  const title = isRetried ? 'valid.key.retry.title' : 'valid.key.title'
  // Without a known page of the exchange the main button is left out, and the guide and the
  // refresh remain.
  return (
    <>
      <ResultHead text={getMessage(`ApiList.ApiCheck.failed.${title}`)} />
      <Gaps />
      {openExchangePage && (
        <ZelButton
          type="primary"
          text={getMessage('ApiList.ApiCheck.failed.valid.key.update.button.text')}
          rightIcon={<Icon name="arrow-square-out" size={12} color={colors.White} />}
          onPress={openExchangePage}
          containerStyle={styles.wide}
        />
      )}
      <TextLink
        text={getMessage('ApiList.ApiCheck.failed.invalid.key.guide.text')}
        color="Gray02"
        onPress={openNotionGuidePage}
      />
      <TextLink
        text={getMessage('ApiList.ApiCheck.failed.invalid.key.refresh.text')}
        icon="arrows-clockwise"
        onPress={onRetryCheckKey}
      />
    </>
  )
}

/** What the key may not do, as far as the exchange told. */
function Gaps() {
  const { keyCheckedRes, openGuideImage } = useApiCheck()
  // Undefined without a guide image, so the link loses its text and its handler together.
  const example = openGuideImage && getMessage('ApiList.ApiCheck.failed.valid.key.example.text')
  const missing = keyCheckedRes?.missing_permissions ?? []
  // Named permissions go first: with Read and Trade missing the line says "Read, Trade", and the
  // transfers aren't mentioned even if they can't be seen either.
  if (missing.length > 0) {
    return (
      <View style={styles.lines}>
        <Text color="Gray02">{getMessage('ApiList.ApiCheck.failed.valid.key.desc1')}</Text>
        <LiText
          type="feature"
          text={missing.join(', ')}
          buttonText={example}
          onPress={openGuideImage}
          color="Gray02"
        />
      </View>
    )
  }
  // Only an explicit false is a gap. Undefined means that the exchange told nothing of it, and
  // then nothing is claimed.
  if (keyCheckedRes?.can_see_transfers !== false) return null
  return (
    <Text color="Gray02" style={styles.centred}>
      {getMessage('ApiList.ApiCheck.failed.valid.key.desc2')}{' '}
      <Text color="Gray02" style={styles.link} onPress={openGuideImage} suppressHighlighting>
        {example}
      </Text>
    </Text>
  )
}

/**
 * There is no repeated check here, since the same details would be sent again; the main button
 * leads to entering them anew.
 */
function InvalidKey() {
  const navigation = useNavigation()
  const { exchangeName, openNotionGuidePage, handleContactUs } = useApiCheck()
  // Goes back to the form already in the stack instead of opening another. The exchange is passed
  // along so that the form knows which one it is for, and isFailed tells it why the user returns.
  const onRetryEnteringApiInfo = () =>
    navigation.dispatch(
      StackActions.popTo(SCREEN.ApiCreateContainer, { exchange: exchangeName, isFailed: true }),
    )
  return (
    <>
      <ResultHead text={getMessage('ApiList.ApiCheck.failed.invalid.key.title')} />
      <View style={styles.lines}>
        <LiText text={getMessage('ApiList.ApiCheck.failed.invalid.key.desc1')} color="Gray02" />
        <LiText text={getMessage('ApiList.ApiCheck.failed.invalid.key.desc2')} color="Gray02" />
      </View>
      <ButtonPair
        other={{
          text: getMessage('ApiList.ApiCheck.failed.invalid.key.guide.button.text'),
          isOutside: true,
          onPress: openNotionGuidePage,
        }}
        main={{
          text: getMessage('ApiList.ApiCheck.failed.invalid.key.retry.button.text'),
          onPress: onRetryEnteringApiInfo,
        }}
      />
      <TextLink
        text={getMessage('ApiList.ApiCheck.failed.invalid.key.support.text')}
        color="Gray02"
        onPress={handleContactUs}
      />
    </>
  )
}

/**
 * The buttons and lines stretch to the full width on their own, whatever alignment the parent
 * gives its children.
 */
const styles = StyleSheet.create({
  wide: { alignSelf: 'stretch' },
  lines: { alignSelf: 'stretch', gap: spacing.spacing_05 },
  centred: { textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
})
