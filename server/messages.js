// What players may send. Members may be missing, but none may be there that isn't listed here.
'use strict';

const number = value => typeof value === 'number';
const whole = Number.isInteger;
const flag = value => typeof value === 'boolean';
const text = value => typeof value === 'string' && value.length <= 100;
const list = (fits, most) => value => Array.isArray(value) && value.length <= most && value.every(fits);
const record = members => value =>
    typeof value === 'object' && value !== null && !Array.isArray(value) &&
    Object.keys(value).every(name => Object.hasOwn(members, name) && members[name](value[name]));

const point = record({x: number, y: number, z: number});
const rotation = record({x: number, y: number, z: number, w: number});
const act = members => record({key: whole, playerId: text, ...members});

const barrel = act({DriverID: text, Angle: number, Velocity: number, IsReadyForShot: flag});
const shot = act({
    WeaponDragRatio: number, WeaponAngle: number, WeaponType: whole, WeaponLevel: whole, DriverID: text,
    Position: point, Rotation: rotation, CurrentRoutIndex: whole, BarrelAngle: number, RoundNumber: whole,
});
const time = act({time: number, currentTimerTime: number, roundNumber: whole});
const map = act({BackgroundType: whole, KeyFramePropertiesForCurve: list(point, 1000)});
const box = act({ID: whole, driverID: text, Position: point, Type: whole, isRegular: flag});
const tank = record({
    DriverID: text, BarrelTransform: barrel, HP: whole, Fuel: number,
    TankTransform: act({DriverID: text, Position: point, CurrentRoutIndex: whole, EulerAngles: point}),
});
const groundEffect = record({
    ID: whole, OwnerDriverID: text, WeaponOnTerrainType: whole, StartRound: whole, Timer: number, Position: point,
});
const state = act({
    RandomSeeds: list(whole, 50), StartTerrainPoints: list(point, 5000), TanksInfo: list(tank, 10), Time: number,
    TimeMessage: time, LevelState: whole, RoundNumber: whole, CounterID: whole, BonusCounterID: whole,
    WasTimerActive: flag, MapInfo: map, EffectOnTerrainInfos: list(groundEffect, 200), BonusBoxes: list(box, 200),
});

// Acts by their keys, with the member that must name the sender. Some only the master may send.
const acts = {
    4: {fits: barrel, sender: 'DriverID'},
    5: {fits: shot, sender: 'DriverID'},
    6: {fits: act({DriverID: text, WeaponPosition: point, WeaponAngle: number, WeaponVelocity: number}), sender: 'DriverID'},
    7: {fits: time, isOfMaster: true},
    8: {fits: act({DriverID: text, EmojiType: whole}), sender: 'DriverID'},
    9: {fits: map, isOfMaster: true},
    11: {fits: box, isOfMaster: true},
    12: {fits: state, isOfMaster: true},
    14: {
        fits: act({
            DriverID: text, MovingStateType: whole, Speed: number, Position: point, Rotation: point,
            eulerAngleZ: number, CurrentRoutIndex: whole, IsFliped: flag,
        }),
        sender: 'DriverID',
    },
    15: {fits: act({FireMessage: shot, MasterPosition: point, MasterRotation: rotation}), isOfMaster: true},
    17: {fits: act({DriverID: text, healthPoints: whole}), sender: 'playerId', isOfMaster: true},
    18: {fits: act({ID: whole, driverID: text, Type: whole}), isOfMaster: true},
    19: {fits: act({DriverID: text, WeaponNameKey: text}), sender: 'DriverID'},
    1000: {fits: act({UserID: text, IsOnline: flag}), sender: 'UserID'},
};

function isAct(message, deviceId, isMaster) {
    const kind = whole(message?.key) && acts[message.key];
    return kind && kind.fits(message) && (isMaster || !kind.isOfMaster) &&
        (!kind.sender || message[kind.sender] === deviceId);
}

const isSearch = record({
    playerInfo: record({
        nickname: text, RandomSeeds: list(whole, 50), WeaponTypes: list(whole, 200), WeaponLevels: list(whole, 200),
        TankType: whole, TankLevel: whole, contentVersion: text, code: whole, message: text, time: number,
    }),
});

module.exports = {isAct, isSearch, isText: text};
