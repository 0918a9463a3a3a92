#pragma once

#include "foundation/GameFlow.h"

#include <optional>
#include <string>
#include <vector>

namespace GameFlow {

// What the two devices of a match tell each other. Each record has its number of MultiplayerEventCodes as
// "key"; as a part of another one it has 0. Angles are degrees, and a DriverID is the player whose tank it
// is.
//
// Whatever comes may be nonsense, or meant to do harm: content/settings/MatchMessages.yaml says how an act
// has to look, and the ActGate from whom and when it is taken.

struct ActMessage {
    FIELDS(ActMessage, void, key, playerId)

    int key = 0;
    std::optional<std::string> playerId;  ///< Whom the master answers. With health it is the master.
};

/// How a tank is turned, for games in which it could be turned in all directions.
struct Quaternion {
    FIELDS(Quaternion, void, x, y, z, w)

    float x = 0;
    float y = 0;
    float z = 0;
    float w = 1;

    static Quaternion FromAngle(float degrees);
    float ToAngle() const;  ///< From 0 to 360.
};

struct BarrelTransformMessage : ActMessage {
    FIELDS(BarrelTransformMessage, ActMessage, DriverID, Angle, Velocity, IsReadyForShot)

    std::string DriverID;
    float Angle = 0;
    float Velocity = 0;
    bool IsReadyForShot = false;
};

struct FireMessage : ActMessage {
    FIELDS(FireMessage, ActMessage, WeaponDragRatio, WeaponAngle, WeaponType, WeaponLevel, DriverID, Position,
           Rotation, CurrentRoutIndex, BarrelAngle, RoundNumber)

    float WeaponDragRatio = 0;  ///< How strong it is, from 0 to 1.
    float WeaponAngle = 0;
    int WeaponType = 0;
    int WeaponLevel = 0;
    std::string DriverID;
    Vec3 Position;  ///< Of the tank.
    Quaternion Rotation;
    int CurrentRoutIndex = 0;
    float BarrelAngle = 0;
    int RoundNumber = 0;
};

/// The player has touched the screen: whatever of this tank can be set off in flight is set off there.
struct TapActivationMessage : ActMessage {
    FIELDS(TapActivationMessage, ActMessage, DriverID, WeaponPosition, WeaponAngle, WeaponVelocity)

    std::string DriverID;
    Vec3 WeaponPosition;
    float WeaponAngle = 0;
    float WeaponVelocity = 0;
};

struct TimeMessage : ActMessage {
    FIELDS(TimeMessage, ActMessage, time, currentTimerTime, roundNumber)

    double time = 0;              ///< Of the sender's clock, in ms since 1970.
    double currentTimerTime = 0;  ///< Seconds since the turn has begun.
    int roundNumber = 0;
};

struct EmojiMessage : ActMessage {
    FIELDS(EmojiMessage, ActMessage, DriverID, EmojiType)

    std::string DriverID;
    int EmojiType = 0;
};

struct MapInfoMessage : ActMessage {
    FIELDS(MapInfoMessage, ActMessage, BackgroundType, KeyFramePropertiesForCurve)

    int BackgroundType = 0;
    std::vector<Vec2>
        KeyFramePropertiesForCurve;  ///< From 0 to 1 along the ground, and how high it is there.
};

struct BoxInfoMessage : ActMessage {
    FIELDS(BoxInfoMessage, ActMessage, ID, driverID, Position, Type, isRegular)

    int ID = 0;
    std::optional<std::string> driverID;  ///< To whom it belongs. Empty for the first who comes.
    Vec3 Position;
    int Type = 0;
    bool isRegular = false;  ///< It brings back what its owner has used up.
};

struct GetBoxInfoMessage : ActMessage {
    FIELDS(GetBoxInfoMessage, ActMessage, ID, driverID, Type)

    int ID = 0;
    std::string driverID;  ///< Who gets what is in it.
    int Type = 0;
};

struct TankTransformMessage : ActMessage {
    FIELDS(TankTransformMessage, ActMessage, DriverID, Position, CurrentRoutIndex, EulerAngles)

    std::string DriverID;
    Vec3 Position;
    int CurrentRoutIndex = 0;
    Vec3 EulerAngles;
};

struct MultiplayerTankInfo {
    FIELDS(MultiplayerTankInfo, void, DriverID, TankTransform, BarrelTransform, HP, Fuel)

