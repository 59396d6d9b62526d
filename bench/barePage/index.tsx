// Measures the stack without the app: a screen with a single text.
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
// oxlint-disable-next-line no-restricted-imports -- the app's own text is what this page does without
import { Text } from 'react-native';

const Stack = createNativeStackNavigator();

const Page = () => <Text>First screen</Text>;

registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Page" component={Page} />
    </Stack.Navigator>
  </NavigationContainer>
));
