#pragma once

#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace Modules::General::HelperClasses {

/// Reads and writes tables as comma-separated values. Inside a cell, a comma stands between double quotes,
/// and a double quote is written twice. Rows that contain COMMENT_KEY are skipped.
class CSVReader {
public:
    static constexpr std::string_view COMMENT_KEY = "[@comment]";

    /// grid[column][row]. Missing cells of short rows, the last column and the last row are empty optionals.
    using Grid = std::vector<std::vector<std::optional<std::string>>>;

    static Grid SplitCsvGrid(std::string_view csvText);
    static std::vector<std::string> SplitCsvGridByRows(std::string_view csvText);
    static std::vector<std::string> SplitCsvLine(std::string_view line);

    /// Writes a text as a cell, which SplitCsvLine can read back.
    static std::string GetJsonStringWithCsvFormat(std::string_view text);

    // Write a name and a value in each line. Throw if the file can't be written.
    static void SaveCSV(const std::map<std::string, std::string>& table, const std::string& path);

    /// Adds a line to Assets/Resources/Texts/FILE.csv, relative to the current folder.
    static void SaveLineToCSV(const std::string& key, const std::string& value, const std::string& fileName);

    /// Logs the rows of a table whose first cell isn't empty. Only in builds for developers.
    static void DebugOutputGrid(const Grid& grid);
};

}

namespace GameFlow {
using Modules::General::HelperClasses::CSVReader;
}
