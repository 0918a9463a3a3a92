// Simulates a bad network between a game and the server: node server/relay.js --help
'use strict';
const net = require('net');
const readline = require('readline');
const {parseArgs} = require('util');

const text = value => ({type: 'string', default: value});
const {values: options} = parseArgs({options: {
    port: text('4001'), to: text('127.0.0.1:4000'), delay: text('300'), held: text('0.05'), silence: text('10'), every: text('0'),
    speed: text('1'), help: {type: 'boolean'},
}});
if (options.help) {
    console.log(`Simulates a bad network: forwards everything between a game and the server, but late.
Press Enter to interrupt the network for a while.

    node server/relay.js [OPTION]...    ./play --server http://127.0.0.1:4001

    --port PORT       the port for the game (default: 4001; 0: any free port)
    --to ADDRESS,...  the address of the server (default: 127.0.0.1:4000). Several servers take turns
    --delay MS        how much later everything arrives, in milliseconds (default: 300)
    --held SHARE      the share of data that is a second later still, with everything behind it (default: 0.05)
    --silence SECONDS how long an interruption lasts (default: 10)
    --every SECONDS   interrupts the network regularly, after this many seconds (default: 0, which means never)
    --speed TIMES     the speed of the games, if they run faster than usual: makes all times shorter (default: 1)`);
    process.exit();
}

const second = 1000 / options.speed;

let silenceEnd = 0;
function fallSilent() {
    silenceEnd = Date.now() + options.silence * second;
    console.log(`The network is interrupted for ${options.silence} s`);
}

// One direction of a connection. Delays all data, but keeps the order.
class Line {
    #waiting = [];

    add(action) {
        const held = Math.random() < options.held ? second : 0;
        this.#waiting.push({time: Date.now() + options.delay / 1000 * second + held, action});
        if (this.#waiting.length === 1)
            this.#handOn();
    }

    #handOn() {
        while (this.#waiting.length > 0) {
            const rest = Math.max(this.#waiting[0].time, silenceEnd) - Date.now();
            if (rest > 0) {
                setTimeout(() => this.#handOn(), rest);
                return;
            }
            this.#waiting[0].action();
            this.#waiting.shift();
        }
    }
}

let count = 0;
const server = net.createServer(game => {
    const servers = options.to.split(',');
    const [host, port] = servers[count++ % servers.length].split(':');
    const match = net.connect(Number(port), host);
    for (const [from, to] of [[game, match], [match, game]]) {
        from.setNoDelay(true);
        const line = new Line();
        from.on('data', data => line.add(() => to.write(data)));
        from.on('close', () => line.add(() => to.destroy()));
        from.on('error', () => {});
    }
});
server.listen(Number(options.port), '127.0.0.1', () => console.log(`listening on ${server.address().port}`));
readline.createInterface({input: process.stdin}).on('line', fallSilent);
if (options.every > 0)
    setInterval(fallSilent, options.every * second);
