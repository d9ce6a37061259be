import {createStyle} from '../../styles/registry'

export const dynamicStyle = createStyle(({colors}) => ({
  placeholderImageContainer: {
    position: 'absolute',
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.zv_grey,
  },
  placeholderImage: {width: 100, height: 100},
}))
