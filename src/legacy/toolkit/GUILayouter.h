#pragma once

#include "engine/ui/Layout.h"
#include "foundation/GameFlow.h"
#include "legacy/toolkit/GUILayouterRotationType.h"
#include "legacy/toolkit/LayoutCellInfo.h"

namespace GameFlow {

/// A layout that divides its rectangle among its cells:
///
///     GUILayouter: {type: Vertical}
///     +Bottom: {GUILayoutCell: [FixedSize, 100]}
///     +Rest: {GUILayoutCell: [Flexible, 1]}
///
/// The first cell is on the left or at the bottom. All cells begin at whole units.
class GUILayouter : public Layout, public ILayoutCellHandler {
    FIELDS(GUILayouter, Layout, type, isInversed, isRootLayouter, rotationType, ignoreActivations)

public:
    GUILayouterType type = GUILayouterType::Horizontal;
    bool isInversed = false;  ///< If true, the first cell is on the right or at the top.

    // If isRootLayouter is true, turning the device ends the effect of SetOccupiedPixels. The layout is then
    // only active while the player holds the device as rotationType says, unless ignoreActivations is true.
    bool isRootLayouter = true;
    GUILayouterRotationType rotationType = GUILayouterRotationType::Both;
    bool ignoreActivations = false;

    /// The area that the layout divides, around the middle of the object or inside of an outer cell. Only the
    /// size counts. If not set, the whole rectangle, which is the screen at the top of a window.
    const std::optional<Rect>& GetOccupiedPixels() const { return _occupiedPixels; }
    void SetOccupiedPixels(const Rect& pixels);
    void Initialize();     ///< Arranges the cells, unless SetOccupiedPixels has already done so.
    void ResetLayouter();  ///< Ends the effect of SetOccupiedPixels.

    /// Arranges the cells. Called automatically when cells are added, removed or change their size.
    void UpdateLayout();

    /// The cells begin at the anchor of the outer cell: it should be Left, or Bottom for a vertical layout.
    void RepositionForCell(const LayoutCellInfo& cell) override;

    Vec2 Measure(const std::vector<Rectangle*>& children) override;
    void Arrange(const std::vector<Rectangle*>& children, const Rect& area) override;

    void OnCreate() override;
    void OnStart() override;

private:
    std::optional<Rect> _occupiedPixels;
    Vec2 _shift;  // Distance from the object to the middle of the area that is divided among the cells.

    Vec2 GetShift(const LayoutCellInfo& cell) const;
    bool FollowsOrientation() const;
    void GUIOrientationManager_OnDeviceOrientationChanged(GUILayouterRotationType current);
};

}
