import {themedStyles} from '@/design-system/theme/themedStyles'

/** What all cards of the list share. Their parts are rounded one by one: a frame that clips them would cut off the focus ring. */
export const useCardStyles = themedStyles(({color, spacing, borderRadius}) => {
  const radius = borderRadius('large')
  return {
    frame: {
      borderWidth: 1,
      borderRadius: radius,
      borderColor: color('fill/neutral/tertiary'),
      backgroundColor: color('fill/neutral/secondary'),
    },
    inList: {marginHorizontal: spacing('x4')},
    /** Goes on from the lister's strip. */
    body: {backgroundColor: color('fill/neutral/primary')},
    press: {borderRadius: radius},
    pictures: {
      overflow: 'hidden',
      borderTopLeftRadius: radius,
      borderTopRightRadius: radius,
      backgroundColor: color('fill/static/primary'),
    },
  }
})
