import {createStyle} from '../../kit/styles/registry'

export const factStyles = createStyle(() => ({
  row: {flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap'},
  fact: {flexDirection: 'row', alignItems: 'center', gap: 4},
  facts: {flexDirection: 'row', gap: 8},
  price: {marginTop: 4},
  startingLabel: {marginStart: 5},
  pricePerArea: {minWidth: 110},
  below: {marginTop: 4},
  walker: {marginRight: 4},
  line: {width: 8, height: 20, marginRight: 4, borderRadius: 4},
  fill: {flex: 1},
}))
