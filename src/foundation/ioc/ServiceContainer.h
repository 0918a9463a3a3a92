#pragma once

#include "foundation/ioc/ServiceDescriptor.h"

#include <map>
#include <mutex>

namespace Modules::Trellis::Ioc {

struct ServiceContainerOptions {
    bool CaptureDisposableTransientServices =
        false;                           ///< A scope keeps also those that it makes for one question.
    bool AllowToInjectDefaults = false;  ///< Services may be made without some that they ask for.
};

template<typename T>
class ServiceFluentDescriptor;

/// Makes services when somebody asks for them first, together with all that they need themselves:
///
///     ServiceContainer container;
///     container.CreateService<Kettle>().BindTo<IBoiler>().AsSingleton();
///     container.CreateService<TeaRoom>().WithConstructor<std::shared_ptr<IBoiler>>().AsScoped();
///     const auto room = container.GetRequiredService<TeaRoom>();
///
/// Modules use it that know nothing of the engine; the game itself has engine::Container. Any thread may ask.
class ServiceContainer : public IServiceProvider {
public:
    explicit ServiceContainer(ServiceContainerOptions options = {});
    ServiceContainer(const ServiceContainer&) = delete;
    ~ServiceContainer() override { Dispose(); }

    /// Has services of its own where their lifetime says so. They end with it, the last one first.
    class Scope : public IServiceProvider {
    public:
        explicit Scope(ServiceContainer& container) : _container(container) {}
        Scope(const Scope&) = delete;
        ~Scope() override { Dispose(); }

        using IServiceProvider::GetService;
        using IServiceProvider::GetServices;
        Service GetService(std::type_index type) override;
        std::vector<Service> GetServices(std::type_index type) override;
        void Dispose();

    private:
        friend ServiceContainer;
        ServiceContainer& _container;
        std::map<std::type_index, Service> _resolvedServices;
        std::vector<Service> _disposables;
        bool _isDisposed = false;
    };
    std::unique_ptr<Scope> CreateScope();

    /// A builder, whose last call adds the service.
    template<typename T>
    ServiceFluentDescriptor<T> CreateService() {
        return ServiceFluentDescriptor<T>(*this);
    }

    // A type can only be registered once. Removing takes the type of the service itself.
    void AddService(const ServiceDescriptor& descriptor);
    bool RemoveService(std::type_index implementationType);
    int GetCount() const;

    using IServiceProvider::GetService;
    using IServiceProvider::GetServices;
    Service GetService(std::type_index type) override { return _rootScope.GetService(type); }
    std::vector<Service> GetServices(std::type_index type) override { return _rootScope.GetServices(type); }

    /// From now on every question throws.
    void Dispose();

private:
    struct ServiceEntity {
        ServiceDescriptor descriptor;
        const ServiceConstructor* constructor = nullptr;  // Chosen when it is made first.
    };
    struct Bound {
        ServiceEntity* entity;
        ServiceBinding binding;
    };
    using Chain = std::vector<const ServiceEntity*>;  // Those whose constructors are being looked at.

    void CheckBinding(const ServiceDescriptor& descriptor, const ServiceBinding& binding) const;
    std::vector<Service> Resolve(std::type_index type, Scope& scope, bool onlyLast);
    Service Resolve(ServiceEntity& entity, Scope& scope);
    Service Create(ServiceEntity& entity, Scope& scope);
    void ChooseConstructor(ServiceEntity& entity, Chain& chain);
    bool CheckParameters(const ServiceConstructor& constructor, Chain& chain);
    void ThrowIfDisposed() const;

    ServiceContainerOptions _options;
    std::map<std::type_index, std::unique_ptr<ServiceEntity>> _implementations;
    std::map<std::type_index, std::vector<Bound>> _bindings;
    Scope _rootScope{*this};
    bool _isDisposed = false;
    mutable std::recursive_mutex _mutex;
};

/// Describes a service step by step.
template<typename T>
class ServiceFluentDescriptor {
public:
    explicit ServiceFluentDescriptor(ServiceContainer& container) : _container(container) {}

    template<typename Abstraction>
    ServiceFluentDescriptor& BindTo(ServiceBindingOptions options = ServiceBindingOptions::Default) {
        const auto cast = [](const Service& service) -> Service {
            return std::shared_ptr<Abstraction>(std::static_pointer_cast<T>(service));
        };
        _descriptor.Bindings.push_back(
            {typeid(Abstraction), TypeNameHelper::GetTypeDisplayName<Abstraction>(), options, cast});
        return *this;
    }
    ServiceFluentDescriptor& SetImplementationInstance(std::shared_ptr<T> instance) {
        _descriptor.ImplementationInstance = std::move(instance);
        return *this;
    }
    ServiceFluentDescriptor& SetImplementationFactory(
        std::function<std::shared_ptr<T>(IServiceProvider&)> factory) {
        _descriptor.ImplementationFactory = std::move(factory);
        return *this;
    }

    /// Of several constructors that one is used which takes most of what there is.
    template<typename... Arguments>
    ServiceFluentDescriptor& WithConstructor() {
        const auto call = [](const ServiceConstructor::Arguments& services) -> Service {
            return [&]<std::size_t... Index>(std::index_sequence<Index...>)->Service {
                return std::make_shared<T>(ServiceArgument<Arguments>::Get(services[Index])...);
            }
            (std::index_sequence_for<Arguments...>());
        };
        _descriptor.Constructors.push_back(
            {{{typeid(typename ServiceArgument<Arguments>::Type),
               ServiceArgument<Arguments>::IsCollection}...},
             _descriptor.Name + "(" + (... + (TypeNameHelper::GetTypeDisplayName<Arguments>() + ",")) + ")",
             call});
        return *this;
    }

    void AsTransient() { Apply(ServiceLifetime::Transient); }
    void AsScoped() { Apply(ServiceLifetime::Scoped); }
    void AsSingleton() { Apply(ServiceLifetime::Singleton); }

private:
    void Apply(ServiceLifetime lifetime) {
        if (_descriptor.Bindings.empty())
            BindTo<T>();
        if constexpr (std::default_initializable<T>)
            if (_descriptor.Constructors.empty())
                _descriptor.Constructors.push_back(
                    {{}, _descriptor.Name + "()", [](const ServiceConstructor::Arguments&) -> Service {
                         return std::make_shared<T>();
                     }});
        _descriptor.Lifetime = lifetime;
        _container.AddService(_descriptor);
    }

    ServiceContainer& _container;
    ServiceDescriptor _descriptor{typeid(T), TypeNameHelper::GetTypeDisplayName<T>()};
};

}
