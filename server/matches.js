// Pairs players and forwards their messages to each other. A message is dropped if its sender sends too much, if it is
// invalid, or if its sender isn't allowed to send it. The log mentions that once for each connection, without a name.
'use strict';
const {randomInt, randomUUID} = require('crypto');
const {EventEmitter, once} = require('events');
const {setTimeout: pause} = require('timers/promises');
const {TrafficLimiter} = require('./limiter');
const {log} = require('./log');
const {isAct, isName, isSearch} = require('./messages');

const PlayerOnline = 1000;  // The key of an act that asks the opponent for the whole state of the match.

// Taken from the sender's allowance, in addition to the usual price of a message.
const StatePrice = 40;  // For PlayerOnline, because the answer is long.
const SearchPrice = 20;  // For a search. Players who start and stop searching all the time disturb others.

const SignInterval = 2000;       // Milliseconds between two signs of life of a server.
const MostMissedSigns = 4;       // A server that misses more signs of life counts as dead.
const LongestPong = 2500;        // Milliseconds after which a waiting player who doesn't answer gets no invitation.
const LongestAnswer = 3000;      // Milliseconds until an invitation without an answer counts as refused.
const LongestInvitation = 5000;  // Milliseconds after which an invited player searches again if no match has started.

class Player {
    ticket;  // The player's ticket in the queue. Only set while the player searches for an opponent.
    // The match as {id, isMaster, opponent, server}, with the opponent's deviceId and server.
    match;
    startedMatch;  // The id of the last match whose startMatch was sent to this player.
    isReported = false;  // Whether the log has mentioned a bad message of this player.

    constructor(socket) {
        this.socket = socket;
        this.limiter = socket.conn.limiter;
        // Any client can claim any device id, so only the socket identifies a player.
        this.deviceId = socket.handshake.query.deviceId;
    }

    /// Whether the player's match goes on. The end of a match removes both players from its room.
    isPlaying() {
        return this.match !== undefined && this.socket.rooms.has(this.match.id);
    }

    /// Whether the device answers soon. After a change of networks, its old connection stays open for many seconds.
    /// Waiting players are asked every SignInterval, and late answers count for the next question. LongestPong is longer
    /// than SignInterval, so there is always an answer, even if the network is very slow.
    isThere() {
        const {socket} = this.socket.conn.transport;
        socket.ping();
        return once(socket, 'pong', {signal: AbortSignal.timeout(LongestPong)}).then(() => true, () => false);
    }

    reportMessage(text) {
        if (!this.isReported)
            log(`A player sends ${text}`);
        this.isReported = true;
    }

    // Runs an action for this player. An error disconnects only this player, so that all other matches go on.
    async serve(action) {
        try {
            await action();
        } catch (error) {
            log(`Disconnected a player after an error: ${error.stack}`);
            this.limiter.cut();
        }
    }
}

class MatchServer {
    #id = randomUUID();
    #players = new Set();
    #searching = new Map();  // All players who search for an opponent, by the ids of their tickets.
    // When another server answers an invitation, raises an event named after the match. Any number may be waited for.
    #answers = new EventEmitter().setMaxListeners(0);
    #missedSigns = new Map();  // How many signs of life of each other server are missing in a row, by the server's id.
    #sockets;
    #queue;

