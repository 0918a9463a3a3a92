#pragma once

#include "devtools/panel/ICheatProvider.h"

namespace GameFlow {

/// All that developers can do to this game, in groups.
class CheatProvider : public ICheatProvider {
public:
    std::vector<CheatMethod> CreateCheatMethods() override;
};

}
