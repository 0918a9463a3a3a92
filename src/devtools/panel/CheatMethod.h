#pragma once

#include <functional>
#include <string>

namespace GameFlow {

/// A cheat: something that developers can do to the running game.
struct CheatMethod {
    std::string MethodName;
    std::function<void()> MethodAction;
    /// The category in which the panel shows the cheat. If empty, the category of the previous cheat.
    std::string CategoryName = {};
};

}
