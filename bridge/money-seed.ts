// A new player of the flower defence starts with 20 in the red packet.
try {
  if (!localStorage.getItem('gameMoney')) localStorage.setItem('gameMoney', '20');
} catch {
  // The browser stores nothing. The game begins with as much.
}
