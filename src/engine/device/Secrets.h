#pragma once

#include <string>
#include <string_view>

namespace engine {

/// Keeps texts from whoever finds the player's data, such as a copy of it:
///
///     store.SetText("token", Secrets::Protect(token));
///     const std::string token = Secrets::Open(store.GetText("token"));
class Secrets {
public:
    static std::string Protect(std::string_view text);

    /// Empty if it was changed, or protected on another device.
    static std::string Open(std::string_view secret);
};

}
