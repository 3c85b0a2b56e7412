import { StyleSheet, View } from 'react-native'
import { getImageUrlSized } from '@/core/images/addresses'
import { spacing } from '@/core/theme/theme'
import { Picture } from '@/ui/platform/Picture'
import { Text } from '@/ui/Text/Text'

type Props = { name: string; picture?: string; width: number; height: number }

/** An event without a picture has its name there. */
export const EventPicture = ({ name, picture, width, height }: Props) =>
  picture ? (
    <Picture
      source={getImageUrlSized(picture, '1080')}
      contentFit="cover"
      style={{ width, height }}
    />
  ) : (
    <View style={[styles.name, { width, height }]}>
      <Text font="bodyTitle" numberOfLines={2}>
        {name}
      </Text>
    </View>
  )

const styles = StyleSheet.create({
  name: { justifyContent: 'center', paddingHorizontal: spacing.spacing_20 },
})
