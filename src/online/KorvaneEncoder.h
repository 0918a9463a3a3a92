#pragma once

#include "engine/core/Yaml.h"

namespace GameFlow {

/// Converts the events that the match server sends and receives. An event is a list with its name and its
/// arguments.
class KorvaneEncoder {
public:
    static std::string Encode(const std::vector<engine::Yaml>& values);
    static std::vector<engine::Yaml> Decode(std::string_view text);
};

}
