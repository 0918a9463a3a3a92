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

/// Cards were won or bought: they fly one by one to the weapon or tank that they make better. The player has
/// them from the beginning, however early this is closed.
class GetWeaponPopup : public UiGeneralWidget {
    FIELDS(GetWeaponPopup, UiGeneralWidget, newWeaponCell, description, showAnimation, flyingCard,
           tankNewWeaponRoot, canvasGroupTank, tankAnimation, tankName, weaponCells, upgradeTankObject,
           upgradeTankBar, tankProgressLabel, filledArrow, skipButton)

public:
    // Left, what came.
    Ref<TankNewWeaponCell> newWeaponCell;
    Ref<Text> description;
    Ref<SingleTweenAnimation> showAnimation;
    Template<TankNewWeaponCell> flyingCard;  ///< Comes from there, one for each that was won.
    Ref<SceneObject> tankNewWeaponRoot;

    // Right, who gets it.
    Ref<CanvasGroup> canvasGroupTank;
    Ref<SkeletonAnimation> tankAnimation;
    Ref<Text> tankName;
    std::vector<Ref<TankWeaponCell>> weaponCells;
    Ref<SceneObject> upgradeTankObject;  ///< Only for cards of the tank.
    Ref<Sprite> upgradeTankBar;
    Ref<Text> tankProgressLabel;
    Ref<SceneObject> filledArrow;

    Ref<SimpleButton> skipButton;

    using UiGeneralWidget::Hide;
    void OnCreate() override;
    void Show() override;
    void Hide() override;

private:
    /// What came, and how many cards there were before.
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
    int _needCountCard = 0;  // For the next level of the tank.
    Ref<TankWeaponCell> _rewardWeaponCell;
    std::vector<Ref<TankNewWeaponCell>> _weaponCards;
};

}
