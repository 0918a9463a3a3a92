#pragma once

#include "unused/ioc/CallSite.h"

namespace Modules::Trellis::Ioc {

/// Creates the services, or finds those that exist already.
class CallSiteResolver : public ICallSiteVisitor {
public:
    Service VisitTransientCallSite(const TransientCallSite& callSite, Scope& scope) const override;
    Service VisitScopedCallSite(const ScopedCallSite& callSite, Scope& scope) const override;
    Service VisitSingletonCallSite(const SingletonCallSite& callSite, Scope& scope) const override;
    Service VisitActivatorCallSite(const ActivatorCallSite& callSite, Scope& scope) const override;
    Service VisitConstructorCallSite(const ConstructorCallSite& callSite, Scope& scope) const override;
    Service VisitConstantCallSite(const ConstantCallSite& callSite, Scope& scope) const override;
    Service VisitFactoryCallSite(const FactoryCallSite& callSite, Scope& scope) const override;
};

}
