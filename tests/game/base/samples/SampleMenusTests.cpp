/*
 * Plays through the sample menus as a player would, with taps and drags on widgets found by name,
 * against a server in the same process. The fixture logs in, prepares the warehouses and loads the
 * scene, in that order. The tests then compare three views of each action: the text or widget on
 * the screen, the inventory behind it, and the errors that the server reports.
 */
#include "engine/render/Renderer.h"
#include "engine/scene/Assets.h"
#include "engine/scene/Scene.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/UISpace.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/items/Inventory.h"
#include "game/base/data/items/Item.h"
#include "game/base/data/user/UserEvents.h"
#include "game/base/kernel/tasks/TaskManager.h"
#include "game/base/samples/inventory/InventoryItemWidget.h"
#include "game/base/samples/inventory/InventoryWidget.h"
#include "game/boot/start/TaskInitWarehouses.h"
#include "platform/window/OffscreenContext.h"
#include "support/ConnectedClient.h"
#include "support/Fingers.h"
#include "support/SampleTables.h"

#include <gmock/gmock.h>

namespace game {

namespace {

using support::ConnectedClient;

/// The scene of the sample menus, on a server with its tables. The player's base holds iron and a sword.
class SampleMenus : public testing::Test {
protected:
    // The order matters: tables are provided before the server is installed, the server is there
    // before the client enters, and the scene comes last, when the player's data and warehouses
    // are ready for its widgets.
    SampleMenus() {
        const std::string tables = Content::ReadText("scenes/samples/SampleMenus.json");
        support::UseSampleTables();
        Content::Provide("tables/town.json", tables);
        _server = backend::LocalServer::Install();
        _client.emplace(Instantiate(Assets::ParsePrefab(R"(<CoreData active="false" as="DIServerCallsInstaller
            DIBuildingServiceInstaller DIInventoryServiceInstaller DIItemServiceInstaller"/>)")));
        Container::App().Bind<TaskManagerSettings>();
        // An ASSERT cannot be used in a constructor, as it returns from the function.
        EXPECT_EQ(_client->Enter().successes, 1);
        // The task is created by hand here, so its dependencies are injected explicitly before it
        // is asked to wait for them.
        const Ref<TaskInitWarehouses> task = Node::Create("Task")->AddComponent<TaskInitWarehouses>();
        Container::App().InjectInto(*task);
        task->WaitDependencies();
        Engine::Current().Run(0.2);
        Scenes::Load("SampleMenus", LoadMode::Additive);
        Engine::Current().Run(0.2);
    }

    // Gives null when no such part is loaded, which the tests use to check that something has
    // gone. The search is made anew each time, since parts come and go with the menus.
    Ref<RectTransform> Named(const std::string& name) const {
        return Scenes::FindComponents<RectTransform>().FindOrDefault(
            [&](const Ref<RectTransform>& rect) { return rect->GetNode().Name() == name; });
    }
    static Vec2 CentreOf(const Component& part) {
        return UISpace::ScreenRect(*part.GetComponent<RectTransform>()).Center();
    }
    // A failed ASSERT leaves only this method and the test goes on. The run afterwards gives the
    // menu time to react.
    void Tap(const std::string& name) {
        ASSERT_TRUE(Named(name)) << name;
        fingers::Tap(CentreOf(*Named(name)));
        Engine::Current().Run(0.3);
    }
    // The part must exist and carry a label; there is no check for null.
    std::string TextOf(const std::string& name) const { return Named(name)->GetComponent<Label>()->Text(); }
    // Looks the slot up again at each call, so a test sees the widget that is in it now. The index
    // must be within the inventory's slots.
    Ref<basic::InventorySlotWidget> Slot(const std::string& inventory, int index) const {
        return Named(inventory)->GetComponent<basic::InventoryWidget>()->slotWidgets[index];
    }
    // Waits for the server calls that the drop has caused, so that its answer is in before the
    // test looks.
    static void Drag(const Component& from, const Component& to) {
        fingers::Slide(CentreOf(from), CentreOf(to));
        fingers::Up(CentreOf(to));
        ConnectedClient::Settle();
    }
    static void Picture(const std::string& name) {
        // Pictures are written only when the variable names a folder, so an ordinary run needs no
        // graphics context.
        if (const char* folder = std::getenv("GALVORA_PICTURES")) {
            platform::OffscreenContext::Require();
            Renderer().SavePicture(fmt::format("{}/{}.png", folder, name));
        }
    }

