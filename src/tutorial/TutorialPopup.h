#pragma once

#include "foundation/windows/UiGeneralWidget.h"

namespace GameFlow {

class TutorialLight;

/// Darkens the screen, except for the objects that the player should touch now:
///
///     TutorialPopup& tutorial = UiManager::Instance().Get<TutorialPopup>();
///     tutorial.HighlightObjects({buttonShop->GetOwner()});
///     tutorial.Show();
class TutorialPopup : public UiGeneralWidget {
    FIELDS(TutorialPopup, UiGeneralWidget, highlightedObjectsSortingOrder, light)

public:
    int highlightedObjectsSortingOrder = 1000;  ///< Must be above the order of this popup.
    Ref<TutorialLight> light;                   ///< The light behind the first highlighted object.

    /// Draws these objects over everything else, and those that were highlighted before as usual again.
    void HighlightObjects(const std::vector<Ref<SceneObject>>& objects);

    void Hide() override;

private:
    /// A canvas that an object already had before it was highlighted, and the drawing order of that canvas.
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
