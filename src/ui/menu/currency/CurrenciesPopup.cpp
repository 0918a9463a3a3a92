#include "ui/menu/currency/CurrenciesPopup.h"

#include "engine/ui/Canvas.h"
#include "foundation/EventsDispatcher.h"

namespace GameFlow {

COMPONENT(CurrenciesPopup)

// Ignores touches while a match loads, as the menu does. Otherwise its popups would lie over the match.
void CurrenciesPopup::OnCreate() {
    Popup::OnCreate();
    EventsDispatcher& events = EventsDispatcher::Instance();
    events.OnStartLoadGame.Add(
        this, [this] { SetStateRaycaster(false); });
    events.OnCancelLoadGame.Add(this, [this] { SetStateRaycaster(canvas->IsEnabled()); });
}

}
