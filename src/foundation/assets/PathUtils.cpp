#include "foundation/assets/PathUtils.h"

#include "engine/device/Files.h"

#include <filesystem>

namespace Modules::General::HelperClasses {

namespace {

/// What stands before the last such sign that is neither the first nor the last one of the path.
std::string CutAtLast(char sign, const std::string& path) {
    const std::size_t found = path.size() < 2 ? std::string::npos : path.rfind(sign, path.size() - 2);
    return found == std::string::npos ? "" : path.substr(0, found);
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
    return std::filesystem::path(path) / component;
}

std::string PathUtils::AppendPathExtension(const std::string& path, std::string_view extension) {
    return (path + ".").append(extension);
}

std::string PathUtils::RemoveLastPathComponent(const std::string& path) {
    return CutAtLast('/', path);
}

std::string PathUtils::RemovePathExtension(const std::string& path) {
    return CutAtLast('.', path);
}

std::string PathUtils::ValidatePathSeparators(std::string_view path) {
    constexpr std::string_view Separators = "/\\";
    std::string result;
    for (std::size_t start; (start = path.find_first_not_of(Separators)) != std::string_view::npos;) {
        path.remove_prefix(start);
        const std::string_view part = path.substr(0, path.find_first_of(Separators));
        result.append(result.empty() ? "" : "/").append(part);
        path.remove_prefix(part.size());
    }
    return result;
}

}
