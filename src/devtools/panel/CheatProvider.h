#pragma once

#include "devtools/panel/ICheatProvider.h"

namespace GameFlow {

/// All cheats of this game, in categories.
class CheatProvider : public ICheatProvider {
public:
    std::vector<CheatMethod> CreateCheatMethods() override;
};

}
