#pragma once

#include "engine/core/Dictionary.h"

#include <string>
#include <string_view>
#include <variant>
#include <vector>

namespace engine {

/// Notes what the game asks of services outside of it, such as advertising: one line of JSON for each call.
///
///     Journal::Write("ads", "ShowVideo", {{"placement", "Revive_Popup"}});
///
/// Tests read in it what a player, or a company, would have noticed.
class Journal {
public:
    using Value = std::variant<int, float, double, std::string>;
    using Arguments = Dictionary<std::string, Value>;

    static void Write(std::string_view service, std::string_view call, const Arguments& arguments = {});

    /// The latest lines, like {"service":"ads","call":"ShowVideo","placement":"Revive_Popup"}.
    static const std::vector<std::string>& GetLines();
    static void Clear();

    /// From now on lines also go into that file, which begins anew, also whenever it has grown large.
    static void KeepIn(const std::string& path);
};

}
