// The messages between servers. They go through a stream in Redis, which keeps them for a while. So a server that loses
// its connection reads later what it has missed.
'use strict';
const {setTimeout: pause} = require('timers/promises');

const Stream = 'messages';
const SecondsKept = 12;     // How long the stream keeps a message.
const MostAtOnce = 1000;    // How many messages one request contains.
const RetryInterval = 200;  // Milliseconds.
const LongestFinish = 3000; // Milliseconds.
const LongestWait = 90000;  // Milliseconds. The games end a match in which nothing has happened for so long.

/// Sends the messages of this server in order, and again after an error: a match can't go on without each of them.
class Outbox {
    #client;
    #waiting = [];
    #sending;

    constructor(client) {
        this.#client = client;
    }

    /// Takes the same arguments as XADD.
    add(...message) {
        if (this.#waiting.push(message) === 1)
            this.#sending = this.#send();
    }

    /// Waits until Redis has taken all messages and requests of this server, but not for long, because it may be away.
    finish() {
        const close = async () => {
            await this.#sending;
            await this.#client.close();
        };
        return Promise.race([close(), pause(LongestFinish)]);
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

/// Prepares a client with which the adapter reads the stream, and returns it.
function prepareReader(client) {
    const xRead = client.xRead.bind(client);
    let isCurrent = false;  // Whether the last request has brought messages.
    client.xRead = async ([{key, id}], options) => {
        try {
            const start = !isCurrent && await isNumberedAnew(client, id) ? '0' : id;
            const messages = await xRead([{key, id: start}], options);
            isCurrent = messages !== null;
            return messages;
        } catch (error) {
            isCurrent = false;
            await pause(RetryInterval);  // The adapter asks again at once, also if Redis refuses each request.
            throw error;
        }
    };
    return client;
}

// Redis numbers messages by its clock. Returns whether it has begun again with lower numbers than that of the last read
// message, because its clock was set back, or because another Redis has replaced it. Without this check, new messages
// would remain unread until the clock has caught up.
async function isNumberedAnew(client, lastId) {
    const [{'last-generated-id': newestId}, [seconds]] = await Promise.all([client.xInfoStream(Stream), client.time()]);
    return Math.max(parseInt(newestId), (Number(seconds) + 1) * 1000) < parseInt(lastId);
}

/// Removes old messages from the stream, and adds an empty one, because the adapter can miss messages until it has got
/// its first one. Fails if Redis takes no messages.
async function refreshStream(client) {
    const now = Number((await client.time())[0]);
    const [, newestId] = await Promise.all([
        client.xTrim(Stream, 'MINID', (now - SecondsKept) * 1000),  // Redis does this even if its memory is full.
        client.xAdd(Stream, '*', {sign: ''}),
    ]);
    // After its clock was set back, Redis goes on with the old numbers, and no message would become old.
    if (parseInt(newestId) > (now + SecondsKept) * 1000)
        await client.del(Stream);
}

module.exports = {Stream, Outbox, prepareReader, refreshStream};
