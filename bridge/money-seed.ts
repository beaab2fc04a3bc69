// A new player of the flower defence starts with 20 in the red packet.
if (!localStorage.getItem('gameMoney')) localStorage.setItem('gameMoney', '20');
