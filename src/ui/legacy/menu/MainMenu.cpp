/*
 * Runs the main menu as a stack of states. SetMenuState pushes a state and ReturnMenu pops one;
 * both then adapt the corner buttons, the logo and the extra buttons. Show chooses the opening
 * state from the last level's outcome and starts the music, and Hide stops it. Clicks, connected
 * in OnEnable, change the state or open a popup, while an online match first waits for a version
 * check. ButtonLockTrigger calls InitializeMenuButton to lock or open the mode buttons.
 */
#include "ui/legacy/menu/MainMenu.h"

#include "ads/CustomAdvertisingManager.h"
#include "battle/achievements/AchivementsManager.h"
#include "foundation/audio/AudioController.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/CustomDebug.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/windows/AdvancedAnimatedUiWidget.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/VibrationManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "services/platform/ApplicationVersionComparator.h"
#include "ui/legacy/menu/ButtonWithNotification.h"
#include "ui/legacy/menu/MainMenuState.h"
#include "ui/legacy/menu/proposals/ProposalPanel.h"
#include "ui/legacy/menu/UniversalButton.h"
#include "ui/menu/currency/HardCurrencyShopPopup.h"
#include "ui/menu/currency/SoftCurrencyShopPopup.h"
#include "ui/menu/garage/GarageBackground.h"
#include "ui/menu/gifts/DailyBonusPopup.h"
#include "ui/menu/messages/WaitingPopup.h"
#include "ui/menu/missions/DailyMissionsPopup.h"
#include "ui/menu/settings/MainMenuSettingsPopup.h"
#include "ui/menu/update/UpdateGamePopup.h"
#include "ui/shop/ShopWindow.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(MainMenu)

void MainMenu::OnEnable() {
    Listen(dailyMissionsButton->onClick, &MainMenu::ShowDailyMissions);
    Listen(tankPreviewButton->onClick, &MainMenu::TankClick);
    Listen(settingsButton->onClick, &MainMenu::ShowSettingsPopup);
    Listen(backButton->onClick, &MainMenu::ReturnMenu);
    Listen(
        singlePlayerButton->onClick, [this] { SetMenuState(*singlePlayerState); });
    // GetButtonByType returns null for a type that isn't listed, so menuButtons must contain all
    // three modes before the menu is enabled.
    Listen(GetButtonByType(MenuButtonType::LocalMultiplayer)->onClick,
           [this] { SetMenuState(*localMultiplayerState); });
    Listen(GetButtonByType(MenuButtonType::Multiplayer)->onClick, &MainMenu::StartMultiplayerMatchmaking);
    Listen(GetButtonByType(MenuButtonType::Tournament)->onClick, [this] { SetMenuState(*tournamentState); });
    EventsDispatcher& events = EventsDispatcher::Instance();
    Listen(events.OnDailyMissionCellClaim, &MainMenu::SwitchMissionNotification);
    Listen(events.OnDailyMissionClaim, &MainMenu::SwitchMissionNotification);
    Listen(GameManager::OnGameStateChanged, [this](GameState, GameState state) {
        // The menu stays visible while the game looks for an online opponent.
        if (state == GameState::Versus)
            Hide();
    });
}

void MainMenu::Show() {
    UiGeneralWidget::Show();
    LevelManager& levels = LevelManager::Instance();
    // After a won tournament level the reward state is pushed onto whatever the stack holds.
    // Otherwise the stack is reset to the initial state.
    if (levels.LastLevelType == LevelType::LevelTournament &&
        levels.LastLevelResultType == ResultScreenType::Win)
        SetTournamentRewardState();
    else
        SetDefaultMenuState();
    levels.GetGarageBackground()->Get<GarageBackground>().ChangeVisibilityBackground(true);
    CustomAdvertisingManager::Instance().HideBanner();
    SwitchMissionNotification();
    proposalPanel->UpdateProposal();
    PlayMusicWithKey();
    // Once TryShow has succeeded, the flag keeps it from being called again by this menu. Until
    // then each Show tries anew.
    _wasDailyBonusShown = _wasDailyBonusShown || DailyBonusPopup::TryShow();
}

void MainMenu::Hide() {
    LevelManager::Instance().GetGarageBackground()->Get<GarageBackground>().ChangeVisibilityBackground(false);
    UiGeneralWidget::Hide();
    StopMusicWithKey();
}

