#pragma once

#include "engine/core/Yaml.h"

namespace GameFlow {

/// Converts events of the match server to JSON, and back. An event is a list with its name and its arguments.
class KorvaneEncoder {
public:
    static std::string Encode(const std::vector<engine::Yaml>& values);
    static std::vector<engine::Yaml> Decode(std::string_view text);
};

}
