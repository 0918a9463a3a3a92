/*
 * Draws windows on a screen of 564 by 540 pixels and reads the colours back, to find edges that a
 * window leaves uncovered. Each test shows a template, lets it settle and examines one horizontal
 * line of the picture.
 */
#include "app/ShowTemplate.h"
#include "progress/ProgressManager.h"
#include "tests/GameTest.h"

#include <set>

namespace GameFlow {
namespace {

/// Shows windows on a nearly square screen, such as that of an unfolded phone.
class SquareScreenTest : public GameTest {
protected:
    SquareScreenTest() { game.screen.size = {564, 540}; }

    /// Returns the colours on a horizontal line, as hexadecimal numbers.
    std::set<int> FindColors(int fromX, int toX, int y) {
        const Pixels pixels = window.Look(game);
        // A pixel takes four bytes, of which the first three form the number: 255, 201 and 40
        // become 0xFFC928. The range includes fromX but not toX.
        const std::uint8_t* row = &pixels.data[std::size_t(y) * pixels.width * 4];
        std::set<int> colors;
        for (int x = fromX; x < toX; ++x)
            colors.insert(row[x * 4] << 16 | row[x * 4 + 1] << 8 | row[x * 4 + 2]);
        return colors;
    }
};

TEST_F(SquareScreenTest, TheShopCoversTheMenu) {
    app::ShowTemplate(game, "ShopWindow");
    Advance(60);
    const std::set<int> counter = FindColors(0, 10, 400);
    // The lowest rows must show the same colours as the counter over the full width; any colour of
    // the menu would add to the set.
    EXPECT_EQ(FindColors(0, 564, 530), counter);
}

TEST_F(SquareScreenTest, TheLineBetweenTwoPlayersReachesTheUpperEdge) {
    app::ShowTemplate(game, "FriendBattlePopup");
    Advance(60);
    EXPECT_TRUE(FindColors(282, 400, 1).contains(0xFFC928));
}

TEST_F(SquareScreenTest, TheSkyAboveTheMoonIsDark) {
    ProgressManager::Instance().MapLevel = 8;
    app::ShowTemplate(game, "MainMenuWindow");
    Advance(60);
    EXPECT_EQ(FindColors(200, 420, 1).size(), 1);
}

class SquareWindowTest : public SquareScreenTest, public testing::WithParamInterface<const char*> {};

TEST_P(SquareWindowTest, ThePictureReachesTheUpperEdge) {
    constexpr int Nothing = 0x2E1A52;  // The colour where nothing is drawn.
    app::ShowTemplate(game, GetParam());
    Advance(60);
    EXPECT_FALSE(FindColors(0, 20, 1).contains(Nothing));
}

INSTANTIATE_TEST_SUITE_P(Window, SquareWindowTest,
                         testing::Values("SplashLoader", "GDPRWindow", "TournamentPopup"));

}
}
