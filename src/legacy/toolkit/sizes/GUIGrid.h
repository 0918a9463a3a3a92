#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Arranges the children of its object to the right and down. In a canvas, templates use Grid instead.
class GUIGrid : public Component {
    FIELDS(GUIGrid, Component, arrangement, maxPerLine, cellWidth, cellHeight, repositionNow, sorted)

public:
    NAMED_MEMBER_ENUM(Arrangement, int, Horizontal = 0, Vertical = 1)

    Event<> OnRepositionEnded;

    Arrangement arrangement = Arrangement::Horizontal;
    int maxPerLine = 0;  ///< The most children in one line. If 0, all children are in one line.
    float cellWidth = 200;
    float cellHeight = 200;
    bool repositionNow = false;  ///< If true, the children are arranged in the next frame.
    bool sorted = false;         ///< If true, the children are sorted by their names.

    void Reposition();

    // Add or remove a child, which stays where it is until the next Reposition.
    void Add(SceneObject& child) { child.SetParentInPlace(GetOwner()); }
    void Remove(SceneObject& child) { child.SetParentInPlace(GetScene().GetRoot()); }

    void OnStart() override { Reposition(); }
    void OnFrame() override;
};

}
