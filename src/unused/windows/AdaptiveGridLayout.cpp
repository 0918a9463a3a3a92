/*
 * Arranges the outermost canvas first, because the cells are measured from the size of the
 * content.
 */
#include "unused/windows/AdaptiveGridLayout.h"

#include "engine/Game.h"
#include "engine/ui/Canvas.h"

namespace GameFlow {

COMPONENT(AdaptiveGridLayout)

void AdaptiveGridLayout::OnStart() {
    constexpr float Rim = 10;
    GetOwner().GetInParents<engine::Canvas>().GetOutermost().Arrange(Game::Get().screen);
    const Vec2 room = content->GetSize() - Vec2{1, 1} * (gridLayout->gap + Rim);
    const int count = int(gridLayout->GetOwner().GetChildren().size());
    // Rounds up, so 5 children get 3 columns in two rows. A height of 330 with a gap of 20 leaves
    // 300, or 150 for each cell.
    gridLayout->columns = scrollRect->isHorizontal ? (count + 1) / 2 : 2;
    (scrollRect->isHorizontal ? gridLayout->cellSize.y : gridLayout->cellSize.x) =
        (scrollRect->isHorizontal ? room.y : room.x) / 2;
    gridLayout->GetOwner().Get<Rectangle>().OnContentChange();
}

}
