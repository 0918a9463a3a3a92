// Tests of two servers that share their players through Redis. They mostly wait, so they run beside the other tests.
'use strict';
const assert = require('assert');
const {spawnSync} = require('child_process');
const {once} = require('events');
const {test} = require('node:test');
const {start} = require('./start');
const {startServer, enter, waitUntil, pause, startMatch, assertTheyPlay, testLogs} = require('./testing');

test('two servers share their players through Redis', {skip: spawnSync('redis-server', ['--version']).error && 'no redis-server'}, async t => {
    const port = String(20000 + process.pid % 10000);
    const startRedis = () => start('redis-server', '--port', port, '--bind', '127.0.0.1', '--save', '');
    let redis = await startRedis();
    const servers = [];
    for (let i = 0; i < 2; ++i)
        servers.push(await startServer('--redis', `127.0.0.1:${port}`));

    await t.test('who meet, play, leave and finish as on a single server', async () => {
        let [master, other] = await startMatch(...servers);
        await assertTheyPlay(master, other);
        other.leave();
        assert.strictEqual((await master.hear('leaveMatch')).deserterId, other.deviceId);
        [master, other] = await startMatch(...servers);
        master.emit('finish', {result: {}});
        await pause(50);
        master.leave();
        await pause(50);
        assert.deepStrictEqual(other.events, []);
    });

    await t.test('a strange name doesn\'t stop the search of others', async () => {
        const odd = await enter(servers[0], 'odd');
        odd.search({nickname: '\ud800'});
        await odd.hear('answer');
        (await enter(servers[1], 'plain')).search();
        await odd.hear('startMatch');
    });

    await t.test('an error of the queue is logged', async () => {
        spawnSync('redis-cli', ['-p', port, 'set', 'waiting:spoilt', 'no list']);
        const guest = await enter(servers[0], 'unlucky');
        guest.search({contentVersion: 'spoilt'});
        await waitUntil(() => /The queue fails: .*WRONGTYPE/.test(servers[0].log));
    });

    await t.test('players find opponents at once, even if many wait with the same device id', async () => {
        const crowd = await Promise.all(Array.from({length: 20}, () => enter(servers[0], 'crowd')));
        crowd.forEach(guest => guest.search());
        await Promise.all(crowd.map(guest => guest.hear('answer')));
        for (const name of ['first', 'second']) {
            const guest = await enter(servers[1], name);
            guest.search();
            const {players} = (await guest.hear('startMatch')).match;
            assert.deepStrictEqual(players.map(({id}) => id).sort(), ['crowd', name]);
        }
        crowd.forEach(guest => guest.leave());
        await pause(50);
    });

    await t.test('a server that hangs during an invitation leaves nobody alone in a match', async () => {
        const [waiting, late] = [await enter(servers[1], 'waiting'), await enter(servers[0], 'late')];
        waiting.search();
        await waiting.hear('answer');
        await pause(50);
        servers[1].kill('SIGSTOP');
        late.search();
        await late.hear('answer');
        await pause(2500);
        servers[1].kill('SIGCONT');
        const start = await late.hear('startMatch', 10000);
        assert.deepStrictEqual(await waiting.hear('startMatch'), start);
        waiting.events = [];
        await assertTheyPlay(waiting, late);
    });

    await t.test('players play on after the clock of Redis was set back', async () => {
        const command = (...words) => String(spawnSync('redis-cli', ['-p', port, ...words]).stdout);
        const pair = await startMatch(...servers);
        command('xadd', 'messages', `${Date.now() + 3600000}-0`, 'sign', '');
        await waitUntil(() => parseInt(command('xrevrange', 'messages', '+', '-', 'count', '1')) < Date.now() + 1000);
        await assertTheyPlay(...pair);
    });

    await t.test('players find each other and play on after Redis has been restarted', async () => {
        const pair = await startMatch(...servers);
        const waiting = await enter(servers[0], 'waiting');
        waiting.search();
        await waiting.hear('answer');
        redis.kill('SIGKILL');
        const late = await enter(servers[1], 'late');
        late.search();
        // This is longer than the time after which a silent server counts as dead. The matches must go on.
        await pause(11000);
        redis = await startRedis();
        await Promise.all([waiting, late].map(guest => guest.hear('startMatch', 10000)));
        late.events = [];
        await assertTheyPlay(waiting, late);
        await assertTheyPlay(...pair);
    });

    await t.test('when a server ends, its players lose to those of other servers at once, but not to each other', async () => {
        const old = await startServer('--redis', `127.0.0.1:${port}`);
        const pair = await startMatch(old);
        const [one, other] = await startMatch(old, servers[0]);
        const winner = one.line.url.includes(old.port) ? other : one;
        spawnSync('redis-cli', ['-p', port, 'client', 'pause', '500']);  // As if many messages had to be sent.
        old.kill('SIGTERM');
        await winner.hear('leaveMatch', 5000);
        await Promise.all(pair.map(guest => guest.until(() => guest.line.readyState === 3, 'the end')));
        assert.deepStrictEqual(pair.flatMap(guest => guest.events), []);
    });

    await t.test('nobody waits for a player whose server has ended', async () => {
        const old = await startServer('--redis', `127.0.0.1:${port}`);
        const gone = await enter(old, 'gone');
        gone.search({contentVersion: 'rare'});
        await gone.hear('answer');
        old.kill('SIGTERM');
        await once(old, 'exit');
        assert.strictEqual(String(spawnSync('redis-cli', ['-p', port, 'exists', 'waiting:rare']).stdout), '0\n');
    });

    await t.test('if one server is killed, the opponents of its players win, and all other matches go on', async () => {
        const local = await startMatch(servers[0]);
        const [one, other] = await startMatch(...servers);
        const [winner, loser] = one.line.url.includes(servers[0].port) ? [one, other] : [other, one];
        servers[1].kill('SIGKILL');
        assert.strictEqual((await winner.hear('leaveMatch', 60000)).deserterId, loser.deviceId);
        await assertTheyPlay(...local);
        const next = await enter(servers[0], 'next');
        [winner, next].forEach(guest => guest.search());
        await Promise.all([winner, next].map(guest => guest.hear('startMatch')));
        assert.deepStrictEqual(winner.events, [['answer']]);
        assert.doesNotMatch(servers[0].log, /does not answer/);
    });
});

testLogs();
