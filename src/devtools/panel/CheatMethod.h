#pragma once

#include <functional>
#include <string>

namespace GameFlow {

/// A cheat: something that developers can do to the running game.
struct CheatMethod {
    std::string MethodName;
    std::function<void()> MethodAction;
    std::string CategoryName = {};  ///< Category in the panel. If empty, that of the previous cheat.
};

}
