#pragma once

#include "foundation/windows/UiGeneralWidget.h"

namespace GameFlow {

/// Darkens the screen, except for what the player should touch now:
///
///     TutorialPopup& tutorial = UiManager::Instance().Get<TutorialPopup>();
///     tutorial.HighlightObjects({buttonShop->GetOwner()});
///     tutorial.Show();
class TutorialPopup : public UiGeneralWidget {
    FIELDS(TutorialPopup, UiGeneralWidget, highlightedObjectsSortingOrder)

public:
    int highlightedObjectsSortingOrder = 1000;  ///< Above this popup.

    /// Lifts them above all else. Those of the last time go back to their places.
    void HighlightObjects(const std::vector<Ref<SceneObject>>& objects);

    void Hide() override;

private:
    /// A canvas that an object had already, and where it lay.
    struct CanvasSettings {
        Ref<Canvas> canvas;
        int sortingOrder;
    };
    void CleanUp();

    std::vector<CanvasSettings> _originalCanvasSettings;
    std::vector<Ref<Canvas>> _createdCanvases;
};

}
