import 'expo'
import {createElement, createRef} from 'react'
import {AppRegistry} from 'react-native'
import {leave} from '../../scripts/phone/person'
import {type MapHandle, MapView} from './index'

afterEach(leave)

const bedok = {latitude: 1.324, longitude: 103.93}

test('a map knows how close it is, and comes closer where it stands or elsewhere', async () => {
  const map = createRef<MapHandle>()
  await new Promise<void>(onMapReady => {
    const initialCamera = {center: bedok, zoom: 11, heading: 0, pitch: 0}
    AppRegistry.registerComponent('map', () => () => createElement(MapView, {ref: map, initialCamera, onMapReady, style: {flex: 1}}))
    AppRegistry.runApplication('map', {rootTag: 1 as never, initialProps: {}})
  })
  const {animateCamera, getCamera} = map.current!
  const looksAt = async (center: object, zoom: number) => {
    await new Promise(done => setTimeout(done, 50))
    expect(await getCamera()).toMatchObject({center, zoom: expect.closeTo(zoom)})
  }
  await looksAt(bedok, 11)
  animateCamera({zoom: 12})
  await looksAt(bedok, 12)
  const bishan = {latitude: 1.351, longitude: 103.848}
  animateCamera({center: bishan, zoom: 14})
  await looksAt(bishan, 14)
  animateCamera({center: bedok})
  await looksAt(bedok, 14)
}, 600_000)
