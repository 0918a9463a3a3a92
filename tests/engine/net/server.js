// A small server for tests. Prints its port, and ends with its input.
const http = require('http');

const server = http.createServer((request, answer) => {
    const chunks = [];
    request.on('data', chunk => chunks.push(chunk));
    request.on('end', () => {
        const body = Buffer.concat(chunks);
        if (request.url === '/moved')
            answer.writeHead(302, {Location: '/echo?moved'}).end('gone');
        else if (request.url === '/missing')
            answer.writeHead(404, {'X-Reason': ' none '}).end('nothing here');
        else if (request.url !== '/silent')
            answer.end(`${request.method} ${request.url} ${request.headers['x-tea']} ${body}`);
    });
});

let Server;
try {
    ({Server} = require('socket.io'));
} catch {
    // Only the tests of sockets need it.
}
if (Server) {
    const sockets = new Server(server, {pingInterval: 300, pingTimeout: 300});
    sockets.on('connection', socket => {
        socket.on('match', (info, answer) => answer({player: socket.handshake.query.deviceId, tank: info.tank}));
        socket.on('act', act => socket.emit('act', act));
        socket.on('drop me', () => socket.conn.close());
    });
}

server.listen(0, '127.0.0.1', () => console.log(server.address().port, Server ? 'sockets' : ''));
process.stdin.on('end', () => process.exit()).resume();
