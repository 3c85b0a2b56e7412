import { useQuery } from '@tanstack/react-query'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { apiKeyDeleteInfo, type ApiKeyRecord, type KeyDeleteInfo } from '@/core/exchanges/apiKeys'
import { useIsCopyStarting, useIsLeadingStarting } from '@/core/exchanges/copyStart'
import { quietDataOrThrow, tellOfFailure } from '@/core/http/results'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent, useLogEnterPageInModal } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import { ModalTitle } from '@/ui/ModalTitle/ModalTitle'
import { useGuardedScreen } from '@/ui/shared/usePrivateScreen'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { deleteKey, useIsKeyChanging, useIsKeyEnding } from '../queries/changes'
import { KeyLine } from '../shared/KeyLine'

/** What the end of a key would take along, asked anew each time. */
const useDeleteInfo = (keyId: string, enabled: boolean) =>
  useQuery({
    queryKey: ['key delete info', keyId],
    queryFn: async (): Promise<Partial<KeyDeleteInfo>> => {
      try {
        return (await quietDataOrThrow(apiKeyDeleteInfo(keyId))) ?? {}
      } catch (failure) {
        tellOfFailure(failure)
        throw failure
      }
    },
    // It asks again only with a press. The next one would otherwise end the key, and be meant to ask again.
    enabled: ({ state }) => enabled && state.status !== 'error',
    retry: false,
    gcTime: 0,
    staleTime: Infinity,
  })

export function ApiDisconnect({ api, close }: { api: ApiKeyRecord; close: () => void }) {
  // Only once these have ended it is known what the key is used for.
  const isCopyStarting = useIsCopyStarting(api.key_id)
  const isStarting = useIsLeadingStarting(api.key_id) || isCopyStarting
  const { data: info, isFetching, refetch } = useDeleteInfo(api.key_id, !isStarting)
  const isDeleting = useIsKeyEnding(api.key_id)
  const isEdited = useIsKeyChanging(api.key_id) && !isDeleting
  useLogEnterPageInModal('ApiDisconnect API', 'API detail')
  useGuardedScreen()

  const use = useOf(info)
  const disconnect = () => {
    sendEvent('delete_api_in_api_detail__confirm_delete')
    // Nobody disconnects a key without having seen what goes with it.
    if (!info) return void refetch()
    if (use) {
      close()
      navigate(use.screen, { id: api.key_id })
      sendEvent(use.event)
    } else {
      void deleteKey(api)
    }
  }
  return (
    <>
      <ModalTitle title={getMessage('ApiList.ApiBottom.ApiDisconnect.title')} />
      <Text weight="bold" color="Red_Shade" style={styles.centred}>
        {getMessage('ApiList.ApiBottom.ApiDisconnect.subTitle')}
      </Text>
      <KeyLine keyId={api.key_id} />
      {info && <Consequences info={info} />}
      <ActionButtons
        cancelType="fill"
        cancelText={getMessage('ApiList.ApiBottom.ApiEdit.cancel.title')}
        onCancel={close}
        type={use || info?.is_autobot ? 'primary' : 'danger'}
        text={getMessage(`ApiList.ApiBottom.ApiDisconnect.${use?.button ?? 'delete.title'}`)}
        isBusy={isFetching || isDeleting || isStarting}
        isSent={isDeleting}
        onPress={isStarting || isEdited ? undefined : disconnect}
      />
    </>
  )
}

const uses = {
  copybot: {
    screen: SCREEN.Copybot,
    event: 'delete_api_in_api_detail__go_copybot',
    button: 'warning.copybot.goCopybot',
  },
  copyLeader: {
    screen: SCREEN.LeaderControl,
    event: 'delete_api_in_api_detail__go_leader',
    button: 'warning.copyLeader.goCopyLeader',
  },
} as const

/** What has to be stopped before the key can go. */
function useOf({ is_copybot, is_copy_leader, copier = 0 }: Partial<KeyDeleteInfo> = {}) {
  if (is_copybot) return uses.copybot
  return is_copy_leader && copier > 0 ? uses.copyLeader : undefined
}

function Consequences({ info }: { info: Partial<KeyDeleteInfo> }) {
  const leagues = info.affected_league ?? []
  const { copier = 0 } = info
  const leadsCopiers = info.is_copy_leader && copier > 0
  return (
    <View style={styles.texts}>
      {info.is_copybot && (
        <Text color="Gray02">{getMessage('ApiList.ApiBottom.ApiDisconnect.warning.copybot')}</Text>
      )}
      {leadsCopiers && (
        <TagStyleText font="bodyMedium2" color="Gray02">
          {getMessage('ApiList.ApiBottom.ApiDisconnect.warning.copyLeader.tag', { copier })}
        </TagStyleText>
      )}
      {!info.is_copybot && !leadsCopiers && (
        <>
          <Text color="Gray02">{getMessage('ApiList.ApiBottom.ApiDisconnect.desc1')}</Text>
          <Text color="Gray02">{getMessage('ApiList.ApiBottom.ApiDisconnect.desc2')}</Text>
        </>
      )}
      {leagues.length > 0 && (
        <Text color="Gray02">
          {getMessage('ApiList.ApiBottom.ApiDisconnect.warning.league')}
          {leagues.map(name => `\n- ${name}`).join('')}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  texts: { gap: spacing.spacing_10 },
  centred: { textAlign: 'center' },
})
