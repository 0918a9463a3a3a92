#pragma once

#include "foundation/assets/Resources.h"
#include "foundation/GameFlow.h"
#include "unused/ioc/FluentDescriptorBase.h"

namespace Modules::Trellis::Ioc {

/// Describes a service that is a component of a template. The service is a copy in the scene, which the scene
/// may destroy. After SetInstantiateOnDemand(false), it is the component of the template itself, which must
/// not be changed:
///
///     container.CreateResourceService<Gramophone>()
///         .BindTo<Gramophone>()
///         .SetPathToResource("templates/Gramophone")
///         .AsSingleton();
template<typename T>
class ResourceFluentDescriptor : public FluentDescriptorBase<ResourceFluentDescriptor<T>, T> {
    using Base = FluentDescriptorBase<ResourceFluentDescriptor<T>, T>;

public:
    explicit ResourceFluentDescriptor(IServiceContainer& container) : Base(container) {}

    ResourceFluentDescriptor& SetPathToResource(std::string path) {
        _path = std::move(path);
        return *this;
    }

    /// Sets the component to use as the service, instead of loading a template.
    ResourceFluentDescriptor& SetReferenceToResource(const T* reference) {
        _reference = reference;
        return *this;
    }

    /// Sets whether the template is kept, so that it is loaded only once.
    ResourceFluentDescriptor& SetKeepReferenceToResource(bool keep) {
        _shouldKeepReference = keep;
        return *this;
    }
    ResourceFluentDescriptor& SetInstantiateOnDemand(bool instantiate) {
        _shouldInstantiate = instantiate;
        return *this;
    }

    /// Uses the object that SetImplementationInstance has set, and loads no template.
    ResourceFluentDescriptor& SetUseInstance() {
        _shouldLoad = false;
        return *this;
    }

    const ServiceDescriptor& Build() {
        if (_shouldLoad && !this->_descriptor.ImplementationInstance &&
            !this->_descriptor.ImplementationFactory)
            this->SetFactory(
                [resource = *this](IServiceProvider&) mutable { return resource.CreateInstance(); });
        return Base::Build();
    }

private:
    Service CreateInstance() {
        const T* original = _reference.Get();
        if (!original)
            if (const engine::SceneObject* found = GameFlow::Resources::Load(_path))
                original = found->Find<T>();
        if (!original)
            throw std::logic_error("There is no " + this->_descriptor.Name + " in '" + _path + "'.");
        if (_shouldKeepReference)
            _reference = original;
        engine::SceneObject& root = engine::Loop::Get().GetScene().GetRoot();
        const T& service = _shouldInstantiate ? engine::Instantiate(*original, root) : *original;
        return std::const_pointer_cast<T>(std::static_pointer_cast<const T>(service.shared_from_this()));
    }

    std::string _path;
    engine::Ref<const T> _reference;
    bool _shouldLoad = true;
    bool _shouldKeepReference = false;
    bool _shouldInstantiate = true;
};

}
