// Tests of the server, mostly with real server processes and simulated players ("guests").
'use strict';
const assert = require('assert');
const {spawnSync} = require('child_process');
const {once} = require('events');
const fs = require('fs');
const http = require('http');
const net = require('net');
const os = require('os');
const {test} = require('node:test');
const {Server} = require('socket.io');
const WebSocket = require('ws');
const {MatchServer} = require('./matches');
const {isAct, isSearch} = require('./messages');
const {LocalQueue} = require('./queues');
const {start} = require('./start');
const {startServer, connect, enter, waitUntil, pause, startMatch, emoji, assertTheyPlay, testLogs} = require('./testing');
const samples = require('../tests/online/messages.json');

/// Starts a server in this process, for tests that need its objects.
async function startHere(queue = new LocalQueue()) {
    const web = http.createServer();
    const sockets = new Server(web, {transports: ['websocket']});
    new MatchServer(sockets, queue);
    await new Promise(resolve => web.listen(0, '127.0.0.1', resolve));
    return {port: web.address().port, sockets};
}

test('the server forwards exactly the messages that the game accepts', () => {
    const isSound = (name, message) => name === 'search' ? isSearch(message) : isAct(message, 'me', true);
    for (const [name, message] of Object.entries(samples.good))
        assert.ok(isSound(name, structuredClone(message)), name);
    for (const [name, path, value] of samples.bad) {
        const message = structuredClone(samples.good[name]);
        const members = path.split('.');
        const last = members.pop();
        members.reduce((part, member) => part[member], message)[last] = value;
        assert.ok(!isSound(name, message), `${name} with ${path}: ${JSON.stringify(value)}`);
    }
});

test('a folder with all packages needs no npm', t => {
    const tools = fs.mkdtempSync(`${os.tmpdir()}/tools-`);
    t.after(() => fs.rmSync(tools, {recursive: true}));
    for (const tool of ['bash', 'cmp', 'dirname', 'readlink'])
        fs.symlinkSync(`/usr/bin/${tool}`, `${tools}/${tool}`);
    fs.symlinkSync(process.execPath, `${tools}/node`);
    const {status, stderr} = spawnSync(`${__dirname}/install.sh`, {env: {PATH: tools}});
    assert.strictEqual(status, 0, String(stderr));
});

let server;
test('the server starts', async () => { server = await startServer(); });

test('both players of a match get the same record, and each other\'s acts as they were sent', async () => {
    const masters = new Set();
    for (let i = 0; masters.size < 4 && i < 100; ++i) {
        const [left, right] = [await enter(server, 'left'), await enter(server, 'right')];
        const {playerInfo: info} = samples.good.search;
        left.search(info);
        await left.hear('answer');
        right.search({nickname: 'Kettle'});
        const start = await left.hear('startMatch');
        assert.deepStrictEqual(await right.hear('startMatch'), start);
        const {players} = start.match;
        assert.deepStrictEqual(players.map(({masterId}) => masterId).sort(), [0, 1]);
        assert.deepStrictEqual(players.find(({id}) => id === 'left').info, info);
        masters.add(players.findIndex(({masterId}) => masterId === 0) + players[0].id);

        const texts = [];
        right.line.on('message', text => texts.push(String(text)));
        left.line.send('42["act",{"key":4,"DriverID":"left","Angle":1.1754944e-38,"Velocity":0.1,"IsReadyForShot":false}]');
        await right.hear('act');
        assert.ok(texts.includes('42["act",{"key":4,"DriverID":"left","Angle":1.1754944e-38,"Velocity":0.1,"IsReadyForShot":false}]'));
        await right.hear('answer');
        assert.deepStrictEqual([left.events, right.events], [[], []]);
        left.leave();
        right.leave();
        await pause(10);
    }
    assert.strictEqual(masters.size, 4, 'Both players become master, on either side');
});