    // Declared before the client, so that it is destroyed after it.
    std::shared_ptr<backend::LocalServer> _server;
    std::optional<ConnectedClient> _client;
};

TEST_F(SampleMenus, ABuildingIsCreatedCancelledAndFinished) {
    // Building with nothing selected must give an error and not a crash.
    Tap("Build");
    EXPECT_EQ(TextOf("Result"), "ERROR: NO BUILDING SELECTED");
    Tap("Create");
    Tap("Cell 0");
    Tap("Cancel");
    EXPECT_EQ(TextOf("Stats"), "NO BUILDING SELECTED");
    // Cancelling also takes away the cells to choose from.
    EXPECT_FALSE(Named("Cell 0"));

    Tap("Create");
    Tap("Cell 0");
    // The level is -1 while the building is under construction, and 0 once the run below has
    // finished it.
    EXPECT_THAT(TextOf("Stats"), testing::EndsWith("template: MAIN_BUILDING, level: -1"));
    Picture("sample_city");
    Engine::Current().Run(6);
    EXPECT_THAT(TextOf("Stats"), testing::EndsWith("level: 0"));
    EXPECT_EQ(TextOf("Result"), "SUCCESS");
}

TEST_F(SampleMenus, AnItemIsDraggedBetweenTheInventoriesAndAway) {
    // Counted from before the first drag, so that a refusal of any move below is noticed.
    int syncErrors = 0;
    const Ref<IMessageBus> bus = ConnectedClient::Get<IMessageBus>();
    bus->Subscribe<SyncErrorEvent>(Unowned([&] { ++syncErrors; }));
    Tap("Next");
    Tap("SampleItem");
    EXPECT_TRUE(Named("ItemInfo"));
    Picture("sample_inventory");

    const Ref<Inventory> worn = Slot("Equipment", 0)->inventoryWidget->inventory;
    Drag(*Slot("Base", 0), *Slot("Equipment", 2));
    // The model and the widget are checked separately, as either could change without the other.
    ASSERT_TRUE(worn->GetItemBySlotPosition(2));
    ASSERT_TRUE(Slot("Equipment", 2)->itemWidget);
    EXPECT_FALSE(Slot("Base", 0)->itemWidget);
    // The sword moves to a free slot first. Its two drags onto the occupied slot 2 must both fail,
    // the second showing that a returned item can still be dragged.
    Drag(*Slot("Base", 1), *Slot("Base", 5));
    Drag(*Slot("Base", 5), *Slot("Equipment", 2));
    Drag(*Slot("Base", 5), *Slot("Equipment", 2));
    EXPECT_EQ(Slot("Base", 5)->itemWidget->item->Id(), "SWORD") << "it goes back each time";

    // The system refuses to remove a quantity below zero.
    worn->GetItemBySlotPosition(2)->SetQuantity(-1);
    Drag(*Slot("Equipment", 2), *Named("Bin"));
    ASSERT_TRUE(Slot("Equipment", 2)->itemWidget);
    // The refused item must hang under its slot again, not where the drag had put it.
    EXPECT_EQ(Slot("Equipment", 2)->itemWidget->GetNode().Parent(), &Slot("Equipment", 2)->GetNode());
    // With a valid quantity the same drag removes the item, from the widget and from the
    // inventory.
    worn->GetItemBySlotPosition(2)->SetQuantity(3);
    Drag(*Slot("Equipment", 2), *Named("Bin"));
    EXPECT_FALSE(Slot("Equipment", 2)->itemWidget);
    EXPECT_TRUE(worn->GetItems().IsEmpty());
    EXPECT_EQ(syncErrors, 0) << "the server has agreed to it all";

    // Each tap on Next turns to the following sample page, so the pictures depend on this order.
    Tap("Next");
    EXPECT_TRUE(Named("SampleLevelCell"));
    Picture("sample_levels");
    Tap("Next");
    Picture("sample_main");
}

} // namespace

} // namespace game
