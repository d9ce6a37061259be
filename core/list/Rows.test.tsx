import {fireEvent, render} from '@testing-library/react'
import {Rows} from './Rows'

test('pictures are fetched one after the other, from the top', () => {
  const {container} = render(
    <Rows
      data={[0, 1, 2, 3, 4, 5]}
      keyOf={String}
      rowHeight={100}
      renderItem={({item}) => <img alt="" src={`${item}.jpg`} loading="lazy" />}
      isRefreshing={false}
      onRefresh={() => {}}
      onEndNear={() => {}}
      empty={null}
    />,
  )
  const images = [...container.querySelectorAll('img')]
  const fetched = () => images.map(({loading}) => (loading === 'eager' ? 1 : 0)).join('')
  expect(fetched()).toBe('111000')
  Object.defineProperty(images[1], 'complete', {value: true})
  fireEvent.load(images[1])
  expect(fetched()).toBe('111100')
})
