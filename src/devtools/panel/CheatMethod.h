#pragma once

#include <functional>
#include <string>

namespace GameFlow {

/// Something that developers can do to the running game.
struct CheatMethod {
    std::string MethodName;
    std::function<void()> MethodAction;
    std::string CategoryName = {};  ///< If empty, that of the method before.
};

}
