#pragma once

#include "foundation/GameFlow.h"
#include "foundation/tweens/TweenPosition.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)
class SimpleButton;
class SpriteProgressBar;

NAMED_ENUM(GUIWeaponUpgradeInfoState, int, UpgradeIsNotAvailable = 0, UpgradeIsAvailable = 1,
           UpgradeButtonEnable = 2, MaxLevel = 3, UpgradeLocked = 4)

/// Shows a weapon with its stars and cards, and a button for the next level:
///
///     info.SetWeaponType(WeaponType::BigShot);
class GUIWeaponUpgradeInfo : public Component {
    FIELDS(GUIWeaponUpgradeInfo, Component, weaponNameLabel, weaponIconSprite, weaponIconLockedColor,
           cardButton, notAvailableUpgradeTweenPosition, starSprites, colorStarEnable, colorStarDisable,
           weaponCardsProgressBar, weaponCardsCountLabels, greenArrowTweenPosition,
           greenArrowTweenPositionDuration, upgradeButton, upgradePrice, blueProgressBarObject,
           greenProgressBarObject, upgradeButtonObject, maxWeaponLevelObject, closedMaskObject,
           closedMaskTankLevelSprite, closedMaskAnimation, lockedTextColor, unlockedTextColor, backSprite,
           backSpriteLockedColor, backSpriteUnlockedColor, tutorialButtonEffectTemplate,
           tutorialCellEffectTemplate)

public:
    static constexpr const char* UNLOCKING_WEAPON_ANIMATION_NAME = "animation";
    static constexpr const char* SHAKE_ENDS_EVENT_NAME = "Start_effect";

    Event<> UpgradeWeaponCompleted;

    Ref<Text> weaponNameLabel;
    Ref<Sprite> weaponIconSprite;
    Color weaponIconLockedColor = {120, 120, 140, 255};
    Ref<SimpleButton> cardButton;
    /// The tween that shakes the card if an upgrade isn't possible.
    Ref<TweenPosition> notAvailableUpgradeTweenPosition;

    std::vector<Ref<Sprite>> starSprites;
    Color colorStarEnable;
    Color colorStarDisable = {255, 255, 255, 0};
    Ref<SpriteProgressBar> weaponCardsProgressBar;
    std::vector<Ref<Text>> weaponCardsCountLabels;
    Ref<TweenPosition> greenArrowTweenPosition;
    float greenArrowTweenPositionDuration = 1;

    Ref<SimpleButton> upgradeButton;
    Ref<Text> upgradePrice;

    // Depending on the state, one of these is visible: the progress, the button, or the highest level.
    Ref<SceneObject> blueProgressBarObject;
    Ref<SceneObject> greenProgressBarObject;
    Ref<SceneObject> upgradeButtonObject;
    Ref<SceneObject> maxWeaponLevelObject;

    // The lock over a weapon, with the medal that the tank needs for it.
    Ref<SceneObject> closedMaskObject;
    Ref<Sprite> closedMaskTankLevelSprite;
    Ref<SkeletonAnimation> closedMaskAnimation;
    Color lockedTextColor = {200, 200, 220, 255};
    Color unlockedTextColor;

    Ref<Sprite> backSprite;
    Color backSpriteLockedColor = {190, 190, 210, 255};
    Color backSpriteUnlockedColor;

    // The first effect points at the upgrade button until a new player has learned to use it. After that, the
    // second one marks each weapon that can be upgraded.
    Template<SceneObject> tutorialButtonEffectTemplate;
    Template<SceneObject> tutorialCellEffectTemplate;

    GameFlow::WeaponType WeaponType() const { return _weaponType; }
    void SetWeaponType(GameFlow::WeaponType type);
    GUIWeaponUpgradeInfoState CurrentState() const { return _currentState; }
    void SetCurrentState(GUIWeaponUpgradeInfoState state);

    void Initialize();
    void ChangeClosedMaskCellState(bool isUnlocked, const std::string& closedMaskSpriteName = {});
    void PlayUpgradeWeaponLevelOnStar(int level);
    void PlayTutorialEffects(GUIWeaponUpgradeInfoState state);

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void ShowStars(int level);
    void FillCardCell(bool isLocked);
    static void ShowEffect(Ref<SceneObject>& effect, bool isShown,
                           const Template<SceneObject>& effectTemplate, const Component& place);
    void UpgradeButton_OnClick();
    void TryUpgrade();
    void CardButton_OnClick();

    GameFlow::WeaponType _weaponType{};
    GUIWeaponUpgradeInfoState _currentState = GUIWeaponUpgradeInfoState::UpgradeIsNotAvailable;
    int _currentWeaponUpgradePrice = 0;
    int _cachedWeaponLevel = 0;
    bool _isWeaponLocked = false;
    Ref<SceneObject> _tutorialButtonEffect;
    Ref<SceneObject> _tutorialCellEffect;
};

}
