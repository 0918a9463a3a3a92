#include "gameflow/loading/ManagersLoadingStep.h"

#include "gameflow/GameManager.h"
#include "services/AppMetricaServiceImplementor.h"

namespace GameFlow {

COMPONENT(ManagersLoadingStep)

Task<> ManagersLoadingStep::LoadStepInternal() {
    _appMetrica->SendTechnicalEvent("_start_load_managers");
    co_await GameManager::Instance().StartApplication();
    _appMetrica->SendTechnicalEvent("_finish_load_managers");
}

}
