/*
 * Adds no behaviour to the popup, only its component declaration.
 */
#include "ui/menu/messages/PopupWithAdditionalButton.h"

namespace GameFlow {

COMPONENT(PopupWithAdditionalButton)

}
