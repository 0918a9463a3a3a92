#pragma once

#include "engine/core/Yaml.h"

namespace GameFlow {

/// How events look on their way to the match server: one list of the event's name and its arguments.
class KorvaneEncoder {
public:
    static std::string Encode(const std::vector<engine::Yaml>& values);
    static std::vector<engine::Yaml> Decode(std::string_view text);
};

}
