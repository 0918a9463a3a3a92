#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Converts a Hindi text for a font of the Kruti Dev family when the text first appears.
class hindiGlyph : public Component {
    FIELDS(hindiGlyph, Component, hindiText)

public:
    Ref<Text> hindiText;

    void OnStart() override;
};

}
