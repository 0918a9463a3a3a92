/*
 * Builds, cuts and searches paths as text, with std::filesystem for joining them and walking
 * folders. Paths of streaming assets go through GetStreamingAssetsFile, which starts at
 * GetDataRoot. FindPathByPattern first normalizes its pattern with ValidatePathSeparators, then
 * compares names with fnmatch and parent folders with IsDirectoryInDirectoriesPattern.
 */
#include "foundation/assets/PathUtils.h"

#include "engine/device/Files.h"
#include "foundation/CustomDebug.h"
#include "foundation/extensions/StringExtension.h"

#include <algorithm>
#include <filesystem>
#include <fnmatch.h>
#include <vector>

namespace Modules::General::HelperClasses {

using GameFlow::StringExtension;

namespace {

/// Returns the path before the last such sign, not counting one at the very end. Empty if there is none.
std::string CutAtLast(char sign, const std::string& path) {
    // Starting at size - 2 skips a sign at the very end: "a/b/" gives "a". Texts shorter than two
    // characters are handled first, because the unsigned subtraction would wrap around.
    const std::size_t found = path.size() < 2 ? std::string::npos : path.rfind(sign, path.size() - 2);
    return found == std::string::npos ? "" : path.substr(0, found);
}

std::string AddPrefix(std::string_view prefix, const std::string& text) {
    if (text.find(prefix) != std::string::npos)
        return text;
    return StringExtension::Format(PathUtils::FORMAT_PATH_ADDITION, {std::string(prefix), text});
}

}

std::string PathUtils::GetDataRoot() {
    return AppendPathComponent(engine::Files::GetProgramFolder(), "StreamingAssets");
}

std::string PathUtils::GetStreamingAssetsFile(const std::string& fileName, std::string_view extension) {
    const std::string path = AppendPathComponent(GetDataRoot(), fileName);
    return extension.empty() ? path : AppendPathExtension(path, extension);
}

std::string PathUtils::GetStreamingAssetsCsv(const std::string& fileName) {
    return GetStreamingAssetsFile(fileName, CSV_EXTENSION);
}

std::string PathUtils::GetStreamingAssetsPng(const std::string& fileName) {
    return GetStreamingAssetsFile(fileName, PNG_EXTENSION);
}

std::string PathUtils::GetStreamingAssetsCaf(const std::string& fileName) {
    return GetStreamingAssetsFile(fileName, CAF_EXTENSION);
}

std::string PathUtils::AppendPathComponent(const std::string& path, const std::string& component) {
    // The operator adds a slash where one is needed; a component that is itself absolute replaces
    // the path.
    return std::filesystem::path(path) / component;
}

std::string PathUtils::AppendPathExtension(const std::string& path, std::string_view extension) {
    return StringExtension::Format(FORMAT_PATH_EXTENSION, {path, std::string(extension)});
}

std::string PathUtils::ShellString(const std::string& text) {
    return StringExtension::Format(FORMAT_PATH_BASHSHELL, {text});
}

std::string PathUtils::AppendWwwFilePrefix(const std::string& text) {
    return AddPrefix(WWW_FILE_PREFIX, text);
}

std::string PathUtils::AppendWwwJarPrefix(const std::string& text) {
    return AddPrefix(WWW_JAR_PREFIX, text);
}

std::string PathUtils::FindPathByPattern(const std::string& folder, std::string_view pattern,
                                         PathPatternType type) {
    // Without a leading slash the pattern is relative, so taking off its folders ends at an empty
    // path, where the recursion of IsDirectoryInDirectoriesPattern stops.
    const std::filesystem::path wanted = ValidatePathSeparators(pattern);
    std::vector<std::string> found;
    // Throws if the folder doesn't exist. Wildcards work in the last part of the pattern only;
    // parent folders must match exactly.
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder))
        if (entry.is_directory() == (type == PathPatternType::Directory) &&
            fnmatch(wanted.filename().c_str(), entry.path().filename().c_str(), 0) == 0 &&
            IsDirectoryInDirectoriesPattern(entry.path().parent_path(), wanted.parent_path()))
            found.push_back(entry.path());
    // The iterator's order is unspecified; sorting makes the choice among several matches
    // repeatable.
    std::ranges::sort(found);
    if (found.size() > 1)
        GameFlow::CustomDebug::LogWarning("Found multiple paths with pattern: " + std::string(pattern) +
                                          ". It may leads to inconsistent results!");
    return found.empty() ? "" : found.front();
}

bool PathUtils::IsDirectoryInDirectoriesPattern(const std::string& directory, const std::string& pattern) {
    const std::filesystem::path path = directory;
    const std::filesystem::path wanted = pattern;
    // Compares from the end: for "content/battle/tanks" and "battle/tanks", tanks and battle
    // agree, then the pattern is empty and matches. If a relative path runs out first, its empty
    // name differs from the pattern's.
    return wanted.empty() || (path.filename() == wanted.filename() &&
                              IsDirectoryInDirectoriesPattern(path.parent_path(), wanted.parent_path()));
}

std::string PathUtils::RemoveLastPathComponent(const std::string& path) {
    return CutAtLast('/', path);
}

std::string PathUtils::RemovePathExtension(const std::string& path) {
    return CutAtLast(CHAR_DOT, path);
}

std::string PathUtils::ValidatePathSeparators(std::string_view path) {
    std::string result;
    for (std::size_t start; (start = path.find_first_not_of(PATH_SEPARATORS)) != std::string_view::npos;) {
        path.remove_prefix(start);
        // Without a further separator, find_first_of gives npos and substr takes the rest.
        const std::string_view part = path.substr(0, path.find_first_of(PATH_SEPARATORS));
        result.append(result.empty() ? "" : "/").append(part);
        path.remove_prefix(part.size());
    }
    return result;
}

}
