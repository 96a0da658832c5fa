#include "backend/LocalServer.h"
#include "engine/core/Clock.h"
#include "engine/core/Content.h"
#include "engine/scene/Assets.h"
#include "engine/scene/Scene.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/user/UserEvents.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/kernel/scenes/Kernel.h"
#include "game/base/server/ServerTimeController.h"
#include "support/Fingers.h"

namespace game {
namespace {

// Must equal the name in the scene text of SetUp, as parks are looked up by it.
constexpr const char* ParkName = "Market - Game";

/// The app's real boot and the built-in server, with a park that only takes a second to enter.
class BootTest : public testing::Test {
protected:
    void SetUp() override {
        const std::string controllerName = Assets::Settings<KernelSettings>()->GetSceneById(1)->sceneControllerName;
        Content::Provide(ParkFile(), fmt::format(R"(
            <Scene name="Market - Game" index="1">
              <SceneController name="{}">
                <TaskManager field="enterTasks" taskContainer="."><TaskWait isBoot="true" secondsToWait="1"/></TaskManager>
              </SceneController>
            </Scene>)",
                                                 controllerName));
        Scenes::Load(Scenes::NameAt(0));
    }

    static std::string ParkFile() {
        for (const std::string& file : Content::Files("scenes", ".xml")) {
            // Looks for the file that already holds the park, so that the provided text takes its
            // place and no second scene of that name appears.
            if (Content::ReadXml(file).GetOr("name") == ParkName) {
                return file;
            }
        }
        return "scenes/Park.xml";
    }

    template <class T>
    static Ref<T> Get() {
        return Container::App().Resolve<T>();
    }

    /// Runs until another park than the given one has been entered. That then takes its splash away.
    static Weak<Scene> AwaitPark(const Weak<Scene>& old = nullptr) {
        // Gives up after 600 frames with an empty reference, so a boot that hangs fails the test
        // instead of blocking it.
        for (int frame = 0; frame < 600; ++frame) {
            Engine::Current().Step();
            // A weak reference turns empty once its scene is destroyed, so this waits until the
            // old park is gone. Without an old park the condition holds from the start. The kernel
            // must also have finished changing scenes.
            if (!old && Scenes::FindLoaded(ParkName) && !Get<Kernel>()->ChangingMainScene()) {
                Scenes::UnloadLater(*Scenes::FindLoaded("Splash"));
                return Scenes::FindLoaded(ParkName);
            }
        }
        return nullptr;
    }

    static void GoAway(double seconds) {
        Scenes::NotifyPause(true);
        Engine::Current().SkipTime(seconds);
        Scenes::NotifyPause(false);
    }

    std::shared_ptr<backend::LocalServer> server = backend::LocalServer::Install();
};

TEST_F(BootTest, RegistersAndThenRestartsAfterEachSyncError) {
    Weak<Scene> park = AwaitPark();
    ASSERT_TRUE(park);
    EXPECT_EQ(Get<UserModel>()->id_user, Get<IGameStaticModel>()->LocalUserId());

    for (int restarts = 1; restarts <= 2; ++restarts) {
        Get<IMessageBus>()->Notify(SyncErrorEvent{});
        park = AwaitPark(park);
        ASSERT_TRUE(park);
        EXPECT_FALSE(Get<RestartManager>()->IsDoingRestart);
        // The account is registered once, at the first boot. Each restart finds the stored user
        // and logs in, so after two restarts there are two logins and still one registration.
        EXPECT_EQ(server->CountOf("User/Login"), restarts);
    }
    EXPECT_EQ(server->CountOf("User/Register"), 1);
}

TEST_F(BootTest, ARestartAtAnyMomentOfTheBootEndsInThePark) {
    ASSERT_TRUE(AwaitPark());
    // Interrupts a restart after 1, 3, 5 and so on up to 59 frames with another one. If the park
    // had not loaded by then, abandoned is empty and the first park to appear is accepted.
    for (int frames = 1; frames < 60; frames += 2) {
        Get<RestartManager>()->Restart();
        Engine::Current().Run(frames / 60.0);
        const Weak<Scene> abandoned = Scenes::FindLoaded(ParkName);
        Get<RestartManager>()->Restart();
        ASSERT_TRUE(AwaitPark(abandoned)) << "after " << frames << " frames";
        Engine::Current().Run(2);
        ASSERT_FALSE(Get<RestartManager>()->IsDoingRestart) << "after " << frames << " frames";
    }
}

TEST_F(BootTest, RestartsOnlyAfterMoreThanTheAllowedTimeInTheBackground) {
    ASSERT_TRUE(AwaitPark());
    const Ref<RestartManager> manager = Get<RestartManager>();
    const float allowed = Get<KernelSettings>()->maxMinimizedDuration;
    // An absence of exactly the allowed time must not restart. The longer one would, but
    // restarting is disabled by then, so the single check below covers both.
    GoAway(allowed);
    manager->DisableRestart();
    GoAway(allowed + 1);
    Engine::Current().Run(2);
    EXPECT_FALSE(manager->IsDoingRestart);

    // The restart is made up for once what held it back has ended.
    manager->EnableRestart();
    // Stops at the first frame in which the flag is set, because the flag falls again when the
    // restart is done.
    for (int frames = 0; frames < 120 && !manager->IsDoingRestart; ++frames) {
        Engine::Current().Step();
    }
    EXPECT_TRUE(manager->IsDoingRestart);
}

TEST_F(BootTest, AMachineThatSleptHadItsPlayerAway) {
    ASSERT_TRUE(AwaitPark());
    const int start = Get<ServerTimeController>()->GetServerTimestamp();
    Engine::Current().SkipTime(3600);
    // The pause is reported 3600 seconds late, so the absence must be dated back to the start and
    // not to the moment of the report.
    Clock::ReportLate(3600, [] { Scenes::NotifyPause(true); });
    Scenes::NotifyPause(false);

    const Ref<RestartManager> manager = Get<RestartManager>();
    ASSERT_TRUE(manager->AwaySince());
    EXPECT_EQ(manager->AwaySince()->ToUnixSeconds(), start);
    EXPECT_EQ(Get<ServerTimeController>()->GetServerTimestamp(), start + 3600);
}

TEST_F(BootTest, TouchesPutOffTheRestartForInactivity) {
    const Weak<Scene> park = AwaitPark();
    Get<KernelSettings>()->maxInactivityDuration = 5;
    // Taps come every 4 seconds with a limit of 5. After 12 seconds the first park is still there,
    // which shows that a touch starts the count anew. Without further taps the limit passes and a
    // new park follows.
    for (int touches = 0; touches < 3; ++touches) {
        fingers::Tap({10, 10});
        Engine::Current().Run(4);
    }
    EXPECT_TRUE(park);
    EXPECT_TRUE(AwaitPark(park));
}

} // namespace
} // namespace game