    std::string DriverID;
    TankTransformMessage TankTransform;
    BarrelTransformMessage BarrelTransform;
    int HP = 0;
    float Fuel = 0;
};

struct MultiplayerEffectOnTerrainInfo {
    FIELDS(MultiplayerEffectOnTerrainInfo, void, ID, OwnerDriverID, WeaponOnTerrainType, StartRound, Timer,
           Position)

    int ID = 0;
    std::string OwnerDriverID;
    int WeaponOnTerrainType = 0;
    int StartRound = 0;
    float Timer = 0;
    Vec3 Position;
};

/// All that the master knows of the match.
struct SyncMessage : ActMessage {
    FIELDS(SyncMessage, ActMessage, RandomSeeds, StartTerrainPoints, TanksInfo, Time, TimeMessage, LevelState,
           RoundNumber, CounterID, BonusCounterID, Players, WeaponLeftTeamWeaponsType,
           WeaponRightTeamWeaponsType, WasTimerActive, MapInfo, EffectOnTerrainInfos, BonusBoxes)

    std::vector<int> RandomSeeds;
    std::vector<Vec2> StartTerrainPoints;  ///< The surface from left to right, then what lies below.
    std::vector<MultiplayerTankInfo> TanksInfo;
    double Time = 0;
    GameFlow::TimeMessage TimeMessage;
    int LevelState = 0;
    int RoundNumber = 0;
    int CounterID = 0;
    int BonusCounterID = 0;
    engine::Yaml Players;  // Older versions filled these three.
    engine::Yaml WeaponLeftTeamWeaponsType;
    engine::Yaml WeaponRightTeamWeaponsType;
    bool WasTimerActive = false;
    MapInfoMessage MapInfo;
    std::vector<MultiplayerEffectOnTerrainInfo> EffectOnTerrainInfos;
    std::vector<BoxInfoMessage> BonusBoxes;
};

/// A tank starts to drive, or stands still.
struct MovementStateChangeMessage : ActMessage {
    FIELDS(MovementStateChangeMessage, ActMessage, DriverID, MovingStateType, Speed, Position, Rotation,
           eulerAngleZ, CurrentRoutIndex, IsFliped)

    std::string DriverID;
    int MovingStateType = 0;
    float Speed = 0;
    Vec3 Position;
    Vec3 Rotation;
    float eulerAngleZ = 0;
    int CurrentRoutIndex = 0;
    bool IsFliped = false;

    std::string ToString() const;
};

/// The master agrees to a shot of somebody else.
struct GeneralFireMessage : ActMessage {
    FIELDS(GeneralFireMessage, ActMessage, FireMessage, MasterPosition, MasterRotation)

    GameFlow::FireMessage FireMessage;
    Vec3 MasterPosition;
    Quaternion MasterRotation;
};

struct TankHealthPointsMessage : ActMessage {
    FIELDS(TankHealthPointsMessage, ActMessage, DriverID, healthPoints)

    std::string DriverID;
    int healthPoints = 0;
};

/// The name of a weapon appears over a tank.
struct ShootingInfoMessage : ActMessage {
    FIELDS(ShootingInfoMessage, ActMessage, DriverID, WeaponNameKey)

    std::string DriverID;
    std::string WeaponNameKey;
};

/// A player is back after a look at something else.
struct PlayerOnlineMessage : ActMessage {
    FIELDS(PlayerOnlineMessage, ActMessage, UserID, IsOnline)

    std::string UserID;
    bool IsOnline = false;
};

// Known to older versions, and not sent.

struct RoundCanceledMessage : ActMessage {
    FIELDS(RoundCanceledMessage, ActMessage, CanceledRoundNumber, CanceledRoundPlayer)

    int CanceledRoundNumber = 0;
    std::string CanceledRoundPlayer;
};

struct DriverIDMessage : ActMessage {
    FIELDS(DriverIDMessage, ActMessage, DriverID)

    std::string DriverID;
};

struct DamageTankInfo {
    FIELDS(DamageTankInfo, void, id, value)

    std::string id;
    float value = 0;
};

struct DamageInfoMessage : ActMessage {
    FIELDS(DamageInfoMessage, ActMessage, player, kills, damages)

    std::string player;
    std::vector<std::string> kills;
    std::vector<DamageTankInfo> damages;
};

struct ExplosionInfo {
    FIELDS(ExplosionInfo, void, explosionPosition, explosionRadius, tankOwnerId, weaponId)

    Vec3 explosionPosition;
    float explosionRadius = 0;
    std::string tankOwnerId;
    std::string weaponId;
};

}
