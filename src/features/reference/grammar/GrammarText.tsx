import { Fragment, type ComponentPropsWithRef, type ReactNode } from "react";
import { Text } from "react-native";

import type { SupportTexts } from "@/content/translated";
import { InlineSupport } from "@/lesson/support";
import { INK } from "@/ui/colors";
import { keepEndings } from "@/ui/typography";

const BOLD = { fontWeight: "700", color: INK } as const;

type Props = Omit<ComponentPropsWithRef<typeof Text>, "children"> & {
  /** **Two stars** stand round what is bold, {} where the label goes. */
  es: string;
  label?: SupportTexts;
  /** Goes on in the same line. */
  after?: ReactNode;
};

export function GrammarText({ es, label, after, ...rest }: Props) {
  const withLabel = (run: string) => {
    const [before, behind] = run.split("{}");
    if (behind === undefined || !label) return run;
    return (
      <>
        {before}
        <InlineSupport bundle={label} style={rest.style} />
        {behind}
      </>
    );
  };
  return (
    <Text {...rest}>
      {(rest.role === "heading" ? es : keepEndings(es)).split("**").map((run, index) =>
        index % 2 ? (
          <Text key={index} style={BOLD}>
            {withLabel(run)}
          </Text>
        ) : (
          <Fragment key={index}>{withLabel(run)}</Fragment>
        ),
      )}
      {after}
    </Text>
  );
}
