// An iPhone lets a page speak by itself, as the robot teacher does, only once it has spoken at a tap.
if (navigator.vendor.startsWith("Apple")) {
  const wakeVoice = () => window.speechSynthesis?.speak(new SpeechSynthesisUtterance(""));
  addEventListener("click", wakeVoice, { capture: true, once: true });
}
