import {useRef, useState} from 'react'
import {Pressable, StyleSheet, Text, View} from 'react-native'
import {Circle, type MapHandle, MapView, Marker} from '@/platform/map'

const center = {latitude: 1.3525, longitude: 103.944}
const pins = Array.from({length: 300}, (_, index) => ({
  id: index,
  coordinate: {latitude: 1.3 + ((index * 37) % 100) / 1000, longitude: 103.75 + ((index * 61) % 200) / 1000},
}))

function Pins() {
  const map = useRef<MapHandle>(null)
  const [chosen, setChosen] = useState<number>()
  return (
    <View>
      <MapView
        ref={map}
        aria-label="Map"
        style={styles.map}
        initialCamera={{center, zoom: 12, heading: 0, pitch: 0}}
        onPress={() => setChosen(undefined)}
        showsUserLocation
      >
        <Circle center={center} radius={600} fillColor="rgba(44, 44, 44, 0.2)" />
        {pins.map(({id, coordinate}) => (
          <Marker
            key={id}
            coordinate={coordinate}
            anchor={{x: 0.5, y: 1}}
            zIndex={id === chosen ? 999 : 1}
            aria-label={`Home ${id}`}
            onPress={() => {
              setChosen(id)
              map.current?.animateCamera({center: coordinate}, {duration: 300})
            }}
          >
            <View style={[styles.pin, id === chosen && styles.chosen]}>
              <Text style={styles.price}>S$ {id + 900}K</Text>
            </View>
          </Marker>
        ))}
      </MapView>
      <Pressable role="button" onPress={() => map.current?.fitToCoordinates(pins.map(({coordinate}) => coordinate))}>
        <Text>Show all</Text>
      </Pressable>
    </View>
  )
}

export const stories = [{title: 'Three hundred pins', render: () => <Pins />}]

const styles = StyleSheet.create({
  map: {height: 500},
  pin: {backgroundColor: 'white', borderRadius: 12, paddingVertical: 3, paddingHorizontal: 8, borderWidth: 1, borderColor: '#9AA4AD'},
  chosen: {backgroundColor: '#1C1F22'},
  price: {fontSize: 12, fontWeight: '600', color: '#6B7480'},
})
