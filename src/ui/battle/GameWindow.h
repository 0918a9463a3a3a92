#pragma once

#include "battle/BattleWindow.h"
#include "battle/LevelState.h"
#include "battle/tanks/MovingState.h"
#include "ui/framework/Popup.h"

#include <map>

namespace engine {
class Stick;
}

namespace GameFlow {

class BattleTouches;
class DamageInfo;
class GUIDamageInfo;
class GUIWeaponShootInfo;
class SharingDamageInfo;
class SideHealth;
class SimpleButton;
class TankInfo;
class WeaponBar;

/// The window through which the player fights: drives, aims, chooses a weapon and fires, and sees how both
/// sides are doing. What fingers do on the battle itself is in BattleTouches.
class GameWindow : public Popup, public BattleWindow {
    FIELDS(GameWindow, Popup, leftSide, rightSide, sharingDamageInfo, timerText, fuelProgressBarFiller,
           moveJoystick, fireButton, menuButton, tankLocationButton, touches, weaponBar, targetInfo,
           angleLabel, powerLabel, hudElements, damageLayout, parentForTankUI, tankInfoTemplate,
           tankNavigationArrowTemplate, damageInfoTemplate, weaponShootInfoTemplate, emojiLeftParent,
           emojiRightParent, statusSigns, shieldSign, musicKeys)

public:
    Ref<SideHealth> leftSide;
    Ref<SideHealth> rightSide;
    Ref<SharingDamageInfo> sharingDamageInfo;
    Ref<Text> timerText;
    Ref<Sprite> fuelProgressBarFiller;

    // Controls.
    Ref<engine::Stick> moveJoystick;
    Ref<SimpleButton> fireButton;
    Ref<SimpleButton> menuButton;
    Ref<SimpleButton> tankLocationButton;  ///< Shows the player's tank again.
    Ref<BattleTouches> touches;
    Ref<WeaponBar> weaponBar;
    std::vector<Ref<SceneObject>> hudElements;  ///< Hidden while the player cannot act.

    // The aim of the tank whose turn it is.
    Ref<SceneObject> targetInfo;
    Ref<Text> angleLabel;
    Ref<Text> powerLabel;

    // What lies over the tanks.
    Ref<SceneObject> damageLayout;
    Ref<SceneObject> parentForTankUI;
    Template<TankInfo> tankInfoTemplate;
    Template<SceneObject> tankNavigationArrowTemplate;
    Template<GUIDamageInfo> damageInfoTemplate;
    Template<GUIWeaponShootInfo> weaponShootInfoTemplate;
    Ref<SceneObject> emojiLeftParent;
    Ref<SceneObject> emojiRightParent;

    std::map<WeaponOnTerrainType, Ref<SceneObject>> statusSigns;  ///< For what the player's tank stands in.
    Ref<SceneObject> shieldSign;
    std::vector<std::string> musicKeys;

    void CustomUpdate() override;
    void InitHUDWithNicknames(const std::string& leftName, const std::string& rightName) override;
    void UpdateFuelProgresBarVolume(const Tank& tank, bool isScaleBar) override;
    void DeactiveHudOnFire() override;
    SharingDamageInfo* GetSharingDamageInfo() const override;
    void SetActiveHudEffectWithType(WeaponOnTerrainType type, bool isActive) override;
    void SetActiveHudHillEffectWithType(WeaponOnTerrainType type, bool isActive) override;
    void SetActiveHudShieldBarrier(bool isActive) override;
    SceneObject& GetDamageLayout() override { return *damageLayout; }
    SceneObject& GetParentForTankUI() override { return *parentForTankUI; }
    SceneObject& GetPositionForEmoji(bool isFromLeft) override;

    using Popup::Hide;
    void Hide(const std::string& result) override;

    void OnCreate() override;
    void OnEnable() override;
    void OnStart() override;
    void OnDisable() override;

private:
    void Drive();
    void Fire();
    void Pause();
    void ShowOwnTank();
    void ShowControls();
    void ShowAim();
    Tank* GetControlledTank() const;  ///< Null while the player cannot act.

    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void Level_OnTimerChanged(float time);
    void Level_OnTankCreate(Tank& tank);
    void Tank_OnHealthPointsShown(Tank& tank, int lost, const DamageInfo& hit);
    void Tank_OnWeaponNameShown(Tank& tank, const std::string& name);
    void Tank_OnHealthChanged(Tank& tank, bool isRight, float ratio);

    std::map<Ref<Tank>, Ref<TankInfo>> _tankInfos;
    MovingState _driving = MovingState::None;
};

}
