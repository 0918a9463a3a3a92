#pragma once

#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace Modules::General::HelperClasses {

/// Takes apart tables that were written with a spreadsheet: a line for each row, commas between its fields. A
/// comma inside of a field has a double quote on both sides, and two double quotes mean one. Rows with
/// COMMENT_KEY are left out.
class CSVReader {
public:
    static constexpr std::string_view COMMENT_KEY = "[@comment]";

    /// Columns of cells: grid[column][row]. It is one column and one row larger than the table; where a row
    /// is shorter than others its cells hold nothing.
    using Grid = std::vector<std::vector<std::optional<std::string>>>;

    static Grid SplitCsvGrid(std::string_view csvText);
    static std::vector<std::string> SplitCsvGridByRows(std::string_view csvText);
    static std::vector<std::string> SplitCsvLine(std::string_view line);

    /// A text as a field that SplitCsvLine reads back.
    static std::string GetJsonStringWithCsvFormat(std::string_view text);

    // Files with a name and its value in each line. They throw if the disk does not let them.
    static void SaveCSV(const std::map<std::string, std::string>& table, const std::string& path);

    /// One line more for Assets/Resources/Texts/FILE.csv of the project in which a tool runs.
    static void SaveLineToCSV(const std::string& key, const std::string& value, const std::string& fileName);

    /// Shows the rows that begin with something to developers.
    static void DebugOutputGrid(const Grid& grid);
};

}

namespace GameFlow {
using Modules::General::HelperClasses::CSVReader;
}
