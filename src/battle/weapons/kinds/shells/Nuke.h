#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile with one heavy explosion. The shot lasts two seconds longer, so that the players can watch
/// the cloud. Afterwards the ground glows for a long time.
class Nuke : public WeaponGeneral {
    FIELDS(Nuke, WeaponGeneral, firstLevelEffect, thirdLevelEffect, thirdLevelTerrainDestroyRadius,
           radiationOnTerraiCount, distanceBetweenRadiation)

public:
    // Effects of the mushroom cloud below level 4 and from level 4 on, and the radius of the crater from
    // level 4 on.
    WeaponEffectType firstLevelEffect = WeaponEffectType::AdditionalEffect;
    WeaponEffectType thirdLevelEffect = WeaponEffectType::AdditionalEffect;
    float thirdLevelTerrainDestroyRadius = 5;
    int radiationOnTerraiCount = 8;
    float distanceBetweenRadiation = 100;

    void SetNeedDestroy(bool isDone = true) override;
    void WeaponLevelActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void ExplosionActions() override { ExplodeHeavily(); }

protected:
    void PlayAnnouncerAudio() const override;

private:
    void CreateRadiationOnTerrain() const;
};

}
