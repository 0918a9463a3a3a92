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
    // Only for the large card.
    Ref<UpgradeCard> card;
    Ref<Text> weaponCountText;
    Ref<UIFadeAnimations> tweenCounterScale;  ///< Fades out the number of cards.
    Ref<FromToScaleAnimation> showAnimation;
    Ref<MoveToAnimation> moveToStartAnimation;

    // Only for small cards.
    Ref<Sprite> weaponIcon;
    Ref<MoveToAnimation> moveToTargetAnimation;
    Ref<FromToScaleAnimation> tweenMainScale;

    /// Prepares the large card, which MoveCell shows. If the weapon is null, the card is for the tank.
    void Initialize(const GUITank& tank, const GUIWeapon* weapon, int cardsCount);
    void MoveCell();
    void UpdateCounter();  ///< Lowers the shown number of cards by one.
    void HideCounter();
    Text& CardCountText() const { return *weaponCountText; }

    void InitializeCard(const std::string& icon);  ///< Prepares a small card, invisible until MoveCard.
    void MoveCard(SceneObject& target);

private:
    void ShowCount();

    int _currentCardsCount = 0;
};

}
