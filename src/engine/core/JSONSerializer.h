#pragma once

#include "engine/core/Yaml.h"

namespace engine {

/// Writes JSON texts that are the same, byte for byte, on all phones. Game code uses Json.
class JSONSerializer {
public:
    // Single characters that have a name of their own behind a backslash, and these names.
    static constexpr std::string_view SpecialCharacters = "\b\f\n\r\t\"\\";
    static constexpr std::string_view SpecialNames = "bfnrt\"\\";

    static std::string Serialize(const Yaml& value);
};

}
