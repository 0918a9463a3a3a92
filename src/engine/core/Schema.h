#pragma once

#include "engine/core/Yaml.h"

namespace engine {

/// Checks whether a value from outside matches a JSON schema:
///
///     {type: object, required: [name], properties: {name: {type: string, maxLength: 20}}}
///
/// The supported words are type, enum, minimum, maximum, maxLength, minLength, properties, required, items,
/// minItems and maxItems. Others are ignored.
class Schema {
public:
    static bool Fits(const Yaml& value, const Yaml& schema);
};

}
