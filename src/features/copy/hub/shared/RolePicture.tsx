import Svg, { Circle, Path, Rect } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Person } from '@/features/copy/shared/Person'

export type Role = 'copier' | 'leader'

const SIZE = 60

/** Stands for those who copy, or for those who are copied. */
export function RolePicture({ role }: { role: Role }) {
  const { colors } = useAppTheme()
  const [strong, pale] =
    role === 'copier' ? [colors.Blue, colors.Blue_Tint01] : [colors.Brown, colors.Brown_Tint01]
  return (
    <Svg width={SIZE} height={SIZE} viewBox="0 0 60 60" aria-hidden>
      {role === 'copier' ? (
        <>
          <Rect x={17} y={5} width={38} height={38} rx={10} fill={strong} opacity={0.35} />
          <Rect x={5} y={17} width={38} height={38} rx={10} fill={strong} />
        </>
      ) : (
        <>
          <Path d="M17 17l2.5-12 7 6L30 3l3.5 8 7-6L43 17z" fill={strong} opacity={0.5} />
          <Circle cx={30} cy={37} r={20} fill={strong} />
        </>
      )}
      <Person
        x={role === 'copier' ? 24 : 30}
        y={role === 'copier' ? 36 : 37}
        size={1.83}
        color={pale}
      />
    </Svg>
  )
}
