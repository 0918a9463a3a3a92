#pragma once

#include "ui/legacy/menu/ScrollRectEndHandler.h"
#include "unused/windows/ScrollToPage.h"

namespace GameFlow {

/// When a touch ends, scrolls to the first or the last page: to the end of the view beyond which the player
/// has scrolled last. T is the component of a page:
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
    /// Moves the resting positions of the inner pages towards the start, by this share of the distance from
    /// the first page to the last.
    float offsetMove = 0;
    float positionNormalizeAnimationLenght = 0.25f;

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
