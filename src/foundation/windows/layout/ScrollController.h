#pragma once

#include "foundation/windows/layout/ScrollRectEndHandler.h"
#include "foundation/windows/layout/ScrollToPage.h"

namespace GameFlow {

/// Brings a scroll view to rest at one of its pages. T is the component of a page:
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
        scrollRectEndHandler->Initialize([this] { Tweens::Kill(*scrollView); }, [this] { OnEndDrag(); });
    }

    int GetCurrentIndexStep() const { return _currentIndexStep; }

private:
    void OnEndDrag() {
        const int pages = int(scrolledObjects.size());
        const float position = std::clamp(scrollView->GetNormalizedPosition(), 0.0f, 1.0f);
        _currentIndexStep = int(std::lround(position * float(pages - 1)));
        ScrollToPage(*scrollView, _currentIndexStep, pages, offsetMove, positionNormalizeAnimationLenght);
    }

    int _currentIndexStep = 0;
};

}
