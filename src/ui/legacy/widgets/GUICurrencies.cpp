/*
 * Keeps number cells in step with the player's coins, gems and event currency. Each cell
 * subscribes when it is enabled and then draws once by itself, because it would otherwise stay as
 * it was until the next change.
 */
#include "ui/legacy/widgets/GUICurrencies.h"

#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(GUICoinsCurrency)
COMPONENT(GUIGemsCurrency)
COMPONENT(GUIEventsCurrency)

void GUICoinsCurrency::OnEnable() {
    Listen(ProgressManager::CoinsUpdate, &GUICoinsCurrency::UpdateValue);
    UpdateValue(true);
}

// The flag only fits the signature of the event. The amount is read from ProgressManager, so the
// first call can pass either value.
void GUICoinsCurrency::UpdateValue(bool) {
    RefreshCellSize(std::to_string(ProgressManager::Instance().Coins));
}

void GUIGemsCurrency::OnEnable() {
    Listen(ProgressManager::GemsUpdate, &GUIGemsCurrency::UpdateValue);
    UpdateValue(true);
}

void GUIGemsCurrency::UpdateValue(bool) {
    RefreshCellSize(std::to_string(ProgressManager::Instance().Gems));
}

void GUIEventsCurrency::OnEnable() {
    Listen(EventBase::OnEventCurrencyUpdated, [this](int value) { RefreshCellSize(std::to_string(value)); });
    Listen(EventsManager::OnEventTypeInitialize, &GUIEventsCurrency::DrawEvent);
    DrawEvent(EventsManager::Instance().GetCurrentGameEvent());
}

void GUIEventsCurrency::DrawEvent(const EventBase& event) {
    eventsCurrencyRootLayout->SetActive(event.hasOwnCurrency);
    // Without a currency of its own, the event leaves the icon and number untouched under the
    // hidden root.
    if (!event.hasOwnCurrency)
        return;
    eventsCurrencySprite->SetDrawing(event.ownCurrencyIconName);
    RefreshCellSize(std::to_string(EventBase::EventCurrency));
}

}
