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

/// The visual effects of a weapon. By default their templates are named after the types of the tank and the
/// weapon: TankShots.TANK at the barrel, KINDEffect.Trail behind the projectile and KINDEffect for the
/// explosion. The template of a weapon names only effects that differ.
class WeaponEffect : public Component {
    FIELDS(WeaponEffect, Component, weaponEffects, weaponOnTerrainTemplate)

public:
    static constexpr const char* TRAIL_ROOT_NAME = "TrailRoot";  ///< The child object that the trail follows.

    std::map<WeaponEffectType, AssetLink> weaponEffects;
    Template<SceneObject> weaponOnTerrainTemplate;  ///< The patch or mine that the weapon leaves.

    /// Returns the template of an effect, or null if the weapon has none of this type.
    const SceneObject* Find(WeaponEffectType type) const;

    /// Shows an effect as a child of the parent. Returns null if the weapon has none of this type.
    SceneObject* PlayWeaponEffect(WeaponEffectType type, SceneObject& parent, const Vec3& position);

    /// Shows the flash of a shot (OnShoot) and then its smoke (AfterShoot). Both have to be drawn for a
    /// barrel that points to the right.
    void PlayWeaponShotRoutine(SceneObject& parent, const Vec3& position);

    /// Leaves a patch or a mine, and returns it. Returns null if the weapon leaves nothing.
    SceneObject* CreateWeaponOnTerrain(const Vec3& position, const WeaponGeneral& weapon) const;
    SceneObject* CreateWeaponOnTerrainFromPool(const Vec3& position) const;
    /// The template of the patch. Null if the weapon leaves a mine or nothing.
    const EffectOnTerrain* GetWeaponOnTerrain() const;

    /// Returns the damage of the acid that sticks to a tank after a hit.
    WeaponOnTerrainInfo GetWeaponOnTerrainDamageInfo(const Ref<Tank>& owner,
                                                     const std::string& iconSpriteName) const;

    /// Removes the trail at once, and lets the effect of type IdleEffect fade.
    void ClearEffects();
    void ClearTrail();  ///< Lets the trail of the projectile fade.
    Ref<SceneObject> GetTrail() const { return _trail; }
    /// Returns null if the projectile has no TrailRoot.
    SceneObject* GetTrailParent() const { return GetOwner().FindChild(TRAIL_ROOT_NAME); }

    /// Lets an effect fade where it is, even if the projectile is gone.
    static void MoveEffectAndDestroy(SceneObject& effect);

    void OnDestroy() override { ClearEffects(); }

private:
    const SceneObject* FindShot() const;
    WeaponType GetWeaponType() const;
    Task<> PlayShot(Ref<SceneObject> parent, Vec3 position);

    Ref<SceneObject> _trail;
    Ref<SceneObject> _idleEffect;
};

}
