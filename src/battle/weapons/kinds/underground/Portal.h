#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that opens two doors near an enemy, one above the other. The enemy is drawn into the lower
/// door, falls out of the upper one several times and is thrown to the ground at the end. If no enemy is
/// near, the projectile just explodes.
class Portal : public WeaponGeneral {
    FIELDS(Portal, WeaponGeneral, levelSettings, portalActivityRadius, hidePortalEffectType,
           portalsCreationDelay, portalsMovementDelay, startPortalHeight, bottomPortalEffectType,
           topPortalEffectType, moveToBottomPortalDuration, portalFinalForce)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, betweenPortalHeight, portalPhasesDurations)

        float betweenPortalHeight = 500;
        /// Seconds of the first fall from the upper door to the lower one, of the second fall, and so on.
        std::vector<float> portalPhasesDurations = {0.4f};
    };
    std::vector<LevelSettings> levelSettings = {{}};
    float portalActivityRadius = 420;
    // Seconds from the impact until the doors appear, and until the enemy is drawn into the lower one.
    float portalsCreationDelay = 0.1f;
    float portalsMovementDelay = 0.4f;
    float startPortalHeight = 250;  ///< Height of the lower door above the place of the impact.
    float moveToBottomPortalDuration = 0.3f;
    float portalFinalForce = 10000000;
    WeaponEffectType hidePortalEffectType = WeaponEffectType::AdditionalEffect;
    WeaponEffectType bottomPortalEffectType = WeaponEffectType::SecondAdditionalEffect;
    WeaponEffectType topPortalEffectType = WeaponEffectType::ThirdAdditionalEffect;

    void CollisionActivity(const CollisionInfo& collision) override;
    void BeforeDestroyActions() override;

private:
    void StartPortals(Tank& tank);
    // Positions of the lower and the upper door.
    Vec3 GetBottom() const;
    Vec3 GetTop() const;
    void OpenPortal(WeaponEffectType type, const Vec3& place);
    Task<> ActivatePortals();
    Task<> MoveTank(Vec3 from, Vec3 to, float seconds);
    void ThrowDown();
    void ClosePortals();
    void EnemyTank_OnTankCollidedWithTerrain();

    Ref<Tank> _enemyTank;
    std::vector<Ref<SceneObject>> _portals;
};

}
