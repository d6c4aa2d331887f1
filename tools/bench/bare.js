import { AppRegistry, Text, View } from 'react-native';

// What any React Native page costs: the other side of every ratio.
const Bare = () => (
  <View>
    <Text>Bare</Text>
  </View>
);

AppRegistry.registerComponent('Bare', () => Bare);
