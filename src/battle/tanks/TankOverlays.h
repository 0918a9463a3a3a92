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

/// What is shown over a tank: its name and health, its aim, damage numbers, emojis and the like. Most of
/// these are parts of the battle window and don't exist without it.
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
    /// A flag in the colour of the tank's health bar. Shown if the other team has the same type of tank.
    Template<SceneObject> flagTemplate;

    // Each function creates its overlay at the first call. Without a battle window, the first three return
    // null.
    TankInfo* GetTankInfo();
    TargetInfo* GetTargetInfo();
    EmojiSkeletonAnimation* GetTankEmoji();
    AimCircle& GetAimCircle();

    void ShowName();

    void ShowAim(float angle, float dragRatio);  ///< The angle is in degrees.

    /// Shows how much health the tank has lost or gained, in larger digits if that concerns the player.
    void ShowDamage(int damage, bool isDecreaseDamage, bool concernsPlayer);
    void ShowWeaponName(const std::string& nameKey);

    /// Hides the bubble of a thinking driver while the tank drives.
    void ShowMoving(bool isMoving);
    void HideWaitAnimation();  ///< Called when a bot fires.

    void HideAll();  ///< Called when the tank is dead, or an online opponent has left.

    void OnEnable() override;
    void OnStart() override;
    void OnDisable() override;

private:
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void Tank_OnHealthChanged(Tank& tank, bool isRight, float ratio);
    Tank& GetTank() const;
    void RaiseFlag();

    /// Returns the overlay. If there is none yet, creates it in the battle window, hidden over the tank.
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
