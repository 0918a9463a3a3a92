/*
 * Writes one string into a main text and, if present, a second one.
 */
#include "foundation/windows/layout/TextWithScaledBackground.h"

namespace GameFlow {

COMPONENT(TextWithScaledBackground)

void TextWithScaledBackground::UpdateText(const std::string& value) {
    _text->SetText(value);
    if (_secondaryText)
        _secondaryText->SetText(value);
}

}
