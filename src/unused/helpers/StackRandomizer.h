#pragma once

#include <vector>

namespace GameFlow {

/// Returns random numbers, but never one of the last few.
class StackRandomizer {
public:
    /// Sets which numbers can be drawn: as many as count says, from startValue or from 0 on. The last
    /// stackSize results aren't repeated, but at least one number is always possible.
    StackRandomizer(int count, int stackSize) : StackRandomizer(0, count, stackSize) {}
    StackRandomizer(int startValue, int count, int stackSize);

    int GetRandomIndex();

private:
    int _stackSize;
    std::vector<int> _objects;
    std::vector<int> _stack;  // The last results, the oldest first.
};

}
