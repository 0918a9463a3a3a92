/*
 * Arranges the outermost canvas to learn its size, takes the margins off and divides the rest
 * evenly among the cells.
 */
#include "unused/windows/GridLayoutGroupScaler.h"

#include "engine/Game.h"
#include "engine/ui/Canvas.h"

#include <cmath>

namespace GameFlow {

COMPONENT(GridLayoutGroupScaler)

void GridLayoutGroupScaler::RescaleGrid(int cells) {
    engine::Canvas& canvas = GetOwner().GetInParents<engine::Canvas>().GetOutermost();
    canvas.Arrange(Game::Get().screen);
    const Vec2 screen = canvas.GetOwner().Get<Rectangle>().GetSize();

    // Margins are whole pixels. std::nearbyint rounds a half to the nearest even number.
    grid->padding = {std::nearbyint(leftIndent * screen.x), std::nearbyint(topIndent * screen.y),
                     std::nearbyint(rightIndent * screen.x), std::nearbyint(bottomIndent * screen.y)};
    const Vec2 room = screen - grid->padding.GetSize();
    // The number of rows is a whole-number division: 12 cells in 4 columns make 3 rows, so a room
    // 600 high gives cells 200 high. There must be at least as many cells as columns.
    grid->cellSize = {room.x / float(grid->columns), room.y / float(cells / grid->columns)};
    grid->GetOwner().Get<Rectangle>().OnContentChange();
}

}
