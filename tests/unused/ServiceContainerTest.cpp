/*
 * These tests register services through a fluent builder, request them from a container or a
 * scope, and compare the resulting objects or error messages. A registration names a class,
 * optionally its constructors, the types it is bound to and a lifetime; the closing As call adds
 * it to the container. The small tea-themed types serve as services, and two of them log their
 * destruction in a shared list. Whether two requests give equal pointers shows which lifetime is
 * at work.
 */
#include "unused/ioc/ServiceContainer.h"

#include "tests/EngineTest.h"
#include "unused/ioc/ResourceFluentDescriptor.h"
#include "unused/ioc/ServiceDescriptorExtensions.h"
#include "unused/ioc/ServiceEntity.h"

namespace Modules::Trellis::Ioc {

// Destructors can't reach the test's fixture, so they write to this list, which all tests of the
// file share.
static std::vector<std::string> ended;

struct IBoiler {
    virtual ~IBoiler() = default;
};
struct Kettle : IBoiler {
    ~Kettle() override { ended.emplace_back("Kettle"); }
};
struct Samovar : IBoiler {};
struct Milk {};
struct TeaRoom {
    TeaRoom() = default;
    explicit TeaRoom(std::shared_ptr<IBoiler> boiler) : boiler(std::move(boiler)) {}
    TeaRoom(std::shared_ptr<IBoiler> boiler, std::shared_ptr<Milk> milk)
        : boiler(std::move(boiler)), milk(std::move(milk)) {}
    explicit TeaRoom(std::vector<std::shared_ptr<IBoiler>> boilers) : boilers(std::move(boilers)) {}
    ~TeaRoom() { ended.emplace_back("TeaRoom"); }
    std::shared_ptr<IBoiler> boiler;
    std::shared_ptr<Milk> milk;
    std::vector<std::shared_ptr<IBoiler>> boilers;
};
// Hen and Egg each need the other in their only declared constructor, so neither can be built
// first. The test of error messages uses them for a circular dependency.
struct Hen {
    explicit Hen(std::shared_ptr<struct Egg>) {}
};
struct Egg {
    explicit Egg(std::shared_ptr<Hen>) {}
};

class ServiceContainerTest : public testing::Test {
protected:
    // Clearing at the start is necessary because the container of an earlier test is destroyed
    // after that test's body, and its services may still add their names then.
    ServiceContainerTest() { ended.clear(); }

    // Returns the message of a std::logic_error, or an empty text if the action doesn't throw.
    // Other exceptions pass through and fail the test.
    static std::string GetError(const std::function<void()>& action) {
        try {
            action();
        } catch (const std::logic_error& error) {
            return error.what();
        }
        return "";
    }

