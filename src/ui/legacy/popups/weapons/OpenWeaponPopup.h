#pragma once

#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenScale.h"
#include "foundation/tweens/TweenTransform.h"
#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

struct GUIWeapon;
class ArsenaMatrixlWeaponCell;
class MatrixWeapon;

/// Shows a weapon from a chest: its stars light up, and then it flies to its place among all weapons. Callers
/// have to hide the popup.
class OpenWeaponPopup : public GUIPopup {
    FIELDS(OpenWeaponPopup, GUIPopup, weaponSprite, weaponNameLabel, upgradeStars, upgredeStarsTweenScale,
           delayForUpgdadeStars, spriteTween, matrixWeaponTemplate, matrixWeaponRoot, tweenScale,
           tweenAddScale, tweenTransform, weaponNameTweenColor, hidedObjects, upgradeStarsRoot,
           delayBeforStartArriveIcon, delayForClosePopup, showStarsDelay, hideStarsDelay, enableStarColor,
           disableStarColor)

public:
    Ref<Sprite> weaponSprite;
    Ref<Text> weaponNameLabel;
    Ref<SceneObject> upgradeStarsRoot;
    std::vector<Ref<TweenColor>> upgradeStars;            ///< One for each level.
    std::vector<Ref<TweenScale>> upgredeStarsTweenScale;  ///< One for each level.
    Ref<TweenScale> spriteTween;                          ///< Plays when the weapon appears.
    Ref<TweenColor> weaponNameTweenColor;

    // For the weapon's flight to its place among all weapons.
    Template<MatrixWeapon> matrixWeaponTemplate;
    Ref<SceneObject> matrixWeaponRoot;
    Ref<TweenTransform> tweenTransform;
    Ref<TweenScale> tweenScale;
    Ref<TweenScale> tweenAddScale;  ///< Plays when the weapon has arrived.

    std::vector<Ref<SceneObject>> hidedObjects;  ///< Inactive after the weapon has arrived.

    // Seconds.
    float delayForUpgdadeStars = 0.2f;
    float delayBeforStartArriveIcon = 1;
    float delayForClosePopup = 2;
    float showStarsDelay = 0.3f;
    float hideStarsDelay = 0.2f;

    Color enableStarColor;
    Color disableStarColor = {60, 50, 110, 255};

    bool IsShowStartTween = true;  ///< If false, the weapon is there at once.

    void InitPopup();

    using GUIPopup::Hide;
    using GUIPopup::Show;
    void Show(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;
    void Hide(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;

    void OnCreate() override;

private:
    void Play(const Task<>& task);  // StopReveal cancels the task.
    void StopReveal();
    void Reset();
    void ShowGrid();
    Task<> PlayReveal();
    Task<> PlayArrival();
    void SetStars();
    void LightNewStar(std::size_t star);
    void HideStars();
    void FlyToCell();
    void Finish();

    const GUIWeapon* _currentWeapon = nullptr;
    int _currentLevel = 0;
    Ref<MatrixWeapon> _matrixWeapon;
    Ref<ArsenaMatrixlWeaponCell> _cell;
    Ref<SceneObject> _fxGo;
    CancelToken _reveal;
};

}
