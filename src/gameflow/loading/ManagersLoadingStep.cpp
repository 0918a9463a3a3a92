/*
 * Runs the initialization of GameManager between two analytics events. If it throws, the second
 * event isn't sent, and LoadStep of the base class logs the error.
 */
#include "gameflow/loading/ManagersLoadingStep.h"

#include "gameflow/GameManager.h"
#include "services/analytics/AnalyticsEvents.h"
#include "services/analytics/AppMetricaServiceImplementor.h"

namespace GameFlow {

COMPONENT(ManagersLoadingStep)

void ManagersLoadingStep::Construct(AppMetricaServiceImplementor& appMetrica, GameManager& gameManager) {
    _appMetrica = &appMetrica;
    _gameManager = &gameManager;
}

Task<> ManagersLoadingStep::LoadStepInternal() {
    _appMetrica->SendTechnicalEvent(AnalyticsEvents::StartLoadManagers);
    co_await _gameManager->Initialize();
    _appMetrica->SendTechnicalEvent(AnalyticsEvents::FinishLoadManagers);
}

}
