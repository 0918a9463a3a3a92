/*
 * Connects the list of tanks, the garage behind the window, the padlock and the upgrade panel, so
 * that all of them follow the selected tank. A selection goes through OnSelectTank, which also
 * sets the padlock and the scroll position, while changes of coins, cards or levels go through
 * RedrawTank and leave those alone. A purchase runs as two tasks side by side: OnPurchaseTank
 * blocks further purchases for a moment, and PlayOpenTank opens the padlock. The window also owns
 * the effects with which the tutorials mark buttons, and shows and hides the tutorials together
 * with itself.
 */
#include "ui/menu/hangar/HangarPopup.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "engine/ui/List.h"
#include "engine/ui/ScrollView.h"
#include "foundation/audio/AudioManager.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GUIManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/menu/currency/SoftCurrencyShopPopup.h"
#include "ui/menu/garage/GarageBackground.h"
#include "ui/menu/garage/GarageTank.h"
#include "ui/menu/hangar/HangarButtonTank.h"
#include "ui/menu/hangar/NotSequencedTutorial.h"
#include "ui/menu/hangar/UpgradeTankButton.h"
#include "ui/menu/hangar/UpgradeWeaponItem.h"
#include "ui/menu/hangar/UpgradeWeaponPopup.h"
#include "ui/menu/MainMenuWindow.h"
#include "ui/menu/tanks/BaseButtonTankController.h"
#include "ui/menu/tanks/BuyTankForCoins.h"
#include "ui/menu/tanks/ScrollViewTanksController.h"
#include "ui/menu/VXWrapper.h"
#include "ui/shop/ShopWindow.h"

