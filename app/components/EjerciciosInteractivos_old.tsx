export { EarlierExercises as default } from "@/engines/exercises/EarlierExercises";
