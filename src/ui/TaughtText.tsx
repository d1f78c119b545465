import type { ComponentProps } from "react";
import { Text } from "react-native";

import { keepAsWritten } from "./keepAsWritten";

/** Spanish to be learned. Translated by a browser, "quiero", "quieres" and "quiere" would be one. */
export const TaughtText = (props: ComponentProps<typeof Text>) => <Text ref={keepAsWritten} {...props} />;
