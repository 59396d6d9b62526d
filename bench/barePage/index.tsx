// What the app's stack costs before the app itself: one text on one screen.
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
