#pragma once

#include "foundation/windows/animations/FromToScaleAnimation.h"
#include "foundation/windows/animations/MoveToAnimation.h"
#include "foundation/windows/animations/UIFadeAnimations.h"
#include "foundation/windows/UiWidget.h"

namespace GameFlow {

class GUITank;
class UpgradeCard;
struct GUIWeapon;

/// A card that the player has won. The large one tells what came and how many of it are left, while small
/// ones fly to where they belong.
class TankNewWeaponCell : public UiWidget {
    FIELDS(TankNewWeaponCell, UiWidget, card, weaponCountText, tweenCounterScale, showAnimation,
           moveToStartAnimation, weaponIcon, moveToTargetAnimation, tweenMainScale)

public:
    // The large one.
    Ref<UpgradeCard> card;
    Ref<Text> weaponCountText;
    Ref<UIFadeAnimations> tweenCounterScale;  ///< Of the number.
    Ref<FromToScaleAnimation> showAnimation;
    Ref<MoveToAnimation> moveToStartAnimation;

    // The small ones.
    Ref<Sprite> weaponIcon;
    Ref<MoveToAnimation> moveToTargetAnimation;
    Ref<FromToScaleAnimation> tweenMainScale;

    /// The large one, for a weapon or else for the tank. It waits for MoveCell.
    void Initialize(const GUITank& tank, const GUIWeapon* weapon, int cardsCount);
    void MoveCell();
    void UpdateCounter();  ///< One has flown off.
    void HideCounter();
    Text& CardCountText() const { return *weaponCountText; }

    /// A small one, which is not seen before it flies.
    void InitializeCard(const std::string& icon);
    void MoveCard(SceneObject& target);

private:
    void ShowCount();

    int _currentCardsCount = 0;
};

}
