#include "ui/menu/messages/ConfirmationPopup.h"

#include "ui/framework/buttons/SimpleButton.h"

namespace GameFlow {

COMPONENT(ConfirmationPopup)

}
