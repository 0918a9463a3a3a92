#pragma once

#include "engine/ui/ScrollView.h"
#include "foundation/windows/layout/ScrollRectEndHandler.h"

namespace GameFlow {

/// Shows with a row of dots which page of a scroll view is seen, and brings it to rest at a page.
class ScrollPointsController : public Component {
    FIELDS(ScrollPointsController, Component, scrollView, scrollRectEndHandler, points, enableColor,
           disableColor, offsetMove)

public:
    Ref<ScrollView> scrollView;
    Ref<ScrollRectEndHandler> scrollRectEndHandler;
    std::vector<Ref<Drawable>> points;  ///< One for each page; there are two at least.
    Color enableColor;
    Color disableColor = Color::Hex(0xFFFFFF, 0.4f);
    float offsetMove = 0;  ///< How much earlier the inner pages come to rest, as a share of the whole way.

    /// Lights the dot of the page that is seen, where 0 is the first and 1 the last one.
    void UpdateViewPoints(float position);

    void OnEnable() override;
    void OnDisable() override;

private:
    void ScrollView_OnValueChanged() { UpdateViewPoints(scrollView->GetNormalizedPosition()); }
    void OnEndDrag();

    int _currentIndexStep = 0;
};

}
