#pragma once

#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Two doors open near an enemy. He is drawn into the lower one, falls out of the upper one, again and again,
/// and is thrown to the ground in the end. If nobody is near it just bursts.
class Portal : public WeaponGeneral {
    FIELDS(Portal, WeaponGeneral, levelSettings, portalActivityRadius, hidePortalEffectType,
           portalsCreationDelay, portalsMovementDelay, startPortalHeight, bottomPortalEffectType,
           topPortalEffectType, moveToBottomPortalDuration, portalFinalForce)

public:
    struct LevelSettings {
        FIELDS(LevelSettings, void, betweenPortalHeight, portalPhasesDurations)

        float betweenPortalHeight = 500;
        std::vector<float> portalPhasesDurations = {0.4f};  ///< Seconds of each fall from door to door.
    };
    std::vector<LevelSettings> levelSettings = {{}};
    float portalActivityRadius = 420;
    float portalsCreationDelay = 0.1f;  ///< Seconds from the impact until the doors are there,
    float portalsMovementDelay = 0.4f;  ///< and until he is drawn into the lower one.
    float startPortalHeight = 250;      ///< Of the lower door, above the place of the impact.
    float moveToBottomPortalDuration = 0.3f;
    float portalFinalForce = 10000000;
    WeaponEffectType hidePortalEffectType = WeaponEffectType::AdditionalEffect;
    WeaponEffectType bottomPortalEffectType = WeaponEffectType::SecondAdditionalEffect;
    WeaponEffectType topPortalEffectType = WeaponEffectType::ThirdAdditionalEffect;

    void CollisionActivity(const CollisionInfo& collision) override;
    void BeforeDestroyActions() override;

private:
    void StartPortals(Tank& tank);
    Vec3 GetBottom() const;  ///< Where the lower door is,
    Vec3 GetTop() const;     ///< and the upper one.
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
