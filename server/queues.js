// Players who wait for an opponent: in this process, or in Redis for all servers.
//
// A ticket is {id, server, deviceId, version, ...}. Whoever takes one gets the oldest of the same version, unless it is
// of the same device; then his own waits too. So all that wait for one version are of one device, and the first tells
// about all.
'use strict';
const {createHash} = require('crypto');
const {createAdapter} = require('@socket.io/redis-adapter');
const {createClient} = require('redis');
const {log} = require('./log');

class LocalQueue {
    #tickets = new Map();  // By version.

    take(own) {
        this.remove(own);
        const waiting = this.#tickets.get(own.version) ?? [];
        if (waiting.length > 0 && waiting[0].deviceId !== own.deviceId)
            return waiting.shift();
        this.#tickets.set(own.version, [...waiting, own]);
    }

    remove(own) {
        const left = this.#tickets.get(own.version)?.filter(ticket => ticket.id !== own.id);
        if (left?.length)
            this.#tickets.set(own.version, left);
        else
            this.#tickets.delete(own.version);
    }
}

// Redis runs it at one go, so that two servers never take the same ticket. It reads nothing that a player has written:
// each entry begins with a mark of the device.
const MarkLength = 64;
const takeTicket = `
    redis.call('LREM', KEYS[1], 0, ARGV[1])
    local first = redis.call('LINDEX', KEYS[1], 0)
    if first and first:sub(1, ${MarkLength}) ~= ARGV[1]:sub(1, ${MarkLength}) then
        return redis.call('LPOP', KEYS[1])
    end
    redis.call('RPUSH', KEYS[1], ARGV[1])
    redis.call('EXPIRE', KEYS[1], 60)`;

class RedisQueue {
    isShared = true;
    #client;

    constructor(client) {
        this.#client = client;
    }

    // After an error nobody is found.
    async take(own) {
        const entry = await this.#client.eval(takeTicket, {
            keys: [RedisQueue.#nameList(own)],
            arguments: [RedisQueue.#write(own)],
        }).catch(error => this.#report(error));
        return entry && JSON.parse(entry.slice(MarkLength));
    }

    remove(own) {
        this.#client.lRem(RedisQueue.#nameList(own), 0, RedisQueue.#write(own)).catch(error => this.#report(error));
    }

    isReachable() {
        return this.#client.ping().then(() => true, () => false);
    }

    #report(error) {
        if (this.#client.isReady)  // That it is lost has been said.
            log(`The queue fails: ${error.message}`);
    }

    static #write(ticket) {
        return createHash('sha256').update(ticket.deviceId).digest('hex') + JSON.stringify(ticket);
    }

    static #nameList(ticket) {
        return `waiting:${ticket.version}`;
    }
}

/// Returns the queue in Redis, and what lets the sockets of all its servers hear each other.
async function connect(address) {
    const client = createClient({
        url: address.includes('://') ? address : `redis://${address}`,
        disableOfflineQueue: true,  // What one player has done a while ago is of no use to the other.
    });
    const listener = client.duplicate({disableOfflineQueue: false});
    let isLost = false;
    client.on('error', () => {
        if (!isLost)
            console.log('Redis is lost');
        isLost = true;
    });
    client.on('ready', () => {
        if (isLost)
            console.log('Redis is back');
        isLost = false;
    });
    listener.on('error', () => {});
    await Promise.all([client.connect(), listener.connect()]);

    // The adapter never waits for the result.
    const publish = client.publish.bind(client);
    client.publish = (...message) => publish(...message).catch(() => {});
    return {queue: new RedisQueue(client), adapter: createAdapter(client, listener, {requestsTimeout: 2000})};
}

module.exports = {LocalQueue, connect};
