/*
 * Draws sort keys from one shared generator, seeded once from std::random_device.
 */
#include "foundation/extensions/ArrayExtension.h"

#include <random>

namespace GameFlow {

std::uint64_t ArrayExtension::MakeSortKey() {
    static std::mt19937_64 source{std::random_device()()};
    return source();
}

}
