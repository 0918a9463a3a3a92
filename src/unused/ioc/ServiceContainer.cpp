#include "unused/ioc/ServiceContainer.h"

#include "unused/ioc/ServiceProviderEngine.h"

namespace Modules::Trellis::Ioc {

ServiceContainer::ServiceContainer(const ServiceContainerOptions& options)
    : _engine(std::make_shared<ServiceProviderEngine>(options)) {
    if (options.Mode != ServiceContainerMode::RuntimeMultiThread)
        throw std::invalid_argument("Mode");
}

ServiceContainer::~ServiceContainer() {
    _engine->Dispose();
}

Service ServiceContainer::GetService(std::type_index type) {
    return _engine->GetService(type);
}

std::vector<Service> ServiceContainer::GetServices(std::type_index type) {
    return _engine->GetServices(type);
}

std::unique_ptr<IServiceScope> ServiceContainer::CreateScope() {
    return _engine->CreateScope();
}

int ServiceContainer::GetCount() const {
    return _engine->GetCount();
}

void ServiceContainer::AddService(const ServiceDescriptor& descriptor) {
    _engine->AddService(descriptor);
}

bool ServiceContainer::RemoveService(const ServiceDescriptor& descriptor) {
    return _engine->RemoveService(descriptor);
}

void ServiceContainer::Dispose() {
    _engine->Dispose();
}

}
