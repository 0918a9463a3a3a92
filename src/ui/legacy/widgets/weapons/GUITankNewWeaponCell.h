/*
 * Declares a cell that shows either a pile of won cards or one card that leaves it. A pile needs
 * Initialize before MoveCell, which uses the stored start position, and BounceCell continues from
 * the scale at which MoveCell ends. A single card needs InitializeCard and then MoveCard, which
 * shows it and turns it off again after the flight.
 */
#pragma once

#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenRotation.h"
#include "foundation/tweens/TweenScale.h"

namespace GameFlow {

class GUIControl;

/// A pile of cards that the player has won. The pile flies in, and then the cards leave one by one.
class GUITankNewWeaponCell : public Component {
    FIELDS(GUITankNewWeaponCell, Component, weaponIcon, backgroundIcon, cardBack, weaponNameText,
           weaponCountText, tweenMainPosition, tweenMainRotation, tweenMainScale, tweenMainColor,
           tweenCounterScale, tweenNameScale, mainColorControl, mainMoveScale, mainBounceScale,
           mainStartScale, cardEndScale, mainMoveScaleCurve, cardColorWeapon, cardColorTank)

public:
    // Scale of the icon if it shows a tank; a weapon's icon has scale 1.
    static constexpr float TANK_ICON_COEFFICENT = 0.7f;

    Ref<Sprite> weaponIcon;
    Ref<Sprite> backgroundIcon;
    Ref<Sprite> cardBack;
    Ref<Text> weaponNameText;
    Ref<Text> weaponCountText;

    Ref<TweenPosition> tweenMainPosition;
    Ref<TweenRotation> tweenMainRotation;
    Ref<TweenScale> tweenMainScale;
    Ref<TweenColor> tweenMainColor;
    Ref<TweenScale> tweenCounterScale;
    Ref<TweenScale> tweenNameScale;
    Ref<GUIControl> mainColorControl;

    // By default a pile grows from 0.2 to 1.1 and settles at 1, and a single card shrinks from 1
    // to 0.3.
    Vec2 mainMoveScale = {1.1f, 1.1f};
    Vec2 mainBounceScale = {1, 1};
    Vec2 mainStartScale = {0.2f, 0.2f};
    Vec2 cardEndScale = {0.3f, 0.3f};
    // Used only in MoveCell; the later steps switch it off.
    Curve mainMoveScaleCurve = StraightCurve;
    Color cardColorWeapon;
    Color cardColorTank;

    void Initialize(const std::string& iconName, const std::string& name, int cardsCount,
                    const Vec3& startPosition, bool isTank, const std::string& backgroundSpriteName = {});

    /// Shows a single card, which is inactive until MoveCard.
    void InitializeCard(const std::string& iconName, bool isTank,
                        const std::string& backgroundSpriteName = {});

    void MoveCell(float duration);
    void BounceCell(float duration);
    void UpdateCounter();  ///< Subtracts one card from the number on the pile.
    void HidenCounter(float duration);
    // The target is relative to the same origin as the tween's begin position, which is zero.
    void MoveCard(float duration, const Vec3& targetPosition);

private:
    void ShowIcon(const std::string& iconName, bool isTank, const std::string& backgroundSpriteName);
    void Scale(Vec2 begin, Vec2 end, float duration);

    // The number on the label. Initialize sets it, and UpdateCounter lowers it without a limit.
    int _currentCardsCount = 0;
    Vec3 _mainStartPosition;
};

}
