/*
 * Lets the owner change the name, memo, picture and minimum balance of a leader. `EditForm` keeps
 * only what the user has touched and lays it over the record, both for display and for sending.
 * Saving goes in steps: check the input, fetch the latest record, check the name, send the edit,
 * then go back or tell of the success. After each of the first two requests, a failure or a change
 * of user ends the save.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View, type ScrollView } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { MIN_BALANCE_COPIER, MIN_COPIERS } from '@/core/config/constants'
import { supportMessenger } from '@/core/device/supportMessenger'
import { screenAlert } from '@/core/feedback/screenAlert'
import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import { askOnce } from '@/core/query/reload'
import { rememberUser, useUserKey } from '@/core/session/currentUser'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { aboutCopy } from '@/features/copy/shared/aboutCopy'
import { getMessage } from '@/i18n/getMessage'
import { FormPage } from '@/ui/FormPage/FormPage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { apiCheckNickname, type LeaderPortfolio } from '../api/leader'
import {
  editLeader,
  leaderPortfolioOf,
  tellOfLeader,
  useCacheGetLeaderPortfolio,
  useIsLeaderEditUnderWay,
} from '../queries/leaderPortfolio'
import { isLeaderName, isMinimumTooHigh, minimumWithin } from '../shared/face/faceRules'
import { LeaderFaceFields, type LeaderFace } from '../shared/face/LeaderFaceFields'
import { MinimumBalance } from '../shared/face/MinimumBalance'
import { StoppedLeader } from '../shared/StoppedLeader'

type Props = ScreenProps<'LeaderEditStatus'>

/** Changes what others see of one of the user's leaders. */
export function LeaderEditStatus({ navigation, route }: Props) {
  const id = route.params?.id
  const { isMe } = useUserKey()
  const portfolio = useCacheGetLeaderPortfolio(id, true)
  useLogEnterPage('Leader edit status')
  // Stands after the hooks, which have to run on each render, with or without an id.
  if (!id) return null
  if (portfolio.isDeletedLeader) return <StoppedLeader />
  // Somebody else's leader loads but leaves the page blank, since the form is given to the owner
  // alone.
  return (
    <Loaded load={portfolio} placeholder={<Loading isLoading />} waitingStyle={styles.waiting}>
      {leader => isMe(leader.leader?.id) && <EditForm navigation={navigation} leader={leader} />}
    </Loaded>
  )
}

/**
 * A field that is missing here was left alone; `faceOf` then takes it from the record.
 */
type Changes = Partial<LeaderFace & { minBalance: number }>

/** All of the face is sent, and may have been changed elsewhere: what the user leaves alone stays as it is. */
const faceOf = (leader: LeaderPortfolio, changes: Changes) => ({
  name: leader.name,
  memo: leader.status ?? '',
  thumbnail: leader.thumbnail,
  minBalance: leader.min_balance ?? MIN_BALANCE_COPIER,
  ...changes,
})

