#pragma once

#include "drive/library/FollowTheHand.h"
#include "game/features/tutorials/FilteredInputModule.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "platform/device/Preferences.h"
#include "support/SavedParkTest.h"

namespace support {

/// The fixture of tests that play tutorials. With GALVORA_PICTURES=folder it writes a picture of every step.
class TutorialTest : public SavedParkTest {
protected:
    using Names = engine::List<std::string>;

    TutorialTest() { options.skipsTutorials = false; }

    static game::TutorialSystem& Tutorials() { return *Service<game::TutorialSystem>(); }
    static std::string Playing() { return drive::ParkProbe::Tutorial(); }
    static void AddMoney(double amount) { Service<game::ICurrenciesSystem>()->Add("money", amount, {}); }

    /// Launches a game in which all the others are done.
    void LaunchWithOnly(const engine::List<game::ETutorial>& tutorials) {
        options.skipsTutorials = true;
        Start();
        options.skipsTutorials = false;
        for (const game::ETutorial tutorial : tutorials) {
            platform::Preferences::DeleteKey(engine::EnumName(tutorial));
        }
        player->Ready();
        player->Wait(1);
    }

    /// The next launch is a new player's.
    void StartAfresh() {
        QuitFor(5);
        std::filesystem::remove_all(options.dataFolder);
    }

    /// Taps through the screens that end an evolution or a journey.
    void SitThroughTheWelcome() {
        const auto canGoOn = [&] { return player->CanTap("NextButton") || player->CanTap("ContinueButton"); };
        for (bool isOver = false; !isOver; player->Wait(1.5)) {
            ASSERT_TRUE(player->WaitUntil(canGoOn, 30));
            player->Wait(1);
            isOver = !player->CanTap("NextButton");
            player->Tap(isOver ? "ContinueButton" : "NextButton");
        }
    }

    /// Opens and closes a menu, which is when a tutorial that has become due is noticed.
    void Nudge() {
        player->Wait(1);
        if (Playing().empty() && player->Menus().IsEmpty() && player->CanTap("SettingsButton")) {
            player->Tap("SettingsButton");
            player->Wait(1);
        }
        for (int menus = 0; menus < 5 && Playing().empty() && !player->Menus().IsEmpty(); ++menus) {
            player->Back();
            player->Wait(1);
        }
    }

    /// Does as the hand says until no tutorial plays or is due, and answers those that did.
    Names FollowAll() {
        constexpr double LongestSeconds = 400;
        const double deadline = engine::Time::UnixNow() + LongestSeconds;
        Names played;
        const auto isAnyLeft = [&] { return !played.IsEmpty() && Tutorials().ShouldStartAnyTutorial(); };
        while ((!Playing().empty() || isAnyLeft()) && engine::Time::UnixNow() < deadline) {
            if (Playing().empty()) {
                player->Wait(1);
                continue;
            }
            if (!played.Contains(Playing())) {
                played.Add(Playing());
            }
            TakePicture();
            drive::FollowTheHand(*player);
        }
        EXPECT_EQ(Playing(), "");
        return played;
    }

    void ExpectThePlayerIsFree() {
        player->Wait(1);
        EXPECT_FALSE(Tutorials().Input().IsFilterEnabled());
        EXPECT_TRUE(Service<game::GameplaySystem>()->IsRunning());
        EXPECT_TRUE(Market().IsCarSpawnEnabled());
        EXPECT_FALSE(player->Controls().IsEmpty());
        EXPECT_FALSE(player->CanTap(game::TutorialDialog::TapAreaName));
    }

private:
    void TakePicture() {
        const char* folder = std::getenv("GALVORA_PICTURES");
        if (folder && (player->Hand() || player->CanTap("TapArea"))) {
            player->Wait(player->CanTap(game::TutorialDialog::TapAreaName) ? 2.5 : 0.4);
            player->Shot(fmt::format("{}/{}.{:02}.png", folder, Playing(), ++_pictures));
        }
    }

    int _pictures = 0;
};

} // namespace support