    constructor(sockets, queue) {
        this.#sockets = sockets;
        this.#queue = queue;
        TrafficLimiter.watch(sockets.engine);
        sockets.use(({conn: {limiter}, handshake}, next) => {
            if (limiter.hasPlayer)
                return limiter.cut();  // Refuses a second player on the same connection.
            if (!isName(handshake.query.deviceId))
                return next(new Error('Invalid deviceId'));
            limiter.admitPlayer();
            next();
        });
        sockets.on('connection', socket => this.#welcome(socket));
        sockets.on('alive', server => this.#missedSigns.set(server, 0));
        sockets.on('invite', async (invited, ticketId, match, server) => {
            if (invited === this.#id)
                sockets.serverSideEmit('answer', match.id, await this.#accept(ticketId, match, server));
        });
        sockets.on('answer', (matchId, isAccepted) => this.#answers.emit(matchId, isAccepted));
        this.#checkPlayers();
    }

    /// Ends all matches between two players of this server. Nobody wins them.
    endLocalMatches() {
        for (const {match} of this.#players)
            if (match?.server === this.#id)
                this.#end(match);
    }

    #welcome(socket) {
        const player = new Player(socket);
        this.#players.add(player);
        socket.onAny((...event) => player.serve(() => this.#receive(player, ...event)));
        socket.onAnyOutgoing((event, {match}) => {
            if (event === 'startMatch')
                player.startedMatch = match.id;
        });
        socket.on('disconnecting', reason => player.serve(() => {
            if (reason === 'parse error')
                player.reportMessage('unreadable data');
            this.#players.delete(player);
            this.#leave(player);
        }));
    }

    #receive(player, event, message, answer) {
        if (player.limiter.isInDebt)
            player.reportMessage('too much');
        else if (!this.#handle(player, event, message, answer))
            player.reportMessage('an invalid message');
    }

    // Returns false if the message is invalid. A player without a match may send any act, even one that is only for the
    // master, because the opponent may have just left.
    #handle(player, event, message, answer) {
        const isMaster = player.match?.isMaster ?? true;
        if (event === 'match' && isSearch(message)) {
            if (typeof answer === 'function')
                answer({});
            player.limiter.pay(SearchPrice);
            this.#leave(player);
            const {playerInfo: info} = message;
            const version = info.contentVersion ?? '';
            player.ticket = {id: randomUUID(), server: this.#id, deviceId: player.deviceId, version, info};
            this.#search(player);
        } else if (event === 'act' && isAct(message, player.deviceId, isMaster)) {
            if (message.key === PlayerOnline)
                player.limiter.pay(StatePrice);
            if (player.isPlaying())
                this.#toOpponent(player, 'act', message);
        } else if (event === 'finish' && isMaster) {
            if (player.isPlaying())
                this.#end(player.match);
        } else {
            return false;
        }
        return true;
    }

    #search(player) {
        this.#searching.set(player.ticket.id, player);
        player.serve(() => this.#findOpponent(player));
    }

    async #findOpponent(player) {
        const {ticket} = player;
        const other = await this.#queue.take(ticket);
        if (!other)
            return;
        // If the player has stopped searching in the meantime, the found opponent has to search again.
        if (player.ticket !== ticket) {
            if (this.#searching.has(other.id))
                this.#search(this.#searching.get(other.id));
            return;
        }

        const master = randomInt(2);
        const players = [ticket, other].map(({deviceId, info}, i) => ({id: deviceId, info, masterId: i ^ master}));
        const match = {id: randomUUID(), players: randomInt(2) ? players : players.reverse()};
        this.#join(player, match, other.server);
        const isAccepted = await this.#invite(other, match);
        if (player.match?.id !== match.id)
            // The player has left before the answer. The invited player searches again after LongestInvitation.
            return;
        if (isAccepted)
            this.#room(player.match).emit('startMatch', {match, code: 0, time: 0});
        else
            this.#searchAgain(player, ticket);
    }

    #searchAgain(player, ticket) {
        this.#leave(player);
        player.ticket = ticket;
        this.#search(player);
    }

    /// Invites the player with a ticket to a match. Returns whether that player still wants to play.
    async #invite({id, server}, match) {
        if (server === this.#id)
            return this.#accept(id, match, server);
        this.#sockets.serverSideEmit('invite', server, id, match, this.#id);
        const answer = once(this.#answers, match.id, {signal: AbortSignal.timeout(LongestAnswer)});
        return answer.then(([isAccepted]) => isAccepted, () => false);
    }

    // Accepts an invitation for a player of this server. The inviting server starts the match when it gets the answer.
    // If the answer comes too late, both players search again.
    async #accept(ticketId, match, server) {
        const player = this.#searching.get(ticketId);
        const isThere = await player?.isThere();
        if (!isThere || player.ticket?.id !== ticketId)
            return false;
        const {ticket} = player;
        this.#join(player, match, server);
        setTimeout(() => {
            if (player.match?.id === match.id && player.startedMatch !== match.id)
                this.#searchAgain(player, ticket);
        }, LongestInvitation);
        return true;
    }

    #join(player, {id, players}, server) {
        this.#stopSearch(player);
        const own = players.find(each => each.id === player.deviceId);
        const opponent = players.find(each => each !== own);
        player.match = {id, isMaster: own.masterId < opponent.masterId, opponent: opponent.id, server};
        player.socket.join(id);
        if (!this.#missedSigns.has(server))
            this.#missedSigns.set(server, 0);
    }

    #stopSearch(player) {
        this.#searching.delete(player.ticket.id);
        this.#queue.remove(player.ticket);
        player.ticket = undefined;
    }

    #leave(player) {
        if (player.ticket)
            this.#stopSearch(player);
        if (player.isPlaying()) {
            this.#toOpponent(player, 'leaveMatch', getLeaveMessage(player.deviceId, player.match.id));
            this.#end(player.match);
        }
        player.match = undefined;
    }

    #room({id, server}) {
        return (server === this.#id ? this.#sockets.local : this.#sockets).in(id);
    }

    #toOpponent({match, socket}, event, message) {
        this.#room(match).except(socket.id).emit(event, message);
    }

    #end(match) {
        this.#room(match).socketsLeave(match.id);
    }

    // Regularly searches again for the waiting players who answer, because tickets can get lost, and ends matches with
    // players of dead servers. Does neither while Redis doesn't answer, because then no signs of life arrive.
    async #checkPlayers() {
        for (;;) {
            await pause(SignInterval, undefined, {ref: false});
            if (this.#queue.isShared)
                this.#sockets.serverSideEmit('alive', this.#id);
            if (!await this.#queue.isReachable())
                continue;
            for (const [server, count] of this.#missedSigns)
                this.#missedSigns.set(server, count + 1);
            for (const player of this.#players) {
                if (player.ticket)
                    player.serve(() => this.#renewTicket(player));
                else if (player.isPlaying() && this.#isDead(player.match.server))
                    player.serve(() => this.#winAlone(player));
            }
        }
    }

    async #renewTicket(player) {
        const {ticket} = player;
        const isThere = await player.isThere();
        if (player.ticket !== ticket)
            return;
        if (isThere)
            this.#search(player);
        else
            this.#queue.remove(ticket);
    }

    #isDead(server) {
        return server !== this.#id && this.#missedSigns.get(server) > MostMissedSigns;
    }

    #winAlone({socket, match}) {
        socket.emit('leaveMatch', getLeaveMessage(match.opponent, match.id));
        socket.leave(match.id);
        // The opponent's server seems to be dead, but if it still runs, the opponent would go on playing alone.
        this.#sockets.in(match.id).disconnectSockets(true);
    }
}

function getLeaveMessage(deserterId, matchId) {
    return {deserterId, match: {id: matchId}, code: 0, time: 0};
}

module.exports = {MatchServer};
