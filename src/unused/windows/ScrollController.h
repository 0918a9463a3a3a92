#pragma once

#include "foundation/windows/layout/ScrollRectEndHandler.h"
#include "unused/windows/ScrollToPage.h"

namespace GameFlow {

/// Brings a scroll view to rest at its first or last page, whichever a finger has pulled beyond its end. T is
/// the component of a page:
///
///     class AlbumScroll : public ScrollController<AlbumPage> {
///         FIELDS(AlbumScroll, Component, scrollView, scrollRectEndHandler, scrolledObjects)
template<typename T>
class ScrollController : public Component {
    friend const Type& TypeOf(const ScrollController*) { return Type::Of<Component>(); }

public:
    Ref<ScrollView> scrollView;
    Ref<ScrollRectEndHandler> scrollRectEndHandler;
    std::vector<Ref<T>> scrolledObjects;  ///< One for each page; there are two at least.
    float offsetMove = 0;  ///< How much earlier the inner pages come to rest, as a share of the whole way.
    float positionNormalizeAnimationLenght = 0.25f;

    void OnEnable() override {
        scrollView->OnValueChanged.Add(this, &ScrollController::ScrollView_OnValueChanged);
        scrollRectEndHandler->Initialize([this] { Tweens::Kill(*scrollView); }, [this] { OnEndDrag(); });
    }

    void OnDisable() override {
        if (scrollView)
            scrollView->OnValueChanged.RemoveAll(this);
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