test('only players with different devices and the same content meet', async () => {
    const twins = [await enter(server, 'twin'), await enter(server, 'twin')];
    const [old, gone, friend] = [await enter(server, 'old'), await enter(server, 'gone'), await enter(server, 'friend')];
    old.search({contentVersion: '0.9'});
    gone.search();
    await gone.hear('answer');
    gone.leave();
    await pause(50);
    twins.forEach(twin => twin.search());
    await Promise.all([...twins, old].map(guest => guest.hear('answer')));
    await pause(100);
    assert.deepStrictEqual([...twins, old].flatMap(guest => guest.events), []);

    // A new search of a player replaces the player's earlier one.
    friend.search({contentVersion: '0.8'});
    friend.search({nickname: 'Friend'});
    const {match} = await friend.hear('startMatch');
    assert.deepStrictEqual(match.players.map(({id}) => id).sort(), ['friend', 'twin']);
    await waitUntil(() => twins.some(twin => twin.events.length > 0));
    assert.ok(twins.some(twin => twin.events.length === 0));
});

test('nobody meets the old connection of a phone that has changed networks', async () => {
    const moving = {contentVersion: 'moving'};
    const old = await enter(server, 'phone');
    old.search(moving);
    await old.hear('answer');
    old.line.pause();
    const alive = await Promise.all(['phone', 'second', 'third', 'fourth'].map(name => enter(server, name)));
    alive.forEach(guest => guest.search(moving));
    await Promise.all(alive.map(guest => guest.hear('startMatch')));
});

test('players with a very slow network meet', async () => {
    const slow = [await enter(server, 'left'), await enter(server, 'right')];
    for (const {line} of slow) {
        const answer = line.pong.bind(line);
        line.pong = (...pong) => setTimeout(answer, 1700, ...pong);
    }
    slow.forEach(guest => guest.search({contentVersion: 'slow'}));
    await Promise.all(slow.map(guest => guest.hear('startMatch')));
});

test('a player who leaves a match loses it', async t => {
    const impatient = await startServer('--silence', '4');
    const ways = {
        'closes the connection': guest => guest.leave(),
        'is silent for a long time': guest => { guest.isSilent = true; },
        'searches for another match': guest => guest.search({contentVersion: 'another'}),
        'sends unreadable data': guest => guest.line.send('42["act",{'),
    };
    for (const [name, leave] of Object.entries(ways))
        await t.test(name, async () => {
            const [master, other] = await startMatch(impatient);
            leave(other);
            const {deserterId, match} = await master.hear('leaveMatch');
            assert.strictEqual(deserterId, other.deviceId);
            assert.match(match.id, /./);
            master.emit('act', emoji(master));
            await pause(50);
            assert.deepStrictEqual(other.events.filter(([event]) => event !== 'answer'), []);
        });
});

test('a plain web request is answered, and ends its connection', async () => {
    const upgrade = '\r\nConnection: Upgrade\r\nUpgrade: websocket';
    for (const [request, code] of [
        ['/ HTTP/1.1', 200], ['/socket.io/?EIO=4&transport=polling HTTP/1.1', 200], [`/ HTTP/1.1${upgrade}`, 404],
    ]) {
        const line = net.connect(server.port, '127.0.0.1');
        // The server closes the connection after the first request, so writing the others may fail.
        line.on('error', () => {});
        let answers = '';
        line.on('data', data => { answers += data; });
        line.write(`GET ${request}\r\nHost: x\r\n\r\n`.repeat(3));
        await once(line, 'close');
        assert.ok(answers.startsWith(`HTTP/1.1 ${code}`), answers);
        assert.strictEqual(answers.split('HTTP/1.1').length, 2, 'One answer');
    }
});

// A proxy that can't send a whole request thinks that the server is down, and sends no players there for ten seconds.
test('a wrong request is read to its end', async () => {
    const body = Buffer.alloc(2e7);  // More than the operating system buffers.
    const upgrade = 'HTTP/1.1\r\nConnection: Upgrade\r\nUpgrade: websocket';
    for (const request of ['POST / HTTP/1.1', `POST / ${upgrade}`, `GET /socket.io/?EIO=4 ${upgrade}`, 'POUR / HTTP/1.1']) {
        const line = net.connect(server.port, '127.0.0.1').resume();
        line.write(`${request}\r\nHost: x\r\nContent-Length: ${body.length}\r\n\r\n`);
        await new Promise((resolve, reject) => line.write(body, error => error ? reject(error) : resolve()));
        await once(line, 'close');
    }
});

