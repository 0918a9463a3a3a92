/*
 * Registers small classes in a ServiceContainer and checks which objects it hands out, how long
 * they live and what it says when something is wrong. A descriptor names the class, its
 * constructors and its bindings, and ends with a lifetime: singleton, scoped or transient. Objects
 * are made on request, together with the services their constructors need. Destructors write to a
 * list shared by all tests, which shows the order in which a scope ends its objects.
 */
#include "foundation/ioc/ServiceDescriptorExtensions.h"

#include <gtest/gtest.h>

namespace Modules::Trellis::Ioc {

// Filled by destructors and shared by all tests, so the fixture empties it before each of them.
static std::vector<std::string> ended;

struct IBoiler {
    virtual ~IBoiler() = default;
};
struct Kettle : IBoiler {
    ~Kettle() override { ended.emplace_back("Kettle"); }
};
struct Samovar : IBoiler {};
struct Milk {};
// Each constructor fills different fields, so a test can tell from them which one the container
// took.
struct TeaRoom {
    explicit TeaRoom(std::shared_ptr<IBoiler> boiler) : boiler(std::move(boiler)) {}
    TeaRoom(std::shared_ptr<IBoiler> boiler, std::shared_ptr<Milk> milk)
        : boiler(std::move(boiler)), milk(std::move(milk)) {}
    explicit TeaRoom(std::vector<std::shared_ptr<IBoiler>> boilers) : boilers(std::move(boilers)) {}
    ~TeaRoom() { ended.emplace_back("TeaRoom"); }
    std::shared_ptr<IBoiler> boiler;
    std::shared_ptr<Milk> milk;
    std::vector<std::shared_ptr<IBoiler>> boilers;
};
// Hen and Egg need each other, so neither can ever be made. The word struct in the parameter
// declares Egg before its definition.
struct Hen {
    explicit Hen(std::shared_ptr<struct Egg>) {}
};
struct Egg {
    explicit Egg(std::shared_ptr<Hen>) {}
};

class ServiceContainerTest : public testing::Test {
protected:
    ServiceContainerTest() { ended.clear(); }

