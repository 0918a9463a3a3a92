#pragma once

#include "engine/core/Yaml.h"

namespace engine {

/// Writes JSON texts that are the same, byte for byte, on all devices. Game code uses Json.
class JSONSerializer {
public:
    // Characters that are escaped with a backslash and a letter, and these letters in the same order.
    static constexpr std::string_view SpecialCharacters = "\b\f\n\r\t\"\\";
    static constexpr std::string_view SpecialNames = "bfnrt\"\\";

    static std::string Serialize(const Yaml& value);
};

}
