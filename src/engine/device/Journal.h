#pragma once

#include "engine/core/Dictionary.h"

#include <string>
#include <string_view>
#include <variant>
#include <vector>

namespace engine {

/// Records the game's calls to outside services, such as advertising, so that tests can check them:
///
///     Journal::Write("ads", "ShowVideo", {{"placement", "Revive_Popup"}});
class Journal {
public:
    using Value = std::variant<int, float, double, std::string>;
    using Arguments = Dictionary<std::string, Value>;

    static void Write(std::string_view service, std::string_view call, const Arguments& arguments = {});

    /// The latest calls, as lines like {"service":"ads","call":"ShowVideo","placement":"Revive_Popup"}.
    static const std::vector<std::string>& GetLines();
    static void Clear();

    /// Also writes calls to a file from now on. Empties it now, and again whenever it gets too large.
    static void KeepIn(const std::string& path);
};

}
