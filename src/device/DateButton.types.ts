export type DateButtonProps = {
  value: Date;
  /** What the button shows: the date in words. */
  text: string;
  label: string;
  onChange: (date: Date) => void;
};
