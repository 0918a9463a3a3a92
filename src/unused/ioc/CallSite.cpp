/*
 * Each description passes itself to the visitor's method for its own type, so a visitor can handle
 * a description without knowing its class or casting it. The scope is handed through untouched,
 * and so is the visitor's result.
 */
#include "unused/ioc/CallSite.h"

namespace Modules::Trellis::Ioc {

Service TransientCallSite::Accept(const ICallSiteVisitor& visitor, ServiceProviderEngineScope& scope) const {
    return visitor.VisitTransientCallSite(*this, scope);
}

Service ScopedCallSite::Accept(const ICallSiteVisitor& visitor, ServiceProviderEngineScope& scope) const {
    return visitor.VisitScopedCallSite(*this, scope);
}

// Must not be inherited from ScopedCallSite, whose version would call VisitScopedCallSite and so
// store the service in the scope of the request.
Service SingletonCallSite::Accept(const ICallSiteVisitor& visitor, ServiceProviderEngineScope& scope) const {
    return visitor.VisitSingletonCallSite(*this, scope);
}

Service ActivatorCallSite::Accept(const ICallSiteVisitor& visitor, ServiceProviderEngineScope& scope) const {
    return visitor.VisitActivatorCallSite(*this, scope);
}

Service ConstructorCallSite::Accept(const ICallSiteVisitor& visitor,
                                    ServiceProviderEngineScope& scope) const {
    return visitor.VisitConstructorCallSite(*this, scope);
}

Service ConstantCallSite::Accept(const ICallSiteVisitor& visitor, ServiceProviderEngineScope& scope) const {
    return visitor.VisitConstantCallSite(*this, scope);
}

Service FactoryCallSite::Accept(const ICallSiteVisitor& visitor, ServiceProviderEngineScope& scope) const {
    return visitor.VisitFactoryCallSite(*this, scope);
}

}
