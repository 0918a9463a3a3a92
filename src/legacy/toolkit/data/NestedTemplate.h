#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Lets tools find the templates inside of another template.
class INestedTemplate {
public:
    virtual ~INestedTemplate() = default;
};

/// Marks a part of a template as a template of its own, with an id that stays the same when the part is
/// renamed or moved.
class NestedTemplate : public Component, public INestedTemplate {
    FIELDS(NestedTemplate, Component, templateGuid)

public:
    std::string templateGuid;  ///< Id of the template, like "1b4e28ba-2fa1-41d2-883f-0016d3cca427".

    void GenerateNewGUID();
};

}
