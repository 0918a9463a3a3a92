#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// What players agree to, drawn in Hindi beforehand for windows whose font cannot write it. Only the name of
/// the company is a text; a long one has a block with more room for it.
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
