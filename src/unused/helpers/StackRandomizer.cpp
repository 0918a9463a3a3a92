/*
 * Draws from the numbers that aren't among the latest results, then remembers the drawn one and
 * forgets the oldest.
 */
#include "unused/helpers/StackRandomizer.h"

#include "foundation/extensions/ArrayExtension.h"

#include <numeric>

namespace GameFlow {

// The limit of count - 1 keeps one number free: a count of 3 with a stackSize of 5 remembers 2.
StackRandomizer::StackRandomizer(int startValue, int count, int stackSize)
    : _stackSize(std::min(stackSize, count - 1)), _objects(std::size_t(count)) {
    std::iota(_objects.begin(), _objects.end(), startValue);
}

int StackRandomizer::GetRandomIndex() {
    std::vector<int> free;
    for (const int object : _objects)
        if (std::ranges::find(_stack, object) == _stack.end())
            free.push_back(object);
    const int drawn = ArrayExtension::RandomObject(free);
    _stack.push_back(drawn);
    if (int(_stack.size()) > _stackSize)
        _stack.erase(_stack.begin());
    return drawn;
}

}
