import { useIsFocused } from "expo-router";
import { useEffect, useEffectEvent, useState, type ComponentType } from "react";

import { A1_COURSE_MENU, A1_MENU_FREE_IDS } from "@/content/a1/course";
import { isClassIndexAccessible } from "@/engines/ads/classGates";
import { ADS_ENABLED } from "@/engines/ads/settings";
import type { AdGateScope } from "@/engines/ads/unlockedGates";
import { useUser } from "@/session/UserProvider";
import { useGoBack } from "@/ui/useGoBack";

import { AdUnlockSplash } from "./AdUnlockSplash";
import { useAdClassGate } from "./useAdClassGate";

/** For `Gated`. */
export type AdGateState = { ready: boolean; AdLoadingModal: ComponentType; GateSplash: ComponentType };

type Gate = { scope: AdGateScope; classIndex: number; free: boolean };

const Nothing = () => null;

/** Asks at every visit whether this screen is open; a refused ad leads back. */
function useScreenGate({ scope, classIndex, free }: Gate): AdGateState {
  const { firebaseUser } = useUser();
  const goBack = useGoBack();
  const { reload, promptUnlock, AdLoadingModal } = useAdClassGate({
    scope,
    userId: firebaseUser?.uid ?? null,
  });
  const [opened, setOpened] = useState(false);

  const visited = useIsFocused();
  const [wasVisited, setWasVisited] = useState(visited);
  if (visited !== wasVisited) {
    setWasVisited(visited);
    if (visited) setOpened(false);
  }

  const ask = useEffectEvent((unlocked: number[], isVisited: () => boolean) => {
    const whileVisited = (action: () => void) => () => {
      if (isVisited()) action();
    };
    promptUnlock(
      classIndex,
      whileVisited(() => setOpened(true)),
      whileVisited(goBack),
      unlocked,
    );
  });

  useEffect(() => {
    if (free || !visited) return;
    let current = true;
    void reload().then((unlocked) => {
      if (!current) return;
      if (isClassIndexAccessible(classIndex, unlocked, false)) setOpened(true);
      else ask(unlocked, () => current);
    });
    return () => {
      current = false;
    };
  }, [free, visited, classIndex, reload]);

  const ready = free || opened;
  return { ready, AdLoadingModal, GateSplash: ready ? Nothing : AdUnlockSplash };
}

/** For a screen of the A1 menu; the empty id, for one opened from elsewhere, is never gated. */
export function useA1MenuScreenGate(menuId: string): AdGateState {
  const classIndex = A1_COURSE_MENU.findIndex((entry) => entry.id === menuId);
  return useScreenGate({
    scope: "a1-units",
    classIndex,
    free: !ADS_ENABLED || classIndex < 0 || A1_MENU_FREE_IDS.has(menuId),
  });
}

const FEATURE_SCOPES = { cv: "hub-cv", games: "hub-games" } as const;

export function useFeatureAdGate(feature: keyof typeof FEATURE_SCOPES): AdGateState {
  return useScreenGate({ scope: FEATURE_SCOPES[feature], classIndex: 0, free: !ADS_ENABLED });
}
