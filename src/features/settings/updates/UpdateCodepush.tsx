import { queryOptions } from '@tanstack/react-query'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import appLogo from '@/assets/image/app_logo.png'
import { deviceInfo } from '@/core/device/deviceInfo'
import { updates, useUpdateState } from '@/core/device/updates'
import { tellOfFailure } from '@/core/http/results'
import { useLoad } from '@/core/query/useLoad'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { updateTime } from '@/core/versions/updateTime'
import { getMessage, type MessageKeyIn } from '@/i18n/getMessage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Picture } from '@/ui/platform/Picture'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

const newestUpdate = queryOptions({ queryKey: ['update'], queryFn: updates.check, gcTime: 0 })

/** Which build of the app runs, and the way to a newer one. */
export function UpdateCodepush() {
  const check = useLoad(newestUpdate)
  const { isAvailable, isPending, isChecking, isDownloading } = useUpdateState()
  const [isRestarting, setIsRestarting] = useState(false)
  const { isRunning, run } = useOneAtATime()
  const { runtimeVersion, createdAt } = updates.running()
  useLogEnterPage('AppManagement')

  const onRefresh = () => {
    sendEvent('AppManagement__pull_refresh')
    void check.refetch()
  }
  const onUpdate = async () => {
    if (isChecking || isDownloading) return
    sendEvent('AppManagement__press_update')
    try {
      if (!isPending && !(await updates.download())) return void check.refetch()
      setIsRestarting(true)
      await updates.reload()
    } catch (failure) {
      setIsRestarting(false)
      tellOfFailure(failure)
    }
  }

  function stateOfUpdate(): MessageKeyIn<'Settings.AppManagement', '.title'> {
    if (isRestarting) return 'restart'
    if (isDownloading) return 'down'
    if (isChecking) return 'checkUpdateInfo'
    return isAvailable ? 'update' : 'latestUser'
  }
  const status = (state: ReturnType<typeof stateOfUpdate>) => (
    <Text aria-live="polite" color="Gray02" style={styles.text}>
      {getMessage(`Settings.AppManagement.${state}.title`)}
    </Text>
  )
  return (
    <ScrollView
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      contentContainerStyle={styles.content}
    >
      <Picture source={appLogo} style={styles.logo} />
      <View>
        <Text font="bodyMedium1_Bold" style={styles.text}>
          {`Version Android v${runtimeVersion || deviceInfo.versionName}`}
        </Text>
        {createdAt && (
          <Text font="caption1" color="Gray02" style={styles.text}>
            {updateTime(createdAt)}
          </Text>
        )}
      </View>
      {/* What has been found elsewhere in the app needs no check of its own. */}
      <Loaded
        load={isAvailable ? { ...check, data: true } : check}
        placeholder={status('checkUpdateInfo')}
      >
        {() => status(stateOfUpdate())}
      </Loaded>
      <ZelButton
        type={isAvailable ? 'primary' : 'border'}
        text={getMessage('Settings.AppManagement.button.title')}
        disabled={!isAvailable}
        isLoading={isChecking || isDownloading || isRunning}
        onPress={isAvailable ? () => void run(onUpdate) : undefined}
        containerStyle={styles.button}
      />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: {
    ...phoneWide,
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing_20,
    padding: spacing.spacing_20,
  },
  logo: { width: 80, height: 80, borderRadius: rounded.radius_20 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: spacing.spacing_10 },
})
