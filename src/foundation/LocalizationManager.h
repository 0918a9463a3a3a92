#pragma once

#include <string>
#include <string_view>

namespace GameFlow {

/// Says things in the language of the player. The texts stand in content/texts/.
class LocalizationManager {
public:
    /// A key without a text is returned as it is.
    static std::string LocalizedStringOrSource(std::string_view key);
};

}
