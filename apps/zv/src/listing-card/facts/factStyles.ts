import {createStyle} from '@zv/kit/styles/registry'

const DOT_MARGIN = 5
/** A dot with its margins. */
const DOT_ROOM = 4 + 2 * DOT_MARGIN

export const factStyles = createStyle(() => ({
  row: {flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap'},
  // The dot that opens each line falls outside.
  clip: {overflow: 'hidden'},
  line: {flexDirection: 'row', flexWrap: 'wrap', marginLeft: -DOT_ROOM},
  dotted: {flexDirection: 'row', alignItems: 'center', maxWidth: '100%'},
  dot: {marginLeft: DOT_MARGIN, marginRight: DOT_MARGIN},
  facts: {flexDirection: 'row', gap: 8},
  price: {marginTop: 4},
  startingLabel: {marginStart: 5},
  below: {marginTop: 4},
  walker: {marginRight: 4},
  trainLine: {width: 8, height: 20, marginRight: 4, borderRadius: 4},
  fill: {flex: 1},
}))
