#pragma once

#include <functional>
#include <string>

namespace GameFlow {

/// A cheat: something that developers can do to the running game.
struct CheatMethod {
    std::string MethodName;
    std::function<void()> MethodAction;
    /// If empty, the cheat belongs to the same category as the one before it.
    std::string CategoryName = {};
};

}
