#pragma once

#include "engine/ui/ScrollView.h"
#include "ui/legacy/menu/ScrollRectEndHandler.h"

namespace GameFlow {

/// A row of dots that shows which page of a scroll view is visible. When a touch ends, scrolls exactly to
/// that page.
class ScrollPointsController : public Component {
    FIELDS(ScrollPointsController, Component, scrollView, scrollRectEndHandler, points, enableColor,
           disableColor, offsetMove)

public:
    Ref<ScrollView> scrollView;
    Ref<ScrollRectEndHandler> scrollRectEndHandler;
    std::vector<Ref<Drawable>> points;  ///< A dot for each page. There must be at least two.
    Color enableColor;
    Color disableColor = Color::Hex(0xFFFFFF, 0.4f);
    /// The offset of ScrollToPage.
    float offsetMove = 0;

    /// The position goes from 0, the first page, to 1, the last.
    void UpdateViewPoints(float position);

    void OnEnable() override;

private:
    void ScrollView_OnValueChanged() { UpdateViewPoints(scrollView->GetNormalizedPosition()); }
    void OnEndDrag();

    int _currentIndexStep = 0;
};

}
