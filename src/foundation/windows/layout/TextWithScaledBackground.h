#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Words on a plate that is always as long as they are.
class TextWithScaledBackground : public Component {
    FIELDS(TextWithScaledBackground, Component, _text, _secondaryText)

public:
    virtual void UpdateText(const std::string& value);

protected:
    Ref<Text> _text;
    Ref<Text> _secondaryText;  // Lies under the plate and gives it its length. May be missing.
};

}
