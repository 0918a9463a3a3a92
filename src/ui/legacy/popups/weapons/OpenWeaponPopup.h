#pragma once

#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenScale.h"
#include "foundation/tweens/TweenTransform.h"
#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

struct GUIWeapon;
class ArsenaMatrixlWeaponCell;
class MatrixWeapon;

/// Gives the player a weapon from a chest, which flies to its place in the grid. Callers hide the popup.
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
    std::vector<Ref<TweenColor>> upgradeStars;            ///< The weapon's stars, one for each level.
    std::vector<Ref<TweenScale>> upgredeStarsTweenScale;  ///< The tweens that let a new star grow.
    Ref<TweenScale> spriteTween;                          ///< The tween with which the weapon appears.
    Ref<TweenColor> weaponNameTweenColor;

    // The grid of all weapons, and the tweens with which the new weapon flies to its place in the grid.
    Template<MatrixWeapon> matrixWeaponTemplate;
    Ref<SceneObject> matrixWeaponRoot;
    Ref<TweenTransform> tweenTransform;
    Ref<TweenScale> tweenScale;
    /// The tween of a ring around the weapon. Plays when the weapon has reached its place in the grid.
    Ref<TweenScale> tweenAddScale;

    std::vector<Ref<SceneObject>> hidedObjects;  ///< Objects that are inactive after the weapon has arrived.

    // Delays of the animation in seconds.
    float delayForUpgdadeStars = 0.2f;
    float delayBeforStartArriveIcon = 1;
    float delayForClosePopup = 2;
    float showStarsDelay = 0.3f;
    float hideStarsDelay = 0.2f;

    Color enableStarColor;
    Color disableStarColor = {60, 50, 110, 255};

    bool IsShowStartTween = true;  ///< If false, the weapon appears without an animation.

    void InitPopup();

    using GUIPopup::Hide;
    using GUIPopup::Show;
    void Show(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;
    void Hide(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;

    void OnCreate() override;

private:
    void Play(const Task<>& task);  // Starts an animation, which StopReveal cancels.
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
