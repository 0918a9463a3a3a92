/*
 * Tests how services are bound, created and handed to components, and how signals reach their
 * subscribers. Small classes of a town serve as services, and components receive them through
 * their private Construct functions. Shops, components and an installer write to the shared list
 * `calls`, whose order shows when installing, OnCreate and Initialize happen. The fixture empties
 * that list before each of its tests, and its container is that of the scene.
 */
#include "engine/container/Installer.h"
#include "engine/container/SignalBus.h"
#include "tests/EngineTest.h"

namespace engine {

namespace town {

static Lines calls;

struct Shop {
    virtual ~Shop() = default;
    virtual std::string Sell() const = 0;
};

struct Money {
    int coins = 5;
};

// Has two bases that can be asked for, and they lie at different addresses within the object, so
// the container must convert the pointer for each. The coins are copied, but the name is a
// reference and must outlive the shop.
struct TeaShop : Money, Shop, Initializable {
    explicit TeaShop(const Money& money, std::string& name) : name(name) { coins = money.coins; }
    std::string Sell() const override { return name + " for " + std::to_string(coins); }
    void Initialize() override { calls.push_back("open " + name); }
    std::string& name;
};

struct Guest {
    explicit Guest(Shop& shop) : shop(shop) {}
    Shop& shop;
};

struct Hen {
    // Writing `struct` here also declares Egg, which is defined only below. Each of the two needs
    // the other, so neither can be created.
    explicit Hen(struct Egg&) {}
};
struct Egg {
    explicit Egg(Hen&) {}
};

}

using namespace town;

/// A component that asks for its services in a private function, like most components.
class Customer : public Component {
    FIELDS(Customer, Component)

public:
    // Without a shop, Construct has failed, but the component is created all the same and logs
    // "nothing".
    void OnCreate() override { calls.push_back(_shop ? _shop->Sell() : "nothing"); }
    Guest* guest = nullptr;

private:
    // A reference is a required service and a pointer an optional one: without a binding for
    // Guest, the component still gets its shop.
    void Construct(Shop& shop, Guest* guest) {
        _shop = &shop;
        this->guest = guest;
    }
    Shop* _shop = nullptr;
};
COMPONENT(Customer)

class Regular : public Customer {
    FIELDS(Regular, Customer)

public:
    Money* money = nullptr;

private:
    // Hides the function of the base class but doesn't replace it; both run, so a Regular has a
    // shop as well as money.
    void Construct(Money& money) { this->money = &money; }
};
COMPONENT(Regular)

class TownInstaller : public Installer {
    FIELDS(TownInstaller, Installer)

    void InstallBindings(Container& container) override {
        container.Bind(money);
        // Only the name is passed, and the money comes from the binding above. TeaShop is itself a
        // Money, but the exact class wins the lookup, so the shop doesn't end up needing itself.
        container.BindSingle<TeaShop>(name);
        calls.push_back("installed");
    }
    Money money{3};
    std::string name = "tea";
};
COMPONENT(TownInstaller)

class VillageInstaller : public LocalInstaller {
    FIELDS(VillageInstaller, LocalInstaller)

