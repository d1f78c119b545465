import Search from "icons/search";
import { useEffect, useEffectEvent, type ReactNode } from "react";
import { FlatList, StyleSheet, Text, View, type TextInputProps } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { showAlert } from "@/device/alerts";
import type { PackagedDatabase } from "@/device/packagedDatabase.types";
import { GREY } from "@/ui/colors";
import { IconField } from "@/ui/IconField";
import { LoadedView } from "@/ui/LoadedView";
import { ScreenHeader } from "@/ui/ScreenHeader";
import { useLoaded } from "@/ui/useLoaded";

import { openDictionary, type DictionaryEntry } from "./dictionary";
import { PairRow } from "../grammar/PairRow";

type Props = {
  title: string;
  onBack?: () => void;
  /** Stands between title and field. */
  switches?: ReactNode;
  field: TextInputProps;
  /** Said where no entry is found. */
  nothing: string;
  search: (database: PackagedDatabase) => DictionaryEntry[];
  onFailedSearch: (error: Error) => void;
};

export function DictionaryPage({ title, onBack, switches, field, nothing, search, onFailedSearch }: Props) {
  const dictionary = useLoaded(["dictionary"], openDictionary);
  const { error } = dictionary;
  const insets = useSafeAreaInsets();
  useEffect(() => {
    if (error) showAlert("Error", `No se pudo inicializar la base de datos: ${error.message}`);
  }, [error]);
  return (
    <View style={[styles.page, { paddingTop: insets.top }]}>
      <ScreenHeader title={title} onBack={onBack} />
      <View style={styles.top}>
        {switches}
        <IconField icon={Search} autoCapitalize="none" autoCorrect={false} {...field} />
      </View>
      <LoadedView of={dictionary}>
        {(database) => (
          // Another search starts again at the top, with the few rows that are in sight.
          <Entries
            key={`${field.placeholder} ${field.value}`}
            found={attempt(() => search(database))}
            nothing={nothing}
            onFailure={onFailedSearch}
          />
        )}
      </LoadedView>
    </View>
  );
}

const Entry = ({ item }: { item: DictionaryEntry }) => (
  <PairRow
    row={{ es: item.palabra_es, ar: item.palabra_ar }}
    lang="ar"
    esStyle={styles.word}
    supportStyle={styles.word}
  />
);

type Found = { entries: DictionaryEntry[]; error?: Error };

/** SQLite refuses some texts, a very long one for instance. */
function attempt(search: () => DictionaryEntry[]): Found {
  try {
    return { entries: search() };
  } catch (error) {
    return { entries: [], error: error as Error };
  }
}

type EntriesProps = { found: Found; nothing: string; onFailure: (error: Error) => void };

function Entries({ found: { entries, error }, nothing, onFailure }: EntriesProps) {
  const report = useEffectEvent(() => {
    if (error) onFailure(error);
  });
  useEffect(() => report(), []);
  const insets = useSafeAreaInsets();
  return (
    <FlatList
      tabIndex={0}
      data={entries}
      renderItem={Entry}
      keyExtractor={({ id, palabra_es, palabra_ar }) => (id ? `${id}` : palabra_es + palabra_ar)}
      ListEmptyComponent={<Text style={styles.nothing}>{nothing}</Text>}
      keyboardShouldPersistTaps="handled"
      initialNumToRender={14}
      windowSize={7}
      contentContainerStyle={[styles.list, { paddingBottom: insets.bottom + 24 }]}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  top: { width: "100%", maxWidth: 720, alignSelf: "center", gap: 12, padding: 16 },
  list: { width: "100%", maxWidth: 720, alignSelf: "center", paddingHorizontal: 16 },
  word: { fontSize: 17, lineHeight: 24 },
  nothing: { marginTop: 24, fontSize: 16, color: GREY, textAlign: "center" },
});
