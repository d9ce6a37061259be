import {createStyle} from '@zv/kit/styles/registry'

export const dynamicStyle = createStyle(({colors}) => ({
  container: {flex: 1, backgroundColor: colors.zv_white},
  content: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16},
  picture: {width: 130, height: 130},
  text: {textAlign: 'center'},
  button: {alignSelf: 'stretch'},
  close: {position: 'absolute', start: 0, width: 56, height: 56, alignItems: 'center', justifyContent: 'center'},
}))
