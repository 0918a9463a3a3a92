#pragma once

#include "engine/core/Enum.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenRotation.h"
#include "foundation/tweens/TweenScale.h"
#include "foundation/tweens/TweenTransform.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)
class Tank;
struct GUIWeapon;

/// The card of a weapon. Before a match it flies: into its slot, off the screen, and into the tank. In the
/// grid of all weapons it makes way for others.
class MatrixWeaponCell : public Component {
    FIELDS(MatrixWeaponCell, Component, normalSprite, iconSprite, frameSprite, weaponNameLabel, disableColor,
           tweenMainPosition, tweenMainRotation, tweenMainScale, tweenMainColor, tweenAdditive, tweenFading,
           tweenSelectTransform, tweenSelectScale, tweenFinalBounce, tweenFlyScale, tweenWavePosition,
           wavePositionCoefficient, tweenTransformDurationIn, tweenTransformDurationOut, showTransformCurve,
           showScaleCurve, fadeTransformCurve, fadeScaleCurve, tweenPositionDuration, tweenPositionFadeCurve)

public:
    static constexpr float WAVE_MAX_INDEX = 4;  ///< No wave goes farther than so many cards.

    Ref<Sprite> normalSprite;  ///< The card itself.
    Ref<Sprite> iconSprite;
    Ref<Sprite> frameSprite;  ///< May be missing.
    Ref<Text> weaponNameLabel;
    Color disableColor;  ///< Of the frame around a weapon that the player doesn't have.

    // How it appears. Nothing is seen before their end states. All but the scale may be missing.
    Ref<TweenPosition> tweenMainPosition;  ///< From a little farther out,
    Ref<TweenRotation> tweenMainRotation;  ///< askew,
    Ref<TweenScale> tweenMainScale;
    Ref<TweenColor> tweenMainColor;
    Ref<TweenColor> tweenAdditive;  ///< and a light that runs outwards.

    Ref<TweenColor> tweenFading;  ///< A flash over it; may be missing.

    // Each moves another object, one inside of the other.
    Ref<TweenTransform> tweenSelectTransform;  ///< From place to place.
    Ref<TweenScale> tweenSelectScale;          ///< On the way.
    Ref<TweenScale> tweenFinalBounce;          ///< In the slot.
    Ref<TweenScale> tweenFlyScale;             ///< Off the screen, together with the next one.
    Ref<TweenPosition> tweenWavePosition;
    float wavePositionCoefficient = 60;  ///< How far a wave pushes its neighbours.

    // Seconds into the slot and out of it.
    float tweenTransformDurationIn = 1;
    float tweenTransformDurationOut = 1;
    Curve showTransformCurve = StraightCurve;
    Curve showScaleCurve = StraightCurve;
    Curve fadeTransformCurve = StraightCurve;
    Curve fadeScaleCurve = StraightCurve;
    float tweenPositionDuration = 0.3f;  ///< Seconds off the screen.
    Curve tweenPositionFadeCurve = StraightCurve;

    /// Its column and row, counted from the upper left, and those of the middle.
    struct Place {
        int indexX = 0;
        int indexY = 0;
        int indexCentralX = 1;
        int indexCentralY = 1;
    };

    /// It is not seen yet. One that is not available is grey.
    virtual void Initialize(const GUIWeapon& weapon, bool isAvailable, const Place& place);
    WeaponType CurrentWeaponType() const { return _currentWeaponType; }
    int CurrentIndexX() const { return _place.indexX; }
    int CurrentIndexY() const { return _place.indexY; }
    const std::string& GetWeaponCellName() const { return weaponNameLabel->GetText(); }

    void ShowCell();  ///< At once.
    void Show();
    void Hide();
    void HideImmediately();

    /// Into a slot, or out of it.
    void Move(SceneObject& target, float scale, bool isShow = true);
    void PlayFinalBounce();
    void PlayFading();
    void FinalFade();

    /// Gives way to a card that so many cards away lands in its place.
    void Wave(bool isCentral, Vec2 shift);

    /// Stops over the tank and drops into it.
    void TransformToTank(Tank& tank, SceneObject& startTransform);

private:
    std::vector<Tweener*> GetMainTweens() const;
    void PrepareMainTweens();
    void DropInto(Ref<Tank> tank);

    WeaponType _currentWeaponType{};
    Place _place;
};

}