void MainMenu::SetMenuState(MainMenuState& state, bool addToStack) {
    const bool isInitial = &state == initialState.Get();
    // The initial state is already the whole stack, so activating it again would only repeat its
    // event.
    if (isInitial && _stateStack.size() == 1 && _stateStack.back() == initialState)
        return;
    if (std::ranges::find(selectionStates, Ref<MainMenuState>(state)) != selectionStates.end() &&
        std::ranges::any_of(selectionStates,
                            [&](const auto& other) { return other.Get() != &state && other->IsActive(); }))
        return;

    // The new state is activated before the old one is deactivated, so listeners of OnActivated
    // can still find the old one active.
    state.Activate();
    proposalPanel->UpdateProposal();
    ChangeLogo(isInitial);
    // If the same state is pushed twice, deactivating it here would undo the activation above.
    if (!_stateStack.empty() && _stateStack.back().Get() != &state)
        _stateStack.back()->Deactivate();
    // Cleared only now, because the old top had to be deactivated first. The states below it were
    // deactivated when others covered them.
    if (!addToStack)
        _stateStack.clear();
    _stateStack.push_back(state);
    // The offer and the daily missions button make way for these three states, whatever the depth
    // of the stack.
    ChangeAdditionalButtonsState(&state != upgradeTankState.Get() && &state != tournamentRewardState.Get() &&
                                 &state != tournamentTankSelectionState.Get());
    // With two or more states there is one to go back to, so the back button replaces the settings
    // button.
    ShowSettingsButton(_stateStack.size() < 2);
}

void MainMenu::ReturnMenu() {
    // The bottom state is never popped, so the menu doesn't end up without a state.
    if (_stateStack.size() < 2)
        return;
    _stateStack.back()->Deactivate();
    _stateStack.pop_back();
    _stateStack.back()->Activate();
    ShowSettingsButton(_stateStack.size() < 2);
    // Here the depth decides, not the state: going back from 3 states to 2 shows the extra
    // buttons, from 4 to 3 hides them.
    ChangeAdditionalButtonsState(_stateStack.size() < 3);
    ChangeLogo(_stateStack.size() < 2);
}

// Both buttons are in the same corner.
void MainMenu::ShowSettingsButton(bool isShown) {
    // Until the tutorial is passed, both buttons stay hidden.
    settingsButton->GetOwner().SetActive(isShown && IsTutorialPassed());
    backButton->GetOwner().SetActive(!isShown && IsTutorialPassed());
}

void MainMenu::ChangeLogo(bool isLogo) {
    // std::exchange stores the new choice and returns the old one, so a repeated choice leaves the
    // widgets alone. The flag starts as false, so a first call with false changes nothing either.
    if (std::exchange(_tankNameWidgetActive, isLogo) == isLogo)
        return;
    (isLogo ? logoWidget : tankNameWidget)->Show();
    (isLogo ? tankNameWidget : logoWidget)->Hide();
}

void MainMenu::ChangeAdditionalButtonsState(bool active) {
    // An unchanged value also skips the daily missions button below, so its visibility is worked
    // out again only when the flag flips.
    if (std::exchange(_additionalButtonsIsActive, active) == active)
        return;
    if (active)
        proposalWidget->Show();
    else
        proposalWidget->Hide();
    dailyMissionsButton->GetOwner().SetActive(active &&
                                              ProposalManager::Instance().ShouldDailyMissionButtonShow());
    SwitchMissionNotification();
}

void MainMenu::SwitchMissionNotification() {
    // In this case the badge is left as it is, neither shown nor hidden.
    if (ProgressManager::Instance().GetInGameAbTestData().isNewMissionsAchievementsAllowed)
        return;
    const AchivementsManager& missions = AchivementsManager::Instance();
    dailyMissionsButton->SetActiveNotification(missions.ShouldMissionNotification() ||
                                               missions.IsDailyMissionPopupShouldView());
}

