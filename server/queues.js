// The queue of players who wait for an opponent: in this process, or in Redis for all servers.
//
// A ticket stands for a player who searches: {id, server, deviceId, version, ...}. take(own) returns the oldest ticket
// with the same content version and removes it from the queue. If that ticket is of the same device, or if there is
// none, take(own) adds the player's own ticket to the queue and returns nothing. So all tickets that wait for one
// version are of the same device, and it is enough to look at the first one.
'use strict';
const {createHash} = require('crypto');
const {createAdapter} = require('@socket.io/redis-streams-adapter');
const {createClient} = require('redis');
const {log} = require('./log');
const {Stream, Outbox, prepareReader, refreshStream} = require('./outbox');

class LocalQueue {
    #tickets = new Map();  // For each content version, the waiting tickets by their ids.

    take(own) {
        const waiting = this.#tickets.get(own.version) ?? new Map();
        const [first] = waiting.values();
        if (first && first.deviceId !== own.deviceId) {
            this.remove(first);
            return first;
        }
        this.#tickets.set(own.version, waiting.set(own.id, own));
    }

    remove({id, version}) {
        const waiting = this.#tickets.get(version);
        waiting?.delete(id);
        if (waiting?.size === 0)
            this.#tickets.delete(version);
    }

    isReachable() {
        return true;
    }
}

// Redis runs this script as one step, so that two servers never take the same ticket. The script compares only the hash
// of the device id in front of each ticket, so nothing that a player has sent can change what it does.
const HashLength = 64;
const takeTicket = `
    redis.call('LREM', KEYS[1], 0, ARGV[1])
    local first = redis.call('LINDEX', KEYS[1], 0)
    if first and first:sub(1, ${HashLength}) ~= ARGV[1]:sub(1, ${HashLength}) then
        return redis.call('LPOP', KEYS[1])
    end
    redis.call('RPUSH', KEYS[1], ARGV[1])
    redis.call('EXPIRE', KEYS[1], 60)`;

// If Redis' machine vanishes without closing its connections, they would stand still for a quarter of an hour. So a
// connection counts as dead after this many milliseconds without an answer.
const LongestAnswer = 5000;

// How many bytes a server sends to Redis, and how many messages it reads there, before it looks after its players. With
// the usual 16 kB and 100 messages, busy servers don't keep up.
const MostBytes = 1e7;
const MostMessages = 1000;

class RedisQueue {
    isShared = true;
    #client;
    #problems = new Set();  // What the log has said about Redis since it has stopped working.

    constructor(client) {
        this.#client = client;
        client.on('error', error => this.#reportProblem(error.message || error.code));
    }

    // Does the same as LocalQueue.take. Returns nothing after an error, as if nobody was waiting.
    async take(own) {
        const entry = await this.#client.eval(takeTicket, {
            keys: [RedisQueue.#nameList(own)],
            arguments: [RedisQueue.#write(own)],
        }).catch(error => this.#report(error));
        return entry && JSON.parse(entry.slice(HashLength));
    }

    remove(own) {
        this.#client.lRem(RedisQueue.#nameList(own), 0, RedisQueue.#write(own)).catch(error => this.#report(error));
    }

    /// Returns whether Redis takes messages. Connects anew if it doesn't answer, or if it has become the copy of
    /// another Redis, to which its address leads now.
    async isReachable() {
        // Counts single seconds, because a server that is very busy also reads the answer late.
        let seconds = 0;
        const clock = setInterval(() => {
            if (++seconds < LongestAnswer / 1000)
                return;
            this.#reportProblem('it does not answer');
            this.#connectAnew();
        }, 1000);
        try {
            await refreshStream(this.#client);
        } catch (error) {
            if (this.#client.isReady)
                this.#reportProblem(error.message);
            if (error.message.startsWith('READONLY'))
                this.#connectAnew();
            return false;
        } finally {
            clearInterval(clock);
        }
        if (this.#problems.size > 0)
            log('Redis works again');
        this.#problems.clear();
        return true;
    }

    #connectAnew() {
        this.#client.destroy();
        this.#client.connect().catch(() => {});
    }

    #report(error) {
        if (this.#client.isReady && this.#problems.size === 0)
            log(`The queue fails: ${error.message}`);
    }

    #reportProblem(text) {
        if (!this.#problems.has(text))
            log(`Redis can't be used: ${text}`);
        this.#problems.add(text);
    }

    static #write(ticket) {
        return createHash('sha256').update(ticket.deviceId).digest('hex') + JSON.stringify(ticket);
    }

    static #nameList(ticket) {
        return `waiting:${ticket.version}`;
    }
}

/// Connects to Redis. Returns the queue there, the adapter with which the servers send each other messages, and the
/// outbox of these messages.
async function connect(address) {
    const client = createClient({
        url: address.includes('://') ? address : `redis://${address}`,
        // Without a connection, requests fail at once. Otherwise all searches of a long interruption would pile up.
        disableOfflineQueue: true,
        // Ends dead connections that isReachable() doesn't test: new ones, and those on which the adapter listens. Is a
        // second slower than isReachable(), which says more plainly what is wrong.
        socket: {socketTimeout: LongestAnswer + 1000, reconnectStrategy: 200, writableHighWaterMark: MostBytes},
    });
    const queue = new RedisQueue(client);
    await client.connect();
    // These requests fail if Redis is older than version 6.2, wants a password, or doesn't let this user publish.
    await refreshStream(client);
    await client.publish('socket.io#', '');

    const outbox = new Outbox(client);
    const clientOfAdapter = Object.assign(Object.create(client), {
        // The adapter listens on copies of the client, and would try without a pause if their requests failed at once.
        duplicate: () => prepareReader(client.duplicate({disableOfflineQueue: false})),
        xAdd: async (...message) => outbox.add(...message),
        // The adapter doesn't handle errors of publish, so the server would log each one as an unexpected error.
        publish: (...message) => client.publish(...message).catch(() => {}),
    });
    const adapter = createAdapter(clientOfAdapter, {
        streamName: Stream, blockTimeInMs: LongestAnswer / 2, readCount: MostMessages,
    });
    return {queue, adapter, outbox};
}

module.exports = {LocalQueue, connect};
