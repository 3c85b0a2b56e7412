import { getMessage } from '@/i18n/getMessage'
import { Loading } from '@/ui/Loading/Loading'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { useApiCheck } from './ApiCheckContext'

export function ApiCheckLoading() {
  const { handleContactUs } = useApiCheck()
  return (
    <>
      <Loading isLoading />
      <Text color="Gray02" style={{ textAlign: 'center' }}>
        {getMessage('ApiList.ApiCheck.loading.desc')}
      </Text>
      <TextLink
        text={getMessage('ApiList.ApiCheck.loading.support.text')}
        color="Gray02"
        onPress={handleContactUs}
      />
    </>
  )
}