namespace GameFlow {

COMPONENT(HangarPopup)

namespace {

GarageBackground& GetGarage() {
    return LevelManager::Instance().GetGarageBackground()->Get<GarageBackground>();
}

}

void HangarPopup::OnCreate() {
    Popup::OnCreate();
    buttonHidePopup->OnClickButton.Add(this, [this] { Hide(AnalyticsKeys::PopupResultHideClickClose); });
    scrollViewTanksController->OnChangeTank.Add(this, &HangarPopup::OnSelectTank);
    upgradeTankButton->BuyTankClicked.Add(this, &HangarPopup::BuyTankClicked);
    upgradeTankButton->UpgradeTankClicked.Add(this, &HangarPopup::UpgradeTankClicked);
    upgradeTankButton->OpenCardShop.Add(
        this, [] { OnOpenCardShop(); });
    // Only taps count here. Swipes over the tank are ignored, and so is their direction.
    hangarButtonTank->OnDragButton.Add(this, [](bool isSwipe, bool) {
        if (!isSwipe)
            EventsDispatcher::Instance().CallTankColliderClickEvent();
    });
}

void HangarPopup::Show(const std::string& showReason) {
    // These events are static and outlive the window. Hide removes the listeners again, otherwise
    // each opening would add another redraw for the same change.
    ProgressManager::CoinsUpdate.Add(
        this, [this](bool) { RedrawTank(); });
    ProgressManager::OnTankUpgraded.Add(this, [this](int) { RedrawTank(); });
    ProgressManager::OnWeaponCardsChanged.Add(this, &HangarPopup::RedrawTank);
    GetGarage().ChangeVisibilityBackground(true);
    EventsDispatcher::Instance().ChangeGarageTankPosition(_positionTankInGarage);
    AudioManager::Instance().SetPause(AudioType::HangarTank, false);
    AudioManager::Instance().SetPause(AudioType::Music, true);
    // Comes before the tutorials, because BuyTank reads the selected tank in its Show. Marks left
    // from the last opening are also cleared first, so that a tutorial can set its own afterwards.
    scrollViewTanksController->TrySelectDefaultTank();
    DisableTankButtonHighlighting();
    for (const auto& tutorial : tutorials) {
        // The tutorials reach the list of tanks through the popup they get here, so Initialize
        // must come before Show.
        tutorial->Initialize(*this);
        tutorial->Show();
    }
    Popup::Show(showReason);
}

void HangarPopup::OnBack() {
    Hide(AnalyticsKeys::PopupResultHideClickClose);
}

void HangarPopup::Hide(const std::string& result) {
    ProgressManager::CoinsUpdate.RemoveAll(this);
    ProgressManager::OnTankUpgraded.RemoveAll(this);
    ProgressManager::OnWeaponCardsChanged.RemoveAll(this);
    GetGarage().ChangeVisibilityBackground(false);
    EventsDispatcher::Instance().ChangeGarageTankPosition(_defaultPositionTank);
    AudioManager::Instance().SetPause(AudioType::HangarTank, true);
    AudioManager::Instance().SetPause(AudioType::Music, false);
    UiManager::Instance().Get<MainMenuWindow>().Show(AnalyticsKeys::PopupShowReasonOpenHangar);
    for (const auto& tutorial : tutorials)
        tutorial->Hide();
    // _openTank keeps its task after the padlock has opened, so Stop can also meet a task that has
    // already ended.
    if (_openTank)
        _openTank->Stop();
    Popup::Hide(result);
}

ScrollViewTanksController& HangarPopup::TanksScrollView() const {
    return *scrollViewTanksController;
}

// Draws the selected tank anew without OnSelectTank, so that an update of the coins in the middle
// of a purchase neither stops the padlock nor scrolls the weapons back to the top.
void HangarPopup::RedrawTank() {
    OnChangeTank(scrollViewTanksController->GetCurrentSelectTankType());
}

void HangarPopup::OnChangeTank(TankType tankType) {
    const ContentManager& content = ContentManager::Instance();
    textNameTank->SetText(content.GetTankByType(tankType)->GetTankNameLocalization());
    textAboutTank->SetText(content.GetTankByType(tankType)->GetTankDescriptionLocalization());
    upgradeTankButton->UpdateViewPanelUpgradeTank(tankType);
    GetGarage().ChangeSelectedTank(tankType);
    // The callback of Show appends an item for each row, so the items of the previous tank have to
    // go first. HighlightWeaponUpgradeButton searches this list.
    upgradeWeaponItems.clear();
    weaponRows->Show(content.WeaponInfosForTankType(tankType),
                     [this](SceneObject& row, const WeaponInfo& weapon) {
                         upgradeWeaponItems.emplace_back(row.Find<UpgradeWeaponItem>())->Initialize(weapon);
                     });
    // Looking at a locked tank leaves the story mode with the tank it had before.
    if (ScrollViewTanksController::IsOpenTank(tankType))
        VXWrapper::SetStoryModeTank(tankType);
}

void HangarPopup::OnSelectTank(TankType tankType) {
    OnChangeTank(tankType);
    weaponRows->GetOwner().GetInParents<engine::ScrollView>().SetScroll(0);
    _isProcessBuyTank = false;
    // The padlock of a tank that is just being bought belongs to PlayOpenTank. Without this
    // return, a change event for the same tank would stop the opening halfway.
    if (tankType == _processBuyTankType)
        return;
    if (_openTank)  // Stops the opening of the previous tank's padlock.
        _openTank->Stop();
    ChangeStateLock(ScrollViewTanksController::IsOpenTank(tankType), "");
}

// An empty name stands for the idle animation, which loops, while a named one plays once. For an
// open tank the panel is just hidden, and the name has no effect.
void HangarPopup::ChangeStateLock(bool isOpenTank, const std::string& animationName) {
    panelLockTank->SetActive(!isOpenTank);
    if (isOpenTank)
        return;
    Skeleton& padlock = lockAnimation->GetSkeleton();
    padlock.Reset();
    const bool isIdle = animationName.empty();
    padlock.Play(isIdle ? "idle" : animationName, {.loop = isIdle});
}

void HangarPopup::BuyTankClicked() {
    // The flag is set in the callback and not by the click itself, so a click that does not lead
    // to a purchase leaves the button usable. OnPurchaseTank clears the flag after a second, and
    // the selection of a tank clears it at once.
    if (!_isProcessBuyTank)
        BuyTankForCoins(
            scrollViewTanksController->GetCurrentSelectTankType(),
            [this] {
                _isProcessBuyTank = true;
                Run(OnPurchaseTank());
            });
}

Task<> HangarPopup::OnPurchaseTank() {
    // Set before the views are updated, so that OnSelectTank leaves the padlock alone if the
    // update announces this tank again.
    _processBuyTankType = scrollViewTanksController->GetCurrentSelectTankType();
    // An older opening that ran on would hide the panel at its end, in the middle of the new
    // animation.
    if (_openTank)
        _openTank->Stop();
    _openTank = PlayOpenTank();
    // Started but not awaited: the sounds and the new views come at once, while the padlock is
    // still opening. By default it takes 2 seconds, so the purchase block below ends a second
    // earlier.
    Run(*_openTank);
    ProcessTankBought();
    scrollViewTanksController->UpdateViewTanks();
    upgradeTankButton->UpdateViewPanelUpgradeTank(scrollViewTanksController->GetCurrentSelectTankType());
    co_await Seconds(1);
    _isProcessBuyTank = false;
    _processBuyTankType = TankType::None;
}

Task<> HangarPopup::PlayOpenTank() {
    // The player has the tank by now, but false keeps the panel visible for the animation. The
    // call after the wait hides it.
    ChangeStateLock(false, "open");
    co_await Seconds(_timeAnimationOpenTank);
    ChangeStateLock(true, "");
}

void HangarPopup::ProcessTankBought() {
    GetGarage().GetGarageTank().Choose(false);
    for (const char* sound : {"BUY_TANK_SOUND_1", "BUY_TANK_SOUND_2", "BUY_TANK_SOUND_3"})
        SoundManager::Instance().PlayAudioWithKey(sound);
}

void HangarPopup::UpgradeTankClicked() {
    // The callback may come when the window no longer exists, so it holds a Ref and checks it
    // instead of using this.
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::TankUpgradeMenu,
                                                          [hangar = Ref<HangarPopup>(this)](auto) {
                                                              if (hangar)
                                                                  hangar->TryUpgradeTank();
                                                          });
    upgradeTankButton->UpdateViewPanelUpgradeTank(scrollViewTanksController->GetCurrentSelectTankType());
}

