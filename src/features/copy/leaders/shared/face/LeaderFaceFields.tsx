import { StyleSheet, View } from 'react-native'
import {
  MAX_COPY_LEADER_STATUS_LENGTH,
  MAX_NICKNAME_LENGTH,
  MIN_NICKNAME_LENGTH,
} from '@/core/config/constants'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { LiveArea } from '@/ui/platform/LiveArea'
import { Text } from '@/ui/Text/Text'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'
import { ZelTitle } from '@/ui/ZelTitle/ZelTitle'
import { isLeaderName } from './faceRules'
import { LeaderPicture } from './LeaderPicture'

export type LeaderFace = { name: string; memo: string; thumbnail?: string }

type Props = {
  id?: string
  face: LeaderFace
  onChange: (change: Partial<LeaderFace>) => void
  /** Another leader has this name. */
  isTaken: boolean
  isUploading: boolean
  setIsUploading: (isUploading: boolean) => void
  /** Whether the leader is new or has a face already. */
  isNew?: boolean
}

// An entry that is too long has to be seen as such.
const ROOM = 2

/** What others see of a leader: picture, name and memo. */
export function LeaderFaceFields({
  id,
  face: { name, memo, thumbnail },
  onChange,
  isTaken,
  isUploading,
  setIsUploading,
  isNew = false,
}: Props) {
  const family = isNew ? 'LeaderCreate.LeaderInformation' : 'LeaderEditStatus.LeaderEditStatus'
  return (
    <>
      <LeaderPicture
        id={id}
        uri={thumbnail}
        isUploading={isUploading}
        setIsUploading={setIsUploading}
        onChange={uri => onChange({ thumbnail: uri })}
      />
      <View style={styles.field}>
        <ZelTitle
          title={getMessage(`${family}.name.title`)}
          isCountingLetters
          countValue={name}
          maxLength={MAX_NICKNAME_LENGTH}
        />
        <ZelTextInput
          mode={name.length >= MIN_NICKNAME_LENGTH ? 'check' : 'default'}
          isChecked={isLeaderName(name) && !isTaken}
          aria-label={getMessage(`${family}.name.title`)}
          placeholder={getMessage(`${family}.name.placeholder`)}
          value={name}
          onChangeText={text => onChange({ name: text })}
          maxLength={MAX_NICKNAME_LENGTH + ROOM}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="off"
          returnKeyType="done"
        />
        <LiveArea>
          {isTaken ? (
            <Text font="bodySmall" color="Red_Shade">
              {getMessage(
                isNew
                  ? 'LeaderCreate.LeaderInformation.name.duplicated'
                  : 'LeaderControl.LeaderEditStatus.name.duplicated',
              )}
            </Text>
          ) : (
            <Text font="bodySmall" color="Gray02">
              {isNew && <Text color="Red_Shade">* </Text>}
              {getMessage('constants.nicknameRequirements')}
            </Text>
          )}
        </LiveArea>
      </View>
      <View style={styles.field}>
        <ZelTitle
          title={getMessage(`${family}.status.title`)}
          isCountingLetters
          countValue={memo}
          minLength={0}
          maxLength={MAX_COPY_LEADER_STATUS_LENGTH}
        />
        <ZelTextInput
          mode={memo.length > MAX_COPY_LEADER_STATUS_LENGTH ? 'error' : 'default'}
          aria-label={getMessage(`${family}.status.title`)}
          placeholder={getMessage(`${family}.status.placeholder`)}
          value={memo}
          onChangeText={text => onChange({ memo: text })}
          maxLength={MAX_COPY_LEADER_STATUS_LENGTH + (isNew ? ROOM : 0)}
          multiline
          scrollEnabled
          textAlignVertical="top"
          inputContainerStyle={{ height: isNew ? 200 : 156 }}
        />
      </View>
    </>
  )
}

const styles = StyleSheet.create({ field: { gap: spacing.spacing_07 } })
