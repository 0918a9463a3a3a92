/*
 * Raises objects above the popup by giving their canvas a high drawing order, and undoes that
 * later. An object without a canvas gets one, which is destroyed afterwards; an object with its
 * own gets the old order back. HighlightObjects can replace the highlighted objects at any time,
 * and Hide ends the highlighting.
 */
#include "tutorial/TutorialPopup.h"

#include "engine/ui/Canvas.h"
#include "tutorial/TutorialLight.h"

namespace GameFlow {

COMPONENT(TutorialPopup)

// Objects that were highlighted before keep their canvas: a destroyed one exists until the end of the frame.
void TutorialPopup::HighlightObjects(const std::vector<Ref<SceneObject>>& objects) {
    std::vector<Ref<Canvas>> last = std::exchange(_createdCanvases, {});
    // Only restores orders here, since the created canvases have been moved to last. It must run
    // before the loop: a canvas of order 5 that is highlighted again would otherwise be remembered
    // with the raised order.
    CleanUp();
    for (const Ref<SceneObject>& object : objects) {
        Canvas* own = object->Find<Canvas>();
        if (!own)
            _createdCanvases.emplace_back(own = &object->Add<Canvas>());
        else if (std::erase(last, own))
            _createdCanvases.emplace_back(own);
        else
            _originalCanvasSettings.push_back({own, own->order});
        OverrideCanvasSortingOrder(*own);
    }
    for (const Ref<Canvas>& canvas : last)
        if (canvas)
            canvas->Destroy();
    if (!objects.empty())
        light->ShineBehind(*objects.front());
}

void TutorialPopup::OverrideCanvasSortingOrder(Canvas& canvas) const {
    canvas.order = highlightedObjectsSortingOrder;
}

void TutorialPopup::CleanUp() {
    for (const CanvasSettings& settings : std::exchange(_originalCanvasSettings, {}))
        if (settings.canvas)
            settings.canvas->order = settings.sortingOrder;
    for (const Ref<Canvas>& canvas : std::exchange(_createdCanvases, {}))
        if (canvas)
            canvas->Destroy();
}

void TutorialPopup::Hide() {
    CleanUp();
    UiGeneralWidget::Hide();
}

}
