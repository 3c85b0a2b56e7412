import { StyleSheet, View } from 'react-native'
import { MAX_API_NAME_LENGTH } from '@/core/config/constants'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'
import { GuideId } from '@/core/state/appTour'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { AppTourWrapper } from '@/ui/AppTourWrapper/AppTourWrapper'
import { Icon } from '@/ui/Icon/Icon'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'
import { KeyField } from '../shared/KeyField'
import { keyLabelsOf } from '../shared/keyLabels'
import { useApiCreate } from './ApiCreateContext'

export type TypedKey = { name: string; accessKey: string; privateKey: string; passPhrase: string }

type Props = {
  exchange: ExchangeRecord
  typed: TypedKey
  isFailedCheck: boolean
  onChange: (change: Partial<TypedKey>) => void
}

export function ApiCreateInput({ exchange, typed, isFailedCheck, onChange }: Props) {
  const { publicKey, secretKey } = keyLabelsOf(exchange.name)
  const scrollGuideInput = useApiCreate()?.scrollGuideInput
  const fieldOf = (part: 'accessKey' | 'privateKey' | 'passPhrase') => ({
    value: typed[part],
    isWrong: isFailedCheck && typed[part] !== '',
    onChangeText: (text: string) => onChange({ [part]: text }),
  })
  return (
    <View style={styles.fields}>
      {exchange.name === 'upbit' && <ApiWarning />}
      <ZelTextInput
        placeholder={getMessage('ApiList.ApiEditor.name.placeholder')}
        value={typed.name}
        onChangeText={name => onChange({ name })}
        maxLength={MAX_API_NAME_LENGTH}
        autoComplete="off"
        returnKeyType="done"
      />
      <AppTourWrapper id={GuideId.ApiRegisterGuideInput} scrollTo={scrollGuideInput}>
        <View style={styles.fields}>
          <KeyField
            {...fieldOf('accessKey')}
            placeholder={publicKey}
            errorText={getMessage('ApiList.ApiEditor.public.error.text', { public: publicKey })}
          />
          <KeyField
            {...fieldOf('privateKey')}
            isSecret
            placeholder={secretKey}
            errorText={getMessage('ApiList.ApiEditor.private.error.text', { private: secretKey })}
          />
          {exchange.pass_phrase && (
            <KeyField
              {...fieldOf('passPhrase')}
              isSecret
              isPassPhrase
              placeholder={getMessage('ApiList.ApiEditor.passPhrase.placeholder')}
              errorText={getMessage('ApiList.ApiEditor.passPhrase.error.text')}
            />
          )}
        </View>
      </AppTourWrapper>
    </View>
  )
}

/** New keys of Upbit may fail to connect. */
function ApiWarning() {
  const { colors } = useAppTheme()
  return (
    <View>
      {/* The text begins with room for the sign. */}
      <TagStyleText font="bodySmall" color="Gray02">
        {getMessage('ApiCreate.ApiWarning.info.text')}
      </TagStyleText>
      <View style={[styles.sign, { backgroundColor: colors.Red_Tint01 }]}>
        <Icon name="warning-circle" size={12} color={colors.Red} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  fields: { gap: spacing.spacing_10 },
  sign: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rounded.radius_full,
  },
})
