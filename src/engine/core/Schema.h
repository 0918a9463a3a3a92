#pragma once

#include "engine/core/Yaml.h"

namespace engine {

/// Tells whether a value that somebody has sent is as a JSON schema wants it:
///
///     {type: object, required: [name], properties: {name: {type: string, maxLength: 20}}}
///
/// It knows the words type, enum, minimum, maximum, maxLength, minLength, properties, required, items,
/// minItems and maxItems. Other members do no harm.
class Schema {
public:
    static bool Fits(const Yaml& value, const Yaml& schema);
};

}