test('a request that never ends is cut off, but no match is', async t => {
    const pair = await startMatch(server);
    const lines = ['', 'GET / HTTP/1.1\r\nX: ', 'POST / HTTP/1.1\r\nHost: x\r\nContent-Length: 1000\r\n\r\n'].map(begin => {
        const line = net.connect(server.port, '127.0.0.1').resume();
        line.write(begin);
        return line;
    });
    const sending = setInterval(() => lines.slice(1).forEach(line => line.write('x')), 500);
    t.after(() => clearInterval(sending));
    await Promise.all(lines.map(line => once(line, 'end', {signal: AbortSignal.timeout(20000)})));
    await assertTheyPlay(...pair);
});

test('a short interruption of the network ends no match', async () => {
    const [master, other] = await startMatch(server);
    other.line.pause();
    await pause(500);
    other.line.resume();
    await pause(500);
    await assertTheyPlay(master, other);
});

test('a bad network delays messages, but keeps their order', async () => {
    const patient = await startServer('--silence', '10');
    const relay = await start('node', `${__dirname}/relay.js`, '--port', '0', '--to', `127.0.0.1:${patient.port}`, '--delay', '50', '--held', '0.1', '--silence', '0.3');
    const [master, other] = await startMatch(patient, relay);
    const sent = Array.from({length: 30}, (_, i) => ({key: 4, DriverID: master.deviceId, Angle: i}));
    for (const act of sent) {
        master.emit('act', act);
        await pause(5);
    }
    relay.stdin.write('\n');
    await other.until(() => other.events.length === sent.length, 'all acts', 10000);
    assert.deepStrictEqual(other.events.map(([, act]) => act), sent);
});

test('only the master can end the match, and then nobody has lost it by leaving', async () => {
    const [master, other] = await startMatch(server);
    other.emit('finish', {result: {winner: 0, code: 0, time: 0}});
    await assertTheyPlay(master, other);
    master.emit('finish', {result: {winner: 0, code: 0, time: 0}});
    master.emit('act', emoji(master));
    master.leave();
    await pause(100);
    assert.deepStrictEqual(other.events, []);
});

test('nobody wins when the server ends', async () => {
    const old = await startServer();
    const pair = await startMatch(old);
    old.kill('SIGTERM');
    await Promise.all(pair.map(guest => guest.until(() => guest.line.readyState === 3, 'the end')));
    assert.deepStrictEqual(pair.flatMap(guest => guest.events), []);
});

test('invalid messages harm no match and are logged once', async t => {
    const deep = '['.repeat(20000) + ']'.repeat(20000);
    const invalid = {
        'an unknown event': '42["shout",1]',
        'an event without an argument': '42["act"]',
        'a number': '42["act",5]',
        'an unknown key': '42["act",{"key":99}]',
        'a key that is an object': '42["act",{"key":{"toString":1}}]',
        'the name of an inherited member as key': '42["act",{"key":"constructor"}]',
        'a text instead of a number': '42["act",{"key":8,"DriverID":"OWN","EmojiType":"2"}]',
        'endless lists': `42["act",{"key":8,"DriverID":${deep}}]`,
        'an act for somebody else': '42["act",{"key":8,"DriverID":"somebody","EmojiType":2}]',
        'an act that only the master may send': '42["act",{"key":7,"currentTimerTime":3,"roundNumber":1}]',
        'a search without information about the player': '42["match",{}]',
        'a long message': `42["act",{"key":8,"DriverID":"${'x'.repeat(150000)}"}]`,
        'bytes': '451-["act",{"_placeholder":true,"num":0}]',
    };
    for (const [name, packet] of Object.entries(invalid))
        await t.test(name, async () => {
            const [master, other] = await startMatch(server);
            const logged = server.log.length;
            for (let i = 0; i < 3; ++i) {
                other.line.send(packet.replace('OWN', other.deviceId));
                if (packet.startsWith('45'))
                    other.line.send(Buffer.from([1, 2, 3]));
            }
            await assertTheyPlay(master, other);
            await waitUntil(() => server.log.length > logged);
            assert.match(server.log.slice(logged), /^A player sends .*\n$/);
        });
});

test('unknown members are removed from messages', async () => {
    const [master, other] = await startMatch(server);
    other.emit('act', {...emoji(other), hat: [[['']]]});
    assert.deepStrictEqual(await master.hear('act'), emoji(other));
});

