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

/// The card of a weapon. Before a match it shows the player a weapon, and then flies into the tank. In the
/// older interface, such cards also form a grid of all weapons.
class MatrixWeaponCell : public Component {
    FIELDS(MatrixWeaponCell, Component, normalSprite, iconSprite, frameSprite, weaponNameLabel, disableColor,
           tweenMainPosition, tweenMainRotation, tweenMainScale, tweenMainColor, tweenAdditive, tweenFading,
           tweenSelectTransform, tweenSelectScale, tweenFinalBounce, tweenFlyScale, tweenWavePosition,
           wavePositionCoefficient, tweenTransformDurationIn, tweenTransformDurationOut, showTransformCurve,
           showScaleCurve, fadeTransformCurve, fadeScaleCurve, tweenPositionDuration, tweenPositionFadeCurve)

public:
    /// When a card lands in the grid, cards within this distance move aside. Neighbours have a distance of 1.
    static constexpr float WAVE_MAX_INDEX = 4;

    Ref<Sprite> normalSprite;  ///< The background of the card.
    Ref<Sprite> iconSprite;
    Ref<Sprite> frameSprite;  ///< The frame of the card. May be missing.
    Ref<Text> weaponNameLabel;
    Color disableColor;  ///< Colour of the frame if the player doesn't have the weapon.

    // Tweens that make the invisible card appear. All except tweenMainScale may be missing.
    Ref<TweenPosition> tweenMainPosition;  ///< Moves the card to its place in the grid.
    Ref<TweenRotation> tweenMainRotation;  ///< Turns the card upright while it appears.
    Ref<TweenScale> tweenMainScale;
    Ref<TweenColor> tweenMainColor;
    Ref<TweenColor> tweenAdditive;  ///< Lights up the card. Cards far from the middle light up later.

    Ref<TweenColor> tweenFading;  ///< A flash over the card. May be missing.

    // Tweens for the flights of the card. Each one changes another object, so that several can play at once.
    Ref<TweenTransform> tweenSelectTransform;  ///< Moves the card to a slot or tank.
    Ref<TweenScale> tweenSelectScale;          ///< Scales the card on its way to a slot or tank.
    Ref<TweenScale> tweenFinalBounce;          ///< Lets the card bounce when it lands in a slot.
    Ref<TweenScale> tweenFlyScale;             ///< Scales the card on its way off the screen.
    Ref<TweenPosition> tweenWavePosition;
    float wavePositionCoefficient = 60;  ///< How far a card moves aside at most when another one lands.

    // Seconds of the card's flight into a slot, and of the flight out of it.
    float tweenTransformDurationIn = 1;
    float tweenTransformDurationOut = 1;
    Curve showTransformCurve = StraightCurve;
    Curve showScaleCurve = StraightCurve;
    Curve fadeTransformCurve = StraightCurve;
    Curve fadeScaleCurve = StraightCurve;
    float tweenPositionDuration = 0.3f;  ///< Seconds of the card's flight off the screen.
    Curve tweenPositionFadeCurve = StraightCurve;

    /// The column and row of a card, counted from the upper left corner, and those of the middle of the grid.
    struct Place {
        int indexX = 0;
        int indexY = 0;
        int indexCentralX = 1;
        int indexCentralY = 1;
    };

    /// Sets the contents of the card, which stays invisible. Cards of weapons that the player lacks are grey.
    virtual void Initialize(const GUIWeapon& weapon, bool isAvailable, const Place& place);
    WeaponType CurrentWeaponType() const { return _currentWeaponType; }
    int CurrentIndexX() const { return _place.indexX; }
    int CurrentIndexY() const { return _place.indexY; }
    const std::string& GetWeaponCellName() const { return weaponNameLabel->GetText(); }

    void ShowCell();  ///< Shows the card without an animation.
    void Show();
    void Hide();
    void HideImmediately();

    /// Moves the card. isShow chooses the duration and the curves: for the way into a slot, or out of it.
    void Move(SceneObject& target, float scale, bool isShow = true);
    void PlayFinalBounce();
    void PlayFading();
    void FinalFade();

    /// Lets this card bounce when a card lands in the grid. If isCentral is true, this card is the one that
    /// lands. Otherwise it also moves aside. The shift leads from the landing card to this one, in columns
    /// and rows.
    void Wave(bool isCentral, Vec2 shift);

    /// Moves the card from the start to a place above the tank, and then lets it drop into the tank.
    void TransformToTank(Tank& tank, SceneObject& startTransform);

private:
    std::vector<Tweener*> GetMainTweens() const;
    void PrepareMainTweens();
    void DropInto(Ref<Tank> tank);

    WeaponType _currentWeaponType{};
    Place _place;
};

}
