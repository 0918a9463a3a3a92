#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Writes a Hindi text anew for a font of the Kruti Dev family, when it is first seen. Our own fonts need no
/// such help.
class hindiGlyph : public Component {
    FIELDS(hindiGlyph, Component, hindiText)

public:
    Ref<Text> hindiText;

    void OnStart() override;
};

}
