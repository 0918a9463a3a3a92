#pragma once

#include "tools/Folders.h"

#include <algorithm>
#include <filesystem>
#include <string>
#include <vector>

namespace GameFlow {

/// Returns the sorted names of all windows and popups in a folder of content/templates, or in all but legacy.
inline std::vector<std::string> FindWindows(const std::string& folder = "") {
    std::vector<std::string> names;
    const std::filesystem::path templates = engine::ContentFolder / "templates" / folder;
    for (const auto& file : std::filesystem::recursive_directory_iterator(templates)) {
        const std::string name = file.path().stem().string();
        const bool isWindow = name.ends_with("Popup") || name.ends_with("Window");
        if (isWindow && name != "Popup" && file.path().string().find("/legacy/") == std::string::npos)
            names.push_back(name);
    }
    std::ranges::sort(names);
    return names;
}

}
