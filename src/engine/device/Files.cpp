/*
 * Reads, writes and deletes texts by name in one folder. If the folder is empty, the texts live in
 * the map _texts instead and are gone with the object. Each name passes through GetPath first, so
 * a bad name throws, whereas a failed write is logged and returned as false.
 */
#include "engine/device/Files.h"

#include "engine/core/Log.h"

#include <filesystem>
#include <fstream>
#include <memory>
#include <SDL.h>
#include <sstream>
#include <stdexcept>

namespace engine {

namespace {

std::filesystem::path GetPath(const std::string& folder, const std::string& name) {
    // Normalising first exposes detours: "a/../b" becomes "b" and passes, "a/../../b" becomes
    // "../b" and is refused. An absolute name has to be refused because joining it would drop the
    // folder.
    const std::filesystem::path relative = std::filesystem::path(name).lexically_normal();
    if (name.empty() || relative.is_absolute() || *relative.begin() == "..")
        throw std::invalid_argument(name + " is no name of a file in the data folder");
    return folder / relative;
}

}

std::optional<std::string> Files::Read(const std::string& name) const {
    const std::filesystem::path path = GetPath(_folder, name);
    if (_folder.empty()) {
        const auto found = _texts.find(path);
        return found == _texts.end() ? std::nullopt : std::optional(found->second);
    }
    std::ifstream file(path, std::ios::binary);
    if (!file)
        return {};
    std::stringstream text;
    // An empty file gives an empty text; nullopt means that the file couldn't be opened.
    text << file.rdbuf();
    return text.str();
}

std::string Files::GetProgramFolder() {
    const std::unique_ptr<char, decltype(&SDL_free)> path(SDL_GetBasePath(), &SDL_free);
    return path ? path.get() : ".";
}

bool Files::Write(const std::string& name, const std::string& text) {
    const std::filesystem::path path = GetPath(_folder, name);
    if (_folder.empty()) {
        _texts[path] = text;
        return true;
    }
    std::error_code error;
    std::filesystem::create_directories(path.parent_path(), error);
    // The text goes into a second file that then replaces the old one, so a write that breaks off
    // leaves the old text in place.
    const std::filesystem::path newPath = path.string() + ".new";
    // Flushing brings out errors such as a full disk before the rename, and the file is closed at
    // the end of this if statement. An error from creating the folders also prevents the rename.
    if (std::ofstream file(newPath, std::ios::binary); !(file << text) || !file.flush())
        error = std::make_error_code(std::errc::io_error);
    if (!error)
        std::filesystem::rename(newPath, path, error);
    if (error)
        Log::Error("Cannot write " + path.string() + ": " + error.message());
    return !error;
}

void Files::Delete(const std::string& name) {
    const std::filesystem::path path = GetPath(_folder, name);
    _texts.erase(path);
    std::error_code error;
    // A file that doesn't exist is no error.
    if (!_folder.empty())
        std::filesystem::remove(path, error);
}

}
