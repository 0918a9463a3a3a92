// What the tests of the server share: server processes, and simulated players who meet on them.
'use strict';
const assert = require('assert');
const {after, afterEach, test} = require('node:test');
const {Guest} = require('./guest');
const {start, end, processes} = require('./start');

let guests = [];
after(end);
afterEach(() => {
    guests.forEach(guest => guest.leave());
    guests = [];
});

/// Starts a server that pings often, but is patient, because answers are late on a busy machine.
const startServer = (...options) =>
    start('node', `${__dirname}/main.js`, '--port', '0', '--host', '127.0.0.1', '--ping', '0.3', '--silence', '15', ...options);

/// Returns a new guest, who is disconnected after the test.
function connect(server, deviceId) {
    const guest = new Guest(server.port, deviceId);
    guests.push(guest);
    return guest;
}

async function enter(server, deviceId) {
    const guest = connect(server, deviceId);
    await guest.until(() => guest.isConnected, 'its connection');
    return guest;
}

/// Waits until a condition holds, also on a busy machine.
async function waitUntil(condition) {
    for (let i = 0; i < 1000 && !condition(); ++i)
        await pause(50);
    assert.ok(condition(), `Never happened: ${condition}`);
}

const pause = milliseconds => new Promise(resolve => setTimeout(resolve, milliseconds));

/// Returns two guests in a match, the master first.
async function startMatch(server, otherServer = server) {
    const pair = [await enter(server, 'left'), await enter(otherServer, 'right')];
    pair.forEach(guest => guest.search());
    const [{match}] = await Promise.all(pair.map(guest => guest.hear('startMatch')));
    const [master] = match.players.filter(({masterId}) => masterId === 0);
    pair.forEach(guest => { guest.events = []; });
    return pair[0].deviceId === master.id ? pair : pair.reverse();
}

const emoji = guest => ({DriverID: guest.deviceId, EmojiType: 2, key: 8});

async function assertTheyPlay(one, other) {
    for (const [from, to] of [[one, other], [other, one]]) {
        from.emit('act', emoji(from));
        assert.deepStrictEqual(await to.hear('act'), emoji(from));
    }
    assert.deepStrictEqual([one.events, other.events], [[], []]);
}

/// Tests that no log contains names of players or stack traces. Call this after all tests of a file.
const testLogs = () => test('the log contains no names of players', () => {
    for (const {log} of processes)
        assert.doesNotMatch(log, /left|right|twin|at .*js:/);
});

module.exports = {startServer, connect, enter, waitUntil, pause, startMatch, emoji, assertTheyPlay, testLogs};
