#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Whether a stone falls in the middle of its row, or to the left or right of the middle.
NAMED_ENUM(EarthTombStoneType, int, right = 0, center = 1, left = 2)

/// A heavy stone that falls, explodes, digs a pit with straight walls and sinks to its floor. The last stone
/// stays on top and explodes a second time.
class EarthTombEmpty : public WeaponGeneral {
    FIELDS(EarthTombEmpty, WeaponGeneral, isLast, beforeLastExplosionDelay, lastExplosionDamageCoeff,
           fallingSpeed, yStoneOffset, levelSettings, effectPositionOffset)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, bigStoneScale, terrainDestroyRadius)
        float bigStoneScale = 1;
        float terrainDestroyRadius = 2.6f;
    };

    EarthTombEmpty() { actionType = WeaponActionType::Physic; }

    bool isLast = false;
    float beforeLastExplosionDelay = 0.6f;
    float lastExplosionDamageCoeff = 1;  ///< Factor for the damage of the last stone's second explosion.
    float fallingSpeed = 10000;          ///< Speed of the sinking stone, in units a second.
    float yStoneOffset = 100;            ///< The stone sinks this much deeper than the floor of its pit.
    /// Position of the effects at the start and before the second explosion, relative to the stone.
    Vec3 effectPositionOffset;
    std::vector<LevelSettings> levelSettings = {{}};  ///< Size and crater of the last stone at each level.

    Event<> OnLastStoneCollision;  ///< Raised when the last stone has exploded a second time.
    EarthTombStoneType StoneType = EarthTombStoneType::center;
    float MinYPoint = 0;  ///< Height of the pit's floor, to which all stones sink.

    void StartMovingAction() override;
    void WeaponLevelActivity() override;
    void PhysicActivity() override;
    void BeforeDestroyActions() override;

private:
    Task<> BurstAgain();
    Task<> Sink();
};

}
