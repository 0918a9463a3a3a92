/*
 * Passes the message on to the label, so mainText must be set first.
 */
#include "ui/menu/messages/TextPopup.h"

namespace GameFlow {

COMPONENT(TextPopup)

void TextPopup::SetMainText(const std::string& value) {
    mainText->SetText(value);
}

}
