/*
 * Plays the game and checks what it hands to the platform kits: analytics records, consent
 * answers, reminders, support messages, error reports and sounds. A test that must prepare a kit
 * before the boot is over calls Start, sets the kit up and then calls player->Ready; the others
 * call Launch. The tests then act through services, scene notifications or taps and read the
 * result from KitLog, the kits' own state, the game's services or the local server. The log and
 * the failure switches outlast a single step, so tests compare counts from before and after, and a
 * switch stays on until it is set back.
 */
#include "backend/LocalServer.h"
#include "engine/audio/AudioClip.h"
#include "engine/audio/AudioPlayer.h"
#include "engine/scene/Scene.h"
#include "game/base/server/errors/ErrorCaptureManager.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/base/services/consent/AnalyticsConsentRegionCheck.h"
#include "game/base/services/support/IHelpSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "platform/device/Preferences.h"
#include "platform/kits/AnalyticsKit.h"
#include "platform/kits/AttributionKit.h"
#include "platform/kits/CloudServices.h"
#include "platform/kits/ConsentKit.h"
#include "platform/kits/EventAnalyticsKit.h"
#include "platform/kits/NotificationCenter.h"
#include "platform/kits/SocialKit.h"
#include "platform/kits/SupportKit.h"
#include "support/PlayTest.h"

