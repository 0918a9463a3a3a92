#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A text that code changes. Despite its name, the class doesn't scale a background.
class TextWithScaledBackground : public Component {
    FIELDS(TextWithScaledBackground, Component, _text, _secondaryText)

public:
    virtual void UpdateText(const std::string& value);

protected:
    Ref<Text> _text;
    Ref<Text> _secondaryText;  // Shows the same words. Null in all templates.
};

}
