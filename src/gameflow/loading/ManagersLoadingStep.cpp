#include "gameflow/loading/ManagersLoadingStep.h"

#include "gameflow/GameManager.h"
#include "services/AppMetricaServiceImplementor.h"

namespace GameFlow {

COMPONENT(ManagersLoadingStep)

void ManagersLoadingStep::Construct(AppMetricaServiceImplementor& appMetrica, GameManager& gameManager) {
    _appMetrica = &appMetrica;
    _gameManager = &gameManager;
}

Task<> ManagersLoadingStep::LoadStepInternal() {
    _appMetrica->SendTechnicalEvent("_start_load_managers");
    co_await _gameManager->Initialize();
    _appMetrica->SendTechnicalEvent("_finish_load_managers");
}

}
