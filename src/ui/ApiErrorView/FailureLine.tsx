import { StyleSheet, View } from 'react-native'
import { failureText } from '@/core/http/results'
import { tellAgain } from '@/core/query/failedLoads'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '../Text/Text'
import { TextLink } from '../TextLink/TextLink'

type Props = { failure: Error; onTryAgain: () => unknown }

/** Stands for a part of a page, or for the next rows of a list, that couldn't be loaded. */
export function FailureLine({ failure, onTryAgain }: Props) {
  const tryAgain = () => {
    tellAgain()
    onTryAgain()
  }
  return (
    <View style={styles.line}>
      <Text font="caption1" color="Gray02" style={styles.text}>
        {failureText(failure)}
      </Text>
      <TextLink text={getMessage('components.ApiErrorView.tryAgain')} onPress={tryAgain} />
    </View>
  )
}

const styles = StyleSheet.create({
  line: { alignItems: 'center', padding: spacing.spacing_20 },
  text: { textAlign: 'center' },
})
