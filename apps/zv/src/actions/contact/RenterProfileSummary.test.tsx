/*
 * Renders the card with an empty renter profile and then with a filled one, and checks which texts
 * and controls appear. One render is reused through rerender, so the steps depend on their order.
 */
import {fireEvent, screen} from '@testing-library/react'
import type {RenterProfile} from '@/core/account/isRenterProfileEmpty'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {RenterProfileSummary} from './RenterProfileSummary'
import {renterTexts} from './texts/renterTexts'

test('a renter who has told nothing is asked to, in the words of the day; the others see what they told', async () => {
  await renterTexts.load()
  const onEditPress = jest.fn()
  const summary = (renting: RenterProfile, cta?: string) => (
    <RenterProfileSummary
      userProfile={{renting, shareProfile: true}}
      nudgeContent={{description: 'Tell us more', cta}}
      isSaving={false}
      onEditPress={onEditPress}
      onShareProfilePress={() => {}}
    />
  )
  // Zero adults counts as having told nothing, so neither heading nor switch is shown.
  const {rerender} = await renderInApp(summary({occupantAdults: 0}, 'Tell'))
  expect([screen.queryByRole('heading'), screen.queryByRole('switch')]).toEqual([null, null])
  fireEvent.click(screen.getByText('Tell'))
  expect(onEditPress).toHaveBeenCalledTimes(1)
  // Without a cta there is nothing to press.
  rerender(summary({}))
  expect(screen.queryByRole('button')).toBeNull()

  // A false hasPets is an answer, unlike zero adults: it reads "No pets".
  rerender(summary({leaseTerm: '1 year', hasPets: false}, 'Tell'))
  expect(screen.getByText('1 year, No pets')).toBeTruthy()
  expect(screen.getByText('22% complete')).toBeTruthy()
  expect(screen.getByRole('switch').getAttribute('aria-checked')).toBe('true')
})
