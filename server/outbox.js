// The messages between servers. They go through a stream in Redis, which keeps them for a while. So a server that loses
// its connection reads later what it has missed.
'use strict';
const {setTimeout: pause} = require('timers/promises');

const Stream = 'messages';
const SecondsKept = 12;     // How long the stream keeps a message.
const MostAtOnce = 1000;    // How many messages one request contains.
const RetryInterval = 200;  // Milliseconds.
const LongestWait = 90000;  // Milliseconds. The games end a match in which nothing has happened for so long.

/// Sends the messages of this server in order, and again after an error: a match can't go on without each of them.
class Outbox {
    #client;
    #waiting = [];

    constructor(client) {
        this.#client = client;
    }

    /// Takes the same arguments as XADD.
    add(...message) {
        if (this.#waiting.push(message) === 1)
            this.#send();
    }

    async #send() {
        let lastSuccess = performance.now();
        while (this.#waiting.length > 0) {
            const batch = this.#waiting.slice(0, MostAtOnce);
            if (await this.#isTaken(batch)) {
                this.#waiting.splice(0, batch.length);
                lastSuccess = performance.now();
            } else if (performance.now() - lastSuccess > LongestWait) {
                this.#waiting = [];
            } else {
                await pause(RetryInterval);
            }
        }
    }

    // Redis takes all messages of a request or none, so that they stay in order.
    async #isTaken(batch) {
        const request = this.#client.multi();
        for (const [stream, id, message] of batch)
            request.xAdd(stream, id, message);
        return this.#client.isReady && request.exec().then(() => true, () => false);
    }
}

/// Removes old messages from the stream, and adds an empty one, because the adapter can miss messages until it has got
/// its first one. Fails if Redis takes no messages.
async function refreshStream(client) {
    const [now] = await client.time();
    await Promise.all([
        client.xTrim(Stream, 'MINID', (now - SecondsKept) * 1000),  // Redis does this even if its memory is full.
        client.xAdd(Stream, '*', {sign: ''}),
    ]);
}

module.exports = {Stream, Outbox, refreshStream};
