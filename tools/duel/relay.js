// A bad network between a game and its server: node relay.js PORT. Prints the port at which the game has to ask.
// Everything takes 300 ms, one message in twenty a second more with all behind it, and now and then nothing comes
// through for ten seconds.
'use strict';
const net = require('net');

const DELAY = 300;
const HOLDUP = 1000;
const SILENCE = 10000;
const BETWEEN_SILENCES = 45000;

let silentUntil = 0;
setInterval(() => { silentUntil = Date.now() + SILENCE; }, BETWEEN_SILENCES);

function pass(from, to) {
    let last = 0;  // Nothing overtakes.
    from.on('data', data => {
        const arrival = Date.now() + DELAY + (Math.random() < 0.05 ? HOLDUP : 0);
        last = Math.max(last, arrival, silentUntil);
        setTimeout(() => to.writable && to.write(data), last - Date.now());
    });
    from.on('close', () => to.destroy());
    from.on('error', () => {});
}

const relay = net.createServer(game => {
    const server = net.connect(Number(process.argv[2]), '127.0.0.1');
    pass(game, server);
    pass(server, game);
});
relay.listen(0, '127.0.0.1', () => console.log(relay.address().port));
