#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponType.h"
#include "foundation/assets/AssetLink.h"

#include <map>

namespace GameFlow {

class WeaponGeneral;

/// What is seen of a weapon, from moment to moment. By itself it leaves KINDEffect.Trail behind it and bursts
/// as KINDEffect; a template names only what differs.
class WeaponEffect : public Component {
    FIELDS(WeaponEffect, Component, weaponEffects, weaponOnTerrainTemplate, weaponOnTerrainRounds)

public:
    std::map<WeaponEffectType, AssetLink> weaponEffects;
    Template<SceneObject> weaponOnTerrainTemplate;  ///< Fire, ice, a mine or the like that it leaves behind,
    int weaponOnTerrainRounds = 0;                  ///< for so many rounds.

    /// Plays it in the world, as a child of something. Null if there is nothing to see then.
    SceneObject* PlayWeaponEffect(WeaponEffectType type, WeaponType weapon, SceneObject& parent,
                                  const Vec3& position);

    /// Leaves its fire, ice, mine or the like on the ground. Null if it has none.
    SceneObject* CreateWeaponOnTerrain(const Vec3& position, const WeaponGeneral& weapon) const;

    /// The trail and the idle effect fade where they are.
    void ClearEffects();
    void ClearTrail();
    Ref<SceneObject> GetTrail() const { return _trail; }

    /// Lets one effect fade where it is.
    static void MoveEffectAndDestroy(SceneObject& effect);

    void OnDestroy() override { ClearEffects(); }

private:
    const SceneObject* Find(WeaponEffectType type, WeaponType weapon) const;

    Ref<SceneObject> _trail;
    Ref<SceneObject> _idleEffect;
};

}
