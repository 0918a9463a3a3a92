#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Writes a text of the game into a label when it is first seen.
class LocalizedText : public Component {
    FIELDS(LocalizedText, Component, label, localizationKey)

public:
    Ref<Text> label;  ///< Unless set, that of its own object.
    std::string localizationKey;

    void OnStart() override;
};

}
