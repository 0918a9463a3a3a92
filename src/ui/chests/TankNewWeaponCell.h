#pragma once

#include "foundation/windows/animations/FromToScaleAnimation.h"
#include "foundation/windows/animations/MoveToAnimation.h"
#include "foundation/windows/animations/UIFadeAnimations.h"
#include "foundation/windows/UiWidget.h"

namespace GameFlow {

class GUITank;
class UpgradeCard;
struct GUIWeapon;

/// A card in GetWeaponPopup. One large card shows what the player has got. Small cards fly from it to the
/// weapon or tank that they upgrade.
class TankNewWeaponCell : public UiWidget {
    FIELDS(TankNewWeaponCell, UiWidget, card, weaponCountText, tweenCounterScale, showAnimation,
           moveToStartAnimation, weaponIcon, moveToTargetAnimation, tweenMainScale)

public:
    // Fields that only the large card uses.
    Ref<UpgradeCard> card;
    Ref<Text> weaponCountText;
    Ref<UIFadeAnimations> tweenCounterScale;  ///< An animation that fades out the number of cards.
    Ref<FromToScaleAnimation> showAnimation;
    Ref<MoveToAnimation> moveToStartAnimation;

    // Fields that only small cards use.
    Ref<Sprite> weaponIcon;
    Ref<MoveToAnimation> moveToTargetAnimation;
    Ref<FromToScaleAnimation> tweenMainScale;

    /// Prepares the large card: for the weapon, or for the tank if the weapon is null. MoveCell shows the
    /// card.
    void Initialize(const GUITank& tank, const GUIWeapon* weapon, int cardsCount);
    void MoveCell();
    void UpdateCounter();  ///< Lowers the shown number of cards by one.
    void HideCounter();
    Text& CardCountText() const { return *weaponCountText; }

    /// Prepares a small card, which is invisible until MoveCard.
    void InitializeCard(const std::string& icon);
    void MoveCard(SceneObject& target);

private:
    void ShowCount();

    int _currentCardsCount = 0;
};

}
