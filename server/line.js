// What a connection may cost the server, from the moment it opens: in what it sends, and in what it doesn't read.
'use strict';

// A packet of any kind costs a half, and 2 kB cost one. A game sends at once what it has held back during ten seconds
// without network: under beams that is a packet for each point of health that the two tanks have lost.
const MostAllowance = 400;
const AllowancePerSecond = 50;
const PacketPrice = 0.5;
const BytesForOne = 2000;
const StrangersAllowance = 3;  // Enough to ask for a seat.

const MostWaiting = 1e6;  // Bytes: five of the largest messages.

class Line {
    #webSocket;
    #connection;
    #most = StrangersAllowance;
    #allowance = StrangersAllowance;
    #lastPayment = performance.now();
    #queued = 0;  // Bytes that wait until those before them are sent.

    /// Gives each connection its line, and keeps it there: on a second socket nothing would cost anything.
    static watch(engine) {
        engine.use((request, answer, next) => next(request._query.sid ? new Error('One socket is enough') : undefined));
        engine.prependListener('connection', connection => { connection.line = new Line(connection); });
    }

    constructor(connection) {
        this.#connection = connection;
        this.#webSocket = connection.transport.socket;
        // Bytes are paid before anybody reads them.
        connection.request.socket.prependListener('data', bytes => this.pay(bytes.length / BytesForOne));
        for (const packet of ['message', 'ping', 'pong'])
            this.#webSocket.prependListener(packet, () => this.pay(PacketPrice));
        this.#webSocket.on('ping', () => this.#checkWaiting());  // Each is answered.
        connection.on('flush', () => { this.#queued = 0; });
        connection.on('packetCreate', ({data}) => {
            this.#queued += data?.length ?? 0;
            this.#checkWaiting();
        });
    }

    get isSeated() {
        return this.#most === MostAllowance;
    }

    get isInDebt() {
        return this.#allowance < 0;
    }

    /// From now on it belongs to a player.
    seat() {
        this.#most = this.#allowance = MostAllowance;
    }

    /// Whoever owes too much has to go.
    pay(price) {
        const now = performance.now();
        const earned = (now - this.#lastPayment) / 1000 * AllowancePerSecond;
        this.#allowance = Math.min(this.#most, this.#allowance + earned) - price;
        this.#lastPayment = now;
        if (this.#allowance < -this.#most)
            this.cut();
    }

    /// Without the goodbye, during which it could go on sending.
    cut() {
        this.#webSocket.terminate();
        this.#connection.close(true);
    }

    #checkWaiting() {
        if (this.#queued + this.#webSocket.bufferedAmount > MostWaiting)
            process.nextTick(() => this.cut());  // Not in the middle of what his opponent is doing.
    }
}

module.exports = {Line};
