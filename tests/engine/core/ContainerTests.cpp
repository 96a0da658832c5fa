/*
 * Builds containers from a few farmyard types and checks who is supplied with what. Hen and Egg
 * need each other; Nest asks for straw plainly and by id, and for a hen if there is one. The hen's
 * diary shows the order of the life-cycle calls.
 */
#include "engine/core/Container.h"
#include "engine/core/Log.h"

#include <gmock/gmock.h>

namespace engine::container_tests {

using testing::ElementsAre;
using testing::HasSubstr;

struct IEgg : virtual Object {};
struct Egg;

struct Hen : IInitializable, ITickable, IDisposable {
    static void Describe(Type<Hen>& type);
    void Initialize() override { *diary += "wake "; }
    void Tick() override { *diary += "peck "; }
    void Dispose() override { *diary += "sleep"; }

    Inject<IEgg> egg;
    // Shared, so that a test can still read it after the container has ended the hen.
    std::shared_ptr<std::string> diary = std::make_shared<std::string>();
};

struct Egg : IEgg {
    static void Describe(Type<Egg>& type);
    // Records whether the hen's own field was filled before this call. In a cycle that takes
    // filling both objects first and calling OnInject afterwards.
    void OnInject() override { sawFilledHen = static_cast<bool>(hen->egg); }

    Inject<Hen> hen;
    bool sawFilledHen = false;
};

struct Straw : virtual Object {};

struct Nest : virtual Object {
    static void Describe(Type<Nest>& type);
    explicit Nest(int size = 0) : size(size) {}

    int size;
    Inject<Straw> straw;
    Inject<Straw> lining;
    Inject<Hen> hen;
};

DESCRIBE(Hen) {
    INJECT(egg);
}

DESCRIBE(Egg) {
    INJECT(hen);
}

DESCRIBE(Nest) {
    INJECT(straw);
    INJECT_ID(lining, "soft");
    INJECT_OPTIONAL(hen);
}

TEST(Container, InjectsACycleAndEndsIt) {
    Container container;
    container.BindWithInterfaces<Hen>();
    // Both types must lead to one and the same Egg, or the hen's egg would differ from the one
    // resolved below.
    container.Bind<IEgg, Egg>().To<Egg>();
    container.Build();

    const Ref<Egg> egg = container.Resolve<Egg>();
    EXPECT_TRUE(egg->sawFilledHen);
    EXPECT_EQ(egg->hen->egg, egg);

    const auto diary = egg->hen->diary;
    container.Tick();
    container.Dispose();
    EXPECT_EQ(*diary, "wake peck sleep");
    EXPECT_FALSE(egg);
}

TEST(Container, ReportsEveryMissingBinding) {
    Container container;
    container.Bind<Hen>();
    container.Bind<Nest>();
    container.Build();
    // Build goes on past the first gap and reports the gaps in the order of binding.
    EXPECT_THAT(Faults::Take(),
                ElementsAre(HasSubstr("IEgg, which Hen::egg"), HasSubstr("Nest::straw"), HasSubstr("'soft'")));
}

TEST(Container, ChoosesAmongBindings) {
    Container parent;
    const Ref<Straw> soft = New<Straw>();
    parent.BindInstance(soft).WithId("soft");
    parent.Bind<Straw>().Transient();
    Container child(&parent);
    child.Bind<Factory<Nest>>();

    const Ref<Nest> first = child.Resolve<Factory<Nest>>()->Create(3);
    EXPECT_EQ(first->size, 3);
    EXPECT_EQ(first->lining, soft);
    EXPECT_FALSE(first->hen);
    EXPECT_NE(child.Create<Nest>()->straw, first->straw);

    // The condition limits this binding to Nest: its plain straw is now the soft one, while a
    // direct Resolve still gets a new straw from the parent.
    child.BindInstance(soft).OnlyInto<Nest>();
    EXPECT_EQ(child.Create<Nest>()->straw, soft);
    EXPECT_NE(child.Resolve<Straw>(), soft);
}

} // namespace engine::container_tests
