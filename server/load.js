// Measures how many players the server can handle: node server/load.js --help
'use strict';
const {fork} = require('child_process');
const fs = require('fs');
const os = require('os');
const {parseArgs} = require('util');
const {Guest} = require('./guest');
const {start, end, processes} = require('./start');

const text = value => ({type: 'string', default: value});
const {values: options} = parseArgs({options: {
    players: text('2000'), idle: text('8000'), seconds: text('20'), servers: text('1'), kill: {type: 'boolean'},
    worker: {type: 'boolean'}, ports: text(''), first: text('0'), help: {type: 'boolean'},
}});
const pause = milliseconds => new Promise(resolve => setTimeout(resolve, milliseconds));
// A clock that shows the same time in all processes of this computer. It starts again at 0 after ClockEnd milliseconds,
// because the server drops messages with larger numbers.
const ClockEnd = 100000;
const now = () => (performance.timeOrigin + performance.now()) % ClockEnd;

// A player sends the barrel's angle twice a second, and the master also the state of the match every ten seconds.
const SyncInterval = 10000;
const state = {
    key: 12, RandomSeeds: Array(50).fill(-1234), LevelState: 3, RoundNumber: 7,
    StartTerrainPoints: Array.from({length: 800}, (_, i) => ({x: i * 2.3456, y: 100.12345 + i % 7})),
    MapInfo: {BackgroundType: 1, KeyFramePropertiesForCurve: [{x: 0, y: 0.5}, {x: 1, y: 0.5}]},
};

// ---------- a worker process, which simulates some of the players ----------

class Load {
    latencies = [];
    left = 0;
    lost = 0;
    matches = 0;
    #guests = [];

    async connect(count, idle, first) {
        const ports = options.ports.split(',').map(Number);
        for (let i = 0; i < count + idle; ++i) {
            const guest = new Guest(ports[i % ports.length], `load-${first + i}`);
            this.#guests.push(guest);
            if (i % 50 === 49)
                await Promise.all(this.#guests.slice(-50).map(one => one.until(() => one.isConnected, 'a connection', 30000)));
        }
        this.players = this.#guests.slice(0, count);
        this.#guests.forEach(guest => guest.line.on('close', () => ++this.lost));
    }

    play() {
        for (const guest of this.players) {
            guest.onEvent = ([event, message]) => {
                guest.events = [];
                if (event === 'startMatch')
                    this.#begin(guest, message.match);
                else if (event === 'leaveMatch')
                    ++this.left;
                else if (message.key === 4)
                    this.latencies.push((now() - message.Velocity + 1.5 * ClockEnd) % ClockEnd - ClockEnd / 2);
            };
            setTimeout(() => guest.search(), Math.random() * 3000);
        }
    }

    #begin(guest, match) {
        ++this.matches;
        // Velocity carries the time of sending, so that the opponent can measure the latency.
        const act = {key: 4, DriverID: guest.deviceId, Angle: 12.345678, Velocity: 0, IsReadyForShot: false};
        const repeat = (interval, send) => setTimeout(() => {
            send();
            setInterval(send, interval);
        }, Math.random() * interval);
        repeat(500, () => guest.line.readyState === 1 && guest.emit('act', {...act, Velocity: now()}));
        if (match.players.find(({masterId}) => masterId === 0).id === guest.deviceId)
            repeat(SyncInterval, () => guest.line.readyState === 1 && guest.emit('act', state));
    }
}

async function work() {
    const load = new Load();
    await load.connect(Number(options.players), Number(options.idle), Number(options.first));
    process.on('message', message => {
        if (message === 'play')
            load.play();
        const {latencies, left, lost, matches} = load;
        process.send({latencies, left, lost, matches});
        load.latencies = [];
    });
    process.send('ready');
}

// ---------- the main process, which starts servers and workers and prints the results ----------

const Workers = 4;
process.on('exit', end);

const memory = ({pid}) => Number(/VmRSS:\s*(\d+)/.exec(fs.readFileSync(`/proc/${pid}/status`))[1]);
const processor = ({pid}) => fs.readFileSync(`/proc/${pid}/stat`, 'utf8').split(' ').slice(13, 15).reduce((sum, ticks) => sum + Number(ticks) / 100, 0);
const hear = worker => new Promise(resolve => worker.once('message', resolve));

async function ask(workers, question) {
    const answers = workers.map(hear);
    workers.forEach(worker => worker.send(question));
    const results = await Promise.all(answers);
    const sum = name => results.reduce((total, result) => total + result[name], 0);
    return {latencies: results.flatMap(({latencies}) => latencies).sort((a, b) => a - b), left: sum('left'), lost: sum('lost'), matches: sum('matches') / 2};
}

function tell(name, {latencies, left, lost, matches}) {
    const share = part => latencies[Math.floor(latencies.length * part)]?.toFixed(1);
    const inTime = latencies.filter(latency => latency <= 20).length / latencies.length * 100;
    console.log(`${name}: ${matches} matches, ${latencies.length} messages, ${inTime.toFixed(2)} % of them within 20 ms; ` +
        `half within ${share(0.5)} ms, 99 % within ${share(0.99)} ms, the last after ${share(0.99999)} ms; ` +
        `${left} players lost their opponent, ${lost} their connection`);
}

async function measure() {
    console.log(`This computer has ${os.cpus().length} cores; ${os.loadavg()[0].toFixed(1)} of them were busy before the test`);
    const common = [`${__dirname}/main.js`, '--port', '0', '--host', '127.0.0.1'];
    if (options.servers > 1) {
        const port = String(20000 + process.pid % 10000);
        await start('redis-server', '--port', port, '--bind', '127.0.0.1', '--save', '');
        common.push('--redis', `127.0.0.1:${port}`);
    }
    const servers = [];
    for (let i = 0; i < options.servers; ++i)
        servers.push(await start('node', ...common));
    const empty = servers.map(memory);

    const each = name => Math.ceil(options[name] / Workers);
    const workers = Array.from({length: Workers}, (_, i) => fork(__filename, [
        '--worker', '--players', String(each('players')), '--idle', String(each('idle')),
        '--first', String(i * (each('players') + each('idle'))), '--ports', servers.map(({port}) => port).join(),
    ]));
    processes.push(...workers);
    await Promise.all(workers.map(hear));
    const count = Workers * (each('players') + each('idle'));
    const grown = () => servers.reduce((sum, server, i) => sum + memory(server) - empty[i], 0);
    console.log(`${count} players are connected. The servers need ${(grown() / count).toFixed(0)} kB of memory for each`);

    await ask(workers, 'play');
    await pause(5000);
    await ask(workers, 'tell');
    const before = servers.map(processor);
    await pause(options.seconds * 1000);
    const result = await ask(workers, 'tell');
    tell('While playing', result);
    console.log(`${(grown() / count).toFixed(0)} kB of memory for each player now; the servers used ` +
        servers.map((server, i) => `${((processor(server) - before[i]) / options.seconds * 100).toFixed(0)} %`).join(' and ') + ' of a core');

    if (options.kill) {
        servers.pop().kill('SIGKILL');
        await pause(15000);
        tell('15 s after one server was killed', await ask(workers, 'tell'));
    }
    process.exit();
}

if (options.help)
    console.log(`Starts servers on this computer and measures how they handle many players.

    node server/load.js [OPTION]...

    --players N    how many players are in matches (default: 2000)
    --idle N       how many more players are connected, but not in a match (default: 8000)
    --seconds N    how long to measure (default: 20)
    --servers N    how many servers share the players through Redis (default: 1)
    --kill         kills the last server afterwards, and measures again`);
else if (options.worker)
    work();
else
    measure();
