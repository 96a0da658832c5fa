/*
 * Checks when the survey appears: once all three banners have been loaded, not again after it was
 * answered, and not while a tutorial greets the player. Each test starts from a launched park and
 * comes back to it with a chosen set of banners on the local server. The survey's settings are
 * written into the configuration during that restart, before the park is ready.
 */
#include "backend/LocalServer.h"
#include "engine/core/Content.h"
#include "engine/render/Bitmap.h"
#include "game/base/data/model/ConfigurationStaticModel.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/kernel/scenes/Kernel.h"
#include "game/base/kernel/scenes/KernelSettings.h"
#include "platform/device/Preferences.h"
#include "platform/kits/KitLog.h"
#include "support/SavedParkTest.h"

#include <gmock/gmock.h>

namespace game {

namespace {

class SurveyTest : public support::SavedParkTest {
protected:
    void SetUp() override { Launch(); }

    /// Starts the game again, with these of the survey's three banners on the file server.
    void ComeBack(const List<std::string>& banners) {
        QuitFor(5);
        Start();
        for (const std::string& name : banners) {
            player->Server().AnswerNext("SUMMER/" + name, {platform::HttpResponse::Ok, BannerPicture()});
        }
        // The kernel does not exist at the very start, hence the test for null. The settings have
        // to wait for this scene, because they are written into the game data that the kernel
        // holds by then.
        player->WaitUntil(
            [] { return Kernel::Instance() && Kernel::Instance()->CurrentScene()->sceneName == "Market - Game"; }, 30);
        SetUpSurvey(*Kernel::Instance()->gameData->GetConfiguration());
        player->Ready();
        player->Wait(2);
    }

    // Paints a small picture in one colour and takes it through a file, which turns the pixels
    // into the PNG bytes that the server sends.
    std::string BannerPicture() const {
        Bitmap banner(60, 20);
        std::ranges::fill(banner.pixels, Bitmap::Pixel{63, 169, 245, 255});
        banner.SavePng(DataFile("banner.png"));
        return platform::files::Read(DataFile("banner.png")).value();
    }

    static int Reports(const std::string& text) {
        return platform::KitLog::Lines().CountIf([&](const std::string& line) { return Contains(line, text); });
    }

    static void SetUpSurvey(ConfigurationStaticModel& configuration) {
        configuration.survey_id = "SUMMER";
        configuration.survey_base_url = "http://localhost/surveys/";
        configuration.survey_show_in_countries = {"US"};
        configuration.survey_banners = {"ducks.png", "pirates.png", "rockets.png"};
    }
};

TEST_F(SurveyTest, WaitsForAllItsBannersAndIsAnsweredOnce) {
    const List<std::string> all{"ducks.png", "pirates.png", "rockets.png"};
    // One banner of three is missing, so the survey may be neither shown nor reported.
    ComeBack({"ducks.png", "pirates.png"});
    EXPECT_FALSE(player->CanTap("Answer1"));
    EXPECT_EQ(Reports("SUMMER"), 0);

    ComeBack(all);
    Picture("survey");
    player->Tap("Answer1");
    player->Wait(1.5);
    EXPECT_TRUE(player->Shows("Thank you!"));
    player->Wait(3);
    EXPECT_GT(Reports("Option selected"), 0);
    EXPECT_TRUE(player->CanTap("SettingsButton"));

    // All banners are there again, so only the earlier answer can keep the survey away.
    ComeBack(all);
    EXPECT_FALSE(player->CanTap("Answer1"));
}

TEST_F(SurveyTest, GivesWayToATutorialThatGreetsThePlayer) {
    Market().BuyEvolution(1, /*forceBuy=*/true);
    AwaitOtherPark();
    // Forgets that this tutorial was played, and the next line lets tutorials run, so that one
    // greets the player at the return.
    platform::Preferences::DeleteKey("FinishEvolution_New");
    options.skipsTutorials = false;

    ComeBack({"ducks.png", "pirates.png", "rockets.png"});

    EXPECT_EQ(drive::ParkProbe::Tutorial(), "FinishEvolution_New");
    EXPECT_EQ(Reports("SUMMER"), 0);
}

} // namespace

} // namespace game
