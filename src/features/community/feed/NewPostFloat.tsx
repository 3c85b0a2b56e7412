/*
 * Lays a round button over the lower right corner of the screen and wraps it as a target of the
 * app tour. A press goes to `writePost`, which sends guests to sign in.
 */
import { StyleSheet, View } from 'react-native'
import { GuideId } from '@/core/state/appTour'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { withOpacity } from '@/core/theme/withOpacity'
import { getMessage } from '@/i18n/getMessage'
import { AppTourWrapper } from '@/ui/AppTourWrapper/AppTourWrapper'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { writePost } from './writePost'

/**
 * Both numbers also make up `FLOAT_ROOM`: 56 + 2 * 20 = 96, the button with its distance below and
 * the same again above. `Timeline` pads the list's end with it and the tour scrolls by it, so a
 * change here moves both.
 */
const SIZE = 56
const FROM_EDGE = 20
/** So much of the list's end lies beneath it. */
export const FLOAT_ROOM = SIZE + 2 * FROM_EDGE

const MAY_MOVE = 2500

/** Begins a new post, from anywhere in the list. */
export function NewPostFloat() {
  const { colors } = useAppTheme()
  return (
    <AppTourWrapper id={GuideId.TimelineWrite} maskType="circle" layoutCalculateTime={MAY_MOVE}>
      <View style={styles.place}>
        <Pressable
          aria-label={getMessage('Timeline.PostEditor.writePost.title')}
          underlayColor={colors.Primary_Shade}
          onPress={writePost}
          style={[
            styles.button,
            {
              backgroundColor: colors.Primary,
              boxShadow: `0 2px 8px ${withOpacity('#000000', '33')}`,
            },
          ]}
        >
          <Icon name="pencil-simple" size={24} color={colors.Background} />
        </Pressable>
      </View>
    </AppTourWrapper>
  )
}

/**
 * The absolute position takes the button out of the layout, so it covers the list and doesn't
 * shorten it.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', right: FROM_EDGE, bottom: FROM_EDGE },
  button: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rounded.radius_full,
  },
})
