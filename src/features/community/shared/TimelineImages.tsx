/*
 * Shows the pictures of a post at a fixed height: a single one by itself, several in a pager with
 * dots below. The strip measures its own width first, and that width then limits the pictures and
 * sets the size of a page. The pager and the dots share one scroll value, which lets the dots
 * follow the finger without a render of this component.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { getImageUrlSized } from '@/core/images/addresses'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { useProportions } from '@/ui/FitFastImage/useProportions'
import { Pager } from '@/ui/platform/Pager'
import { Picture } from '@/ui/platform/Picture'
import { Pressable } from '@/ui/platform/Pressable'
import { ZelPageIndicator } from '@/ui/ZelPageIndicator/ZelPageIndicator'

const HEIGHT = 200
const WIDTH_UNTIL_LOADED = 160

type Props = { images: string[]; onPress: () => void }

/** The pictures of a post, one at a time. */
export function TimelineImages({ images, onPress }: Props) {
  // Zero means not measured yet. No picture is drawn until onLayout has told the width, since a
  // page needs one.
  const [width, setWidth] = useState(0)
  const scrollX = useSharedValue(0)
  // The place is part of the key because a post may hold the same address twice, and equal keys
  // would clash.
  const pictures = images.map((uri, at) => (
    <PostPicture key={`${at} ${uri}`} uri={uri} mostWidth={width} onPress={onPress} />
  ))
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.strip}>
      {width > 0 && images.length === 1 && pictures}
      {width > 0 && images.length > 1 && (
        <>
          <Pager pageWidth={width} keeps={1} scrollX={scrollX}>
            {pictures}
          </Pager>
          <ZelPageIndicator
            length={images.length}
            width={width}
            minLength={2}
            scrollX={scrollX}
            style={styles.dots}
          />
        </>
      )}
    </View>
  )
}

type PictureProps = { uri: string; mostWidth: number; onPress: () => void }

function PostPicture({ uri, mostWidth, onPress }: PictureProps) {
  const { colors } = useAppTheme()
  const { heightPerWidth, isAwaited, ...events } = useProportions(uri)
  // The width follows from the fixed height. At a heightPerWidth of 0.5 a picture would be 200 /
  // 0.5 = 400 wide, and in a strip of 300 it gets 300, where contentFit keeps it whole. At 2 it is
  // 100 wide. Undefined and 0 both take the 160, which also avoids dividing by zero.
  const width = heightPerWidth ? Math.min(HEIGHT / heightPerWidth, mostWidth) : WIDTH_UNTIL_LOADED
  return (
    <Pressable
      role="link"
      aria-label={getMessage('Timeline.PostDetail.title')}
      onPress={onPress}
      style={styles.picture}
    >
      <Picture
        {...events}
        source={getImageUrlSized(uri, '800')}
        contentFit="contain"
        style={[
          { width, height: HEIGHT, borderRadius: rounded.radius_05 },
          (isAwaited || heightPerWidth === 0) && { backgroundColor: colors.Gray08 },
        ]}
      />
    </Pressable>
  )
}

/**
 * The minimum height holds the place of the pictures before the width is known, so a row with one
 * picture doesn't jump when it appears. The pressable is only as wide as its picture, and the
 * empty space beside it doesn't open the post.
 */
const styles = StyleSheet.create({
  strip: { minHeight: HEIGHT },
  picture: { alignSelf: 'flex-start' },
  dots: { marginTop: spacing.spacing_07 },
})
