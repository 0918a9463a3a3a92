// A match server for tests that only listens. "/acts" tells the keys of all acts so far, "/say" sends one to everybody.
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
