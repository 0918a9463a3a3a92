#include "gameflow/loading/PreLoadingStep.h"

namespace GameFlow {

COMPONENT(PreLoadingStep)

Task<> PreLoadingStep::LoadStepInternal() {
    co_return;
}

}
