/*
 * Translates the key once, in OnStart, so changing localizationKey later leaves the label as it
 * is.
 */
#include "unused/menu/LocalizedText.h"

#include "foundation/LocalizationManager.h"

namespace GameFlow {

COMPONENT(LocalizedText)

void LocalizedText::OnStart() {
    Text* const target = label ? label.Get() : GetOwner().Find<Text>();
    target->SetText(LocalizationManager::LocalizedStringOrSource(localizationKey));
}

}