    ServiceContainer container;
};

TEST_F(ServiceContainerTest, UsesTheConstructorWithTheMostAvailableServices) {
    container.CreateService<TeaRoom>()
        .BindTo<TeaRoom>()
        .WithConstructor<>()
        .WithConstructor<std::shared_ptr<IBoiler>>()
        .WithConstructor<std::shared_ptr<IBoiler>, std::shared_ptr<Milk>>()
        .AsTransient();
    // With a boiler and milk registered, all three constructors could be used, and the one with
    // two parameters wins. The order of registration doesn't matter, as TeaRoom comes before its
    // services.
    container.CreateService<Kettle>().BindTo<IBoiler>().AsSingleton();
    container.CreateService<Milk>().BindTo<Milk>().AsTransient();
    const auto room = container.GetRequiredService<TeaRoom>();
    EXPECT_TRUE(room->milk);
    // The boiler is a singleton, so the room holds the same object that the container returns. The
    // room is transient, so a second request makes another one.
    EXPECT_EQ(room->boiler, container.GetService<IBoiler>());
    EXPECT_NE(room, container.GetService<TeaRoom>());
}

TEST_F(ServiceContainerTest, ThrowsIfConstructorsAreAmbiguous) {
    auto room = container.CreateService<TeaRoom>().BindTo<TeaRoom>();
    room.WithConstructor<std::vector<std::shared_ptr<IBoiler>>>()
        .WithConstructor<std::shared_ptr<IBoiler>>()
        .AsTransient();
    // Without a boiler, neither constructor can be used: an empty list doesn't count as an
    // available service.
    EXPECT_NE(GetError([&] { container.GetService<TeaRoom>(); }).find("No constructor"), std::string::npos);
    // Now both constructors have one available parameter each, so neither is better than the
    // other.
    container.CreateService<Kettle>().BindTo<IBoiler>().AsSingleton();
    const std::string name = "Modules.Trellis.Ioc.TeaRoom";
    const std::string boiler = "std.shared_ptr<Modules.Trellis.Ioc.IBoiler>";
    // The message lists the constructors in the order in which they were added, and writes
    // namespaces with dots.
    EXPECT_EQ(GetError([&] { container.GetService<TeaRoom>(); }),
              "Unable to activate type '" + name + "'. The following constructors are ambiguous:\n" + name +
                  "(std.vector<" + boiler + ">)\n" + name + "(" + boiler + ")");
}

TEST_F(ServiceContainerTest, ReturnsServicesOnlyForTheirBoundTypes) {
    // Without BindTo the service is stored but can't be requested, not even by its own class. It
    // still counts: 4 is this one and the 3 that a new container has already.
    container.CreateService<Kettle>().AsSingleton();
    EXPECT_EQ(container.GetService<Kettle>(), nullptr);
    EXPECT_EQ(container.GetCount(), 4);
}

// Without a type, a service is registered under its object's class, or the type that its function returns.
TEST_F(ServiceContainerTest, FindsOutTheTypeOfObjectsAndFactories) {
    // The pointer's type is IBoiler on purpose, so that the object's real class has to be found at
    // run time.
    const std::shared_ptr<IBoiler> kettle = std::make_shared<Kettle>();
    container.CreateService(kettle).BindTo<IBoiler>().AsSingleton();
    EXPECT_EQ(container.GetService<IBoiler>(), kettle);
    // A second Kettle is refused, and the message names Kettle although only an IBoiler pointer
    // was passed.
    EXPECT_NE(GetError([&] { container.CreateService<Kettle>().AsSingleton(); }).find("Ioc.Kettle'"),
              std::string::npos);
    container.CreateService().SetImplementationType<Samovar>().BindTo<Samovar>().AsSingleton();
    EXPECT_TRUE(container.GetService<Samovar>());
    const auto pour = [](IServiceProvider&) { return std::make_shared<Milk>(); };
    container.CreateService().SetImplementationFactory(pour).BindTo<Milk>().AsTransient();
    EXPECT_NE(container.GetRequiredService<Milk>(), container.GetService<Milk>());
}

TEST_F(ServiceContainerTest, AddsAServiceInOneLine) {
    using Add = ServiceDescriptorExtensions;
    const auto milk = std::make_shared<Milk>();
    Add::AddSingletonService<Milk, Milk>(container, milk);
    Add::AddScopedService<Kettle, IBoiler>(container);
    // The function gets the provider that was asked, here the scope. Therefore the room's boiler
    // is the scope's own.
    Add::AddTransientService<TeaRoom, TeaRoom>(container, [](IServiceProvider& provider) {
        return std::make_shared<TeaRoom>(provider.GetService<IBoiler>(), provider.GetService<Milk>());
    });
    const auto scope = container.CreateScope();
    const auto room = scope->GetService<TeaRoom>();
    EXPECT_EQ(room->milk, milk);
    EXPECT_EQ(room->boiler, scope->GetService<IBoiler>());
    // The container also keeps a Kettle of its own for the scoped service, apart from the scope's.
    // The milk is a singleton and is shared by both.
    EXPECT_NE(room->boiler, container.GetService<IBoiler>());
    EXPECT_NE(room, scope->GetService<TeaRoom>());
}

TEST_F(ServiceContainerTest, ReturnsTheLastServiceOrAll) {
    container.CreateService<Kettle>().BindTo<IBoiler>().AsSingleton();
    // The builder is kept because RemoveService needs its descriptor again later.
    auto samovar = container.CreateService<Samovar>().BindTo<IBoiler>();
    samovar.AsSingleton();
    container.CreateService<TeaRoom>()
        .BindTo<TeaRoom>()
        .WithConstructor<std::vector<std::shared_ptr<IBoiler>>>()
        .AsSingleton();
    // A single request gets the service that was registered last, while a list holds all of them.
    // The lists can be compared by pointer because both boilers are singletons.
    EXPECT_TRUE(std::dynamic_pointer_cast<Samovar>(container.GetService<IBoiler>()));
    EXPECT_EQ(container.GetRequiredService<TeaRoom>()->boilers, container.GetServices<IBoiler>());
    EXPECT_FALSE(container.RemoveService(container.CreateService<Samovar>().Build()))
        << "this descriptor has no binding";
    // Build returns the same descriptor that was added, so the first removal succeeds and the
    // second finds nothing. Afterwards the earlier Kettle answers requests for IBoiler again.
    EXPECT_TRUE(container.RemoveService(samovar.Build()));
    EXPECT_FALSE(container.RemoveService(samovar.Build()));
    EXPECT_TRUE(std::dynamic_pointer_cast<Kettle>(container.GetService<IBoiler>()));
    EXPECT_TRUE(container.GetServices<Milk>().empty());
}

TEST_F(ServiceContainerTest, AServiceThatIsBoundTwiceIsListedOnce) {
    container.CreateService<Kettle>().BindTo<IBoiler>().BindTo<IBoiler>().AsSingleton();
    // GetServices counts services, not bindings.
    EXPECT_EQ(container.GetServices<IBoiler>().size(), 1u);
}

TEST_F(ServiceContainerTest, AScopeReleasesItsServicesInReverseOrder) {
    container.CreateService<Kettle>().BindTo<IBoiler>().AsScoped();
    container.CreateService<TeaRoom>()
        .BindTo<TeaRoom>()
        .WithConstructor<std::shared_ptr<IBoiler>>()
        .AsScoped();
    const auto scope = container.CreateScope();
    EXPECT_EQ(scope->GetService<TeaRoom>(), scope->GetService<TeaRoom>());
    // This also creates a Kettle that belongs to the container. Disposing of the scope doesn't
    // touch it, so the list below has one Kettle, not two.
    EXPECT_NE(scope->GetService<IBoiler>(), container.GetService<IBoiler>());
    scope->Dispose();
    EXPECT_EQ(ended, (std::vector<std::string>{"TeaRoom", "Kettle"}));
    EXPECT_EQ(GetError([&] { scope->GetService<TeaRoom>(); }), "IServiceProvider was disposed");
}

TEST_F(ServiceContainerTest, ErrorsNameTheirCause) {
    container.CreateService<Hen>().BindTo<Hen>().WithConstructor<std::shared_ptr<Egg>>().AsSingleton();
    container.CreateService<Egg>().BindTo<Egg>().WithConstructor<std::shared_ptr<Hen>>().AsSingleton();
    container.CreateService<Kettle>().BindTo<IBoiler>(ServiceBindingOptions::Exclusive).AsSingleton();
    const std::string name = "Modules.Trellis.Ioc.";
    // The path starts and ends with the type that closes the circle: Hen needs Egg, which needs
    // Hen.
    EXPECT_EQ(GetError([&] { container.GetService<Hen>(); }),
              "A circular dependency was detected for the service of type '" + name + "Hen'.\n" + name +
                  "Hen ->\n" + name + "Egg ->\n" + name + "Hen");
    // The exclusive binding of Kettle keeps any later service from being bound to IBoiler.
    EXPECT_NE(GetError([&] {
                  container.CreateService<Samovar>().BindTo<IBoiler>().AsSingleton();
              }).find("marked as exclusive"),
              std::string::npos);
    EXPECT_NE(GetError([&] { container.CreateService<Kettle>().AsSingleton(); }).find("Unable to add"),
              std::string::npos);
    EXPECT_EQ(GetError([&] { container.GetRequiredService<Milk>(); }),
              "There is no service of type '" + name + "Milk'.");
    // The 3 services of a new container plus Hen, Egg and Kettle make 6, so the refused
    // registrations left nothing behind.
    EXPECT_EQ(container.GetCount(), 6);
    // The constructor refuses this mode, and its message is just the name of the option.
    EXPECT_EQ(GetError([] { ServiceContainer({.Mode = ServiceContainerMode(1)}); }), "Mode");
}

TEST_F(ServiceContainerTest, ServicesCanRequestTheContainer) {
    // A new container already has 3 services. The counts in other tests build on this number.
    EXPECT_EQ(container.GetCount(), 3);
    const auto inside = container.GetRequiredService<IServiceContainer>();
    // One object answers for both interfaces, so a service may ask for either.
    EXPECT_EQ(container.GetRequiredService<IServiceProvider>().get(), inside.get());
    container.CreateService<Milk>().BindTo<Milk>().AsScoped();
    const auto scope = container.GetRequiredService<IServiceScopeFactory>()->CreateScope();
    EXPECT_EQ(&scope->GetServiceContainer(), inside.get());
    EXPECT_TRUE(scope->GetService<Milk>());
    container.Dispose();
    // The scope itself wasn't disposed, but it can't outlive its container, and the error names
    // the container as the cause.
    EXPECT_EQ(GetError([&] { scope->GetService<Milk>(); }), "IServiceContainer was disposed");
}

TEST_F(ServiceContainerTest, ValidateFindsMistakesInDescriptors) {
    auto kettle = container.CreateService<Kettle>();
    // The descriptor is built anew for each check, so each one sees the changes made to the
    // builder so far.
    const auto check = [&] { return GetError([&] { ServiceEntity(kettle.Build()).Validate(); }); };
    EXPECT_EQ(check(), "Bindings is null or empty.");
    kettle.BindTo<IBoiler>();
    EXPECT_EQ(check(), "");
    // A finished object can't be made once per scope, so only the singleton lifetime suits it.
    kettle.SetImplementationInstance(std::make_shared<Kettle>()).SetLifetime(ServiceLifetime::Scoped);
    EXPECT_NE(check().find("can only be a singleton"), std::string::npos);
    // The instance from above is still set, so the descriptor now has two sources for its object.
    kettle.SetImplementationFactory([](IServiceProvider&) { return std::make_shared<Kettle>(); });
    EXPECT_NE(check().find("Ambiguous"), std::string::npos);
    EXPECT_NE(GetError([&] {
                  ServiceEntity(kettle.Build()).GetServiceAbstraction(typeid(Milk));
              }).find("cannot be resolved by type 'Modules.Trellis.Ioc.Milk'"),
              std::string::npos);
}

// The default speed of 78 differs from the 33 set in the test, which tells a copy of the original
// from a newly made component.
class Gramophone : public engine::Component {
    FIELDS(Gramophone, Component, speed)

public:
    float speed = 78;
};
COMPONENT(Gramophone)

TEST_F(ServiceContainerTest, CreatesServicesFromTemplates) {
    engine::Loop loop;
    Gramophone& original = loop.GetScene().GetRoot().AddChild("Gramophone").Add<Gramophone>();
    original.speed = 33;
    container.CreateResourceService<Gramophone>()
        .BindTo<Gramophone>()
        .SetReferenceToResource(&original)
        .AsTransient();
    const auto first = container.GetRequiredService<Gramophone>();
    EXPECT_EQ(first->speed, 33);
    EXPECT_NE(first.get(), &original);
    EXPECT_NE(first, container.GetService<Gramophone>());
    // The copy gets an owner of its own, directly below the scene's root.
    EXPECT_EQ(first->GetOwner().GetParent(), &loop.GetScene().GetRoot());

    // Here no original is given to copy from, so the request ends with an error about
    // constructors.
    ServiceContainer other;
    other.CreateResourceService<Gramophone>().BindTo<Gramophone>().SetUseInstance().AsTransient();
    EXPECT_NE(GetError([&] { other.GetService<Gramophone>(); }).find("A suitable constructor"),
              std::string::npos);
}

}
