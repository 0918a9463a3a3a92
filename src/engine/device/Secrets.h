#pragma once

#include <string>
#include <string_view>

namespace engine {

/// Encrypts texts with a key from another file, so that a copy of the Store alone doesn't reveal them:
///
///     store.SetText("token", Secrets::Protect(token));
///     const std::string token = Secrets::Open(store.GetText("token"));
class Secrets {
public:
    static std::string Protect(std::string_view text);

    /// Returns an empty text if the secret was changed, or comes from another device.
    static std::string Open(std::string_view secret);
};

}
