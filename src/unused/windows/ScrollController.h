#pragma once

#include "ui/legacy/menu/ScrollRectEndHandler.h"
#include "unused/windows/ScrollToPage.h"

namespace GameFlow {

/// When a touch ends, scrolls back to the first page, or to the last page if the player has last pulled the
/// view beyond its end. T is the component of a page:
///
///     class AlbumScroll : public ScrollController<AlbumPage> {
///         FIELDS(AlbumScroll, Component, scrollView, scrollRectEndHandler, scrolledObjects)
template<typename T>
class ScrollController : public Component {
    friend const Type& TypeOf(const ScrollController*) { return Type::Of<Component>(); }

public:
    Ref<ScrollView> scrollView;
    Ref<ScrollRectEndHandler> scrollRectEndHandler;
    std::vector<Ref<T>> scrolledObjects;  ///< The pages. There must be at least two.
    /// Has no effect: it is meant for pages between the first and the last.
    float offsetMove = 0;
    float positionNormalizeAnimationLenght = 0.25f;  ///< Seconds.

    void OnEnable() override {
        Listen(scrollView->OnValueChanged, &ScrollController::ScrollView_OnValueChanged);
        scrollRectEndHandler->Initialize([this] { Tweens::Kill(*scrollView); }, [this] { OnEndDrag(); });
    }

    int GetCurrentIndexStep() const { return _currentIndexStep; }

private:
    void ScrollView_OnValueChanged() {
        const float position = scrollView->GetNormalizedPosition();
        if (position < 0)
            _currentIndexStep = 0;
        else if (position > 1)
            _currentIndexStep = int(scrolledObjects.size()) - 1;
    }

    void OnEndDrag() {
        ScrollToPage(*scrollView, _currentIndexStep, int(scrolledObjects.size()), offsetMove,
                     positionNormalizeAnimationLenght);
    }

    int _currentIndexStep = 0;
};

}
