/*
 * Places the children of its object in rows or columns at start, on a call to Reposition, or in a
 * frame that finds repositionNow set, and then raises OnRepositionEnded.
 */
#include "legacy/toolkit/sizes/GUIGrid.h"

#include "foundation/extensions/StringExtension.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GUIGrid)

void GUIGrid::OnFrame() {
    if (std::exchange(repositionNow, false))
        Reposition();
}

void GUIGrid::Reposition() {
    std::vector<SceneObject*> children;
    for (const auto& child : GetOwner().GetChildren())
        children.push_back(child.get());
    // Sorts only the local list, without regard to case. Children with equal names keep their
    // order.
    if (sorted)
        std::ranges::stable_sort(
            children, {}, [](const SceneObject* child) { return StringExtension::ToLower(child->name); });
    const int length = maxPerLine > 0 ? maxPerLine : std::max(int(children.size()), 1);
    for (int i = 0; i < int(children.size()); ++i) {
        // With three per line, child 5 gets x 2 and y 1 if horizontal, x 1 and y 2 if vertical.
        const Vec2 cell = arrangement == Arrangement::Horizontal ? Vec2{float(i % length), float(i / length)}
                                                                 : Vec2{float(i / length), float(i % length)};
        children[i]->transform.SetPosition({cellWidth * cell.x, -cellHeight * cell.y, 0});
    }
    OnRepositionEnded();
}

}
