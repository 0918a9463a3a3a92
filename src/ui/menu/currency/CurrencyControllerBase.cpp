/*
 * Connects the click on a counter with the virtual ShowPopup, so a subclass only has to override
 * that method.
 */
#include "ui/menu/currency/CurrencyControllerBase.h"

#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

COMPONENT(CurrencyControllerBase)

void CurrencyControllerBase::OnCreate() {
    if (!button)
        button = GetOwner().Find<SimpleButton>();
    button->onClick.Add(this, &CurrencyControllerBase::ShowPopup);
}

}
