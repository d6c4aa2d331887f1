import { useState } from 'react';
import { AppRegistry, Text, TextInput, View } from 'react-native';

// What any React Native page costs: the other side of every ratio.
const Bare = () => {
  const [text, setText] = useState('');
  return (
    <View>
      <Text>Bare</Text>
      <TextInput value={text} onChangeText={setText} />
    </View>
  );
};

AppRegistry.registerComponent('Bare', () => Bare);
