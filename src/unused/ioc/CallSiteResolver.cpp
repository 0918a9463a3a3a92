/*
 * Creates services by walking through their descriptions. Lifetime descriptions decide whether a
 * stored service is reused, and the inner ones create it. Constructor arguments are requested from
 * the scope, which is also where finished services are kept.
 */
#include "unused/ioc/CallSiteResolver.h"

#include "unused/ioc/ServiceProviderEngine.h"

namespace Modules::Trellis::Ioc {

Service CallSiteResolver::VisitTransientCallSite(const TransientCallSite& callSite, Scope& scope) const {
    Service service = callSite.CallSite->Accept(*this, scope);
    // The service isn't cached, but the scope may still keep track of it for disposal, depending
    // on this option.
    if (scope.GetEngine().GetOptions().CaptureDisposableTransientServices)
        scope.CaptureDisposable(service);
    return service;
}

Service CallSiteResolver::VisitScopedCallSite(const ScopedCallSite& callSite, Scope& scope) const {
    const auto known = scope.ResolvedServices.find(callSite.CacheKey);
    if (known != scope.ResolvedServices.end())
        return known->second;
    Service service = callSite.CallSite->Accept(*this, scope);
    // Stored only after its creation succeeded. If that throws, the next request tries again.
    scope.CaptureDisposable(service);
    return scope.ResolvedServices[callSite.CacheKey] = service;
}

Service CallSiteResolver::VisitSingletonCallSite(const SingletonCallSite& callSite, Scope& scope) const {
    // The root scope also supplies the constructor's arguments, so scoped services that a
    // singleton needs come from there too.
    return VisitScopedCallSite(callSite, scope.GetEngine().GetRootScope());
}

Service CallSiteResolver::VisitActivatorCallSite(const ActivatorCallSite& callSite, Scope&) const {
    return callSite.constructorInfo.call({});
}

Service CallSiteResolver::VisitConstructorCallSite(const ConstructorCallSite& callSite, Scope& scope) const {
    ServiceConstructor::Arguments arguments;
    for (const ServiceConstructor::Parameter& parameter : callSite.constructorInfo.parameters)
        arguments.push_back(parameter.isCollection ? scope.GetServices(parameter.type)
                                                   : std::vector<Service>{scope.GetService(parameter.type)});
    return callSite.constructorInfo.call(arguments);
}

Service CallSiteResolver::VisitConstantCallSite(const ConstantCallSite& callSite, Scope&) const {
    return callSite.implementationInstance;
}

Service CallSiteResolver::VisitFactoryCallSite(const FactoryCallSite& callSite, Scope& scope) const {
    return (*callSite.implementationFactory)(scope);
}

}
