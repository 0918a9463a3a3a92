// Tests of servers whose connections to Redis fail in unusual ways. They mostly wait, so they run beside the other tests.
'use strict';
const assert = require('assert');
const {spawnSync} = require('child_process');
const {once} = require('events');
const net = require('net');
const {test} = require('node:test');
const {start, processes} = require('./start');
const {startServer, waitUntil, pause, startMatch, emoji, assertTheyPlay, testLogs} = require('./testing');

/// Stands between the servers and Redis. lose() makes connections stand still without closing them, as if the machine of
/// Redis had vanished.
class Line {
    isSilent = false;  // If true, new connections stand still from the beginning.
    redisPort;  // Where new connections lead.
    #connections = [];

    async open(redisPort) {
        this.redisPort = redisPort;
        const door = net.createServer(server => {
            const connection = {isLost: this.isSilent, isListener: false};
            this.#connections.push(connection);
            const redis = net.connect(this.redisPort, '127.0.0.1');
            server.on('data', data => { connection.isListener ||= /subscribe|xread/i.test(data); });
            for (const [from, to] of [[server, redis], [redis, server]])
                from.on('data', data => connection.isLost || to.write(data)).on('close', () => to.destroy()).on('error', () => {});
        });
        await new Promise(resolve => door.listen(0, '127.0.0.1', resolve));
        door.unref();
        return `127.0.0.1:${door.address().port}`;
    }

    /// Returns the connections on which servers hear each other.
    getListeners() {
        return this.#connections.filter(({isListener, isLost}) => isListener && !isLost);
    }

    lose(connections = this.#connections) {
        connections.forEach(connection => { connection.isLost = true; });
    }
}

test('servers without Redis', {skip: spawnSync('redis-server', ['--version']).error && 'no redis-server'}, async t => {
    const port = String(10000 + process.pid % 10000);
    const startRedis = (...options) => start('redis-server', '--port', port, '--bind', '127.0.0.1', '--save', '', ...options);

    await t.test('say why', async () => {
        const early = startServer('--redis', `127.0.0.1:${port}`);
        await waitUntil(() => /^Redis can't be used: .*ECONNREFUSED/.test(processes.at(-1).log));
        const locked = await startRedis('--requirepass', 'secret');
        await assert.rejects(early, /NOAUTH/);
        spawnSync('redis-cli', ['-p', port, '-a', 'secret', 'acl', 'setuser', 'mute', 'on', '>word', '~*', '+@all']);
        await assert.rejects(startServer('--redis', `mute:word@127.0.0.1:${port}`), /NOPERM/);
        locked.kill('SIGKILL');
        await once(locked, 'exit');
    });

    await t.test('say once why Redis refuses their requests, and go on when it takes them', async () => {
        let redis = await startRedis();
        const address = `127.0.0.1:${port}`;
        const servers = [await startServer('--redis', address), await startServer('--redis', address)];
        const pair = await startMatch(...servers);
        await pause(500);  // A message comes twice if Redis vanishes before it has answered.
        redis.kill('SIGKILL');
        await once(redis, 'exit');
        redis = await startRedis('--requirepass', 'secret');
        await pause(5000);
        const command = (...words) => String(spawnSync('redis-cli', ['-p', port, '-a', 'secret', ...words]).stdout);
        const [, refused] = /total_error_replies:(\d+)/.exec(command('info', 'stats'));
        assert.ok(refused > 0 && refused < 500, `${refused} refused requests`);
        for (const {log} of servers)
            assert.strictEqual(log.split('NOAUTH').length, 2, log);
        command('config', 'set', 'requirepass', '');
        await Promise.all(servers.map(server => waitUntil(() => /Redis works again/.test(server.log))));
        await assertTheyPlay(...pair);
        await assertTheyPlay(...await startMatch(...servers));
        redis.kill('SIGKILL');
        await once(redis, 'exit');
    });

    await t.test('remove old messages if they fill it, and send theirs when it has room', async () => {
        const redis = await startRedis();
        const command = (...words) => spawnSync('redis-cli', ['-p', port, ...words]);
        command('eval', "redis.call('XADD', 'messages', '1-1', 'text', ('x'):rep(1e7))", '0');
        command('config', 'set', 'maxmemory', '9mb');
        const address = `127.0.0.1:${port}`;
        const [one, other] = await startMatch(await startServer('--redis', address), await startServer('--redis', address));

        command('config', 'set', 'maxmemory', '1');
        one.emit('act', emoji(one));
        await pause(500);
        assert.deepStrictEqual(other.events, []);
        command('config', 'set', 'maxmemory', '0');
        assert.deepStrictEqual(await other.hear('act'), emoji(one));
        redis.kill('SIGKILL');
        await once(redis, 'exit');
    });

    await t.test('connect anew when theirs has become the copy of another Redis', async () => {
        const newPort = String(Number(port) + 1);
        const copying = ['--repl-diskless-sync-delay', '0', '--repl-diskless-load', 'swapdb'];  // At once, and without files.
        const old = await startRedis(...copying);
        const next = await startRedis(...copying, '--port', newPort, '--replicaof', '127.0.0.1', port);
        const line = new Line();
        const address = await line.open(port);
        const servers = [await startServer('--redis', address), await startServer('--redis', address)];
        const pair = await startMatch(...servers);
        spawnSync('redis-cli', ['-p', newPort, 'replicaof', 'no', 'one']);
        spawnSync('redis-cli', ['-p', port, 'replicaof', '127.0.0.1', newPort]);
        line.redisPort = newPort;
        await Promise.all(servers.map(server => waitUntil(() => /Redis works again/.test(server.log))));
        await assertTheyPlay(...pair);
        await assertTheyPlay(...await startMatch(...servers));
        for (const redis of [old, next]) {
            redis.kill('SIGKILL');
            await once(redis, 'exit');
        }
    });

    await t.test('connect anew when its machine has vanished, and matches lose no message', async () => {
        const redis = await startRedis();
        const line = new Line();
        const address = await line.open(port);
        const servers = [await startServer('--redis', address), await startServer('--redis', address)];
        const pair = await startMatch(...servers);

        line.lose(line.getListeners());
        await assertTheyPlay(...pair);

        // Now new connections stand still, too, for a while.
        servers.forEach(server => { server.log = ''; });
        line.isSilent = true;
        line.lose();
        pair[0].emit('act', emoji(pair[0]));
        await Promise.all(servers.map(server => waitUntil(() => /it does not answer/.test(server.log))));
        await pause(500);
        line.isSilent = false;
        await Promise.all(servers.map(server => waitUntil(() => /Redis works again/.test(server.log))));
        assert.deepStrictEqual(await pair[1].hear('act'), emoji(pair[0]));
        await waitUntil(() => line.getListeners().length === 4);
        await assertTheyPlay(...await startMatch(...servers));
        await assertTheyPlay(...pair);

        servers.forEach(server => { server.log = ''; });
        redis.kill('SIGKILL');
        await Promise.all(servers.map(server => waitUntil(() => /Redis can't be used/.test(server.log))));
    });
});

testLogs();
