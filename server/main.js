// Starts the server: ./serve --help
'use strict';
const http = require('http');
const {parseArgs} = require('util');
const {Server} = require('socket.io');
const {log} = require('./log');
const {MatchServer} = require('./matches');
const {LocalQueue, connect} = require('./queues');

const help = `Pairs players for online matches, and hands on what they send each other.

    ./serve [OPTION]...

    --port PORT       where it listens; 4000, as the game expects. 0 takes any free port
    --host ADDRESS    the only address it listens on, like 127.0.0.1
    --redis ADDRESS   shares players and matches with all servers that use this Redis, like 127.0.0.1:6379
    --ping SECONDS    how often it asks whether a player is still there; 4
    --silence SECONDS how long it waits for the answer; 14`;

function fail(text) {
    console.error(text);
    process.exit(1);
}

function readOptions() {
    const text = (value) => ({type: 'string', default: value});
    const options = {
        port: text('4000'), host: {type: 'string'}, redis: {type: 'string'}, ping: text('4'), silence: text('14'),
        help: {type: 'boolean'},
    };
    try {
        const {values} = parseArgs({options});
        for (const name of ['port', 'ping', 'silence'])
            if (!(Number(values[name]) >= 0))
                fail(`--${name} needs a number`);
        return values;
    } catch (error) {
        return fail(`${error.message}\nAll options: ./serve --help`);
    }
}

async function run(options) {
    const web = http.createServer();
    const sockets = new Server(web, {
        transports: ['websocket'],
        serveClient: false,
        connectTimeout: 10000,
        maxHttpBufferSize: 200000,
        pingInterval: options.ping * 1000,
        pingTimeout: options.silence * 1000,
    });
    let queue = new LocalQueue();
    if (options.redis) {
        const redis = await connect(options.redis).catch(error => fail(`No Redis at that address: ${error.message}`));
        sockets.adapter(redis.adapter);
        queue = redis.queue;
    }
    new MatchServer(sockets, queue);

    // Players only upgrade. Every other request is answered and ends its connection, because a Line charges nothing for
    // it. Without an answer, a proxy would take this server for a broken one and send nobody here any more.
    web.removeAllListeners('request').on('request', (request, answer) => answer.writeHead(404, {Connection: 'close'}).end());
    web.on('error', error => fail(`It cannot listen: ${error.message}`));
    web.listen(Number(options.port), options.host, () => {
        console.log(`listening on ${web.address().port}`);
        process.on('uncaughtException', error => log(`All play on after an error: ${error.stack}`));
    });

    const stop = async () => {
        if (options.redis) {  // Opponents at other servers hear that these players have left. Here nobody has.
            sockets.local.disconnectSockets(true);
            await new Promise(resolve => setTimeout(resolve, 100));
        }
        process.exit();
    };
    process.once('SIGTERM', stop).once('SIGINT', stop);
}

const options = readOptions();
if (options.help)
    console.log(help);
else
    run(options);
