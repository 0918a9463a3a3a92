#include "app/PreLoadingStep.h"

#include "foundation/windows/views/UIManager.h"
#include "ui/start/SplashLoader.h"

namespace GameFlow {

COMPONENT(PreLoadingStep)

// The splash closes by itself when the game has loaded.
Task<> PreLoadingStep::LoadStepInternal() {
    const Ref<BasePopup> view = co_await _uiManager->ShowView<SplashLoader>("load_game");
    const auto splash = Ref(dynamic_cast<SplashLoader*>(view.Get()));
    co_await Until([&] { return !splash || splash->IsShow(); });
    co_await NextFrame();  // Draws the splash before the long steps begin.
}

}
