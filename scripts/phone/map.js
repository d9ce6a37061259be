/** The phones' own maps, as far as the app notices them: each looks where its kind is told to, says so, and passes presses on its markers on. */
module.exports = function addMap(fabric, OS) {
  const isMap = ({viewName}) => viewName === 'RNMapsMapView'
  const regionOf = ({center, zoom}, {frame}) => {
    const longitudeDelta = (360 * frame.width) / (256 * 2 ** zoom)
    return {...center, longitudeDelta, latitudeDelta: (longitudeDelta * frame.height) / frame.width}
  }
  function look(map, region) {
    // MapKit widens a region to the shape of its view.
    const tall = (region.longitudeDelta * map.frame.height) / map.frame.width
    region =
      region.latitudeDelta > tall
        ? {...region, longitudeDelta: (region.latitudeDelta * map.frame.width) / map.frame.height}
        : {...region, latitudeDelta: tall}
    map.region = region
    setTimeout(() => fabric.emit(map, 'topRegionChangeComplete', {region, isGesture: false}))
  }

  fabric.onMount.push(family => {
    if (!isMap(family)) return
    const {initialCamera, initialRegion} = family.current.props
    setTimeout(() => {
      fabric.emit(family, 'topMapReady')
      if (initialRegion || OS === 'android') look(family, initialRegion ?? regionOf(initialCamera, family))
    })
  })
  fabric.onCommand.push((family, name, [target]) => {
    if (!isMap(family)) return
    if (name === 'fitToCoordinates') {
      const places = typeof target === 'string' ? JSON.parse(target) : target
      const [ys, xs] = ['latitude', 'longitude'].map(k => places.map(p => p[k]))
      const mid = v => (Math.min(...v) + Math.max(...v)) / 2
      const span = v => Math.max(0.01, (Math.max(...v) - Math.min(...v)) * 1.3)
      look(family, {latitude: mid(ys), longitude: mid(xs), latitudeDelta: span(ys), longitudeDelta: span(xs)})
    }
    if (name === 'animateToRegion') look(family, JSON.parse(target))
    // A map that isn't there yet hears nothing.
    if (name !== 'animateCamera' || !family.region) return
    const {latitude, longitude} = family.region
    const {center = {latitude, longitude}, zoom} = JSON.parse(target)
    // Apple's map takes no zoom.
    if (OS === 'ios' || zoom === undefined) look(family, {...family.region, ...center})
    else look(family, regionOf({center, zoom}, family))
  })

  const {touch} = fabric
  fabric.touch = (family, pause) => {
    let marker = family
    while (marker && marker.viewName !== 'RNMapsMarker') marker = marker.parent
    if (!marker) return touch(family, pause)
    const {coordinate} = marker.current.props
    return fabric.emit(marker, 'topPress', {action: 'marker-press', coordinate})
  }
}
