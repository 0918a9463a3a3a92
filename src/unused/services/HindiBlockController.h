#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Shows the consent text in Hindi as a drawing, for windows whose font has no Hindi. Only the company's name
/// is text. There is a second drawing with more room for a long name.
class HindiBlockController : public Component {
    FIELDS(HindiBlockController, Component, shortCompanyNameBlock, longCompanyNameBlock,
           shortCompanyNameTextView, longCompanyNameTextView)

public:
    Ref<SceneObject> shortCompanyNameBlock;
    Ref<SceneObject> longCompanyNameBlock;
    Ref<Text> shortCompanyNameTextView;
    Ref<Text> longCompanyNameTextView;

    void SetCompanyName(const std::string& name) const;
};

}
