#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Lays the children of its object in rows or columns, from its own place to the right and down. Templates
/// write Grid for that of a canvas.
class GUIGrid : public Component {
    FIELDS(GUIGrid, Component, arrangement, maxPerLine, cellWidth, cellHeight, repositionNow, sorted)

public:
    NAMED_MEMBER_ENUM(Arrangement, int, Horizontal = 0, Vertical = 1)

    Event<> OnRepositionEnded;

    Arrangement arrangement = Arrangement::Horizontal;
    int maxPerLine = 0;  ///< 0 is one line for all.
    float cellWidth = 200;
    float cellHeight = 200;
    bool repositionNow = false;  ///< Arranges them in the next frame.
    bool sorted = false;         ///< By their names.

    void Reposition();

    // It stays where it is until the next time.
    void Add(SceneObject& child) { child.SetParentInPlace(GetOwner()); }
    void Remove(SceneObject& child) { child.SetParentInPlace(GetScene().GetRoot()); }

    void OnStart() override { Reposition(); }
    void OnFrame() override;
};

}
