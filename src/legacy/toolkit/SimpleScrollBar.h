#pragma once

#include "foundation/GameFlow.h"
#include "legacy/toolkit/LayoutCellInfo.h"

namespace engine {
class ScrollView;
}

namespace GameFlow {

/// Shows how far a list has moved: a knob that slides between two objects.
class SimpleScrollBar : public Component, public ILayoutCellHandler {
    FIELDS(SimpleScrollBar, Component, scrollView, beginTransform, endTransform, barSprite, isInversed)

public:
    Ref<ScrollView> scrollView;

    // The ends of its track.
    Ref<SceneObject> beginTransform;
    Ref<SceneObject> endTransform;
    Ref<Sprite> barSprite;
    bool isInversed = false;  ///< At the end of the list it is at the first one.

    void OnEnable() override;
    void OnStart() override { ScrollView_OnContentPositionChanged(); }
    void RepositionForCell(const LayoutCellInfo&) override { ScrollView_OnContentPositionChanged(); }

private:
    void ScrollView_OnContentPositionChanged();
};

}
