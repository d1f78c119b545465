import { Link, type LinkProps } from "expo-router";

import { openInApp } from "@/device/links";

export function ExternalLink({ href, ...rest }: LinkProps) {
  return (
    <Link
      target="_blank"
      {...rest}
      href={href}
      onPress={(event) => {
        event.preventDefault();
        if (typeof href === "string") void openInApp(href);
      }}
    />
  );
}
