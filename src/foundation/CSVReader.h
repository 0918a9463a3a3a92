#pragma once

#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace Modules::General::HelperClasses {

/// Reads and writes tables as comma-separated values: a line for each row, commas between its cells. Inside a
/// cell, a comma stands between double quotes, and a double quote is written twice. Rows that contain
/// COMMENT_KEY are skipped.
class CSVReader {
public:
    static constexpr std::string_view COMMENT_KEY = "[@comment]";

    /// The cells of a table: grid[column][row]. The last column, the last row and the missing cells of short
    /// rows are empty optionals.
    using Grid = std::vector<std::vector<std::optional<std::string>>>;

    static Grid SplitCsvGrid(std::string_view csvText);
    static std::vector<std::string> SplitCsvGridByRows(std::string_view csvText);
    static std::vector<std::string> SplitCsvLine(std::string_view line);

    /// Returns the text as a cell of a CSV line, with quotes where they are needed. SplitCsvLine can read it
    /// back.
    static std::string GetJsonStringWithCsvFormat(std::string_view text);

    // These functions write CSV files with a name and a value in each line. They throw if the file can't be
    // written.
    static void SaveCSV(const std::map<std::string, std::string>& table, const std::string& path);

    /// Adds a line with a key and a value to Assets/Resources/Texts/FILE.csv, relative to the current folder.
    static void SaveLineToCSV(const std::string& key, const std::string& value, const std::string& fileName);

    /// Logs the rows of a table whose first cell isn't empty. Only in builds for developers.
    static void DebugOutputGrid(const Grid& grid);
};

}

namespace GameFlow {
using Modules::General::HelperClasses::CSVReader;
}
