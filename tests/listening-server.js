// A simulated match server for tests, which records acts. "/acts" returns their keys, and "/say" also sends an act.
const http = require('http');
const {Server} = require('socket.io');

const keys = [];
const server = http.createServer((request, answer) => {
    if (request.url === '/say')
        sockets.emit('act', {key: 99});
    answer.end(keys.join(' '));
});
const sockets = new Server(server);
sockets.on('connection', socket => socket.on('act', act => keys.push(act.key)));
server.listen(0, '127.0.0.1', () => console.log(server.address().port, 'sockets'));
process.stdin.on('end', () => process.exit()).resume();
