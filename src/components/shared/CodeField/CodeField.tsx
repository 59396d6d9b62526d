export type CodeFieldProps = {
  label?: string;
  cellCount?: number;
  value?: string;
  onChange?: (code: string) => void;
  onBlur?: () => void;
  name?: string;
  error?: string;
};

export function CodeField(_props: CodeFieldProps) {
  return null;
}
