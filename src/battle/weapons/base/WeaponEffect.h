#pragma once

#include "engine/core/Enum.h"
#include "foundation/assets/AssetLink.h"

#include <map>

namespace GameFlow {

DECLARE_ENUM(WeaponEffectType)
DECLARE_ENUM(WeaponType)
class EffectOnTerrain;
class Tank;
class WeaponGeneral;
class WeaponOnTerrainInfo;

/// What is seen of a weapon, from moment to moment. By itself it leaves the barrel with TankShots.TANK, has
/// KINDEffect.Trail behind it and bursts as KINDEffect; a template names only what differs.
class WeaponEffect : public Component {
    FIELDS(WeaponEffect, Component, weaponEffects, weaponOnTerrainTemplate)

public:
    static constexpr const char* TRAIL_ROOT_NAME = "TrailRoot";  ///< The object that its trail follows.

    std::map<WeaponEffectType, AssetLink> weaponEffects;
    Template<SceneObject> weaponOnTerrainTemplate;  ///< Fire, ice, a mine or the like that it leaves behind.

    /// Plays it in the world, as a child of something. Null if there is nothing to see then.
    SceneObject* PlayWeaponEffect(WeaponEffectType type, SceneObject& parent, const Vec3& position);

    /// It leaves the barrel, or whatever sends it out: OnShoot, and when that is over AfterShoot. Both are
    /// drawn to the right, where a barrel points.
    void PlayWeaponShotRoutine(SceneObject& parent, const Vec3& position);

    /// Leaves its fire, ice, mine or the like on the ground. Null if it has none.
    SceneObject* CreateWeaponOnTerrain(const Vec3& position, const WeaponGeneral& weapon) const;
    SceneObject* CreateWeaponOnTerrainFromPool(const Vec3& position) const;
    const EffectOnTerrain* GetWeaponOnTerrain() const;  ///< Null if that is a mine, or nothing.

    /// What a tank carries away that it has hit.
    WeaponOnTerrainInfo GetWeaponOnTerrainDamageInfo(const Ref<Tank>& owner,
                                                     const std::string& iconSpriteName) const;

    /// The trail is gone at once, and the idle effect fades where it is.
    void ClearEffects();
    void ClearTrail();  ///< It fades too.
    Ref<SceneObject> GetTrail() const { return _trail; }
    SceneObject* GetTrailParent() const { return GetOwner().FindChild(TRAIL_ROOT_NAME); }

    /// Lets one effect fade where it is.
    static void MoveEffectAndDestroy(SceneObject& effect);

    void OnDestroy() override { ClearEffects(); }

private:
    const SceneObject* Find(WeaponEffectType type) const;
    const SceneObject* FindShot() const;
    WeaponType GetWeaponType() const;
    Task<> PlayShot(Ref<SceneObject> parent, Vec3 position);

    Ref<SceneObject> _trail;
    Ref<SceneObject> _idleEffect;
};

}
