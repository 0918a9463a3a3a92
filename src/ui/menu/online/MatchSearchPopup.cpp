#include "ui/menu/online/MatchSearchPopup.h"

#include "battle/online/MultiplayerManager.h"
#include "battle/online/WebsocketsManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "services/analytics/AnalyticsKeys.h"

namespace GameFlow {

COMPONENT(MatchSearchPopup)

namespace {

void ShowTank(SkeletonAnimation& picture, TankType type) {
    if (const GUITank* tank = ContentManager::Instance().GetTankByType(type))
        picture.SetSkeleton(tank->drawing);
}

}

void MatchSearchPopup::OnCreate() {
    WaitingPopup::OnCreate();
    for (const auto& button : cancelButtons)
        button->onClick.Add(this, &MatchSearchPopup::CancelButton_OnClick);
    animationFound->onCompleteCallback.Add(this, &MatchSearchPopup::HideWidgetAfterAnimation);
}

void MatchSearchPopup::Show(const std::string& showReason) {
    WaitingPopup::Show(showReason);
    ShowTank(*tank, LevelManager::Instance().currentSessionTankTypeLeftPlayer);
    DrinkTea();
}

// Animates the mug of tea that the popup shows during the search for an opponent: the tea runs low, then the
// mug jumps and is full again.
void MatchSearchPopup::DrinkTea() {
    const Duration jump = 0.15s;
    Tween(*tea)
        .Value(1.0f, 0.0f, Duration(secondsForTea), [this](float share) { tea->SetShare(share); })
        .Ease(engine::Linear)
        .On(*mug)
        .Scale(1.3f, jump)
        .Scale(1, jump)
        .Repeat();
}

void MatchSearchPopup::Hide(const std::string& result) {
    if (result == AnalyticsKeys::PopupShowReasonStartGame)
        ShowOpponent();
    WaitingPopup::Hide(result);
}

// Shows both tanks on a planet, which gets the rotation of the planet that was shown during the search.
void MatchSearchPopup::ShowOpponent() {
    const MultiplayerManager& match = MultiplayerManager::Instance();
    ShowTank(*ownTank, LevelManager::Instance().currentSessionTankTypeLeftPlayer);
    for (const MultiplayerEventPlayer& player : match.AllPlayers)
        if (&player != match.GetPlayer()) {
            ShowTank(*opponentTank, TankType(player.info.TankType));
            opponentName->SetText(MultiplayerManager::GetShownName(player.info));
        }
    foundPlanet->transform.SetRotation(loadingIndicator->transform.GetRotation());
    searching->SetActive(false);
    found->SetActive(true);
    animationHide = animationFound;
}

void MatchSearchPopup::CancelButton_OnClick() {
    Result = "close";
    EventsDispatcher::Instance().CancelLoadGame();
    WebsocketsManager::Instance().Disconnect(true);
    WebsocketsManager::Instance().Connect();
}

}
