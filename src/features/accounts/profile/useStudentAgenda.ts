import { useCallback, useState } from "react";

import { storedList } from "@/device/storedList";

/** A reminder of the learner's: which exercise of which unit, what is left to do, and until when. */
export type StudentAgendaEntry = {
  id: string;
  unidad: string;
  ejercicio: string;
  pendiente: string;
  fecha: string;
};

const agenda = storedList<StudentAgendaEntry>("@student_agenda");

/** The device's study agenda, the newest entry first. */
export function useStudentAgenda() {
  const [entries, setEntries] = useState<StudentAgendaEntry[]>([]);

  const load = useCallback(async () => {
    try {
      setEntries(await agenda.read());
    } catch (error) {
      console.warn("Error cargando agenda:", error);
    }
  }, []);

  /** Shown at once; what was stored by then shows when the store has it. */
  async function change(edit: (entries: StudentAgendaEntry[]) => StudentAgendaEntry[]) {
    setEntries(edit);
    try {
      setEntries(await agenda.change(edit));
    } catch (error) {
      console.warn("Error guardando agenda:", error);
    }
  }

  const add = (entry: Omit<StudentAgendaEntry, "id">) => {
    const id = String(Date.now());
    return change((current) => [{ id, ...entry }, ...current]);
  };
  const remove = (id: string) => change((current) => current.filter((entry) => entry.id !== id));

  return { entries, load, add, remove };
}
