/*
 * Chooses the orientation option for screens from the kind of device and the live rotation
 * setting.
 */
import { useEffect, useState } from 'react'
import { rotationSetting } from '@/core/device/rotationSetting'
import { checkTablet } from '@/ui/shared/checkTablet'

const AUTO_ROTATE = 1

/** Phones stand upright; tablets follow the system's auto-rotate setting. */
export function useGetScreenOption() {
  const [isTablet] = useState(checkTablet)
  // Starting at 0 keeps a tablet in portrait until its setting has been read.
  const [setting, setSetting] = useState(0)

  useEffect(() => {
    if (!isTablet) return
    rotationSetting.get().then(setSetting, () => setSetting(0))
    return rotationSetting.listen(setSetting)
  }, [isTablet])

  return isTablet && setting === AUTO_ROTATE ? 'all' : 'portrait'
}
