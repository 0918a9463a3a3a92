#pragma once

#include "devtools/panel/CheatMethod.h"

#include <vector>

namespace GameFlow {

/// All that developers can do to the running game, in groups.
class CheatProvider {
public:
    static std::vector<CheatMethod> CreateCheatMethods();
};

}
