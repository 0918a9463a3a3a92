// Limits how much each connection may send to the server, and how much data may wait until the connection reads it.
'use strict';

// A connection pays for what it sends from an allowance, which is refilled all the time. Each packet costs 0.5, and
// every 2 kB cost 1. The allowance has to last for everything that a game sends at once after ten seconds without
// network. If beams have hit the tanks, that is a packet for each point of health that both tanks have lost.
const MostAllowance = 400;
const AllowancePerSecond = 50;
const PacketPrice = 0.5;
const BytesForOne = 2000;
// This allowance limits what a connection can send before its player has logged in. It is just enough for the login.
const AllowanceWithoutPlayer = 3;

const MostWaiting = 1e6;  // The number of bytes that may wait for a connection: five of the largest messages.

class TrafficLimiter {
    #webSocket;
    #connection;
    #most = AllowanceWithoutPlayer;
    #allowance = AllowanceWithoutPlayer;
    #lastPayment = performance.now();
    #queued = 0;  // The number of bytes that wait to be sent to this connection.

    // Gives each new connection a TrafficLimiter, and refuses a second socket for it, which would have no limits.
    static watch(engine) {
        engine.use((request, answer, next) => next(request._query.sid ? new Error('A connection can have only one socket') : undefined));
        engine.prependListener('connection', connection => { connection.limiter = new TrafficLimiter(connection); });
    }

    constructor(connection) {
        this.#connection = connection;
        this.#webSocket = connection.transport.socket;
        // Charges for the bytes of a message as they arrive, before the message is complete.
        connection.request.socket.prependListener('data', bytes => this.pay(bytes.length / BytesForOne));
        for (const packet of ['message', 'ping', 'pong'])
            this.#webSocket.prependListener(packet, () => this.pay(PacketPrice));
        // The server's answers to pings also wait until the connection reads them.
        this.#webSocket.on('ping', () => this.#checkWaiting());
        connection.on('flush', () => { this.#queued = 0; });
        connection.on('packetCreate', ({data}) => {
            this.#queued += data?.length ?? 0;
            this.#checkWaiting();
        });
    }

    get hasPlayer() {
        return this.#most === MostAllowance;
    }

    get isInDebt() {
        return this.#allowance < 0;
    }

    // Gives the connection its full allowance. Call it when a player has logged in.
    admitPlayer() {
        this.#most = this.#allowance = MostAllowance;
    }

    /// Takes a price from the allowance. Ends the connection if it owes more than its whole allowance.
    pay(price) {
        const now = performance.now();
        const earned = (now - this.#lastPayment) / 1000 * AllowancePerSecond;
        this.#allowance = Math.min(this.#most, this.#allowance + earned) - price;
        this.#lastPayment = now;
        if (this.#allowance < -this.#most)
            this.cut();
    }

    // Ends the connection at once. During a closing handshake, the other end could go on sending.
    cut() {
        this.#webSocket.terminate();
        this.#connection.close(true);
    }

    #checkWaiting() {
        if (this.#queued + this.#webSocket.bufferedAmount > MostWaiting)
            // Waits until the server has handled the current message, which may be the opponent's.
            process.nextTick(() => this.cut());
    }
}

module.exports = {TrafficLimiter};
