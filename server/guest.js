// A simulated player for the tests of the server.
'use strict';
const WebSocket = require('ws');

class Guest {
    events = [];  // Received events, as pairs [name, argument].
    isSilent = false;  // If true, all messages are ignored, as if the network was lost.
    isConnected = false;
    onEvent = () => {};
    #listeners = new Set();

    constructor(port, deviceId) {
        this.deviceId = deviceId;
        const query = `deviceId=${encodeURIComponent(deviceId)}&device=iPhone8&EIO=4&transport=websocket`;
        this.line = new WebSocket(`ws://127.0.0.1:${port}/socket.io/?${query}`, {perMessageDeflate: false});
        this.line.on('message', data => this.#read(String(data)));
        this.line.on('error', () => {});
        this.line.on('close', () => {
            this.isConnected = false;
            this.#tell();
        });
    }

    #read(packet) {
        if (this.isSilent)
            return;
        if (packet[0] === '0')
            this.line.send('40');
        else if (packet[0] === '2')
            this.line.send('3');
        else if (packet.startsWith('40'))
            this.isConnected = true;
        else if (packet.startsWith('42')) {
            const event = JSON.parse(packet.slice(2));
            this.events.push(event);
            this.onEvent(event);
        } else if (packet.startsWith('43'))
            this.events.push(['answer']);
        this.#tell();
    }

    #tell() {
        this.#listeners.forEach(listen => listen());
    }

    emit(event, argument) {
        this.line.send('42' + JSON.stringify([event, argument]));
    }

    search(info = {}) {
        const playerInfo = {contentVersion: '1.0', RandomSeeds: Array(50).fill(7), TankType: 1, ...info};
        this.line.send('421' + JSON.stringify(['match', {playerInfo}]));
    }

    /// Waits until a condition holds for this guest. Fails after some time, with an error that names "what".
    until(condition, what = condition, milliseconds = 15000) {
        return new Promise((resolve, reject) => {
            const finish = (end, value) => {
                this.#listeners.delete(check);
                clearTimeout(timer);
                end(value);
            };
            const check = () => condition(this) && finish(resolve);
            const giveUp = () => {
                const state = this.isConnected ? '' : ', but is not connected';
                finish(reject, new Error(`${this.deviceId} waits for ${what}${state}`));
            };
            const timer = setTimeout(giveUp, milliseconds);
            this.#listeners.add(check);
            check();
        });
    }

    /// Waits for an event, removes it from the events and returns its argument.
    async hear(name, milliseconds) {
        const isIt = event => event[0] === name;
        await this.until(() => this.events.some(isIt), name, milliseconds);
        return this.events.splice(this.events.findIndex(isIt), 1)[0][1];
    }

    leave() {
        this.line.terminate();
    }
}

module.exports = {Guest};
