// Pairs players, and hands on what they send each other. It believes nobody: a message that is too much, out of
// shape or not for its sender to send is dropped, and the log tells so once for each connection, without naming it.
'use strict';
const {randomInt, randomUUID} = require('crypto');
const {Line} = require('./line');
const {log} = require('./log');
const {isAct, isName, isSearch} = require('./messages');

const PlayerOnline = 1000;

// On top of what any packet costs a Line.
const StatePrice = 40;   // The master answers with all he knows.
const SearchPrice = 20;  // Whoever comes and goes all the time spoils the search of others.

// Milliseconds between the signs of life of a server, and how long the others wait for one.
const SignInterval = 2000;
const LongestSilence = 9000;

class Player {
    ticket;  // While he looks for an opponent.
    match;   // {id, isMaster, opponent, server}: the deviceId of the other one, and where he is connected.
    hasComplaint = false;

    constructor(socket) {
        this.socket = socket;
        this.line = socket.conn.line;
        this.deviceId = socket.handshake.query.deviceId;  // Anybody can claim any. The socket is who somebody is.
    }

    /// A match is over when its room is empty, whoever has ended it.
    isPlaying() {
        return this.match !== undefined && this.socket.rooms.has(this.match.id);
    }

    complain(text) {
        if (!this.hasComplaint)
            log(`A player sends ${text}`);
        this.hasComplaint = true;
    }

    /// An error while a player is served costs nobody else his match.
    async serve(action) {
        try {
            await action();
        } catch (error) {
            log(`An error throws a player out: ${error.stack}`);
            this.line.cut();
        }
    }
}

class MatchServer {
    #id = randomUUID();
    #players = new Set();
    #searching = new Map();  // Players by the ids of their tickets.
    #signs = new Map();      // When each of the other servers was heard last.
    #sockets;
    #queue;

    constructor(sockets, queue) {
        this.#sockets = sockets;
        this.#queue = queue;
        Line.watch(sockets.engine);
        sockets.use(({conn: {line}, handshake}, next) => {
            if (line.isSeated)
                return line.cut();  // One connection, one player.
            if (!isName(handshake.query.deviceId))
                return next(new Error('Who are you?'));
            line.seat();
            next();
        });
        sockets.on('connection', socket => this.#welcome(socket));
        if (queue.isShared) {
            sockets.on('alive', server => this.#signs.set(server, performance.now()));
            sockets.on('invite', (ticketId, match, server, answer) => answer(this.#accept(ticketId, match, server)));
            setInterval(() => this.#lookAfter(), SignInterval);
        }
    }

    #welcome(socket) {
        const player = new Player(socket);
        this.#players.add(player);
        socket.onAny((...event) => player.serve(() => this.#take(player, ...event)));
        socket.on('disconnecting', reason => player.serve(() => {
            if (reason === 'parse error')
                player.complain('noise');
            this.#players.delete(player);
            this.#leave(player);
        }));
    }

    #take(player, event, message, answer) {
        if (player.line.isInDebt)
            player.complain('too much');
        else if (!this.#read(player, event, message, answer))
            player.complain('nonsense');
    }

    // Who has just lost his opponent doesn't know it yet, and may still send acts.
    #read(player, event, message, answer) {
        const isMaster = player.match?.isMaster ?? true;
        if (event === 'match' && isSearch(message)) {
            if (typeof answer === 'function')
                answer({});
            player.line.pay(SearchPrice);
            this.#leave(player);
            const {playerInfo: info} = message;
            const version = info.contentVersion ?? '';
            player.ticket = {id: randomUUID(), server: this.#id, deviceId: player.deviceId, version, info};
            this.#search(player);
        } else if (event === 'act' && isAct(message, player.deviceId, isMaster)) {
            if (message.key === PlayerOnline)
                player.line.pay(StatePrice);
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
        if (player.ticket !== ticket) {  // He has just gone, and the other one goes on looking, here or at his server.
            if (this.#searching.has(other.id))
                this.#search(this.#searching.get(other.id));
            return;
        }

        const master = randomInt(2);
        const players = [ticket, other].map(({deviceId, info}, i) => ({id: deviceId, info, masterId: i ^ master}));
        const match = {id: randomUUID(), players: randomInt(2) ? players : players.reverse()};
        this.#join(player, match, other.server);
        const isAccepted = await this.#invite(other, match);
        if (player.match?.id !== match.id) {
            this.#sockets.in(match.id).emit('leaveMatch', tellLeave(player.deviceId, match.id));  // He didn't wait.
        } else if (!isAccepted) {
            player.socket.leave(match.id);
            player.match = undefined;
            player.ticket = ticket;
            this.#search(player);
        }
    }

    /// Whether the owner of a ticket still wants to play.
    async #invite({id, server}, match) {
        if (server === this.#id)
            return this.#accept(id, match, server);
        const answers = this.#sockets.serverSideEmitWithAck('invite', id, match, this.#id);
        return (await answers.catch(error => error.responses ?? [])).includes(true);
    }

    // The other one is in the room already, so that he misses nothing of what this one sends first.
    #accept(ticketId, match, server) {
        const player = this.#searching.get(ticketId);
        if (!player)
            return false;
        this.#join(player, match, server);
        this.#room(player.match).emit('startMatch', {match, code: 0, time: 0});
        return true;
    }

    #join(player, {id, players}, server) {
        this.#stopSearch(player);
        const own = players.find(each => each.id === player.deviceId);
        const opponent = players.find(each => each !== own);
        player.match = {id, isMaster: own.masterId < opponent.masterId, opponent: opponent.id, server};
        player.socket.join(id);
        if (!this.#signs.has(server))
            this.#signs.set(server, performance.now());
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
            this.#toOpponent(player, 'leaveMatch', tellLeave(player.deviceId, player.match.id));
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

    // Searches again for those whose tickets were lost, and ends the matches with players of dead servers.
    #lookAfter() {
        this.#sockets.serverSideEmit('alive', this.#id);
        for (const player of this.#players) {
            if (player.ticket)
                this.#search(player);
            else if (player.isPlaying() && player.match.server !== this.#id && this.#isSilent(player.match.server))
                this.#winAlone(player);
        }
    }

    #isSilent(server) {
        return performance.now() - this.#signs.get(server) > LongestSilence;
    }

    #winAlone({socket, match}) {
        socket.emit('leaveMatch', tellLeave(match.opponent, match.id));
        socket.leave(match.id);
        this.#sockets.in(match.id).disconnectSockets(true);  // Should that server live after all.
    }
}

function tellLeave(deserterId, matchId) {
    return {deserterId, match: {id: matchId}, code: 0, time: 0};
}

module.exports = {MatchServer};
