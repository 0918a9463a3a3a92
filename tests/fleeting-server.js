// A match server for tests. The first opponent leaves at once, then the connection is lost. "/searches" counts.
const http = require('http');
const {Server} = require('socket.io');

let searches = 0;
const server = http.createServer((request, answer) => answer.end(String(searches)));
new Server(server).on('connection', socket => socket.on('match', ({playerInfo: info}, answer) => {
    answer({});
    const players = [{id: 'guest', masterId: 0, info}, {id: socket.handshake.query.deviceId, masterId: 1, info}];
    if (++searches === 1) {
        socket.emit('startMatch', {match: {id: 'short', players}, code: 0, time: 0});
        socket.emit('leaveMatch', {deserterId: 'guest', match: {id: 'short'}, code: 0, time: 0});
    } else if (searches === 2) {
        socket.conn.close();
    }
}));
server.listen(0, '127.0.0.1', () => console.log(server.address().port, 'sockets'));
process.stdin.on('end', () => process.exit()).resume();
