#include "ui/menu/messages/ConfirmationPopup.h"

#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

COMPONENT(ConfirmationPopup)

}
