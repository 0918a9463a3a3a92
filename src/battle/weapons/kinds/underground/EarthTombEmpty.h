#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Where a stone stands, seen from the middle one.
NAMED_ENUM(EarthTombStoneType, int, right = 0, center = 1, left = 2)

/// A heavy stone: slams in, digs itself a pit with straight walls and sinks to its floor. The last one of
/// them stays on top, and bursts once more.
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
    float lastExplosionDamageCoeff = 1;  ///< How many times as strong the second blast is.
    float fallingSpeed = 10000;          ///< Units a second, into the pit.
    float yStoneOffset = 100;            ///< It sinks so much deeper than the floor.
    Vec3 effectPositionOffset;           ///< Where its streak and the sign of its second blast are.
    std::vector<LevelSettings> levelSettings = {{}};  ///< Of the last one.

    Event<> OnLastStoneCollision;  ///< It is all over.
    EarthTombStoneType StoneType = EarthTombStoneType::center;
    float MinYPoint = 0;  ///< The common floor.

    void StartMovingAction() override;
    void WeaponLevelActivity() override;
    void PhysicActivity() override;
    void BeforeDestroyActions() override;

private:
    Task<> BurstAgain();
    Task<> Sink();
};

}
