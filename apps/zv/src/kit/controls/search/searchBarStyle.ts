import {createStyle} from '../../styles/registry'
import {shadowStyles} from '../../styles/shared'

export const dynamicStyle = createStyle(({colors}) => ({
  plain: {flex: 1, flexDirection: 'row', alignItems: 'center', paddingStart: 32},
  outlined: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    paddingStart: 8,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.zv_grey_medium,
    backgroundColor: colors.zv_grey_lighter,
  },
  highlighted: {borderColor: colors.zv_black},
  shadow: shadowStyles(colors).appBarShadow,
  glyph: {fontSize: 15},
  inputBox: {flex: 1, alignSelf: 'stretch', justifyContent: 'center'},
  text: {flex: 1, paddingVertical: 0, marginHorizontal: 9},
  // The bar shows the focus.
  input: {flex: undefined, height: '100%', lineHeight: undefined, outlineWidth: 0},
  overInput: {marginStart: 4, zIndex: 1},
  besideCross: {paddingEnd: 24},
  cross: {position: 'absolute', end: 8},
}))
