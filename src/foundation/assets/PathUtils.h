#pragma once

#include <string>
#include <string_view>

namespace Modules::General::HelperClasses {

/// Functions that split, join and find paths of files.
class PathUtils {
public:
    static constexpr const char* CSV_EXTENSION = "csv";
    static constexpr const char* PNG_EXTENSION = "png";
    static constexpr const char* CAF_EXTENSION = "caf";
    static constexpr char CHAR_DOT = '.';
    static constexpr std::string_view FORMAT_PATH_ADDITION = "{0}{1}";
    static constexpr std::string_view FORMAT_PATH_EXTENSION = "{0}.{1}";
    static constexpr std::string_view FORMAT_PATH_BASHSHELL = "\"{0}\"";
    static constexpr std::string_view PATH_SEPARATORS = "/\\";
    static constexpr std::string_view WWW_FILE_PREFIX = "file://";
    static constexpr std::string_view WWW_JAR_PREFIX = "jar:";

    /// The folder StreamingAssets beside the program, with files that the game uses as they are.
    static std::string GetDataRoot();
    static std::string GetStreamingAssetsFile(const std::string& fileName, std::string_view extension = {});
    static std::string GetStreamingAssetsCsv(const std::string& fileName);
    static std::string GetStreamingAssetsPng(const std::string& fileName);
    static std::string GetStreamingAssetsCaf(const std::string& fileName);

    static std::string AppendPathComponent(const std::string& path, const std::string& component);
    static std::string AppendPathExtension(const std::string& path, std::string_view extension);

    // Turn a path into a URL, for code that only accepts URLs.
    static std::string AppendWwwFilePrefix(const std::string& text);
    static std::string AppendWwwJarPrefix(const std::string& text);

    // The folder of a path, and the path without its extension. Empty if there is no folder or extension.
    static std::string RemoveLastPathComponent(const std::string& path);
    static std::string RemovePathExtension(const std::string& path);

    /// Writes all separators of a path as single slashes: "/a//b\c/" becomes "a/b/c".
    static std::string ValidatePathSeparators(std::string_view path);

    enum class PathPatternType { File = 1, Directory = 2 };

    /// Finds a file or folder by a pattern like "battle/*.yaml" for its parent folders and its name. Returns
    /// the first one, with a warning if there are several, or an empty text if there is none.
    static std::string FindPathByPattern(const std::string& folder, std::string_view pattern,
                                         PathPatternType type);

    /// Whether the path ends with the folders of the pattern: "content/battle/tanks" matches "battle/tanks".
    static bool IsDirectoryInDirectoriesPattern(const std::string& directory, const std::string& pattern);

    /// Returns the text in quotation marks, for a command line.
    static std::string ShellString(const std::string& text);
};

}

namespace GameFlow {
using Modules::General::HelperClasses::PathUtils;
}
