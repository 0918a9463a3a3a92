// A simulated match server for tests, with which no match begins. At the first search the opponent leaves at once, at
// the second one the connection is lost, at the third one the information about the opponent is incomplete, and at the
// fourth one the opponent never sends the ground. Every web request returns the number of searches.
const http = require('http');
const {Server} = require('socket.io');

let searches = 0;
const server = http.createServer((request, answer) => answer.end(String(searches)));
new Server(server).on('connection', socket => socket.on('match', ({playerInfo: info}, answer) => {
    answer({});
    const meet = (id, guest) => socket.emit('startMatch', {match: {id, players: [
        {id: 'guest', masterId: 0, info: guest}, {id: socket.handshake.query.deviceId, masterId: 1, info},
    ]}, code: 0, time: 0});
    const opponents = [
        () => {
            meet('short', info);
            socket.emit('leaveMatch', {deserterId: 'guest', match: {id: 'short'}, code: 0, time: 0});
        },
        () => socket.conn.close(),
        () => meet('strange', {contentVersion: '1.0'}),
        () => meet('silent', info),
    ];
    opponents[searches++]?.();
}));
server.listen(0, '127.0.0.1', () => console.log(server.address().port, 'sockets'));
process.stdin.on('end', () => process.exit()).resume();
