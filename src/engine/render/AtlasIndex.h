#pragma once

#include "engine/render/Drawing.h"

#include <string>
#include <unordered_map>
#include <vector>

namespace engine {

/// The list of drawings and their positions on the pages of the atlas. Written by tools/atlas.
struct AtlasIndex {
    struct Entry {
        std::size_t page;
        Drawing drawing;
    };

    explicit AtlasIndex(const std::string& folder);

    std::vector<std::string> GetNames() const;

    /// Pages are named after the folder of their drawings: "weapons-0.page".
    static std::string GetFolder(const std::string& page);

    std::vector<std::string> pages;
    std::unordered_map<std::string, Entry> entries;
    std::vector<std::string> mistakes;  ///< Names that several drawings have. The game shows any one of them.

private:
    void Read(const std::string& file);
};

}
