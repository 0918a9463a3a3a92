// Starts the processes that tests and load.js need.
'use strict';
const {spawn} = require('child_process');

const processes = [];
const end = () => processes.forEach(process => process.kill('SIGKILL'));

/// Waits until it is ready. What it says is in its log then, and where it listens in its port.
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
