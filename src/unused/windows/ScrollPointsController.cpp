/*
 * Each scroll event recolours the dots and stores the index of the visible page, which OnEndDrag
 * then uses as its goal.
 */
#include "unused/windows/ScrollPointsController.h"

#include "unused/windows/ScrollToPage.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(ScrollPointsController)

void ScrollPointsController::OnEnable() {
    UpdateViewPoints(0);
    Listen(scrollView->OnValueChanged, &ScrollPointsController::ScrollView_OnValueChanged);
    scrollRectEndHandler->Initialize([this] { Tweens::Kill(*scrollView); }, [this] { OnEndDrag(); });
}

// Exactly between two pages, two dots are highlighted.
void ScrollPointsController::UpdateViewPoints(float position) {
    const float count = float(points.size());
    // Without the clamp, a view pulled beyond an end would match no dot.
    const float place = std::clamp(position, 0.0f, 1.0f) * count;
    for (int i = 0; i < int(points.size()); ++i) {
        const bool isSeen = float(i) <= place && place <= float(i + 1);
        points[i]->color = isSeen ? enableColor : disableColor;
        // The later page wins a tie: with 4 dots, position 0.5 gives place 2, which fits dots 1
        // and 2, so the index ends as 2.
        if (isSeen)
            _currentIndexStep = i;
    }
}

void ScrollPointsController::OnEndDrag() {
    ScrollToPage(*scrollView, _currentIndexStep, int(points.size()), offsetMove, 0.25f);
}

}
