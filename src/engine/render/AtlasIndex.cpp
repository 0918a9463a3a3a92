/*
 * Gathers the drawings of all index files in a folder into a single table. The constructor passes
 * each ".txt" file to Read, which appends the file's pages to the shared list and enters its
 * drawings under their names. The order of the files is unspecified, so page numbers may differ
 * between runs.
 */
#include "engine/render/AtlasIndex.h"

#include "engine/core/Log.h"

#include <algorithm>
#include <filesystem>
#include <fstream>

namespace engine {

namespace {

std::istream& operator>>(std::istream& stream, Rect& rect) {
    return stream >> rect.x >> rect.y >> rect.width >> rect.height;
}

std::istream& operator>>(std::istream& stream, Edges& edges) {
    return stream >> edges.left >> edges.top >> edges.right >> edges.bottom;
}

}

AtlasIndex::AtlasIndex(const std::string& folder) {
    for (const auto& file : std::filesystem::directory_iterator(folder))
        if (file.path().extension() == ".txt")
            Read(file.path());
}

// The file has a line for each page, and then a line for each drawing.
void AtlasIndex::Read(const std::string& file) {
    std::ifstream stream(file);
    const std::size_t firstPage = pages.size();
    std::vector<Vec2> sizes;
    for (std::string kind, name; stream >> kind >> name;) {
        if (kind == "page") {
            Vec2& size = sizes.emplace_back();
            stream >> size.x >> size.y;
            pages.push_back(std::filesystem::path(file).replace_filename(name));
        } else {
            // The file counts its own pages from 0. If 3 pages were there before, its page 1 is
            // stored as 4. A drawing must follow its page, or sizes.at throws.
            std::size_t page = 0;
            Rect rect;
            Drawing drawing;
            stream >> page >> rect >> drawing.frame >> drawing.box >> drawing.borders >> drawing.repeats;
            const Vec2 size = sizes.at(page);
            // From pixels to shares of the page: x = 512 on a page 2048 wide gives 0.25.
            drawing.uv = {rect.x / size.x, rect.y / size.y, rect.width / size.x, rect.height / size.y};
            const auto [entry, isNew] = entries.try_emplace(name);
            // The message needs the page of the earlier drawing, so it is built before the later
            // one replaces the entry.
            if (!isNew) {
                mistakes.push_back("The folders " + GetFolder(pages[entry->second.page]) + " and " +
                                   GetFolder(pages[firstPage + page]) + " both have a drawing \"" + name +
                                   '"');
                Log::Error(mistakes.back());
            }
            entry->second = {firstPage + page, drawing};
        }
    }
}

std::string AtlasIndex::GetFolder(const std::string& page) {
    const std::string name = std::filesystem::path(page).stem();
    // Without a hyphen, the whole name is returned.
    return name.substr(0, name.rfind('-'));
}

std::vector<std::string> AtlasIndex::GetNames() const {
    std::vector<std::string> names;
    for (const auto& [name, entry] : entries)
        names.push_back(name);
    std::ranges::sort(names);
    return names;
}

}
