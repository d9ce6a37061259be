/** @textSize 2 */
import {leave, phone, readOn, see, start, tap, type} from '../../scripts/phone/person'

afterEach(leave)

const {isCut, rectOf} = phone.fabric
const STATUS_BAR = 47

test('texts twice as large keep within tiles, headers and bars', async () => {
  start()
  const sell = await see('Sell')
  const endOf = ({current}: typeof sell) => rectOf(current!)[1] + rectOf(current!)[3]
  expect(endOf(sell)).toBeLessThan(endOf(sell.parent!))

  await tap(/^Search by/)
  await type('Tampines')
  await tap('Tampines')
  await tap(/^S\$ [\d,]+$/)
  await see('Contact agent')
  await readOn()
  await tap('Mortgage')
  const share = await see(/^\d+%$/)
  expect(isCut(share)).toBe(false)
  expect(endOf(share)).toBeLessThanOrEqual(endOf(share.parent!.parent!))
  const title = await see(/^\d+\w* Tampines/)
  expect(rectOf(title.current!)[1]).toBeGreaterThanOrEqual(STATUS_BAR)
})