function EditForm({ navigation, leader }: Pick<Props, 'navigation'> & { leader: LeaderPortfolio }) {
  const { id } = leader
  // One that couldn't be read keeps nobody from an edit: the service has the last word.
  const balance = leader.latest_balance?.total_amount_in_base ?? Infinity
  const form = useRef<ScrollView>(null)
  const [changes, setChanges] = useState<Changes>({})
  // Merges into the state as it is at that moment, so two changes in quick succession don't
  // overwrite each other.
  const change = (more: Changes) => setChanges(known => ({ ...known, ...more }))
  const { name, memo, thumbnail, minBalance } = faceOf(leader, changes)
  // Holds the refused name itself instead of a flag: typing another name lifts the error, and
  // going back to the refused one brings it up again.
  const [takenName, setTakenName] = useState<string>()
  const [isUploading, setIsUploading] = useState(false)
  // Covers the reload and the name check as well, which run before the edit itself is under way.
  const checking = useOneAtATime()
  const isSaving = useIsLeaderEditUnderWay(id)
  const [isSameUser] = useState(rememberUser)
  const isTaken = name === takenName
  const isTooHigh = isMinimumTooHigh(minBalance, balance)
  // A minimum counts as valid when `minimumWithin` returns it unchanged.
  const isReady =
    isLeaderName(name) && minBalance === minimumWithin(minBalance) && !isTooHigh && !isTaken

  const save = async () => {
    // An amount out of bounds is put right and shown, and the save stops there, so that nothing is
    // sent which the user hasn't seen. It takes another press to go on.
    const allowed = minimumWithin(minBalance)
    // On a phone the press comes while the number is still being typed.
    if (minBalance !== allowed) return change({ minBalance: allowed })
    if (isTooHigh || isTaken) return
    if (!isLeaderName(name)) {
      return screenAlert(
        'LeaderEditStatus_wrongLeaderName',
        getMessage('LeaderEditStatus.LeaderEditStatus.error.wrongLeaderName'),
      )
    }
    // Returns nothing, so a request that fails ends as `undefined` and the check after it stops
    // the save. Another user isn't told of the failure.
    const tell = (failure: unknown) => {
      if (isSameUser()) tellOfLeader(id)(failure, aboutCopy(name))
    }
    const latest = await askOnce(leaderPortfolioOf(id)).catch(tell)
    if (!latest || !isSameUser()) return
    // Lays the changes over the fresh record. If only the memo was edited here while the name was
    // changed elsewhere, the new name and the edited memo are sent. `changes` is what it was at
    // the press.
    const face = faceOf(latest, changes)
    // Asks about the name that will be sent, which may differ from the one on the screen if the
    // record has moved on.
    const check = await apiCheckNickname(face.name).catch(tell)
    if (!check || !isSameUser()) return
    // The name field is at the top of the form, hence the scroll; the changes stay in place for
    // another try.
    if (check[0]?.exists) {
      setTakenName(face.name)
      form.current?.scrollTo({ y: 0 })
      return
    }
    // The picture is sent only if there is one, so an empty value isn't passed on as a new
    // picture.
    const isSaved = await editLeader({
      id,
      copy_lead_name: face.name,
      leader_status: face.memo,
      min_copy_balance: face.minBalance,
      ...(face.thumbnail && { thumbnail: face.thumbnail }),
    })
    // The form stays open with its changes when the edit fails.
    if (!isSaved) return
    // Whoever has left meanwhile isn't called back, but hears of the end.
    if (isSameUser() && navigation.isFocused()) navigation.goBack()
    else tellOfSuccess(getMessage('Common.text.saved'), face.name)
  }
  const confirm = () => {
    sendEvent('leader_edit_status__confirm')
    void checking.run(save)
  }

  // True from the press to the end of the edit. An upload makes the button busy as well, but
  // `FormPage` hears only of the sending.
  const isSent = checking.isRunning || isSaving
  const isBusy = isSent || isUploading
  // While busy, the button has no handler at all, so a press can't start a second save or send a
  // face whose picture is still uploading.
  return (
    <FormPage ref={form} isSent={isSent}>
      <LeaderFaceFields
        id={id}
        face={{ name, memo, thumbnail }}
        onChange={change}
        isTaken={isTaken}
        isUploading={isUploading}
        setIsUploading={setIsUploading}
      />
      <MinimumBalance
        minimum={minBalance}
        onChange={minimum => {
          // The field also tells its number when it is left as it was.
          if (minimum !== minBalance) change({ minBalance: minimum })
        }}
        balance={balance}
      />
      <Quota count={leader.max_copiers ?? MIN_COPIERS} />
      <ZelButton
        type="primary"
        text={getMessage('LeaderEditStatus.LeaderEditStatus.save.title')}
        disabled={!isReady}
        isLoading={isBusy}
        onPress={isBusy ? undefined : confirm}
      />
    </FormPage>
  )
}

/** Only the support can let more people copy a leader. */
function Quota({ count }: { count: number }) {
  // Reports the press, then opens the messenger; the limit itself isn't a field of this form.
  const contact = () => {
    sendEvent('leader_edit_status__support_btn_pressed')
    supportMessenger.present()
  }
  return (
    <View style={styles.quota}>
      <Text role="heading" aria-level={2} font="bodyTitle">
        {getMessage('LeaderControl.CopyLeader.quota.title')}
      </Text>
      <Text color="Gray02">{getMessage('LeaderControl.CopyLeader.quota.desc', { count })}</Text>
      <TextLink
        text={getMessage('LeaderControl.CopyLeader.quota.support')}
        icon="chat-circle"
        onPress={contact}
        style={styles.support}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  waiting: { flex: 1, justifyContent: 'center' },
  quota: { gap: spacing.spacing_10 },
  support: { alignSelf: 'flex-end' },
})