test('a waiting player finds an opponent even after somebody else has searched twice at once', async () => {
    const [waiting, hasty, late] = [await enter(server, 'waiting'), await enter(server, 'hasty'), await enter(server, 'late')];
    waiting.search();
    await waiting.hear('answer');
    hasty.line._socket.cork();  // Sends the next two searches at once, as after an interruption of the network.
    hasty.search();
    hasty.search();
    hasty.line._socket.uncork();
    await hasty.hear('startMatch');
    late.search();
    await waiting.hear('startMatch');
});

test('a player who sends too much is disconnected and loses the match', async t => {
    const ways = {
        'requests for the state of the match': guest => guest.emit('act', {key: 1000, UserID: guest.deviceId, IsOnline: true}),
        'logins on the same connection': guest => guest.line.send('40'),
        'answers without a question': guest => guest.line.send('430[]'),
        'empty packets': guest => guest.line.send('6'),
        'answers to pings that were never sent': guest => guest.line.send('3'),
        'pings of the WebSocket': guest => guest.line.ping(),
        'a message without an end': guest => guest.line.send('x'.repeat(2000), {fin: false}),
    };
    for (const [name, annoy] of Object.entries(ways))
        await t.test(name, async () => {
            const [master, other] = await startMatch(server);
            for (let i = 0; i < 2000; ++i)
                annoy(other);
            assert.strictEqual((await master.hear('leaveMatch')).deserterId, other.deviceId);
            assert.ok(master.events.length < 12, 'The master got too many requests, whose answers would count against it');
            await startMatch(server);
        });
});

test('a connection without a player may send very little', async t => {
    const ways = {'a long packet': [`40/x,{"a":"${'x'.repeat(20000)}"}`], 'many packets': Array(20).fill('6')};
    for (const [name, packets] of Object.entries(ways))
        await t.test(name, async () => {
            const stranger = connect(server, 'stranger');
            stranger.isSilent = true;
            await new Promise(resolve => stranger.line.on('open', resolve));
            const alive = setInterval(() => stranger.line.send('3'), 200);
            t.after(() => clearInterval(alive));
            packets.forEach(packet => stranger.line.send(packet));
            await stranger.until(() => stranger.line.readyState === 3, 'the end');
        });
});

test('a connection can\'t move to a second socket, which would have no limits', async t => {
    const local = await startHere();
    t.after(() => local.sockets.close());
    const pair = await startMatch(local);
    const [session] = Object.keys(local.sockets.engine.clients);
    const second = new WebSocket(`${pair[0].line.url}&sid=${session}`);
    t.after(() => second.terminate());
    await assert.rejects(once(second, 'open'), /400/);
    await assertTheyPlay(...pair);
});

test('a player who reads nothing is disconnected before much data waits', async t => {
    const local = await startHere();
    t.after(() => local.sockets.close());
    const [master, deaf] = await startMatch(local);
    const socket = [...local.sockets.of('/').sockets.values()].find(each => each.handshake.query.deviceId === deaf.deviceId);
    // What the player has read doesn't count.
    for (let i = 0; i < 30; ++i) {
        socket.emit('act', 'x'.repeat(100000));
        await deaf.hear('act');
    }
    deaf.line.pause();
    // Sends more than a few megabytes, because the operating system buffers the first ones.
    for (let megabytes = 0; megabytes < 30 && socket.connected; megabytes += 0.1) {
        socket.emit('act', 'x'.repeat(100000));
        await pause(1);
    }
    assert.strictEqual((await master.hear('leaveMatch')).deserterId, deaf.deviceId);
});

test('an error caused by one player disconnects nobody else', async () => {
    const queue = new LocalQueue();
    const take = queue.take.bind(queue);
    queue.take = ticket => ticket.version === 'cursed' ? null.take : take(ticket);
    const local = await startHere(queue);
    const pair = await startMatch(local);
    const unlucky = await enter(local, 'unlucky');
    unlucky.search({contentVersion: 'cursed'});
    await unlucky.until(() => unlucky.line.readyState === 3, 'the end');
    await assertTheyPlay(...pair);
    local.sockets.close();
});

test('an unexpected error ends no match', async () => {
    const clumsy = await start('node', '--eval', `
        process.argv.push('--port', '0', '--host', '127.0.0.1');
        require('${__dirname}/main.js');
        setInterval(() => { throw new Error('Oops'); }, 100);`, '--');
    const pair = await startMatch(clumsy);
    await waitUntil(() => clumsy.log.includes('Oops'));
    await assertTheyPlay(...pair);
    clumsy.log = '';
});