void MainMenu::InitializeMenuButton(MenuButtonType type, UIButtonState state, const std::string& text) {
    const auto look = std::ranges::find(buttonStateRefs, state, &ButtonStateRefs::state);
    const auto refs = std::ranges::find(menuButtons, type, &MenuButtonRefs::type);
    if (refs == menuButtons.end())
        return;
    // Each property is assigned for every state, so a later call with another state also takes
    // back the lock, the badge and the click block.
    refs->lockIndicator->SetActive(state == UIButtonState::Locked);
    refs->button->SetActiveNotification(state == UIButtonState::Notification);
    refs->button->disableOnClickEvent = state == UIButtonState::Locked;
    refs->button->SetText(text);
    // Without a look for this state, the lock, badge and text still apply, and only the colours
    // and the sprite stay as they were.
    if (look == buttonStateRefs.end())
        return;
    refs->button->SetTextColor(look->color);
    refs->icon->color = look->color;
    refs->button->SetSprite(look->sprite);
}

UniversalButton* MainMenu::GetButtonByType(MenuButtonType type) const {
    const auto refs = std::ranges::find(menuButtons, type, &MenuButtonRefs::type);
    return refs == menuButtons.end() ? nullptr : refs->button.Get();
}

void MainMenu::StartMultiplayerMatchmaking() {
    if (!ProgressManager::Instance().IsOnlineModeUnlocked())
        return VibrationManager::Instance().PlayVibration(Haptic::Failure);
    // Shown before the check starts; ChooseTankIfNewest hides it once the answer is there.
    UiManager::Instance().Get<WaitingPopup>().Show();
    VibrationManager::Instance().PlayVibration(Haptic::Selection);
    Run(ChooseTankIfNewest());
}

Task<> MainMenu::ChooseTankIfNewest() {
    // CheckGameVersion turns a std::exception into false, so the waiting popup is hidden after
    // such a failure too, and the player gets the update popup.
    const bool isLatest = co_await CheckGameVersion();
    UiManager::Instance().Get<WaitingPopup>().Hide("find_game");
    if (isLatest)
        SetMenuState(*multiplayerTankSelectionState);
    else
        UiManager::Instance().Get<UpdateGamePopup>().Show("find_game");
}

Task<bool> MainMenu::CheckGameVersion() {
    try {
        co_return co_await ApplicationVersionComparator::IsCurrentGameVersionLatest();
    } catch (const std::exception& error) {
        // Static, so the number in the log counts the failed checks since the program started,
        // across all menus.
        static int task = 0;
        CustomDebug::Log("Task " + std::to_string(++task) + " Exception Message " + error.what() +
                         "with StackTrace ");
        co_return false;
    }
}

void MainMenu::ShowSettingsPopup() {
    UiManager::Instance().Get<MainMenuSettingsPopup>().Show(AnalyticsKeys::PopupShowReasonOpenMainMenu);
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::SETTINGS_ENTER, AnalyticsProcessors::Firebase);
}

void MainMenu::ShowDailyMissions() {
    UiManager::Instance().Get<DailyMissionsPopup>().Show(AnalyticsKeys::PopupShowReasonOpenMainMenu);
}

void MainMenu::OpenStore() {
    UiManager::Instance().Get<ShopWindow>().Show(AnalyticsKeys::PopupShowReasonOpenMainMenu);
}

void MainMenu::ShowSoftCurrencyShopPopup() {
    UiManager::Instance().Get<SoftCurrencyShopPopup>().Show("");
}

void MainMenu::ShowHardCurrencyShopPopup() {
    UiManager::Instance().Get<HardCurrencyShopPopup>().Show("");
}

void MainMenu::OpenRewardTrack() {
    // Unlike the shop methods above, this changes the game state instead of opening a popup.
    GameManager::Instance().SetCurrentGameState(GameState::Gift);
    SoundManager::Instance().PlayAudioWithKey("boxTap");
}

void MainMenu::TankClick() {
    EventsDispatcher::Instance().CallTankColliderClickEvent();
}

void MainMenu::PlayMusicWithKey() {
    // Stops both first, so that a second Show without a Hide doesn't start them on top of
    // themselves.
    StopMusicWithKey();
    SoundManager::Instance().PlayAudioWithKey(AudioController::MusicKeys);
    SoundManager::Instance().PlayAudioWithKey(AudioController::MusicRadioKeys);
}

void MainMenu::StopMusicWithKey() {
    SoundManager::Instance().StopAudioWithKey(AudioController::MusicKeys);
    SoundManager::Instance().StopAudioWithKey(AudioController::MusicRadioKeys);
}

bool MainMenu::IsTutorialPassed() const {
    // With a count of 1 the tutorial still runs; from 2 on it counts as passed.
    return ProgressManager::Instance().GetBattleCount() > 1;
}

}
