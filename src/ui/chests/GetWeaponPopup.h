#pragma once

#include "engine/core/Enum.h"
#include "foundation/windows/animations/SingleTweenAnimation.h"
#include "foundation/windows/UiGeneralWidget.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)
class GUITank;
class SimpleButton;
class TankNewWeaponCell;
class TankWeaponCell;
struct GUIWeapon;

/// A popup that shows cards that were won or bought. The cards fly one by one to the weapon or tank that they
/// upgrade. The player owns them as soon as the popup opens, even if it is closed early.
class GetWeaponPopup : public UiGeneralWidget {
    FIELDS(GetWeaponPopup, UiGeneralWidget, newWeaponCell, description, showAnimation, flyingCard,
           tankNewWeaponRoot, canvasGroupTank, tankAnimation, tankName, weaponCells, upgradeTankObject,
           upgradeTankBar, tankProgressLabel, filledArrow, skipButton)

public:
    // The left side of the popup: the new cards.
    Ref<TankNewWeaponCell> newWeaponCell;
    Ref<Text> description;
    Ref<SingleTweenAnimation> showAnimation;
    Template<TankNewWeaponCell> flyingCard;  ///< One small card flies for each new card.
    Ref<SceneObject> tankNewWeaponRoot;

    // The right side of the popup: the tank that gets the cards, and its weapons.
    Ref<CanvasGroup> canvasGroupTank;
    Ref<SkeletonAnimation> tankAnimation;
    Ref<Text> tankName;
    std::vector<Ref<TankWeaponCell>> weaponCells;
    Ref<SceneObject> upgradeTankObject;  ///< Shown only if the cards are for the tank.
    Ref<Sprite> upgradeTankBar;
    Ref<Text> tankProgressLabel;
    Ref<SceneObject> filledArrow;

    Ref<SimpleButton> skipButton;

    using UiGeneralWidget::Hide;
    void OnCreate() override;
    void Show() override;
    void Hide() override;

private:
    /// The new cards, and how many of the same kind the player had before.
    struct Cards {
        const GUITank* tank = nullptr;
        const GUIWeapon* weapon = nullptr;
        int count = 0;
        int before = 0;
    };
    static Cards TakeReward();
    static Cards Find(TankType tank, WeaponType weapon, int count);
    void MakeCards();
    void ShowTank(TankType type);
    void SetTankUpgradeInfo(int current);
    Task<> PlaySequence();
    void PlayTankAnimation();
    Task<> SendCards();
    Task<> OnGetCard(int number);
    void OnGetCardsWeapon();
    void OnGetCardsTank(int count);
    void SkipButton_OnClick();
    void ClosePopup();

    Cards _reward;
    int _needCountCard = 0;  // Number of cards that the tank needs for its next level.
    Ref<TankWeaponCell> _rewardWeaponCell;
    std::vector<Ref<TankNewWeaponCell>> _weaponCards;
};

}
