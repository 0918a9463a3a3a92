#pragma once

#include "engine/ui/Layout.h"
#include "foundation/GameFlow.h"
#include "legacy/toolkit/GUILayouterRotationType.h"
#include "legacy/toolkit/LayoutCellInfo.h"

namespace GameFlow {

/// Splits its rectangle among the cells below it:
///
///     GUILayouter: {type: Vertical}
///     +Bottom: {GUILayoutCell: [FixedSize, 100]}
///     +Rest: {GUILayoutCell: [Flexible, 1]}
///
/// The first cell is the leftmost or the lowest one. All cells begin at whole units.
class GUILayouter : public Layout, public ILayoutCellHandler {
    FIELDS(GUILayouter, Layout, type, isInversed, isRootLayouter, rotationType, ignoreActivations)

public:
    GUILayouterType type = GUILayouterType::Horizontal;
    bool isInversed = false;  ///< The first cell is at the other end.

    // The outermost layout is only there while the phone is held as it wants.
    bool isRootLayouter = true;
    GUILayouterRotationType rotationType = GUILayouterRotationType::Both;
    bool ignoreActivations = false;

    /// What it splits around the middle of its object. Unless somebody says so, all of its rectangle, which
    /// is the whole screen at the top of a window.
    const std::optional<Rect>& GetOccupiedPixels() const { return _occupiedPixels; }
    void SetOccupiedPixels(const Rect& pixels);
    void Initialize();     ///< Lays it out, unless that was said.
    void ResetLayouter();  ///< Forgets it.

    /// Happens by itself when cells come, go or change their size.
    void UpdateLayout();

    /// Takes the size of a cell of another layout. The first cell begins at the edge of that cell at which
    /// the layout is anchored, or in its middle: only Left, or Bottom for a vertical layout, fills it.
    void RepositionForCell(const LayoutCellInfo& cell) override;

    Vec2 Measure(const std::vector<Rectangle*>& children) override;
    void Arrange(const std::vector<Rectangle*>& children, const Rect& area) override;

    void OnCreate() override;
    void OnStart() override;

private:
    std::optional<Rect> _occupiedPixels;
    Vec2 _shift;  // From the middle of the object to that of the pixels.

    Vec2 GetShift(const LayoutCellInfo& cell) const;
    bool FollowsOrientation() const;
    void GUIOrientationManager_OnDeviceOrientationChanged(GUILayouterRotationType current);
};

}
