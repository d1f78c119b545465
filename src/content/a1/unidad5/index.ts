export * from "./exercises";
export * from "./guide";
export * from "./lesson";
export * from "./robotDialog";
