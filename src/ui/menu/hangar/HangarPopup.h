#pragma once

#include "engine/core/Enum.h"
#include "engine/ui/Leavable.h"
#include "foundation/windows/Popup.h"

namespace engine {
class List;
}

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)
class HangarButtonTank;
class NormalButton;
class NotSequencedTutorial;
class ScrollViewTanksController;
class UpgradeWeaponItem;

namespace GUI::Canvas::Popups::Hangar {
class UpgradeTankButton;
}

/// The window in which the player looks at all tanks, buys them, and upgrades them and their weapons. The
/// tank itself stands in the garage behind this window.
class HangarPopup : public Popup, public engine::Leavable {
    FIELDS(HangarPopup, Popup, buttonHidePopup, scrollViewTanksController, upgradeTankButton, weaponRows,
           textNameTank, textAboutTank, hangarButtonTank, panelLockTank, lockAnimation, tutorialVfx,
           tankButtonTutorialVfx, weaponButtonTutorialVfx, tutorials, _positionTankInGarage,
           _defaultPositionTank, _timeAnimationOpenTank)

public:
    Ref<NormalButton> buttonHidePopup;
    Ref<ScrollViewTanksController> scrollViewTanksController;
    Ref<GUI::Canvas::Popups::Hangar::UpgradeTankButton> upgradeTankButton;
    Ref<engine::List> weaponRows;
    std::vector<Ref<UpgradeWeaponItem>> upgradeWeaponItems;  ///< The rows in weaponRows, one for each weapon.
    Ref<Text> textNameTank;
    Ref<Text> textAboutTank;
    Ref<HangarButtonTank> hangarButtonTank;
    Ref<SceneObject> panelLockTank;  ///< The padlock over a tank that the player does not have.
    Ref<SkeletonAnimation> lockAnimation;

    // Tutorials, and effects that mark what a new player can do now.
    Ref<SceneObject> tutorialVfx;
    Template<SceneObject> tankButtonTutorialVfx;
    Template<SceneObject> weaponButtonTutorialVfx;
    std::vector<Ref<NotSequencedTutorial>> tutorials;

    ScrollViewTanksController& TanksScrollView() const;
    void SetActiveTutorialVfx(bool active);
    void HighlightTankButton(TankType tankType, bool state);
    void HighlightWeaponUpgradeButton(WeaponType weaponType);
    void DisableWeaponUpgradeHighlighting();
    void DisableTankButtonHighlighting();

    static void OnOpenCardShop();  ///< Opens the shop at the cards.

    using Popup::Hide;
    using Popup::Show;
    void Show(const std::string& showReason) override;
    void Hide(const std::string& result) override;
    void OnCreate() override;
    void OnBack() override;

private:
    void OnChangeTank(TankType tankType);
    void OnSelectTank(TankType tankType);
    void RedrawTank();
    void ChangeStateLock(bool isOpenTank, const std::string& animationName);

    void BuyTankClicked();
    Task<> OnPurchaseTank();
    Task<> PlayOpenTank();
    void ProcessTankBought();

    void UpgradeTankClicked();
    void TryUpgradeTank();
    void OpenShopForUpgrade(TankType tankType) const;

    // Offsets of the tank from its usual place in the garage: while this window is open, and afterwards.
    Vec2 _positionTankInGarage = {100, 77};
    Vec2 _defaultPositionTank;
    float _timeAnimationOpenTank = 2;  // Seconds until the padlock of a bought tank is open.

    Ref<SceneObject> _tankButtonTutorialVfx;
    Ref<SceneObject> _weaponButtonTutorialVfx;
    bool _isProcessBuyTank = false;
    TankType _processBuyTankType{};  // The tank whose padlock is opening.
    std::optional<Task<>> _openTank;
};

}