test('too many messages are dropped at first, and then end the connection', async () => {
    const [master, other] = await startMatch(server);
    for (let i = 0; i < 600; ++i)  // After ten seconds without network, 600 messages can arrive at once.
        other.emit('act', emoji(other));
    await master.until(() => master.events.length === 600, 'all acts');
    for (let i = 0; i < 700; ++i)
        other.emit('act', emoji(other));
    await pause(300);
    assert.ok(master.events.length < 900, `${master.events.length} acts`);
    master.events = [];
    assert.ok(other.isConnected);
    for (let i = 0; i < 1400; ++i)
        other.emit('act', emoji(other));
    await master.hear('leaveMatch');
});

// In this test, the clock stands still unless the test moves it.
test('each message has its price, and the allowance grows only with time', async t => {
    let now = 0;
    t.mock.method(performance, 'now', () => now);
    const local = await startHere();
    t.after(() => local.sockets.close());

    /// Asserts that the listener gets about this many events, and that the server drops the rest.
    const assertTaken = async (count, listener) => {
        await listener.until(() => listener.events.length >= count * 0.9, `${count} events`);
        await pause(200);
        assert.ok(listener.events.length <= count * 1.1, `${listener.events.length} events instead of ${count}`);
        listener.events = [];
    };

    /// Sends messages one by one, because the server charges for all that arrive together before it reads any.
    const send = async (count, sendOne) => {
        for (let i = 0; i < count; ++i) {
            sendOne();
            await new Promise(setImmediate);
        }
    };

    const prices = {
        'an emoji': {sent: 1000, taken: 717, send: guest => guest.emit('act', emoji(guest))},
        'an emoji with a long unknown member': {
            sent: 100, taken: 68, send: guest => guest.emit('act', {...emoji(guest), hat: 'x'.repeat(10000)}),
        },
        'a request for the state of the match': {
            sent: 30, taken: 10, send: guest => guest.emit('act', {key: 1000, UserID: guest.deviceId, IsOnline: true}),
        },
        'a search': {sent: 30, taken: 19, isAnswered: true, send: guest => guest.search({contentVersion: 'lonely'})},
    };
    for (const [name, {sent, taken, isAnswered, send: sendOne}] of Object.entries(prices))
        await t.test(name, async () => {
            const [master, other] = await startMatch(local);
            await send(sent, () => sendOne(other));
            await assertTaken(taken, isAnswered ? other : master);
            assert.ok(other.isConnected);
        });

    await t.test('the allowance grows by 50 a second, up to its first value', async () => {
        const [master, other] = await startMatch(local);
        for (const [seconds, sent, taken] of [[0, 1000, 717], [5, 300, 190], [3600, 900, 756]]) {
            now += seconds * 1000;
            await send(sent, () => other.emit('act', emoji(other)));
            await assertTaken(taken, master);
        }
        await send(450, () => other.emit('act', emoji(other)));
        await pause(200);
        assert.ok(other.isConnected, 'The debt is smaller than the first allowance');
        await send(250, () => other.emit('act', emoji(other)));
        await master.hear('leaveMatch');
    });
});

test('many connections can\'t fill the log', async t => {
    let now = 0;
    t.mock.method(performance, 'now', () => now);
    const local = await startHere();
    t.after(() => local.sockets.close());
    for (const minute of [1, 2]) {
        now = minute * 60000;
        const log = t.mock.method(console, 'log', () => {});
        for (let i = 0; i < 110; ++i) {
            const guest = await enter(local, 'again');
            guest.emit('shout', 1);
            guest.search();
            await guest.hear('answer');
        }
        const lines = log.mock.calls.map(call => call.arguments[0]).filter(line => line.startsWith('A player'));
        log.mock.restore();
        assert.strictEqual(lines.length, 100);
    }
});

test('a second connection with the same device id neither takes over a match nor ends it', async () => {
    const [master, other] = await startMatch(server);
    const thief = await enter(server, other.deviceId);
    thief.emit('act', emoji(other));
    thief.emit('finish', {result: {}});
    thief.search();
    await thief.hear('answer');
    thief.leave();
    await pause(50);
    await assertTheyPlay(master, other);
});

testLogs();
