#pragma once

#include "foundation/GameFlow.h"

#include <optional>
#include <string>
#include <vector>

namespace GameFlow {

// Acts. The key is the number in MultiplayerEventCodes, or 0 for a record inside another act. Angles are in
// degrees. A DriverID is the id of the player whose tank is meant. Received acts may be wrong or harmful:
// content/settings/MatchMessages.yaml describes their form, and the ActGate decides from whom and when they
// are accepted.

struct ActMessage {
    FIELDS(ActMessage, void, key, playerId)

    int key = 0;
    /// The sender. Only set in TankHealthPointsMessage.
    std::optional<std::string> playerId;
};

/// The rotation of a tank, in the form that the messages need. Only the angle around the z axis is used.
struct Quaternion {
    FIELDS(Quaternion, void, x, y, z, w)

    float x = 0;
    float y = 0;
    float z = 0;
    float w = 1;

    static Quaternion FromAngle(float degrees);
    float ToAngle() const;  ///< Returns the angle around the z axis, from 0 to 360 degrees.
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

    float WeaponDragRatio = 0;  ///< The power.
    float WeaponAngle = 0;
    int WeaponType = 0;
    int WeaponLevel = 0;
    std::string DriverID;
    Vec3 Position;  ///< Position of the tank.
    Quaternion Rotation;
    int CurrentRoutIndex = 0;
    float BarrelAngle = 0;
    int RoundNumber = 0;
};

/// The player has tapped. Projectiles of this player that wait for a tap do their action at WeaponPosition.
struct TapActivationMessage : ActMessage {
    FIELDS(TapActivationMessage, ActMessage, DriverID, WeaponPosition, WeaponAngle, WeaponVelocity)

    std::string DriverID;
    Vec3 WeaponPosition;
    float WeaponAngle = 0;
    float WeaponVelocity = 0;
};

struct TimeMessage : ActMessage {
    FIELDS(TimeMessage, ActMessage, time, currentTimerTime, roundNumber)

    double time = 0;              ///< The sender's clock, in milliseconds since 1970.
    double currentTimerTime = 0;  ///< Seconds for which the current team has been aiming.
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
    /// The hills: x goes from 0 to 1 along the ground, y is the height there.
    std::vector<Vec2> KeyFramePropertiesForCurve;
};

struct BoxInfoMessage : ActMessage {
    FIELDS(BoxInfoMessage, ActMessage, ID, driverID, Position, Type, isRegular)

    int ID = 0;
    /// The player who gets the contents as the crate lands. If empty, whoever touches it.
    std::optional<std::string> driverID;
    Vec3 Position;
    int Type = 0;
    bool isRegular = false;  ///< If true, refills weapons that the player driverID has used up.
};

struct GetBoxInfoMessage : ActMessage {
    FIELDS(GetBoxInfoMessage, ActMessage, ID, driverID, Type)

    int ID = 0;
    std::string driverID;  ///< The player who gets the contents of the crate.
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

/// The whole state of the match. Sent by the master.
struct SyncMessage : ActMessage {
    FIELDS(SyncMessage, ActMessage, RandomSeeds, StartTerrainPoints, TanksInfo, Time, TimeMessage, LevelState,
           RoundNumber, CounterID, BonusCounterID, Players, WeaponLeftTeamWeaponsType,
           WeaponRightTeamWeaponsType, WasTimerActive, MapInfo, EffectOnTerrainInfos, BonusBoxes)

    std::vector<int> RandomSeeds;
    /// The outline of the ground: the surface from left to right, then the points below it.
    std::vector<Vec2> StartTerrainPoints;
    std::vector<MultiplayerTankInfo> TanksInfo;
    double Time = 0;
    GameFlow::TimeMessage TimeMessage;
    int LevelState = 0;
    int RoundNumber = 0;
    int CounterID = 0;
    int BonusCounterID = 0;
    engine::Yaml Players;  // Only older versions fill Players and the following two fields.
    engine::Yaml WeaponLeftTeamWeaponsType;
    engine::Yaml WeaponRightTeamWeaponsType;
    bool WasTimerActive = false;
    MapInfoMessage MapInfo;
    std::vector<MultiplayerEffectOnTerrainInfo> EffectOnTerrainInfos;
    std::vector<BoxInfoMessage> BonusBoxes;
};

/// A tank has started to drive, or has stopped.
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

/// The master confirms the other player's shot.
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

/// Shows the name of a weapon above a tank.
struct ShootingInfoMessage : ActMessage {
    FIELDS(ShootingInfoMessage, ActMessage, DriverID, WeaponNameKey)

    std::string DriverID;
    std::string WeaponNameKey;
};

/// A player has returned to the game from the background.
struct PlayerOnlineMessage : ActMessage {
    FIELDS(PlayerOnlineMessage, ActMessage, UserID, IsOnline)

    std::string UserID;
    bool IsOnline = false;
};

// Messages that only older versions send.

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
