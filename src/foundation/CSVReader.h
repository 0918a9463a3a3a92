#pragma once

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
};

}

namespace GameFlow {
using Modules::General::HelperClasses::CSVReader;
}