namespace game {
namespace {

using namespace platform;
using testing::ElementsAre;
using testing::HasSubstr;
using Lines = List<std::string>;

class ServicePlay : public support::PlayTest {
protected:
    /// What the kits are given for one record.
    static Lines KitCallsFor(const IEvent& event) {
        // The length of the log before sending marks where this record's lines begin, so those of
        // the launch and of earlier records stay out. Only calls made while SendEvent runs are
        // caught; a kit that is called later would be missing from the result.
        const int before = KitLog::Lines().Count();
        Service<IAnalyticsProvider>()->SendEvent(event);
        Lines calls;
        const Lines all = KitLog::Lines();
        for (int index = before; index < all.Count(); ++index) {
            // These lines are left out so that the exact lists in the tests name just the calls
            // that carry the record itself.
            if (!all[index].starts_with("attribution.SetAdditionalData")) {
                calls.Add(all[index]);
            }
        }
        return calls;
    }
};

TEST_F(ServicePlay, EachProviderGetsARecordInItsOwnForm) {
    Launch();
    // The events kit gets the parts joined by colons with the event's name last. The analytics kit
    // takes the first part as its name and numbers the rest: "Rewarded", then "3" turned into the
    // number 3.0, then GEMS. The value 2.5 stays whole for the first kit but reaches the second as
    // 2.0.
    EXPECT_THAT(KitCallsFor(DesignEvent("GEMS", {}, {"ShowAd", "Rewarded", "3"}, 2.5f)),
                ElementsAre(R"(events.SendDesign ["ShowAd:Rewarded:3:GEMS",2.5])",
                            R"(analytics.LogEvent ["ShowAd",{"param_1":"Rewarded","param_2":3.0,"param_3":"GEMS",)"
                            R"("value":2.0}])"));
    // With a single part, the analytics name is the event's own, SHOP, and the part moves to
    // param_1. The rule of the case above, the first part as the name, does not hold here.
    EXPECT_THAT(KitCallsFor(DesignEvent("SHOP", {}, {"Buy"})),
                ElementsAre(R"(events.SendDesign ["Buy:SHOP"])",
                            R"(analytics.LogEvent ["SHOP",{"param_1":"Buy","param_2":"SHOP"}])"));
    // Without parts the analytics kit gets nothing, so the list has one entry.
    EXPECT_THAT(KitCallsFor(DesignEvent("SHOP")), ElementsAre(R"(events.SendDesign ["SHOP"])"));
    // AWAKE has no parts either, yet it also goes to the attribution kit: the event's name decides
    // that, not its form.
    EXPECT_THAT(
        KitCallsFor(DesignEvent("AWAKE")),
        ElementsAre(R"(events.SendDesign ["AWAKE"])", HasSubstr(R"(attribution.SendEvent ["AWAKE",{"af_param_1")")));
    // The events kit takes the price in hundredths, 4.99 as 499, and an item name without spaces,
    // where "&" has become "And". The social and attribution kits get 4.99 as it is. ElementsAre
    // also fixes the order in which the three are called.
    EXPECT_THAT(KitCallsFor(BusinessEvent("pack", "Gem Pack & More", 4.99f, "4,99 €", "EUR", "shop", "", "")),
                ElementsAre(R"(events.SendBusiness ["EUR",499,"pack","GemPackAndMore","shop"])",
                            HasSubstr(R"(social.LogPurchase [4.99,"EUR",{"fb_num_items":1,)"),
                            HasSubstr(R"("af_quantity":"1","af_revenue":"4.99")")));

    using enum ResourceEvent::EType;
    // Spending gems is a "Sink" for the events kit and is reported to the attribution kit as spent
    // credits too.
    EXPECT_THAT(KitCallsFor(ResourceEvent(Substraction, "shop", "box", 10, "gems")),
                ElementsAre(R"(events.SendResource ["Sink","gems",10,"shop","box"])",
                            HasSubstr(R"(["af_spent_credits",{"af_price":"10",)")));
    // The suffix of "gems_2" is dropped for the events kit, which sees plain "gems". The
    // attribution kit hears nothing this time, so its report depends on the currency as it was
    // given.
    EXPECT_THAT(KitCallsFor(ResourceEvent(Substraction, "shop", "box", 10, "gems_2")),
                ElementsAre(R"(events.SendResource ["Sink","gems",10,"shop","box"])"));
    // A tiny revenue has to survive as plain decimals, 0.00012. Two decimals, as in the price
    // above, would turn it into zero.
    EXPECT_THAT(KitCallsFor(ImpressionDataAdEvent("ad", "USD", 0.0001234, "", "", "", "", "")),
                ElementsAre(HasSubstr(R"("af_revenue":"0.00012")")));
    // A progress record of unknown status is refused, which the caller learns from the false.
    EXPECT_FALSE(Service<IAnalyticsProvider>()->SendEvent(ProgressEvent(ProgressEvent::EStatus::Unknown, "main")));
}

TEST_F(ServicePlay, AFailingAnalyticsKitCostsTheOthersNothing) {
    const DesignEvent design("SHOP", {}, {"Buy"});
    Launch();
    AnalyticsKit::SetIsFailing(true);
    EXPECT_THAT(KitCallsFor(design), ElementsAre(HasSubstr("events.SendDesign")));
    // SendEvent still answers true when one of the kits has failed.
    EXPECT_TRUE(Service<IAnalyticsProvider>()->SendEvent(design));

    AnalyticsKit::SetIsFailing(false);
    // A failing events kit leaves a "Dropped" line, while the failing analytics kit above left
    // none. That is why this list has two entries and the first had one.
    EventAnalyticsKit::SetIsFailing(true);
    EXPECT_THAT(KitCallsFor(design), ElementsAre(HasSubstr("events.Dropped"), HasSubstr("analytics.LogEvent")));

    // The events kit is still failing from the step above, so two kits fail at once here. The
    // purchase must reach the attribution kit all the same.
    SocialKit::SetIsFailing(true);
    EXPECT_THAT(KitCallsFor(BusinessEvent("pack", "gems", 2, "2 €", "EUR", "shop", "", "")),
                ElementsAre(HasSubstr("events.Dropped"), HasSubstr("attribution.SendEvent")));
}

TEST_F(ServicePlay, TheFirstRunAndEachDaysFirstSessionAreReportedOnce) {
    const auto countOf = [](const char* name) {
        // The quote and comma after the name make the filter match the whole name and not just its
        // beginning.
        return KitLog::Lines(fmt::format(R"(attribution.SendEvent ["{}",)", name)).Count();
    };
    Launch();
    EXPECT_EQ(countOf("INIT"), 1);
    EXPECT_EQ(countOf("SESSION"), 1);
    Relaunch();
    // The first launch did log a SESSION, so a count of 0 also shows that the log begins anew with
    // a relaunch.
    EXPECT_EQ(countOf("SESSION"), 0);
    // A day is 86,400 seconds. The new day brings another SESSION, but INIT belongs to the very
    // first run.
    Relaunch(24 * 60 * 60);
    EXPECT_EQ(countOf("INIT"), 0);
    EXPECT_EQ(countOf("SESSION"), 1);
}

TEST_F(ServicePlay, OnlyACampaignsPlayerHasTheCampaignRecorded) {
    for (const std::string status : {"Organic", "Non-Organic"}) {
        Start();
        // The data is given between Start and Ready, so it is there while the game boots. The
        // doubled braces are how fmt writes single ones, giving
        // {"af_status":"Organic","campaign":"spring"} in the first round.
        AttributionKit::ProvideConversionData(fmt::format(R"({{"af_status":"{}","campaign":"spring"}})", status));
        player->Ready();
        EXPECT_EQ(player->Server().CountOf("User/SetCampaign"), status == "Organic" ? 0 : 1);
        // Ends this run so that the next status meets a fresh boot.
        QuitFor(5);
    }
}

TEST_F(ServicePlay, TheConsentFormShowsOnlyOnTheFirstRunWhereItIsRequired) {
    Start();
    ConsentKit::Default().region = "FR";
    player->Wait(10);
    // After ten seconds the player is still not registered, because the boot waits for the answer
    // to the form.
    EXPECT_EQ(player->Server().CountOf("User/Register"), 0);
    player->Tap("GiveConsentButton");
    player->Ready();
    EXPECT_EQ(ConsentKit::Default().GetStatus(), ConsentKit::Status::Obtained);

    QuitFor(5);
    Start();
    // The region is set again so that the form would be due here too. No consent line may appear,
    // which leaves the answer of the first run as the reason.
    ConsentKit::Default().region = "FR";
    player->Ready();
    EXPECT_TRUE(KitLog::Lines("consent.").IsEmpty());
}

TEST_F(ServicePlay, ANoToTheConsentFormIsPassedOnFromEveryCountry) {
    Start();
    ConsentKit::Default().region = "GB";
    player->Wait(10);
    player->Tap("DeclineConsentButton");
    player->Ready();
    // The count has to be checked as well, since Each is also satisfied by an empty list.
    EXPECT_EQ(KitLog::Lines("analytics.SetConsent").Count(), 4);
    EXPECT_THAT(KitLog::Lines("analytics.SetConsent"), testing::Each(HasSubstr("false")));
}

TEST_F(ServicePlay, AFailingConsentServiceDoesNotHoldUpTheBoot) {
    Start();
    ConsentKit::Default().region = "FR";
    ConsentKit::Default().isFailing = true;
    // Ready comes through without any tap on the form, although the region is one that requires
    // it.
    player->Ready();
    EXPECT_FALSE(player->CanTap("GiveConsentButton"));
}

TEST_F(ServicePlay, AnUnknownContinentLeavesTheConsentToTheCountry) {
    EXPECT_TRUE(AnalyticsConsentRegionCheck::CountryRequireConsent("FR", "EU"));
    // A known continent outweighs the country: FR with EU needs consent, FR with SA does not. With
    // "--" the country decides alone, so FR needs it and US does not.
    EXPECT_FALSE(AnalyticsConsentRegionCheck::CountryRequireConsent("FR", "SA"));
    EXPECT_TRUE(AnalyticsConsentRegionCheck::CountryRequireConsent("FR", "--"));
    EXPECT_FALSE(AnalyticsConsentRegionCheck::CountryRequireConsent("US", "--"));

    Launch();
    // The launch may have set consent already, so the four new lines are counted on top of what is
    // there.
    const int before = KitLog::Lines("analytics.SetConsent").Count();
    Service<IAnalyticsProvider>()->Initialize("FR", "--");
    EXPECT_EQ(KitLog::Lines("analytics.SetConsent").Count(), before + 4);
    EXPECT_THAT(KitLog::Lines("analytics.SetConsent"), testing::Each(HasSubstr("false")));
}

TEST_F(ServicePlay, LeavingSchedulesRemindersByDayAndReturningCancelsThem) {
    // Half past eleven at night, so that a reminder due soon after leaving would fall into the
    // hours the test forbids. It has to be set before the launch, when the clock starts.
    options.steppedClockStart = DateTime(2030, 5, 1, 23, 30).ToUnixSeconds();
    Launch();
    NotificationCenter& center = NotificationCenter::Default();
    Scenes::NotifyFocus(false);
    // Focus is lost twice on purpose: the second loss must not schedule the reminders again, as
    // the exact counts below show.
    Scenes::NotifyFocus(false);

    const List<LocalNotification> scheduled = center.Scheduled();
    const auto fromPark =
        scheduled.Where([](const auto& reminder) { return Contains(reminder.intentData, "MANAGER"); });
    // An assertion that stops the test, because First is called on this list further down.
    ASSERT_EQ(fromPark.Count(), 1);
    EXPECT_EQ(scheduled.CountIf([](const auto& reminder) { return reminder.intentData.empty(); }), 3);
    for (const LocalNotification& reminder : scheduled) {
        // Hours 8 to 22 are accepted, so 22:59 is the latest moment a reminder may come.
        EXPECT_THAT(reminder.fireTime->Hour(), testing::AllOf(testing::Ge(8), testing::Lt(23))) << reminder.title;
    }

    // Marks the park's reminder as the one that was tapped. It is read when focus returns, and the
    // second leaving and returning must not report the click again.
    center.lastOpened = fromPark.First();
    Scenes::NotifyFocus(true);
    Scenes::NotifyFocus(false);
    Scenes::NotifyFocus(true);
    EXPECT_TRUE(center.Scheduled().IsEmpty());
    EXPECT_EQ(KitLog::Lines(R"(events.SendDesign ["NOTIFICATION_CLICK:MANAGER"])").Count(), 1);
}

TEST_F(ServicePlay, RemindersCountFromWhenTheGameIsPutAway) {
    Launch();
    const auto secondsUntilTheParkCloses = [] {
        const LocalNotification reminder = NotificationCenter::Default().Scheduled().FindOrDefault(
            [](const auto& scheduled) { return Contains(scheduled.intentData, "MANAGER"); });
        // Without a matching reminder the found default has no time, and the 0 returned makes the
        // comparisons fail instead of reading an empty value.
        return reminder.fireTime ? (*reminder.fireTime - DateTime::Now()).TotalSeconds() : 0;
    };
    Scenes::NotifyFocus(false);
    player->Wait(60); // The window is still in sight, and the park open.
    // The reminder was set when focus went, so after a minute in sight it is 60 seconds nearer.
    EXPECT_NEAR(secondsUntilTheParkCloses(), MarketSystem::FREE_MANAGER_TIME - 60, 2);
    // The pause schedules anew: the full time counts from here, not from the loss of focus a
    // minute earlier.
    Scenes::NotifyPause(true);
    EXPECT_NEAR(secondsUntilTheParkCloses(), MarketSystem::FREE_MANAGER_TIME, 2);
    Scenes::NotifyPause(false);
    EXPECT_TRUE(NotificationCenter::Default().Scheduled().IsEmpty());
}

TEST_F(ServicePlay, RemindersThatThePhoneRefusedAreScheduledOnTheNextLeaving) {
    Launch();
    NotificationCenter& center = NotificationCenter::Default();
    center.isFailing = true;
    Scenes::NotifyFocus(false);
    // The refused ones are counted to know how many must be scheduled later. The check for more
    // than zero keeps that comparison from passing as 0 against 0.
    const int refused = KitLog::Lines("notifications.Refused").Count();
    EXPECT_GT(refused, 0);
    EXPECT_TRUE(center.Scheduled().IsEmpty());

    center.isFailing = false;
    // Focus has to return first, for only then is the next loss a new leaving. The same number
    // must come, with none lost and none doubled.
    Scenes::NotifyFocus(true);
    Scenes::NotifyFocus(false);
    EXPECT_EQ(center.Scheduled().Count(), refused);
}

TEST_F(ServicePlay, SupportOpensAndGetsThePushTokenAndItsOwnMessages) {
    Launch();
    // The first attempt fails and shows nothing; the second, with the kit working again, must
    // still open the screen.
    SupportKit::SetIsFailing(true);
    Service<IHelpSystem>()->ShowFAQS();
    player->Wait(1);
    EXPECT_FALSE(player->Shows("Is my park saved?"));

    SupportKit::SetIsFailing(false);
    Service<IHelpSystem>()->ShowFAQS();
    player->Wait(1);
    EXPECT_TRUE(player->Shows("Is my park saved?"));
    player->Tap("SupportScreen/BackButton");
    EXPECT_FALSE(player->Shows("Is my park saved?"));

    CloudServices::Default().tokenReceived.Invoke("token-1");
    // Of the two messages only the one whose origin is "helpshift" belongs to support, hence a
    // single HandlePush below.
    CloudServices::Default().messageReceived.Invoke({{"origin", "helpshift"}});
    CloudServices::Default().messageReceived.Invoke({{"origin", "other"}});
    player->Wait(2);
    EXPECT_EQ(Preferences::GetString("last_token"), "token-1");
    EXPECT_EQ(KitLog::Lines("support.RegisterPushToken").Count(), 1);
    EXPECT_EQ(KitLog::Lines("support.HandlePush").Count(), 1);
}

TEST_F(ServicePlay, ACompletedQuestAnErrorAndAnInvestorsLandingAreHeard) {
    Launch();
    const auto isHeard = [&](const char* sound) {
        const auto playsIt = [&](const Ref<AudioPlayer>& speaker) {
            return speaker->IsPlaying() && speaker->clip && speaker->clip->Name() == sound;
        };
        // The speakers are looked up again at each try, so one that appears during the 15 seconds
        // counts too. The clip is checked before its name is read, as a speaker may have none.
        return player->WaitUntil([&] { return Scenes::FindComponents<AudioPlayer>().Any(playsIt); }, 15);
    };
    Service<MarketSystem>()->TryToLevelUpGenerator("SHOOTING_GALLERY", true, true, 0);
    EXPECT_TRUE(isHeard("quest_complete"));
    Service<VIPSystem>()->CreateHelicopter();
    EXPECT_TRUE(isHeard("ui_notification"));
    Service<GalvoraUISystem>()->Popups->ShowErrorPopup();
    EXPECT_TRUE(isHeard("ui_error"));
}

TEST_F(ServicePlay, AnErrorIsReportedAnonymouslyUntilTheLoginAndAsThePlayersAfterIt) {
    // Options are set before the launch so that the boot already sees the variable.
    options.variables = {"authenticated_error_enabled=true"};
    Launch();
    Log::Error("The wheel has stopped");
    EXPECT_THAT(KitLog::Lines("cloud."), testing::Contains(HasSubstr("The wheel has stopped")));

    // Called between the two errors: the first is found among the lines of the cloud kit, the
    // second as one row in the server's reports. The wait gives that report time to arrive.
    Scenes::FindComponent<ErrorCaptureManager>()->NotifyUserAnonymous();
    Log::Error("The gate has jammed");
    player->Wait(2);
    const auto reports = player->Server().Server().Store().GetDatabase().Run(
        "SELECT body FROM reports WHERE body LIKE '%The gate has jammed%'", {});
    EXPECT_EQ(reports.size(), 1);
}

TEST_F(ServicePlay, MusicTracksFollowOneAnotherAndTheSwitchesSurviveARelaunch) {
    using enum AudioSystem::eCategory;
    Launch();
    player->Wait(1);
    const Ref<AudioPlayer> music = Service<AudioSystem>()->GetAudioPlayers(Music).First();
    ASSERT_TRUE(music->IsPlaying());
    // Two seconds past the end of the clip, music that still plays without looping must have gone
    // on to another track.
    player->Wait(music->clip->Length() + 2);
    EXPECT_TRUE(music->IsPlaying());
    EXPECT_FALSE(music->isLooping);

    Service<AudioSystem>()->MuteMusic();
    Relaunch();
    EXPECT_TRUE(Service<AudioSystem>()->IsMuted(Music));
    EXPECT_FALSE(Service<AudioSystem>()->IsMuted(UI));

    Service<AudioSystem>()->UnmuteMusic();
    Service<AudioSystem>()->MuteSound();
    Relaunch();
    // Unmuting a single category does not lift the sound switch, so UI stays muted. Music has its
    // own switch and is untouched by MuteSound.
    Service<AudioSystem>()->Unmute(UI);
    EXPECT_FALSE(Service<AudioSystem>()->IsMuted(Music));
    EXPECT_TRUE(Service<AudioSystem>()->IsMuted(UI));
}

} // namespace
} // namespace game
