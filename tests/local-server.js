// A small web server for tests. It prints its port, and ends when its standard input ends.
const crypto = require('crypto');
const http = require('http');

let timesBusy = 0;
let offered;  // The newest protocol that an encrypted connection has offered.
const server = http.createServer((request, answer) => {
    const chunks = [];
    request.on('data', chunk => chunks.push(chunk));
    request.on('end', () => {
        const body = Buffer.concat(chunks);
        if (request.url === '/moved')
            answer.writeHead(302, {Location: '/echo?moved'}).end('gone');
        else if (request.url === '/missing')
            answer.writeHead(404, {'X-Reason': ' none '}).end('nothing here');
        else if (request.url === '/cookie')
            answer.writeHead(200, {'Set-Cookie': 'tea=mint; Max-Age=1000'}).end(request.headers.cookie);
        else if (request.url === '/busy')
            answer.writeHead(503).end(String(++timesBusy));
        else if (request.url === '/version')
            answer.writeHead(request.headers['if-none-match'] === '"2"' ? 304 : 200, {ETag: '"2"'}).end('new');
        else if (request.url === '/offered')
            answer.end(offered);
        else if (request.url !== '/silent')
            answer.end(`${request.method} ${request.url} ${request.headers['x-tea']} ${body}`);
    });
});
// This server understands no encryption, but can read what the other side has offered.
server.on('clientError', ({rawPacket}, line) => {
    if (rawPacket)
        offered = rawPacket.includes('\x02h2') ? 'HTTP/2' : 'HTTP/1.1';
    line.destroy();
});

const frame = (text, first = 0x81) => Buffer.from([first, text.length, ...Buffer.from(text)]);

// Disconnects after a silence that is longer than one of the times in the welcome, but shorter than their sum.
const leaveLater = (line, welcome) => {
    line.write(frame(welcome));
    setTimeout(() => line.write(frame('41')), 1500);
};

// For each address of this server: what a bad or hostile server might send on a WebSocket.
const hostile = {
    '/floods': line => line.write(Buffer.concat(Array(5000).fill(frame('42["act",1]')))),
    '/wraps': line => {
        line.write(frame('a'.repeat(50), 0x01));
        line.write(Buffer.from([0x80, 127, 255, 255, 255, 255, 255, 255, 255, 256 - 30]));
    },
    '/breaks': line => line.end(),
    '/pings-rarely': line => leaveLater(line, '0{"pingInterval":60000,"pingTimeout":1}'),
    '/waits-long': line => leaveLater(line, '0{"pingInterval":1,"pingTimeout":60000}'),
};
server.on('upgrade', (request, line) => {
    const misdeed = hostile[request.url.split('?')[0]];
    if (!misdeed)
        return;
    const accept = crypto.createHash('sha1')
        .update(request.headers['sec-websocket-key'] + '258EAFA5-E914-47DA-95CA-C5AB0DC85B11').digest('base64');
    line.on('error', () => {});
    line.write('HTTP/1.1 101 Switching Protocols\r\nUpgrade: websocket\r\nConnection: Upgrade\r\n' +
               `Sec-WebSocket-Accept: ${accept}\r\n\r\n`);
    line.write(frame('0{"pingInterval":25000,"pingTimeout":20000}'));
    line.write(frame('40'));
    misdeed(line);
});

let Server;
try {
    ({Server} = require('socket.io'));
} catch {
    // Only some tests need sockets. Without the package socket.io, these tests are skipped.
}
if (Server) {
    const sockets = new Server(server, {pingInterval: 300, pingTimeout: 300, destroyUpgrade: false});
    sockets.on('connection', socket => {
        const heard = [];
        socket.on('match', (info, answer) => answer({player: socket.handshake.query.deviceId, tank: info.tank}));
        socket.on('act', act => socket.emit('act', act));
        socket.onAny((event, ...sent) => {
            if (event === 'heard?')
                return socket.emit('heard', heard);
            const answer = sent.find(one => typeof one === 'function');
            heard.push([event, ...sent.filter(one => one !== answer)]);
            if (event === 'createP')
                answer('made');
        });
        socket.on('invite me', () => socket.emit('enter', {id: 'tea'}));
        socket.on('drop me', () => socket.conn.close());
    });
}

server.listen(0, '127.0.0.1', () => console.log(server.address().port, Server ? 'sockets' : ''));
process.stdin.on('end', () => process.exit()).resume();
