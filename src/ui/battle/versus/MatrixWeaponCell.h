#pragma once

#include "foundation/kinds/WeaponType.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenScale.h"
#include "foundation/tweens/TweenTransform.h"

namespace GameFlow {

class Tank;

/// The card of a weapon that flies before a match: into its slot, off the screen, and into the tank.
class MatrixWeaponCell : public Component {
    FIELDS(MatrixWeaponCell, Component, normalSprite, iconSprite, weaponNameLabel, tweenMainScale,
           tweenSelectTransform, tweenSelectScale, tweenFinalBounce, tweenFlyScale, tweenWavePosition,
           tweenTransformDurationIn, showTransformCurve, showScaleCurve, tweenPositionDuration,
           tweenPositionFadeCurve)

public:
    Ref<Sprite> normalSprite;  ///< The card itself.
    Ref<Sprite> iconSprite;
    Ref<Text> weaponNameLabel;

    // Each moves another object, one inside of the other.
    Ref<TweenScale> tweenMainScale;            ///< Nothing is seen before its end state.
    Ref<TweenTransform> tweenSelectTransform;  ///< From place to place.
    Ref<TweenScale> tweenSelectScale;          ///< On the way.
    Ref<TweenScale> tweenFinalBounce;          ///< In the slot.
    Ref<TweenScale> tweenFlyScale;             ///< Off the screen, together with the next one.
    Ref<TweenPosition> tweenWavePosition;

    float tweenTransformDurationIn = 1;  ///< Seconds into the slot.
    Curve showTransformCurve = StraightCurve;
    Curve showScaleCurve = StraightCurve;
    float tweenPositionDuration = 0.3f;  ///< Seconds off the screen.
    Curve tweenPositionFadeCurve = StraightCurve;

    void Initialize(const std::string& spriteName, WeaponType weaponType, const std::string& weaponName);
    void ShowCell() { tweenMainScale->SetEndStateImmediately(); }

    void Move(SceneObject& target, float scale);
    void PlayFinalBounce();
    void FinalFade();

    /// Stops over the tank and drops into it.
    void TransformToTank(Tank& tank, SceneObject& startTransform);

    const std::string& GetWeaponCellName() const { return weaponNameLabel->GetText(); }

private:
    void DropInto(Ref<Tank> tank);
};

}
