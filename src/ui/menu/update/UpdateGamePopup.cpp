/*
 * Adds no behaviour of its own, as the popup takes it from PopupWithAdditionalButton.
 */
#include "ui/menu/update/UpdateGamePopup.h"

namespace GameFlow {

COMPONENT(UpdateGamePopup)

}
