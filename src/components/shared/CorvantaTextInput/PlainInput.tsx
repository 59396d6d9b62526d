export { TextInput as PlainInput } from '@/platform/text';
