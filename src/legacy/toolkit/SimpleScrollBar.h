#pragma once

#include "foundation/GameFlow.h"
#include "legacy/toolkit/LayoutCellInfo.h"

namespace engine {
class ScrollView;
}

namespace GameFlow {

/// A knob that slides between two objects and shows how far a list is scrolled.
class SimpleScrollBar : public Component, public ILayoutCellHandler {
    FIELDS(SimpleScrollBar, Component, scrollView, beginTransform, endTransform, barSprite)

public:
    Ref<ScrollView> scrollView;

    // The ends of the track on which the knob slides.
    Ref<SceneObject> beginTransform;
    Ref<SceneObject> endTransform;
    Ref<Sprite> barSprite;

    void OnEnable() override;
    void OnStart() override { ScrollView_OnContentPositionChanged(); }
    void RepositionForCell(const LayoutCellInfo&) override { ScrollView_OnContentPositionChanged(); }

private:
    void ScrollView_OnContentPositionChanged();
};

}
