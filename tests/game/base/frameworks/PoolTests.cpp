/*
 * Checks that pooled views are reused, first on the bare pool and then through a controller that
 * pairs models with views. The first test destroys a copy behind the pool's back and keeps
 * spawning. The second shows, frees and shows again, and expects the freed view to come back.
 */
#include "engine/scene/Assets.h"
#include "game/base/frameworks/mvc/PooledController.h"
#include "game/base/frameworks/pools/InternalPool.h"

namespace game {
namespace {

class Ticket : public IModel {
public:
    // Tickets share one id on purpose: FreeView must refuse a new ticket even though its id equals
    // that of a shown one.
    std::string Id() const override { return "ticket"; }
    void SetId(const std::string&) override {}
};

class TicketView : public View<Ticket> {
public:
    void Show(const Ref<Ticket>&) override {}
};
REGISTER(TicketView);

class TicketBooth : public PooledController<Ticket, TicketView> {};
REGISTER(TicketBooth);

TEST(FrameworkPoolTest, ADestroyedCopyDoesNotStopTheOthersFromBeingReused) {
    const Ref<Node> shelf = Instantiate(Assets::ParsePrefab("<Node><TicketView/></Node>"));
    const auto original = Assets::ParsePrefab("<TicketView/>")->GetComponent<TicketView>();
    InternalPool<TicketView> pool(original, shelf, 2, Container::App());
    // The view already on the shelf counts towards the initial size of 2, so just one more is
    // made.
    ASSERT_EQ(shelf->Children().Count(), 2);

    DestroyNow(*shelf->Children().First());
    for (int round = 0; round < 3; ++round) {
        const Ref<TicketView> copy = pool.Spawn();
        EXPECT_TRUE(copy->GetNode().IsActiveSelf());
        pool.Despawn(copy);
    }
    // The destroyed copy is forgotten and the three rounds share the survivor, so no replacement
    // is created.
    EXPECT_EQ(pool.Size(), 1);
}

TEST(FrameworkPoolTest, AControllerReusesTheViewsThatItFrees) {
    const Ref<Node> node = Instantiate(Assets::ParsePrefab(R"(
        <Node as="ObjectPool TicketBooth" initialElements="1" pooledParent=".">
          <TicketView field="objectTemplate" active="false"/>
        </Node>)"),
                                       nullptr, Container::App());
    const Ref<TicketBooth> booth = node->GetComponent<TicketBooth>();
    const Ref<Ticket> first = New<Ticket>();
    const Ref<TicketView> view = booth->Show(first);
    booth->Show(New<Ticket>());

    EXPECT_FALSE(booth->FreeView(New<Ticket>()));
    EXPECT_TRUE(booth->FreeView(first));
    EXPECT_FALSE(view->GetNode().IsActiveSelf());
    EXPECT_EQ(booth->Show(New<Ticket>()), view);
    // Three tickets were shown, but the third took the freed view, so two elements are enough.
    EXPECT_EQ(booth->Pool->Elements().Count(), 2);
}

} // namespace
} // namespace game
