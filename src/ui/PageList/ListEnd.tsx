import { StyleSheet, View } from 'react-native'
import { failureText } from '@/core/http/results'
import { tellAgain } from '@/core/query/failedLoads'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { NextPageSpinner } from './NextPageSpinner'

type Props = {
  isLoading: boolean
  /** Why the next rows didn't come. */
  failure?: Error
  onTryAgain: () => void
}

/** Tells at the last row that it isn't the last one. */
export function ListEnd({ isLoading, failure, onTryAgain }: Props) {
  if (isLoading || !failure) return <NextPageSpinner isLoading={isLoading} />
  const tryAgain = () => {
    tellAgain()
    onTryAgain()
  }
  return (
    <View style={styles.failure}>
      <Text font="caption1" color="Gray02" style={styles.text}>
        {failureText(failure)}
      </Text>
      <TextLink text={getMessage('components.ApiErrorView.tryAgain')} onPress={tryAgain} />
    </View>
  )
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', padding: spacing.spacing_20 },
  text: { textAlign: 'center' },
})
