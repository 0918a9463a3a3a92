// The queue of players who wait for an opponent: in this process, or in Redis for all servers.
//
// A ticket stands for a player who searches: {id, server, deviceId, version, ...}. take(own) returns the first ticket
// with the same content version and removes it from the queue. If that ticket is of the same device, or if there is
// none, take(own) puts the player's own ticket in front and returns nothing. So all tickets that wait for one version
// are of the same device, and the first one is of its newest connection: the others may have lost the network.
'use strict';
const {createHash} = require('crypto');
const {createAdapter} = require('@socket.io/redis-adapter');
const {createClient} = require('redis');
const {log} = require('./log');

class LocalQueue {
    #tickets = new Map();  // Lists of the waiting tickets, by content version.

    take(own) {
        this.remove(own);
        const waiting = this.#tickets.get(own.version) ?? [];
        if (waiting.length > 0 && waiting[0].deviceId !== own.deviceId)
            return waiting.shift();
        this.#tickets.set(own.version, [own, ...waiting]);
    }

    remove(own) {
        const left = this.#tickets.get(own.version)?.filter(ticket => ticket.id !== own.id);
        if (left?.length)
            this.#tickets.set(own.version, left);
        else
            this.#tickets.delete(own.version);
    }
}

// Redis runs this script as one step, so that two servers never take the same ticket. An entry is a ticket behind a
// hash of its device id. The script compares only these hashes, so nothing that a player has sent can change what it
// does.
const HashLength = 64;
const LongestAnswer = 5000;  // Milliseconds. After that, the connections to Redis count as dead.
const takeTicket = `
    redis.call('LREM', KEYS[1], 0, ARGV[1])
    local first = redis.call('LINDEX', KEYS[1], 0)
    if first and first:sub(1, ${HashLength}) ~= ARGV[1]:sub(1, ${HashLength}) then
        return redis.call('LPOP', KEYS[1])
    end
    redis.call('LPUSH', KEYS[1], ARGV[1])
    redis.call('EXPIRE', KEYS[1], 60)`;

class RedisQueue {
    isShared = true;
    #client;
    #renew;

    constructor(client, renew) {
        this.#client = client;
        this.#renew = renew;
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

    async isReachable() {
        const late = setTimeout(this.#renew, LongestAnswer);
        const isReachable = await this.#client.ping().then(() => true, () => false);
        clearTimeout(late);
        return isReachable;
    }

    #report(error) {
        if (this.#client.isReady)  // A lost connection has already been logged.
            log(`The queue fails: ${error.message}`);
    }

    static #write(ticket) {
        return createHash('sha256').update(ticket.deviceId).digest('hex') + JSON.stringify(ticket);
    }

    static #nameList(ticket) {
        return `waiting:${ticket.version}`;
    }
}

/// Connects to Redis. Returns the queue there, and the adapter with which the servers send each other messages.
async function connect(address) {
    const client = createClient({
        url: address.includes('://') ? address : `redis://${address}`,
        // Without a connection, requests fail at once: messages of a match are useless if they arrive late.
        disableOfflineQueue: true,
    });
    const listener = client.duplicate({disableOfflineQueue: false});
    let isLost = false;
    client.on('error', error => {
        if (!isLost)
            console.log(`No connection to Redis: ${error.message}`);
        isLost = true;
    });
    client.on('ready', () => {
        if (isLost)
            console.log('Connected to Redis again');
        isLost = false;
    });
    listener.on('error', () => {});
    await Promise.all([client.connect(), listener.connect()]);
    await client.ping();  // Fails if Redis wants a password.

    // If Redis' machine vanishes without closing the connections, they would stand still for a quarter of an hour.
    const renew = () => {
        log('Redis does not answer; connecting anew');
        for (const each of [client, listener]) {
            each.destroy();
            each.connect().catch(() => {});
        }
    };

    // The Redis adapter, which passes messages between the servers, doesn't handle errors of publish. So the
    // server would log each one as an unexpected error.
    const publish = client.publish.bind(client);
    client.publish = (...message) => publish(...message).catch(() => {});
    return {queue: new RedisQueue(client, renew), adapter: createAdapter(client, listener, {requestsTimeout: 2000})};
}

module.exports = {LocalQueue, connect};
