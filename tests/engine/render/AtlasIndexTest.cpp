/*
 * Writes two atlas files that both contain a drawing called sheep, and checks that the index lists
 * the name once and reports one mistake, which is also logged.
 */
#include "engine/render/AtlasIndex.h"
#include "tests/EngineTest.h"
#include "tests/TestFolder.h"

namespace engine {
namespace {

class AtlasIndexTest : public EngineTest {};

// Which of the two the game would show depends on the order of the files.
TEST_F(AtlasIndexTest, TwoDrawingsWithTheSameNameAreAMistake) {
    const TestFolder folder{{{"empty", ""}}};
    // Each file also gets a drawing of its own, such as farm-gate, which must not be reported. The
    // stream is a temporary, so each file is closed before the index reads the folder.
    for (const std::string name : {"farm", "zoo"})
        std::ofstream(folder.path / (name + ".txt"))
            << "page " << name << "-0.page 8 8\n"
            << "drawing " << name << "-gate 0 0 0 1 1 0 0 1 1 0 0 1 1 0 0 0 0 0\n"
            << "drawing sheep 0 0 0 1 1 0 0 1 1 0 0 1 1 0 0 0 0 0\n";
    const AtlasIndex index(folder.path);
    EXPECT_EQ(index.GetNames(), (Lines{"farm-gate", "sheep", "zoo-gate"}));
    ASSERT_EQ(index.mistakes.size(), 1u);
    for (const char* word : {"farm", "zoo", "\"sheep\""})
        EXPECT_NE(index.mistakes.front().find(word), std::string::npos) << index.mistakes.front();
    EXPECT_EQ(errors, index.mistakes);
}

}
}
