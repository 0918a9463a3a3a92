// Checks the messages of players against content/settings/MatchMessages.yaml, which the game reads, too.
'use strict';
const fs = require('fs');
const path = require('path');
const Ajv = require('ajv');
const {parse} = require('yaml');

const file = path.join(__dirname, '../content/settings/MatchMessages.yaml');
const shapes = parse(fs.readFileSync(file, 'utf8'), {maxAliasCount: -1});
const ajv = new Ajv({removeAdditional: 'all', keywords: ['sender', 'isOfMaster']});
const isName = ajv.compile(shapes.parts.name);
const isSearch = ajv.compile(shapes.match);
const acts = new Map(Object.entries(shapes.act).map(([key, shape]) => [Number(key), {...shape, fits: ajv.compile(shape)}]));

function isAct(message, deviceId, isMaster) {
    const act = acts.get(message?.key);
    return act !== undefined && act.fits(message) && (isMaster || !act.isOfMaster) &&
        (!act.sender || message[act.sender] === deviceId);
}

module.exports = {isAct, isName, isSearch};
