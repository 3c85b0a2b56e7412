import type { ReactNode } from 'react'
import { View } from 'react-native'
import { spacing } from '@/core/theme/theme'

/** A field with its title and what there is to know about it. */
export const ProfileEditSection = ({ children }: { children: ReactNode }) => (
  <View style={{ gap: spacing.spacing_07 }}>{children}</View>
)
