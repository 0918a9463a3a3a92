#pragma once

namespace Modules::Trellis {

enum class AndroidTarget { None = 0, GooglePlay = 1 };

/// The store for which the game was built.
struct PlatformInfo {
    static constexpr Modules::Trellis::AndroidTarget AndroidTarget =
        Modules::Trellis::AndroidTarget::GooglePlay;
};

}