void HangarPopup::TryUpgradeTank() {
    const TankType type = scrollViewTanksController->GetCurrentSelectTankType();
    // UpgradeTank reports whether the upgrade took place. If it did not, the player is led to what
    // is lacking, and the popup below stays closed.
    if (!ProgressManager::Instance().UpgradeTank(type))
        return OpenShopForUpgrade(type);
    GetGarage().GetGarageTank().StopAnimation();
    UpgradeWeaponPopup& popup = UiManager::Instance().Get<UpgradeWeaponPopup>();
    popup.UpgradeLevel = ProgressManager::Instance().GetTankLevel(type) + 1;
    popup.UpgradeLevelType = UpgradeLevelType::UpgradeTank;
    popup.TankType = type;
    popup.OnHide.Add(this, [this](WidgetBase&) { RedrawTank(); });  // Lets the tank in the garage move again.
    popup.Show("upgrade_tank");
}

// Finds out what is lacking for the next level. Cards come first: if the upgrade needs 10 cards
// and 500 coins and the player has 4 and 100, the card shop opens and the coins are not mentioned.
// If there is enough of both, nothing opens.
void HangarPopup::OpenShopForUpgrade(TankType tankType) const {
    const ProgressManager& progress = ProgressManager::Instance();
    const WeaponUpgradeInfo next = ContentManager::Instance().GetTankByType(tankType)->GetUpgradeInfoByLevel(
        progress.GetTankLevel(tankType) + 1);
    if (progress.GetTankCardsCount(tankType) < next.EnoughCardCount) {
        SoundManager::Instance().PlayAudioWithKey("NOT_ENOUGH_CARD_FOR_UPGRADE");
        OnOpenCardShop();
    } else if (progress.Coins < next.EnoughMoney) {
        UiManager::Instance().Get<SoftCurrencyShopPopup>().Show("popup");
    }
}

void HangarPopup::OnOpenCardShop() {
    GUIManager::SwitchAnimation([] { UiManager::Instance().Get<ShopWindow>().ShowCardsWindow(); });
}

void HangarPopup::SetActiveTutorialVfx(bool active) {
    tutorialVfx->SetActive(active);
}

// One effect serves all tank buttons: it is created at the first use and then moved from button to
// button, so at most one tank is marked at a time. For a tank without a button the effect stays as
// it was.
void HangarPopup::HighlightTankButton(TankType tankType, bool state) {
    const auto& buttons = scrollViewTanksController->TankButtons();
    const auto found = buttons.find(tankType);
    if (found == buttons.end())
        return;
    if (!_tankButtonTutorialVfx)
        _tankButtonTutorialVfx = Instantiate(*tankButtonTutorialVfx, found->second->GetOwner());
    _tankButtonTutorialVfx->SetParent(found->second->GetOwner());
    _tankButtonTutorialVfx->SetActive(state);
}

// Searches the rows of the tank on display, so a weapon of another tank is not found and nothing
// changes. Like the mark of the tanks, a single effect moves to the first row that fits.
void HangarPopup::HighlightWeaponUpgradeButton(WeaponType weaponType) {
    for (const auto& item : upgradeWeaponItems) {
        if (item->GetWeaponInfo().weaponType != weaponType)
            continue;
        SceneObject& button = item->buttonReadyUpgrade->GetOwner();
        if (!_weaponButtonTutorialVfx)
            _weaponButtonTutorialVfx = Instantiate(*weaponButtonTutorialVfx, button);
        _weaponButtonTutorialVfx->SetParent(button);
        return _weaponButtonTutorialVfx->SetActive(true);
    }
}

void HangarPopup::DisableWeaponUpgradeHighlighting() {
    // The effect does not exist until something has been highlighted for the first time.
    if (_weaponButtonTutorialVfx)
        _weaponButtonTutorialVfx->SetActive(false);
}

void HangarPopup::DisableTankButtonHighlighting() {
    if (_tankButtonTutorialVfx)
        _tankButtonTutorialVfx->SetActive(false);
}

}
