// The log of the server. The number of lines a minute is limited, so that no player can fill the disk.
'use strict';

const MostLines = 100;  // Per minute.
let minute = 0;
let lines = 0;

function log(text) {
    const now = Math.floor(performance.now() / 60000);
    if (now !== minute) {
        if (lines > MostLines)
            console.log(`${lines - MostLines} more lines were dropped`);
        minute = now;
        lines = 0;
    }
    if (++lines <= MostLines)
        console.log(text);
}

module.exports = {log};
