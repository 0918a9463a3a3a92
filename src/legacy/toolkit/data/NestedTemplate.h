#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Marks a template inside of another template. Nothing looks for this mark.
class INestedTemplate {
public:
    virtual ~INestedTemplate() = default;
};

/// Gives a part of a template an id, which stays the same when the part is renamed or moved.
class NestedTemplate : public Component, public INestedTemplate {
    FIELDS(NestedTemplate, Component, templateGuid)

public:
    std::string templateGuid;  ///< Like "1b4e28ba-2fa1-41d2-883f-0016d3cca427". Never read.

    void GenerateNewGUID();
};

}
