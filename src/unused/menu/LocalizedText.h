#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Sets the text of a label to a translated text when the label first appears.
class LocalizedText : public Component {
    FIELDS(LocalizedText, Component, label, localizationKey)

public:
    Ref<Text> label;  ///< If null, the text of this component's object.
    std::string localizationKey;

    void OnStart() override;
};

}
