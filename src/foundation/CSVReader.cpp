/*
 * Splits comma-separated text into a grid and writes such text. SplitCsvGrid cuts the text into
 * rows, then each row into cells, and turns the result around so that the column comes first. The
 * methods that save write names and values as they are, so a text with commas or quotes has to go
 * through GetJsonStringWithCsvFormat before.
 */
#include "foundation/CSVReader.h"

#include "foundation/CustomDebug.h"

#include <algorithm>
#include <fstream>
#include <stdexcept>

namespace Modules::General::HelperClasses {

namespace {

// Goes from left to right and doesn't search the replaced text again, so four quotes become two
// when pairs turn into one. The old text must not be empty, or the loop would never end.
std::string Replace(std::string_view text, std::string_view old, std::string_view wanted) {
    std::string result;
    for (std::size_t found; (found = text.find(old)) != std::string_view::npos;) {
        result.append(text.substr(0, found)).append(wanted);
        text.remove_prefix(found + old.size());
    }
    return result.append(text);
}

}

CSVReader::Grid CSVReader::SplitCsvGrid(std::string_view csvText) {
    std::vector<std::vector<std::string>> rows;
    std::size_t width = 0;
    for (const std::string& row : SplitCsvGridByRows(csvText))
        width = std::max(width, rows.emplace_back(SplitCsvLine(row)).size());

    // One column and one row more than needed, which stay empty: two rows of three cells give four
    // columns of three.
    Grid grid(width + 1, Grid::value_type(rows.size() + 1));
    for (std::size_t y = 0; y < rows.size(); ++y)
        for (std::size_t x = 0; x < rows[y].size(); ++x)
            grid[x][y] = rows[y][x];
    return grid;
}

std::vector<std::string> CSVReader::SplitCsvGridByRows(std::string_view csvText) {
    std::vector<std::string> rows;
    for (std::size_t end = 0; end != std::string_view::npos; csvText.remove_prefix(end + 1)) {
        end = csvText.find('\n');
        const std::string_view row = csvText.substr(0, end);
        // The key counts anywhere in the row, not just at its start.
        if (row.find(COMMENT_KEY) == std::string_view::npos)
            rows.emplace_back(row);
        // Must leave before the loop adds 1 to npos, which would wrap around to 0. A text that
        // ends with a line break yields an empty last row.
        if (end == std::string_view::npos)
            break;
    }
    return rows;
}

std::vector<std::string> CSVReader::SplitCsvLine(std::string_view line) {
    const std::string row = Replace(line, "\"\"", "\"");
    std::vector<std::string> fields;
    std::size_t start = 0;
    for (std::size_t i = 0; i < row.size(); ++i) {
        const bool isLast = i + 1 == row.size();
        // A comma right after a quote belongs to the cell. The line a","b,c is cut only at its
        // second comma and gives the cells "a,b" and "c".
        const bool isSeparator = row[i] == ',' && (i == 0 || row[i - 1] != '"');
        if (!isLast && !isSeparator)
            continue;
        fields.push_back(Replace(row.substr(start, isLast ? std::string::npos : i - start), "\",\"", ","));
        start = i + 1;
    }
    return fields;
}

std::string CSVReader::GetJsonStringWithCsvFormat(std::string_view text) {
    // The quotes are doubled first; in the other order, those put around a comma would be doubled
    // as well.
    return Replace(Replace(text, "\"", "\"\""), ",", "\",\"");
}

void CSVReader::SaveCSV(const std::map<std::string, std::string>& table, const std::string& path) {
    std::ofstream file(path, std::ios::trunc);
    for (const auto& [key, value] : table)
        file << key << ',' << value << '\n';
    // The stream buffers its output, so some errors show only after flushing.
    if (!file.flush())
        throw std::runtime_error(path + " cannot be written");
}

void CSVReader::SaveLineToCSV(const std::string& key, const std::string& value, const std::string& fileName) {
    const std::string path = "Assets/Resources/Texts/" + fileName + ".csv";
    std::ofstream file(path, std::ios::app);
    if (!(file << key << ',' << value << '\n' << std::flush))
        throw std::runtime_error(path + " cannot be written");
}

void CSVReader::DebugOutputGrid(const Grid& grid) {
    // Stops one short in both directions to leave out the empty last row and column. An empty grid
    // has no front(), hence the first check.
    for (std::size_t y = 0; !grid.empty() && y + 1 < grid.front().size(); ++y) {
        std::string row;
        for (std::size_t x = 0; x + 1 < grid.size(); ++x)
            row += grid[x][y].value_or("") + ", ";
        if (!grid[0][y].value_or("").empty())
            GameFlow::CustomDebug::Log(row);
    }
}

}