    void InstallBindings(Container& container) override {
        container.Bind(money);
        container.BindSingle<TeaShop>(name);
    }
    Money money{1};
    std::string name = "milk";
};
COMPONENT(VillageInstaller)

class ContainerTest : public EngineTest {
protected:
    ContainerTest() { calls.clear(); }
    Container& container = loop.GetScene().GetContainer();
    Money money{7};
    std::string name = "cake";
};

TEST_F(ContainerTest, AServiceIsFoundByItsClassItsBasesAndItsInterfaces) {
    container.BindSingle<TeaShop>(money, name);
    Shop& shop = container.Get<Shop>();
    EXPECT_EQ(shop.Sell(), "cake for 7");
    EXPECT_EQ(&shop, &container.Get<TeaShop>());
    EXPECT_EQ(&container.Get<Money>(), static_cast<Money*>(&container.Get<TeaShop>()));

    container.BindTransient<Guest>();
    // A transient service is created anew by each Get, while both guests below share the single
    // shop.
    EXPECT_NE(&container.Get<Guest>(), &container.Get<Guest>());
    EXPECT_EQ(&container.Get<Guest>().shop, &shop);
}

TEST_F(ContainerTest, ErrorsNameMissingAndAmbiguousServices) {
    const auto ask = [&]<typename T>(std::type_identity<T>) -> std::string {
        try {
            container.Get<T>();
            return "";
        } catch (const std::logic_error& error) {
            return error.what();
        }
    };
    EXPECT_EQ(container.Find<Shop>(), nullptr);
    EXPECT_EQ(ask(std::type_identity<Shop>()), "Nothing is bound for engine::town::Shop");
    container.BindSingle<Hen>();
    container.BindSingle<Egg>();
    // Asking twice shows that a failed attempt leaves no state behind that would change the next
    // error.
    for (int again = 0; again < 2; ++again)
        EXPECT_EQ(ask(std::type_identity<Hen>()),
                  "engine::town::Hen cannot be created, because it needs itself");
    TeaShop shop(money, name);
    container.Bind(shop);
    container.Bind(money);
    EXPECT_EQ(&container.Get<Money>(), &money) << "the class itself comes before what derives from it";
    // Now two bindings fit Shop equally well, and neither is preferred for being older or newer.
    container.BindSingle<TeaShop>(money, name);
    EXPECT_EQ(ask(std::type_identity<Shop>()),
              "Both engine::town::TeaShop and engine::town::TeaShop are bound for engine::town::Shop");
}

TEST_F(ContainerTest, ComponentsGetTheirServicesBeforeOnCreate) {
    root.AddChild("Early").Add<Customer>();
    EXPECT_EQ(errors, (Lines{"Customer of Early, Construct: Nothing is bound for engine::town::Shop"}));

    SceneObject& town = root.AddChild("Town");
    // While the town is inactive, its components aren't created yet, so the installer can be added
    // after the component that needs it.
    town.SetActive(false);
    town.AddChild("House").Add<Regular>();
    town.Add<TownInstaller>();
    town.SetActive(true);
    // The installer runs before the Regular although it was added later, and Initialize of the
    // shop follows after OnCreate. The first entry comes from Early.
    EXPECT_EQ(calls, (Lines{"nothing", "installed", "tea for 3", "open tea"}));
}

TEST_F(ContainerTest, ALocalInstallerBindsOnlyForItsObjectAndChildren) {
    calls.clear();
    container.BindSingle<TeaShop>(money, name);
    container.BindSingle<Guest>();
    SceneObject village("Village");
    village.Add<Regular>();
    village.Add<VillageInstaller>();
    SceneObject& copy = Instantiate(village, root);
    Regular& outside = root.AddChild("Outside").Add<Regular>();
    // The copy uses the village's shop and the outside object that of the scene. The village
    // itself, which isn't in the scene, logs nothing.
    EXPECT_EQ(calls, (Lines{"milk for 1", "open milk", "cake for 7"}));
    EXPECT_EQ(copy.Find<Regular>()->guest, outside.guest) << "what is not bound inside comes from outside";
    EXPECT_EQ(copy.Find<Regular>()->money->coins, 1);
}

TEST_F(ContainerTest, ADestroyedComponentIsNoServiceAnyMore) {
    Customer& customer = root.AddChild("Customer").Add<Customer>();
    // The customer has no shop, which was reported on creation and isn't the subject here.
    errors.clear();
    container.Bind(customer);
    EXPECT_EQ(&container.Get<Customer>(), &customer);
    customer.GetOwner().Destroy();
    Advance(1);
    EXPECT_EQ(container.Find<Customer>(), nullptr);
}

struct Rang {
    int times;
};

TEST(SignalBusTest, OnlyDeclaredSignalsAreDelivered) {
    SignalBus bus;
    EXPECT_THROW(bus.Fire(Rang{1}), std::logic_error);
    // Without Optional, firing would need a subscriber; a second declaration is an error in either
    // case.
    bus.Declare<Rang>(Subscribers::Optional);
    EXPECT_THROW(bus.Declare<Rang>(), std::logic_error);
    int sum = 0;
    bus.Fire(Rang{1});
    bus.Of<Rang>().Add(&sum, [&](const Rang& signal) { sum += signal.times; });
    bus.Fire(Rang{2});
    bus.Of<Rang>().RemoveAll(&sum);
    bus.Fire(Rang{4});
    // Only the 2 arrives: the 1 was fired before there was a subscriber and isn't kept, and the 4
    // after it was removed.
    EXPECT_EQ(sum, 2);
}

}
