// Pairs players, and hands on what they send each other. It believes nobody: a message that is too much, out of
// shape or not for its sender to send is dropped, and the log tells so once for each connection, without naming it.
'use strict';
const {randomInt, randomUUID} = require('crypto');
const {setTimeout: pause} = require('timers/promises');
const {Line} = require('./line');
const {log} = require('./log');
const {isAct, isName, isSearch} = require('./messages');

const PlayerOnline = 1000;

// On top of what any packet costs a Line.
const StatePrice = 40;   // The master answers with all he knows.
const SearchPrice = 20;  // Whoever comes and goes all the time spoils the search of others.

const SignInterval = 2000;       // Milliseconds between two signs of life of a server.
const MostMissedSigns = 4;       // A server that misses more of them counts as dead.
const LongestInvitation = 4000;  // Milliseconds until an invited player searches again. The other server gives up earlier.

class Player {
    ticket;  // While he looks for an opponent.
    match;   // {id, isMaster, opponent, server}: the deviceId of the other one, and where he is connected.
    begunMatch;  // The id of the last match whose startMatch was sent to this player.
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
    #missedSigns = new Map();  // How many signs of life in a row have not come from each of the other servers.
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
            sockets.on('alive', server => this.#missedSigns.set(server, 0));
            sockets.on('invite', (ticketId, match, server, answer) => answer(this.#accept(ticketId, match, server)));
            this.#lookAfter();
        }
    }

    #welcome(socket) {
        const player = new Player(socket);
        this.#players.add(player);
        socket.onAny((...event) => player.serve(() => this.#take(player, ...event)));
        socket.onAnyOutgoing((event, {match}) => {
            if (event === 'startMatch')
                player.begunMatch = match.id;
        });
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
        if (player.match?.id !== match.id)
            return;  // This player has just gone. The invited one searches again after LongestInvitation.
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

    /// Whether the owner of a ticket still wants to play.
    async #invite({id, server}, match) {
        if (server === this.#id)
            return this.#accept(id, match, server);
        const answers = this.#sockets.serverSideEmitWithAck('invite', id, match, this.#id);
        return (await answers.catch(error => error.responses ?? [])).includes(true);
    }

    // The server that invites starts the match when it gets the answer. If the answer comes too late, its player already
    // searches for somebody else, so this one must search again too.
    #accept(ticketId, match, server) {
        const player = this.#searching.get(ticketId);
        if (!player)
            return false;
        const {ticket} = player;
        this.#join(player, match, server);
        setTimeout(() => {
            if (player.match?.id === match.id && player.begunMatch !== match.id)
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

    // Searches again for players whose tickets were lost, and ends the matches with players of dead servers. While Redis
    // doesn't answer, no server hears another one, so that nobody can say which of them is dead.
    async #lookAfter() {
        for (;;) {
            await pause(SignInterval);
            this.#sockets.serverSideEmit('alive', this.#id);
            if (!await this.#queue.isReachable())
                continue;
            for (const [server, count] of this.#missedSigns)
                this.#missedSigns.set(server, count + 1);
            for (const player of this.#players) {
                if (player.ticket)
                    this.#search(player);
                else if (player.isPlaying() && this.#isDead(player.match.server))
                    player.serve(() => this.#winAlone(player));
            }
        }
    }

    #isDead(server) {
        return server !== this.#id && this.#missedSigns.get(server) > MostMissedSigns;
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
