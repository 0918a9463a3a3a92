/*
 * Puts the player's current tank and an endless tea animation on screen during the search, and
 * lets the back action stand in for the first cancel button. Cancelling drops the pending game
 * load and the connection, then connects anew.
 */
#include "ui/menu/online/MatchSearchPopup.h"

#include "battle/online/WebsocketsManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"

namespace GameFlow {

COMPONENT(MatchSearchPopup)

void MatchSearchPopup::OnCreate() {
    WaitingPopup::OnCreate();
    for (const auto& button : cancelButtons)
        button->onClick.Add(this, &MatchSearchPopup::CancelButton_OnClick);
}

void MatchSearchPopup::Show(const std::string& showReason) {
    WaitingPopup::Show(showReason);
    const TankType type = LevelManager::Instance().currentSessionTankTypeLeftPlayer;
    // If no tank is found for the type, the skeleton stays as it was.
    if (const GUITank* own = ContentManager::Instance().GetTankByType(type))
        tank->SetSkeleton(own->drawing);
    DrinkTea();
}

// The tea runs low, then the mug jumps and is full again.
void MatchSearchPopup::DrinkTea() {
    const Duration jump = 0.15s;
    // With 20 seconds for the tea, one round takes 20.3: the share falls evenly to 0, then the mug
    // grows to 1.3 and shrinks back in 0.15 each.
    Tween(*tea)
        .Value(1.0f, 0.0f, Duration(secondsForTea), [this](float share) { tea->SetShare(share); })
        .Ease(engine::Linear)
        .On(*mug)
        .Scale(1.3f, jump)
        .Scale(1, jump)
        .Repeat();
}

// Does nothing while the popup disappears because a match begins.
void MatchSearchPopup::OnBack() {
    // Raises the button's event instead of calling the handler, so its other listeners run too.
    if (WebsocketsManager::Instance().IsSearching())
        cancelButtons.front()->onClick();
}

void MatchSearchPopup::CancelButton_OnClick() {
    Result = "close";
    EventsDispatcher::Instance().CancelLoadGame();
    WebsocketsManager::Instance().Disconnect(true);
    WebsocketsManager::Instance().Connect();
}

}
