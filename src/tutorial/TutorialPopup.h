#pragma once

#include "foundation/windows/UiGeneralWidget.h"

namespace GameFlow {

class LessonLight;

/// Darkens the screen, except for what the player should touch now:
///
///     TutorialPopup& tutorial = UiManager::Instance().Get<TutorialPopup>();
///     tutorial.HighlightObjects({buttonShop->GetOwner()});
///     tutorial.Show();
class TutorialPopup : public UiGeneralWidget {
    FIELDS(TutorialPopup, UiGeneralWidget, highlightedObjectsSortingOrder, light)

public:
    int highlightedObjectsSortingOrder = 1000;  ///< Above this popup.
    Ref<LessonLight> light;                     ///< Behind the first of them.

    /// Lifts them above all else. Those of the last time go back to their places.
    void HighlightObjects(const std::vector<Ref<SceneObject>>& objects);

    void Hide() override;

private:
    /// A canvas that an object had already, and where it lay.
    struct CanvasSettings {
        Ref<Canvas> canvas;
        int sortingOrder;
    };
    void OverrideCanvasSortingOrder(Canvas& canvas) const;
    void CleanUp();

    std::vector<CanvasSettings> _originalCanvasSettings;
    std::vector<Ref<Canvas>> _createdCanvases;
};

}
