/*
 * Runs both DAOs against one set of rows through two successive databases, so that whatever the
 * second one finds must have been stored by the first. Observers started before the writes log
 * each list they are shown.
 */
import {listen} from '../testing/listen'
import {nodeRows} from '../testing/nodeSqlite'
import {FinancialFormDao} from './FinancialFormDao'
import {PersistentDatabase} from './PersistentDatabase'
import {SavedPlacesDao} from './SavedPlacesDao'

test('saved places and the financial form are there after a restart', async () => {
  const files = nodeRows()
  const start = () => {
    const database = new PersistentDatabase('app.persistent', files)
    return {places: new SavedPlacesDao(database), forms: new FinancialFormDao(database)}
  }
  const {places, forms} = start()
  const saved = listen(places.observeSavedPlacesList())
  const stored = listen(forms.observeFinancialForm())
  const home = {address: '1 Amber Rd', latitude: 1.3012345678901, longitude: 103.9, name: 'Home', placeId: 'p', recordId: 'p-1'}

  // At start the older layer's places are all inserted at once.
  const [first, second] = await Promise.all([
    places.insert('p', draft => draft.assign(home)),
    places.insert('p', draft => draft.assign({name: 'Copy'})),
  ])
  // Writes queue up, so the second insert finds the first one's row and returns that very record.
  expect(second).toBe(first)
  await places.save({...home, name: 'Flat', recordId: 'p-2'}, 'p-1')
  // The save gave the row the id p-2, so this delete matches nothing and the observer hears
  // nothing more.
  await places.delete('p-1')

  const form = {yearOfBirth: '1990', monthlyIncome: '12,500', monthlyExpenses: '', cash: '100,000'}
  await forms.update({...form, providentFund: '5'})
  // Leaving out providentFund clears the earlier "5": after the restart it is null.
  await forms.update(form)
  expect(saved).toEqual([[], [first], [first]])
  expect(stored).toMatchObject([[], [{id: '1'}], [{id: '1'}]])

  const again = start()
  expect(await again.places.insert('p', () => {})).toMatchObject({...home, name: 'Flat', recordId: 'p-2'})
  const kept = listen(again.forms.observeFinancialForm())
  expect(kept).toMatchObject([[{...form, providentFund: null}]])
  await again.places.delete('p-2')
  expect(listen(again.places.observeSavedPlacesList())).toEqual([[]])
})
