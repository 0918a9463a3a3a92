#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(LevelState)
class AimCircle;
class EmojiSkeletonAnimation;
class GUIDamageInfo;
class GUIWeaponShootInfo;
class Tank;
class TankInfo;
class TankPointer;
class TargetInfo;
class WaitAnimation;

/// What floats over a tank: its name and health, how it aims, and signs that come and go. Most of it lies in
/// the battle window, so there is none without one.
class TankOverlays : public Component {
    FIELDS(TankOverlays, Component, tankInfoTemplate, damageInfoTemplate, weaponShootInfo, aimCircleTemplate,
           targetInfo, tankPointerTemplate, waitAnimationTemplate, tankEmojiTemplate, flagTemplate)

public:
    Template<TankInfo> tankInfoTemplate;
    Template<GUIDamageInfo> damageInfoTemplate;
    Template<GUIWeaponShootInfo> weaponShootInfo;
    Template<AimCircle> aimCircleTemplate;
    Template<TargetInfo> targetInfo;
    Template<TankPointer> tankPointerTemplate;
    Template<WaitAnimation> waitAnimationTemplate;
    Template<EmojiSkeletonAnimation> tankEmojiTemplate;
    Template<SceneObject> flagTemplate;  ///< As its health bar is, if the other one has the same tank.

    // Each is made when it is needed first, and null without a battle window.
    TankInfo* GetTankInfo();
    TargetInfo* GetTargetInfo();
    EmojiSkeletonAnimation* GetTankEmoji();
    AimCircle& GetAimCircle();

    void ShowName();

    /// Degrees, and the power of the shot from 0 to 1.
    void ShowAim(float angle, float dragRatio);

    /// Health that it has lost or won. What concerns the player is written large.
    void ShowDamage(int damage, bool isDecreaseDamage, bool concernsPlayer);
    void ShowWeaponName(const std::string& nameKey);

    /// Whether it drives: then it does not think.
    void ShowMoving(bool isMoving);
    void HideWaitAnimation();  ///< It knows where to shoot.

    /// It is dead.
    void HideAll();

    void OnEnable() override;
    void OnStart() override;
    void OnDisable() override;

private:
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void Tank_OnHealthChanged(Tank& tank, bool isRight, float ratio);
    Tank& GetTank() const;
    void RaiseFlag();

    /// Below the battle window, over the tank, and hidden.
    template<typename T>
    T* GetOrMake(Ref<T>& overlay, const Template<T>& original);

    Ref<TankInfo> _tankInfo;
    Ref<TargetInfo> _targetInfo;
    Ref<AimCircle> _aimCircle;
    Ref<TankPointer> _tankPointer;
    Ref<WaitAnimation> _waitAnimation;
    Ref<EmojiSkeletonAnimation> _tankEmoji;
    Ref<GUIWeaponShootInfo> _weaponName;
};

}
