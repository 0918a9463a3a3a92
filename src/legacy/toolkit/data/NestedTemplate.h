#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Lets tools find the templates inside of another template.
class INestedTemplate {
public:
    virtual ~INestedTemplate() = default;
};

/// Gives a part of a template an id, which stays the same when the part is renamed or moved.
class NestedTemplate : public Component, public INestedTemplate {
    FIELDS(NestedTemplate, Component, templateGuid)

public:
    std::string templateGuid;  ///< Like "1b4e28ba-2fa1-41d2-883f-0016d3cca427".

    void GenerateNewGUID();
};

}
