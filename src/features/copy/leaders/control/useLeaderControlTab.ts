/*
 * Keeps which tab of the leader's page is chosen, builds the options for the tab bar and reports
 * each press.
 */
import { useState } from 'react'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'

type LeaderTab = 'leader_status' | 'leader_detail'
type Option = { id: LeaderTab; label: string; value: LeaderTab }

const optionOf = (id: LeaderTab, name: 'leader' | 'detail'): Option => ({
  id,
  label: getMessage(`LeaderControl.LeaderControl.tab.status.${name}`),
  value: id,
})

/** The two sides of a leader's own page: what it brings, and what everybody sees. */
export function useLeaderControlTab(initial: LeaderTab = 'leader_status') {
  // `initial` counts on the first render only; a later change of the argument doesn't move the
  // selection.
  const [selectId, setSelectId] = useState(initial)
  const handleSelect = ({ id, value }: Option) => {
    sendEvent('leader_control__type_tab_pressed', { item: value })
    setSelectId(id)
  }
  // Labels are looked up again on each render, not once on import.
  return {
    selectId,
    handleSelect,
    filterOptions: [optionOf('leader_status', 'leader'), optionOf('leader_detail', 'detail')],
  }
}
