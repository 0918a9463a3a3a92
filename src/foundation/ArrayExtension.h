#pragma once

#include "engine/core/Random.h"

#include <vector>

namespace GameFlow {

class ArrayExtension {
public:
    /// One of the items, each with the same chance. An empty list gives the default value.
    template<typename T>
    static T RandomObject(const std::vector<T>& items) {
        return items.empty() ? T() : items[engine::Random::Range(0, int(items.size()))];
    }
};

}
