/*
 * Adds no behaviour to the popup, only its component declaration.
 */
#include "ui/menu/messages/ConfirmationPopup.h"

namespace GameFlow {

COMPONENT(ConfirmationPopup)

}
