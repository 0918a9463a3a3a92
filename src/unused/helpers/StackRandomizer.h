#pragma once

#include <vector>

namespace GameFlow {

/// Returns random numbers, but never repeats one of the latest few.
class StackRandomizer {
public:
    /// Sets the numbers from which to choose: as many as count says, from startValue or from 0 on. The latest
    /// stackSize results aren't repeated, but at least one number is always possible.
    StackRandomizer(int count, int stackSize) : StackRandomizer(0, count, stackSize) {}
    StackRandomizer(int startValue, int count, int stackSize);

    int GetRandomIndex();

private:
    int _stackSize;
    std::vector<int> _objects;
    std::vector<int> _stack;  // The latest results, the oldest first.
};

}
