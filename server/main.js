// Starts the server: ./serve --help
'use strict';
const http = require('http');
const {parseArgs} = require('util');
const {Server} = require('socket.io');
const {log} = require('./log');
const {MatchServer} = require('./matches');
const {LocalQueue, connect} = require('./queues');

const LongestRequest = 10000;  // Milliseconds until a request must have arrived. Open WebSockets have no such limit.

const help = `The server for online matches. It pairs players and forwards their messages to each other.

    ./serve [OPTION]...

    --port PORT       the port on which the server listens (default: 4000, as the game expects; 0: any free port)
    --host ADDRESS    listens only on this address, such as 127.0.0.1 (default: on all)
    --redis ADDRESS   shares players and matches with all servers that use this Redis, such as 127.0.0.1:6379
    --ping SECONDS    how often the server asks whether a player is still there (default: 4)
    --silence SECONDS how long the server waits for the answer (default: 14)`;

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
        for (const name in values)
            if (values[name] === '')  // As after --redis "$REDIS", if there is no such variable.
                fail(`--${name} needs a value`);
        if (!(values.port >= 0 && values.port <= 65535 && values.port % 1 === 0))
            fail('--port needs a whole number up to 65535');
        for (const name of ['ping', 'silence'])
            if (!(values[name] >= 0.1 && values[name] <= 300))
                fail(`--${name} needs a number from 0.1 to 300`);
        return values;
    } catch (error) {
        return fail(`${error.message}\nAll options: ./serve --help`);
    }
}

/// Answers an invalid request. Its connection stays open until the other side closes it, at most for LongestRequest: a
/// proxy that can't send a whole request would think that the server is down.
function refuse(line, reason) {
    line.removeAllListeners('data').on('data', () => {}).on('error', () => {});
    line.end(`HTTP/1.1 ${reason}\r\nConnection: close\r\n\r\n`);
    setTimeout(() => line.destroy(), LongestRequest);
}

async function run(options) {
    const web = http.createServer({requestTimeout: LongestRequest, connectionsCheckingInterval: 1000});
    const sockets = new Server(web, {
        transports: ['websocket'],
        serveClient: false,
        connectTimeout: 10000,
        maxHttpBufferSize: 200000,
        pingInterval: options.ping * 1000,
        pingTimeout: options.silence * 1000,
    });
    let redis;
    if (options.redis) {
        redis = await connect(options.redis).catch(error => fail(`Can't connect to Redis at this address: ${error.message}`));
        sockets.adapter(redis.adapter);
    }
    const matches = new MatchServer(sockets, redis?.queue ?? new LocalQueue());

    // Players only open WebSockets at one path. All other requests are read and answered too, because a proxy would
    // otherwise think that the server is down. Then their connections end, because no TrafficLimiter limits them.
    web.removeAllListeners('request').on('request', (request, answer) =>
        request.resume().on('end', () => answer.writeHead(200, {Connection: 'close'}).end()));
    web.removeAllListeners('upgrade').on('upgrade', (request, line, head) => {
        if (!request.url.startsWith(`${sockets.path()}/`))
            refuse(line, '404 Not Found');
        else if (Number(request.headers['content-length']) > 0 || request.headers['transfer-encoding'])
            refuse(line, '400 Bad Request');
        else
            sockets.engine.handleUpgrade(request, line, head);
    });
    web.on('clientError', (error, line) =>
        refuse(line, error.code === 'ERR_HTTP_REQUEST_TIMEOUT' ? '408 Request Timeout' : '400 Bad Request'));
    web.on('error', error => fail(`The server can't listen: ${error.message}`));
    web.listen(Number(options.port), options.host, () => {
        console.log(`listening on ${web.address().port}`);
        process.on('uncaughtException', error => log(`Unexpected error; the server goes on: ${error.stack}`));
    });

    const stop = async () => {
        web.close();  // Takes no more players.
        // Tells the other servers that the players of this server have left, so that their opponents win.
        if (redis) {
            matches.endLocalMatches();
            sockets.local.disconnectSockets(true);
            await redis.outbox.finish();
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
