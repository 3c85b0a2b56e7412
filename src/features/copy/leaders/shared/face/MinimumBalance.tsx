import { MAX_BALANCE_COPIER, MIN_BALANCE_COPIER } from '@/core/config/constants'
import { getMessage } from '@/i18n/getMessage'
import { isMinimumTooHigh } from './faceRules'
import { NumberSetting } from './NumberSetting'

type Props = {
  minimum: number
  onChange: (minimum: number) => void
  /** What lies on the leader's own key. */
  balance?: number
  isNew?: boolean
}

/** What a copier has to own, at least. */
export function MinimumBalance({ minimum, onChange, balance, isNew = false }: Props) {
  const family = isNew ? 'LeaderCreate.CopyLeaderMinBalance' : 'LeaderControl.CopyLeaderMinBalance'
  return (
    <NumberSetting
      title={getMessage(
        isNew
          ? 'LeaderCreate.CopyLeaderMinBalance.minimumBalance.title'
          : 'LeaderControl.CopyLeaderMinBalance.title',
      )}
      text={getMessage(`${family}.minimumBalance.desc`)}
      label={getMessage(`${family}.minimumBalance.input.label`)}
      range={getMessage(`${family}.minimumBalance.input.desc`)}
      error={
        isMinimumTooHigh(minimum, balance)
          ? getMessage(
              isNew
                ? 'LeaderCreate.CopyLeaderMinBalance.overMinBalance'
                : 'LeaderControl.CopyLeaderMinBalance.overBalance',
            )
          : undefined
      }
      num={minimum}
      onChange={onChange}
      min={MIN_BALANCE_COPIER}
      max={MAX_BALANCE_COPIER}
      inputMaxLength={isNew ? undefined : String(MAX_BALANCE_COPIER).length}
    />
  )
}
