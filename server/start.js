// Starts servers for the tests and for load.js.
'use strict';
const {spawn} = require('child_process');

const processes = [];
const end = () => processes.forEach(process => process.kill('SIGKILL'));

/// Starts a process and waits until it listens. Its output is in process.log, and its port in process.port.
async function start(command, ...options) {
    const process = spawn(command, options);
    processes.push(process);
    process.log = '';
    const isReady = /listening on (\d+)|Ready to accept/;
    await new Promise((resolve, reject) => {
        process.stdout.on('data', text => {
            process.log += text;
            if (isReady.test(process.log))
                resolve();
        });
        process.stderr.on('data', text => { process.log += text; });
        process.on('exit', () => reject(new Error(process.log)));
    });
    process.port = isReady.exec(process.log)[1];
    return process;
}

module.exports = {start, end, processes};
