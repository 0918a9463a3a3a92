#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A text on a background that is always as long as the text.
class TextWithScaledBackground : public Component {
    FIELDS(TextWithScaledBackground, Component, _text, _secondaryText)

public:
    virtual void UpdateText(const std::string& value);

protected:
    Ref<Text> _text;
    // A second text that shows the same words. Null in all templates.
    Ref<Text> _secondaryText;
};

}