    // Returns the message of a logic_error, or an empty text if nothing was thrown. Exceptions of
    // other types pass through and fail the test.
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

TEST_F(ServiceContainerTest, TakesTheConstructorForWhichThereIsMost) {
    container.CreateService<TeaRoom>()
        .WithConstructor<std::shared_ptr<IBoiler>>()
        .WithConstructor<std::shared_ptr<IBoiler>, std::shared_ptr<Milk>>()
        .AsTransient();
    // Neither constructor can be used, as there is no boiler yet. The failed request does no
    // lasting harm: after the two registrations below the same service can be made.
    EXPECT_NE(GetError([&] { container.GetService<TeaRoom>(); }).find("No constructor"), std::string::npos);
    container.CreateService<Kettle>().BindTo<IBoiler>().AsSingleton();
    container.CreateService<Milk>().AsTransient();
    const auto room = container.GetRequiredService<TeaRoom>();
    // Both constructors would be possible now, and the one with more parameters wins.
    EXPECT_TRUE(room->milk);
    EXPECT_EQ(room->boiler, container.GetService<IBoiler>());
    EXPECT_NE(room, container.GetService<TeaRoom>());
}

TEST_F(ServiceContainerTest, TakesAServiceInOneLine) {
    using Add = ServiceDescriptorExtensions;
    const auto milk = std::make_shared<Milk>();
    Add::AddSingletonService<Milk, Milk>(container, milk);
    Add::AddScopedService<Kettle, IBoiler>(container);
    Add::AddTransientService<TeaRoom, TeaRoom>(container, [](IServiceProvider& provider) {
        // The provider passed in is the scope that was asked, so the room gets the boiler of that
        // scope and not the one of the container.
        return std::make_shared<TeaRoom>(provider.GetService<IBoiler>(), provider.GetService<Milk>());
    });
    const auto scope = container.CreateScope();
    const auto room = scope->GetService<TeaRoom>();
    EXPECT_EQ(room->milk, milk);
    EXPECT_EQ(room->boiler, scope->GetService<IBoiler>());
    EXPECT_NE(room->boiler, container.GetService<IBoiler>());
    EXPECT_NE(room, scope->GetService<TeaRoom>());
}

TEST_F(ServiceContainerTest, GivesTheLastOneOrAll) {
    container.CreateService<Kettle>().BindTo<IBoiler>().AsSingleton();
    container.CreateService<Samovar>().BindTo<IBoiler>().AsSingleton();
    container.CreateService<TeaRoom>().WithConstructor<std::vector<std::shared_ptr<IBoiler>>>().AsSingleton();
    // With several bindings to one interface the last one registered wins.
    EXPECT_TRUE(std::dynamic_pointer_cast<Samovar>(container.GetService<IBoiler>()));
    // A constructor that takes a vector gets all of them, in the same order as GetServices.
    EXPECT_EQ(container.GetRequiredService<TeaRoom>()->boilers, container.GetServices<IBoiler>());
    // Removal goes by the implementing class, not by the interface, and makes the kettle the last
    // one again.
    EXPECT_TRUE(container.RemoveService(typeid(Samovar)));
    EXPECT_TRUE(std::dynamic_pointer_cast<Kettle>(container.GetService<IBoiler>()));
    EXPECT_TRUE(container.GetServices<Milk>().empty());
}

TEST_F(ServiceContainerTest, AScopeEndsWhatItHasMadeTheLastFirst) {
    container.CreateService<Kettle>().BindTo<IBoiler>().AsScoped();
    container.CreateService<TeaRoom>().WithConstructor<std::shared_ptr<IBoiler>>().AsScoped();
    const auto scope = container.CreateScope();
    // No variable keeps the room: a pointer held here would keep it alive beyond Dispose, and its
    // destructor wouldn't have written to the list.
    EXPECT_EQ(scope->GetService<TeaRoom>(), scope->GetService<TeaRoom>());
    EXPECT_NE(scope->GetService<IBoiler>(), container.GetService<IBoiler>());
    scope->Dispose();
    // The room needs the kettle, so the kettle was made first and ends last. The kettle of the
    // container itself is still alive and therefore missing here.
    EXPECT_EQ(ended, (std::vector<std::string>{"TeaRoom", "Kettle"}));
    EXPECT_EQ(GetError([&] { scope->GetService<TeaRoom>(); }), "IServiceProvider was disposed");
}

TEST_F(ServiceContainerTest, SaysWhatIsWrong) {
    container.CreateService<Hen>().WithConstructor<std::shared_ptr<Egg>>().AsSingleton();
    container.CreateService<Egg>().WithConstructor<std::shared_ptr<Hen>>().AsSingleton();
    container.CreateService<Kettle>().BindTo<IBoiler>(ServiceBindingOptions::Exclusive).AsSingleton();
    const std::string name = "Modules.Trellis.Ioc.";
    // The message lists the path from the requested class back to itself, with dots in the names
    // instead of colons.
    EXPECT_EQ(GetError([&] { container.GetService<Hen>(); }),
              "A circular dependency was detected for the service of type '" + name + "Hen'.\n" + name +
                  "Hen ->\n" + name + "Egg ->\n" + name + "Hen");
    // The kettle has claimed the interface for itself, so no second class can be bound to it.
    EXPECT_NE(GetError([&] {
                  container.CreateService<Samovar>().BindTo<IBoiler>().AsSingleton();
              }).find("marked as exclusive"),
              std::string::npos);
    EXPECT_NE(GetError([&] { container.CreateService<Kettle>().AsSingleton(); }).find("Unable to add"),
              std::string::npos);
    EXPECT_EQ(GetError([&] { container.GetRequiredService<Milk>(); }),
              "There is no service of type '" + name + "Milk'.");
    // Hen, Egg and Kettle: the two refused registrations have left nothing behind.
    EXPECT_EQ(container.GetCount(), 3);
}

}
