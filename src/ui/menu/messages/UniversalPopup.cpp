/*
 * Fills one shared popup with texts chosen by type, shows it, and runs an optional callback when
 * it closes. While it is open, it hides the advertising banner in those game states that may have
 * one.
 */
#include "ui/menu/messages/UniversalPopup.h"

#include "ads/CustomAdvertisingManager.h"
#include "foundation/kinds/GameState.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/UiSettings.h"
#include "gameflow/GameManager.h"

#include <utility>

namespace GameFlow {

COMPONENT(UniversalPopup)

namespace {

// Whether there may be an advertising banner: only during a match and at its result.
bool HasBanner() {
    const GameState state = GameManager::Instance().GetCurrentGameState();
    return state == GameState::Game || state == GameState::Versus || state == GameState::Result;
}

}

void UniversalPopup::Tell(NoPopupType type, const std::string& showReason, std::function<void()> callback) {
    UniversalPopup& message = UiManager::Instance().Get<UniversalPopup>();
    message.UpdateLabels(type);
    if (callback)  // A message without a callback keeps that of a message which is still open.
        message.callback = std::move(callback);
    message.Show(showReason);
}

void UniversalPopup::TellWhyNoReward(AdActionResultType result, const std::string& showReason,
                                     std::function<void()> callback) {
    Tell(NoPopupType::NoNetwork, showReason, std::move(callback));
    // The popup is already open with the network texts at this point. For a canceled video only
    // the two texts are replaced, and the callback stays as Tell has stored it.
    if (result != AdActionResultType::Canceled)
        return;
    UniversalPopup& message = UiManager::Instance().Get<UniversalPopup>();
    message.SetHeaderText("ui.popup.stoppedfilm.header");
    message.SetMainText("ui.popup.stoppedfilm.text");
}

void UniversalPopup::UpdateLabels(NoPopupType type) {
    const PopupLocalization& texts = UiSettings::Instance().GetPopupLocalizationByType(type);
    SetMainText(texts.mainTextKey);
    SetHeaderText(texts.headerKey);
}

void UniversalPopup::Show() {
    if (HasBanner())
        CustomAdvertisingManager::Instance().HideBanner();
    TextPopup::Show();
}

void UniversalPopup::Hide() {
    // Empties the field before the call, so that a second Hide, even one made by the callback
    // itself, does not run it again.
    if (const auto action = std::exchange(callback, {}))
        action();
    // Checked after the callback, so if that has changed the game state, the new state decides
    // about the banner.
    if (HasBanner())
        CustomAdvertisingManager::Instance().ShowBanner();
    TextPopup::Hide();
}

}
