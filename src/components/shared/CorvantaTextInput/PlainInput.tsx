export { TextInput as PlainInput } from 'react-native';
