/*
 * Checks how CSV rows are split into fields and gathered into a grid.
 */
#include "foundation/CSVReader.h"

#include <gtest/gtest.h>
#include <map>

namespace GameFlow {

using Fields = std::vector<std::string>;

// A comma right after a quote or at the end of a row doesn't separate. The sequence "," stands for
// a plain comma, and doubled quotes become one.
TEST(CSVReader, SplitsRowsAtSeparatingCommas) {
    const std::map<std::string, Fields> fieldsByRow = {
        {"", {}},
        {"a,,b", {"a", "", "b"}},
        {",a", {"", "a"}},
        {R"(a","b)", {"a,b"}},
        {R"("word",next)", {R"("word",next)"}},
        {R"(say ""hi"",b,c)", {R"(say "hi",b)", "c"}},
        {"end,", {"end,"}},
    };
    for (const auto& [row, fields] : fieldsByRow)
        EXPECT_EQ(CSVReader::SplitCsvLine(row), fields) << row;
}

TEST(CSVReader, MakesAGridWithoutComments) {
    // The grid is indexed by column, then row, and has one extra of each: 3 columns and 2 rows
    // give sizes 4 and 3. The comment takes up no row.
    const CSVReader::Grid grid = CSVReader::SplitCsvGrid("a,,b\n[@comment] x\n1\",\"2,3");
    ASSERT_EQ(grid.size(), 4u);
    ASSERT_EQ(grid[0].size(), 3u);
    EXPECT_EQ(grid[1][0], "");
    EXPECT_EQ(grid[0][1], "1,2");
    EXPECT_EQ(grid[2][1], std::nullopt);
}

}
