#pragma once

#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/windows/animations/FromToScaleAnimation.h"
#include "foundation/windows/animations/UIFadeAnimations.h"
#include "foundation/windows/animations/UiMovementAnimation.h"
#include "foundation/windows/Popup.h"
#include "progress/UpgradeCardInfo.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

class SimpleButton;

/// A star that stands for a level of a weapon, with the effects of its appearance.
struct StarRefs {
    FIELDS(StarRefs, void, icon, vfx, animation)

    Ref<Sprite> icon;
    Ref<engine::ParticleEffect> vfx;
    Ref<AnimationBase> animation;

    void SetColor(const Color& color) const { icon->color = color; }
    void PlayEffect() const;
    void PlayAnimation() const { animation->PlayAnimationAsync(); }
};

/// A popup that celebrates an upgrade. A weapon gets a star, and a tank gets a medal and more health. A tap
/// closes the popup early.
class UpgradeWeaponPopup : public Popup {
    FIELDS(UpgradeWeaponPopup, Popup, weaponPanel, tankPanel, garageTankAnimation, upgradeWeaponAnimation,
           upgradeTankAnimation, upgradeTankAnimationColor, upgradeWeaponAnimationColor,
           garageTankObjectColor, cardInnerAnimation, cardMovementAnimation, cardSizeAnimation,
           tankIconSpriteScale, hpLabelScale, weaponLevelOffset, tankHpUpdateDelay, tankLevelIconUpdateDelay,
           backgroundButton, weaponNameLabel, weaponIconSprite, descriptionLabel, delayForHide,
           delayForMainFlyCard, delayForStarEffect, stars, enableColor, disableColor, effectEnableDelay,
           hpLabel, tankIconSprite, tankInfoObject, delayTankUpgradeAppear, delayBetweenTweens,
           tankArrowsEffect, weaponArrowsEffect, upgradeTankIconEffect, tankHpUpdateEffect)

public:
    static constexpr const char* WEAPON_APPEAR_ANIMATION = "weapon_level";
    static constexpr const char* WEAPON_DISAPPEAR_ANIMATION = "disappear";

    Ref<SceneObject> weaponPanel;
    Ref<SceneObject> tankPanel;
    Ref<SkeletonAnimation> garageTankAnimation;     ///< The upgraded tank.
    Ref<SkeletonAnimation> upgradeWeaponAnimation;  ///< The light behind the weapon.
    Ref<SkeletonAnimation> upgradeTankAnimation;    ///< The light behind the tank.
    Ref<UIFadeAnimations> upgradeTankAnimationColor;
    Ref<UIFadeAnimations> upgradeWeaponAnimationColor;
    Ref<UIFadeAnimations> garageTankObjectColor;
    Ref<UIFadeAnimations> cardInnerAnimation;
    Ref<UiMovementAnimation> cardMovementAnimation;
    Ref<FromToScaleAnimation> cardSizeAnimation;
    Ref<FromToScaleAnimation> tankIconSpriteScale;
    Ref<FromToScaleAnimation> hpLabelScale;

    int weaponLevelOffset = 2;  ///< The level at which a weapon gets its first star.

    // The medal and the number of health points grow for a moment. These fields say when their new values
    // appear: from 0 (at the start of that moment) to 1 (at its end).
    float tankHpUpdateDelay = 0.36f;
    float tankLevelIconUpdateDelay = 0.36f;

    Ref<SimpleButton> backgroundButton;
    Ref<Text> weaponNameLabel;
    Ref<Sprite> weaponIconSprite;
    Ref<Text> descriptionLabel;
    std::vector<StarRefs> stars;
    Color enableColor;
    Color disableColor;
    Ref<Text> hpLabel;
    Ref<Sprite> tankIconSprite;
    Ref<SceneObject> tankInfoObject;

    // Seconds before the steps of PlayWeaponSequense and PlayTankSequense.
    float delayForHide = 0.5f;          ///< Before the popup closes.
    float delayForMainFlyCard = 2.17f;  ///< Before the weapon's card moves and changes its size.
    float delayForStarEffect = 2;       ///< Before the weapon's arrows, or the tank's new medal.
    float effectEnableDelay = 0;        ///< Before the light behind the weapon disappears.
    float delayTankUpgradeAppear = 1;   ///< Before the tank's arrows.
    float delayBetweenTweens = 1;       ///< Before the tank's new health.

    Ref<engine::ParticleEffect> tankArrowsEffect;
    Ref<engine::ParticleEffect> weaponArrowsEffect;
    Ref<engine::ParticleEffect> upgradeTankIconEffect;
    Ref<engine::ParticleEffect> tankHpUpdateEffect;

    // The tank or weapon that was upgraded. UpgradeLevel is the new level of a weapon, and ignored for tanks.
    GameFlow::TankType TankType = GameFlow::TankType::Abrams;
    GameFlow::WeaponType WeaponType = GameFlow::WeaponType::BigShot;
    int UpgradeLevel = 2;
    GameFlow::UpgradeLevelType UpgradeLevelType = GameFlow::UpgradeLevelType::UpgradeWeapon;

    void PlayTankArrowsEffect() const;
    void PlayWeaponArrowsEffect() const;

    using Popup::Show;
    void Show() override;
    void OnCreate() override;
    void OnDestroy() override;

private:
    void CleanUp();
    void Initialize();
    void AddTankAnimation();
    void DescribeWeapon();
    void InitializeStars();
    void PlayUpgradeWeaponLevelOnStar();
    Task<> PlayWeaponSequense();
    Task<> PlayTankSequense(int currentLevel);
    void ShowNewMedal(int level);
    void ShowNewHealth(int health);

    void BackgroundButton_OnClick();
    void SkipSequence();
    void SkipTankSequence();
    void SkipWeaponSequence();

    std::optional<Task<>> _currentRoutine;
};

}
