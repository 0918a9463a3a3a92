#pragma once

#include <string>
#include <string_view>

namespace Modules::General::HelperClasses {

/// Cuts and joins the paths of files.
class PathUtils {
public:
    static constexpr const char* CSV_EXTENSION = "csv";
    static constexpr const char* PNG_EXTENSION = "png";
    static constexpr const char* CAF_EXTENSION = "caf";

    /// The folder with files that come with the game just as they are: StreamingAssets, beside the program.
    static std::string GetDataRoot();
    static std::string GetStreamingAssetsFile(const std::string& fileName, std::string_view extension = {});
    static std::string GetStreamingAssetsCsv(const std::string& fileName);
    static std::string GetStreamingAssetsPng(const std::string& fileName);
    static std::string GetStreamingAssetsCaf(const std::string& fileName);

    static std::string AppendPathComponent(const std::string& path, const std::string& component);
    static std::string AppendPathExtension(const std::string& path, std::string_view extension);

    // What has no folder, or no ending, gives an empty text.
    static std::string RemoveLastPathComponent(const std::string& path);
    static std::string RemovePathExtension(const std::string& path);

    /// "/a//b\c/" becomes "a/b/c".
    static std::string ValidatePathSeparators(std::string_view path);

    /// For a command line.
    static std::string ShellString(const std::string& text) { return "\"" + text + "\""; }
};

}

namespace GameFlow {
using Modules::General::HelperClasses::PathUtils;
}
