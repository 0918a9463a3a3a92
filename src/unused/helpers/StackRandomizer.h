#pragma once

#include <vector>

namespace GameFlow {

/// Draws numbers, but none of those that it has drawn last.
class StackRandomizer {
public:
    /// Draws from 0, 1 and so on, or from others that begin elsewhere. At least one number stays free,
    /// however long the memory is.
    StackRandomizer(int count, int stackSize) : StackRandomizer(0, count, stackSize) {}
    StackRandomizer(int startValue, int count, int stackSize);

    int GetRandomIndex();

private:
    int _stackSize;
    std::vector<int> _objects;
    std::vector<int> _stack;  // Drawn lately, the oldest first.
};

}
