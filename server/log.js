// Nobody can fill the log, however often he comes back.
'use strict';

const MostLines = 100;  // In a minute.
let minute = 0;
let lines = 0;

function log(text) {
    const now = Math.floor(performance.now() / 60000);
    if (now !== minute) {
        if (lines > MostLines)
            console.log(`${lines - MostLines} more lines like these`);
        minute = now;
        lines = 0;
    }
    if (++lines <= MostLines)
        console.log(text);
}

module.exports = {log};
