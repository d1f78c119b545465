import { Text, type StyleProp, type TextStyle } from "react-native";

import { SupportText } from "@/ui/SupportText";

import type { Pair } from "./articleText";
import { setApart } from "./lines";

type Props = {
  pairs: Pair[];
  style: StyleProp<TextStyle>;
  spanish?: StyleProp<TextStyle>;
  arabic: TextStyle;
};

const blanksBefore = (text: string) => text.slice(0, text.search(/\S/));

/** The Arabic stands below its Spanish line: on the same one, a long pair breaks in the middle of both. */
export const PairedText = ({ pairs, style, spanish, arabic }: Props) => (
  <Text style={style}>
    {pairs.map(({ label, es, ar }, index) => (
      <Text key={index}>
        {index > 0 ? "\n" : null}
        {label ? <Text style={spanish}>{label}</Text> : null}
        <Text style={label ? undefined : spanish}>{es}</Text>
        {ar ? `\n${blanksBefore(label ?? es)}` : null}
        {ar ? <SupportText lang="ar" inline text={setApart(ar)} style={arabic} /> : null}
      </Text>
    ))}
  </Text>
);
