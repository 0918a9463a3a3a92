#pragma once

#include "engine/core/Enum.h"
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenScale.h"
#include "progress/UpgradeCardInfo.h"
#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

DECLARE_ENUM(EffectType)
class GarageTank;
class SimpleButton;

/// Celebrates the upgrade of a weapon or a tank that was paid before. A tap ends the celebration.
///
///     popup.WeaponType = WeaponType::BigShot;
///     popup.UpgradeLevel = 3;
///     popup.SetUpgradeLevelType(UpgradeLevelType::UpgradeWeapon);
///     popup.Show();
class UpgradeWeaponPopupOld : public GUIPopup {
    FIELDS(UpgradeWeaponPopupOld, GUIPopup, backgroundButton, weaponUpgradeObject, tankUpgradeObject,
           tankInfoObject, upgradeWeaponAnimantion, upgradeWeaponAnimantionColor, appearAnimation,
           disappearAnimation, delayBetweenAnimations, weaponNameLabel, weaponIconSprite, starsSprites,
           getStarControls, enableColor, disableColor, showWeaponControl, showTankControl, delayForStarEffect,
           timeToDestroyStarEffect, effectEnableDelay, delayForHide, delayForClose, effectParentTransform,
           upgradeTankAnimantion, upgradeTankAnimantionColor, hpLabel, hpLabelScale, tankIconSprite,
           tankIconSpriteScale, hpEffectDelay, delayTankUpgradeAppear, delayBetweenTweens, garageTankObject,
           garageTankObjectColor)

public:
    static constexpr int COUNT_LETTERS_WHEN_NON_DOWNSCALE = 13;
    static constexpr float ONE_LETTER_MULTIPLE = 0.045f;
    static constexpr int WEAPON_LEVEL_OFFSET = 2;  ///< The level of a weapon that brings the first star.
    static constexpr float TANK_HP_UPDATE_DELAY = 0.36f;
    static constexpr float TANK_LEVEL_ICON_UPDATE_DELAY = 0.36f;

    Ref<SimpleButton> backgroundButton;
    Ref<SceneObject> weaponUpgradeObject;
    Ref<SceneObject> tankUpgradeObject;
    Ref<SceneObject> tankInfoObject;

    // For the upgrade of a weapon: the weapon and its stars.
    Ref<SkeletonAnimation> upgradeWeaponAnimantion;
    Ref<TweenColor> upgradeWeaponAnimantionColor;
    std::string appearAnimation = "weapon_level";
    std::string disappearAnimation = "disappear";
    float delayBetweenAnimations = 0.7f;
    Ref<Text> weaponNameLabel;
    Ref<Sprite> weaponIconSprite;
    std::vector<Ref<Sprite>> starsSprites;
    std::vector<Ref<GUIControl>> getStarControls;  ///< Controls that show a newly won star.
    Color enableColor;
    Color disableColor = {255, 255, 255, 0};
    Ref<GUIControl> showWeaponControl;
    Ref<SceneObject> effectParentTransform;

    // For the upgrade of a tank: the tank, its medal and its health.
    Ref<GUIControl> showTankControl;
    Ref<SkeletonAnimation> upgradeTankAnimantion;
    Ref<TweenColor> upgradeTankAnimantionColor;
    Ref<Text> hpLabel;
    Ref<TweenScale> hpLabelScale;
    Ref<Sprite> tankIconSprite;
    Ref<TweenScale> tankIconSpriteScale;
    Ref<SceneObject> garageTankObject;
    Ref<TweenColor> garageTankObjectColor;

    // Seconds between the steps of the animation.
    float delayForStarEffect = 2;
    float timeToDestroyStarEffect = 0.5f;
    float effectEnableDelay = 0;
    float delayForHide = 0.5f;
    float delayForClose = 2;
    float hpEffectDelay = 0.5f;
    float delayTankUpgradeAppear = 1;
    float delayBetweenTweens = 1;

    // What was upgraded. UpgradeLevel is the new level of a weapon, and isn't read for tanks.
    GameFlow::TankType TankType = GameFlow::TankType::Abrams;
    GameFlow::WeaponType WeaponType = GameFlow::WeaponType::BigShot;
    int UpgradeLevel = 2;

    /// Must be called after the fields above are set. If the popup is visible, the animation starts again.
    void SetUpgradeLevelType(UpgradeLevelType type);

    /// Returns the scale for the name of a weapon. Names with more letters are smaller.
    static float GetNameScale(std::size_t letters);

    using GUIPopup::Show;
    void Show(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;

    void OnCreate() override;
    void OnDisable() override;

private:
    void Initialize();
    void InitializeWeapon();
    void AddTank();
    Task<> PlayWeaponSequence();
    Task<> PlayTankSequence(int level);
    void ShowTankLevel(int level);
    void LightStar(std::size_t star);
    void PlayEffect(EffectType type, SceneObject& parent, float seconds);
    void Skip();

    UpgradeLevelType _upgradeLevelType = UpgradeLevelType::UpgradeWeapon;
    Ref<GarageTank> _garageTank;
    std::vector<Ref<SceneObject>> _effects;
    std::optional<Task<>> _sequence;
};

}
