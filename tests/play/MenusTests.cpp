/*
 * Plays through menus, popups and the HUD in the running game, by tapping controls, pressing the
 * back key or calling the UI system. A test usually lets some game time pass after an action,
 * because menus take time to come and go, and then reads the open menus, the visible texts or the
 * state of a service. Most tests start in a bare park, once the greetings that open after a launch
 * are closed. The welcome-back tests instead relaunch an hour later and keep that greeting, since
 * it holds the earnings they check. The boot tests only start the game, so that they can watch it
 * while it is loading.
 */
#include "backend/LocalServer.h"
#include "engine/core/locale/Localization.h"
#include "engine/input/Input.h"
#include "engine/render/Camera.h"
#include "engine/render/Screen.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/scene/Assets.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/UISpace.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Image.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/boot/saves/MarketSaveModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/daily_prizes/DailyPrize.h"
#include "game/features/daily_prizes/DailyPrizesSystem.h"
#include "game/features/daily_prizes/ui/DailyPrizesMenuUseCases.h"
#include "game/features/settings/ui/SettingsMenu.h"
#include "game/features/settings/ui/SocialMediaPopup.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/hud/IMainMenuUIService.h"
#include "game/hud/header/Header.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/widgets/focus/FocusOnElementWidget.h"
#include "game/ui/widgets/focus/FocusOnUIElementWidget.h"
#include "game/ui/widgets/notifications/INotificationsUIService.h"
#include "game/ui/widgets/popups/MissingResourcesPopupWidget.h"
#include "game/ui/widgets/prices/ButtonPriceReactive.h"
#include "platform/device/Device.h"
#include "platform/kits/PlayerAccount.h"
#include "support/PlayTest.h"

namespace game {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

class MenusTest : public support::PlayTest {
protected:
    void SetUp() override {
        Launch();
        CloseGreetings();
    }

    // Closing one greeting can let the next one open, so the loop waits before every check and
    // ends only when nothing has turned up after a pause.
    void CloseGreetings() {
        for (Settle(); UI().HasMenuInStack(); Settle()) {
            UI().HideAllMenusInstantly();
        }
    }

    static GalvoraUISystem& UI() { return *Service<GalvoraUISystem>(); }
    // Compared with a menu's own order, this tells whether the header is drawn in front of the
    // menu or behind it.
    static int HeaderOrder() { return UI().GetHeader().GetComponent<Canvas>()->SortingOrder(); }
    // Gives opening and closing menus time to finish. Checks made without it can catch a menu
    // halfway.
    void Settle() { player->Wait(0.6); }

    void Back() {
        player->Back();
        Settle();
    }
    void OpenSettings() {
        UI().ShowSettingsMenu();
        Settle();
    }
};

TEST_F(MenusTest, OneThatIsHiddenBeforeItHasAppearedCanStillBeLeft) {
    UI().ShowSettingsMenu();
    // About one frame, so the settings are still appearing when the next menu is opened and hidden
    // again.
    player->Wait(0.02);
    UI().ShowStatsMenu();
    UI().HideTopMostMenu();
    Settle();
    Settle();
    // The number of presses matters: in a bare park the back key opens the question about
    // quitting, so one press too many would leave a popup behind.
    for (int menus = 0; menus < 2; ++menus) {
        Back();
    }
    EXPECT_THAT(player->Menus(), IsEmpty());
    EXPECT_TRUE(player->CanTap("ShopButton"));
}

TEST_F(MenusTest, StackOverALockedParkAndCloseByButtonOrBackKey) {
    OpenSettings();
    EXPECT_TRUE(UI().WorldCameraMovement().IsLocked());
    // There is no main camera while the settings cover the park, and it has to be back once they
    // are closed.
    EXPECT_FALSE(Camera::Main());
    // The header lies one step in front of a full menu but one step behind a popup, as the check
    // after the next press shows.
    EXPECT_EQ(HeaderOrder(), UI().CurrentMenu()->SortingOrder() + 1);

    Press("UserIdButton");
    // The list starts with the topmost menu.
    EXPECT_THAT(player->Menus(), ElementsAre("LabelPopup", "SettingsMenu"));
    EXPECT_EQ(HeaderOrder(), UI().CurrentMenu()->SortingOrder() - 1);
    EXPECT_FALSE(player->CanTap("MusicCheckbox"));

    Back();
    EXPECT_THAT(player->Menus(), ElementsAre("SettingsMenu"));
    Press("BackButton");
    EXPECT_THAT(player->Menus(), IsEmpty());
    EXPECT_FALSE(UI().WorldCameraMovement().IsLocked());
    EXPECT_TRUE(Camera::Main());
}

TEST_F(MenusTest, ADoubleTapOnAnXOpensNothingInTheParkBehindIt) {
    // Taps the popup's X, taps the same point again after the given delay and returns the menus
    // that are open afterwards.
    const auto openedByTheNextTap = [this](double secondsLater) {
        UI().Popups->ShowQuantitiesPopup();
        Settle();
        const auto isX = [](const drive::Target& control) { return control.name == "BackButton"; };
        // The point is taken before the first tap, because the button goes away with its popup.
        const Vec2 point = player->Controls().FindOrDefault(isX).point;
        player->Tap(point);
        player->Wait(secondsLater);
        player->Tap(point);
        Settle();
        return player->Menus();
    };
    // Taps up to 0.35 seconds apart still belong to closing the popup, so the second one must not
    // reach the park.
    for (const double secondsLater : {0.15, 0.25, 0.35}) {
        EXPECT_THAT(openedByTheNextTap(secondsLater), IsEmpty()) << secondsLater;
    }
    // Half a second later the tap counts again and opens what lies under that point. This case has
    // to come last, as it leaves a menu open.
    EXPECT_THAT(openedByTheNextTap(0.5), ElementsAre("BuildOfficeMenu"));
}

TEST_F(MenusTest, TheHudComesBackHoweverQuicklyItIsSentAwayAndCalled) {
    // Tries gaps of 0, 3, 6 and so on up to 39 frames, which is 0.65 seconds at 60 frames a
    // second. That way the HUD is called back before, during and after its way out.
    for (int frames = 0; frames < 40; frames += 3) {
        UI().HideMainMenu(0);
        player->Wait(frames / 60.0);
        UI().ShowMainMenu(0);
        player->Wait(1);
        EXPECT_TRUE(player->CanTap("SettingsButton")) << "after " << frames << " frames";
    }
}

TEST_F(MenusTest, OneMenuAFrameIsAcceptedAndEveryCallerIsCalledBack) {
    int calls = 0;
    const Action<> count = Unowned([&] { ++calls; });
    UI().Popups->ShowWaitingServerResponsePopup().AppendCallback(count);
    // Both popups are asked for without any time passing in between, so the two requests fall into
    // the same frame.
    UI().Popups->ShowErrorPopup().AppendCallback(count);
    Settle();
    Back();
    EXPECT_THAT(player->Menus(), ElementsAre("WaitingServerResponsePopup"));

    OpenSettings();
    UI().HideAllMenus().AppendCallback(count);
    Settle();
    EXPECT_THAT(player->Menus(), IsEmpty());
    EXPECT_FALSE(UI().HasMenuVisible());
    // One call for each of the two popups and one for hiding all menus. A caller waiting on its
    // callback would hang if a request that is not accepted were dropped silently.
    EXPECT_EQ(calls, 3);
}

TEST_F(MenusTest, NobodyClosesAMenuThatIsHeldAndATimerWaitsForIt) {
    OpenSettings();
    SettingsMenu& menu = UI().GetMenu<SettingsMenu>();
    // Two independent holds on one menu. The button, the back key and the closing routine must all
    // fail until both are gone.
    MenuHold payment = menu.Hold("a payment is under way");
    MenuHold lesson = menu.Hold("a lesson is given");
    Press("BackButton");
    Back();
    Press("PlusButton");
    // The routine starts while the menu is held, so it has to wait instead of giving up.
    const RoutineHandle closing = engine::StartRoutine(UI(), UI().CloseMenu(menu));
    // Releasing one hold is not enough, as the other still keeps the menu open.
    payment.reset();
    Settle();
    EXPECT_THAT(player->Menus(), ElementsAre("SettingsMenu"));

    // Nothing is pressed after this: the waiting routine closes the menu by itself once the last
    // hold is released, and then ends.
    lesson.reset();
    Settle();
    EXPECT_THAT(player->Menus(), IsEmpty());
    EXPECT_FALSE(closing.IsRunning());
}

TEST_F(MenusTest, TheBackKeyInTheParkAsksWhetherToQuit) {
    const Ref<MarketSaveModel> earlierSave = Service<SaveSystem>()->lastSaveModel;
    Back();
    EXPECT_THAT(player->Menus(), ElementsAre("BinaryChoicePopup"));
    // Asking the question also saves the game, which shows in a new last save model.
    EXPECT_NE(Service<SaveSystem>()->lastSaveModel, earlierSave);
    // The back key answers the question with no, so the game goes on.
    Back();
    EXPECT_THAT(player->Menus(), IsEmpty());
    EXPECT_FALSE(Engine::Current().IsQuitRequested());

    Back();
    player->Tap("AcceptButton");
    // Depending on how far the frame has come, the game has already quit or has only been asked
    // to. Either one will do.
    EXPECT_TRUE(player->HasQuit() || Engine::Current().IsQuitRequested());
}

TEST_F(MenusTest, ALockHoldsThePlayerToOneControl) {
    OpenSettings();
    // Everything but the named control is locked, and that includes the back key: the settings
    // must still be open after it.
    Service<TutorialSystem>()->LockInput("SoundCheckbox");
    Back();
    EXPECT_THAT(player->Menus(), ElementsAre("SettingsMenu"));
    EXPECT_FALSE(player->CanTap("MusicCheckbox"));
    Press("SoundCheckbox");
    EXPECT_FALSE(AudioSystem::IsSoundEnabled());

    Service<TutorialSystem>()->UnlockInput();
    EXPECT_TRUE(player->CanTap("MusicCheckbox"));
}

TEST_F(MenusTest, SettingsApplyAtOnceAndOutlastARelaunch) {
    OpenSettings();
    Press("MusicCheckbox");
    Press("NextLanguageButton");
    // The Spanish title shows that the new language applies while the menu is still open.
    EXPECT_TRUE(player->Shows("Ajustes"));

    Relaunch();
    // A relaunch brings the greetings back, and they would lie over the park and its buttons.
    CloseGreetings();
    OpenSettings();
    EXPECT_FALSE(AudioSystem::IsMusicEnabled());
    EXPECT_TRUE(player->Shows("Ajustes"));
}

TEST_F(MenusTest, TheLanguageArrowsAlsoChangeTheHudBehindTheSettings) {
    OpenSettings();
    Press("NextLanguageButton");
    Press("BackButton");
    // The texts are read after the settings are closed, so they are those of the HUD, which was
    // already there when the language changed.
    const List<std::string> spanish = player->Texts();
    EXPECT_THAT(spanish, testing::Not(testing::Contains(testing::ContainsRegex("Build|[Ll]evel|Gallery|Serve|Earn"))));
    // Without this check, a screen with no text at all would pass the one above.
    EXPECT_TRUE(player->Shows("Construir"));
}

TEST_F(MenusTest, WhatFailsSaysSo) {
    // Expects a message in a popup, closes it and checks what is left below it. An empty name
    // stands for the bare park. The ASSERT only leaves the lambda, so the test itself goes on
    // after a failure.
    const auto expectWords = [this](const std::string& menuBelow) {
        Settle();
        ASSERT_TRUE(player->Menus().Contains("LabelPopup"));
        Back();
        EXPECT_THAT(player->Menus(), menuBelow.empty() ? List<std::string>() : List<std::string>{menuBelow});
    };
    platform::PlayerAccount::Local().Provide("player-7");
    OpenSettings();
    // The account is replaced only after the settings have opened, because the checkbox is offered
    // according to the account found at that time.
    platform::PlayerAccount::Local().Provide("");
    Press("SignInCheckbox");
    expectWords("SettingsMenu");
    Back();

    player->Server().RefuseNext("Quests/Claim", 1);
    Service<IMainMenuUIService>()->ClaimQuest("unknown", {});
    expectWords("");

    // Comes back a day later for the daily prize. Its claim goes through the same server call as a
    // quest, so the same refusal is set up again.
    Relaunch(24 * 3600);
    CloseGreetings();
    player->Server().RefuseNext("Quests/Claim", 1);
    Service<DailyPrizesMenuUseCases>()->Claim();
    expectWords("");
    // A refused claim must not use up the prize.
    EXPECT_TRUE(Service<IDailyPrizesSystem>()->GetPrizes().First()->CanBeClaimed());
}

TEST_F(MenusTest, TheSettingsOfferAnAccountAndPagesOnlyWhereThereAreSome) {
    OpenSettings();
    EXPECT_FALSE(player->CanTap("SignInCheckbox"));
    EXPECT_FALSE(player->CanTap("SocialMediaButton"));
    Back();

    // Both are set up while the settings are closed, since the menu decides what to offer when it
    // opens.
    platform::PlayerAccount::Local().Provide("player-7");
    Assets::Settings<SocialMediaSettings>()->socialMediaModels.Add(
        {Sprite::Load("icon_globe"), "Our page", "https://"});
    OpenSettings();
    EXPECT_TRUE(player->CanTap("SignInCheckbox"));
    Press("SocialMediaButton");
    EXPECT_TRUE(player->Shows("Our page"));
}

TEST_F(MenusTest, SigningInLinksTheAccountOnceAndThenRestarts) {
    platform::PlayerAccount::Local().Provide("player-7");
    OpenSettings();
    Press("SignInCheckbox");
    EXPECT_THAT(player->Menus(), ElementsAre("LabelPopup", "SettingsMenu"));
    EXPECT_EQ(player->Server().CountOf("User/UpdateLink"), 1);

    // The server's count is taken before the message is closed, because closing it restarts the
    // game and logs in once more.
    const int logins = player->Server().CountOf("User/Login");
    Back();
    player->Ready();
    EXPECT_EQ(player->Server().CountOf("User/Login"), logins + 1);

    CloseGreetings();
    OpenSettings();
    Press("SignInCheckbox");
    // When signed in, the same checkbox asks for confirmation and then signs out.
    Press("AcceptButton");
    EXPECT_FALSE(platform::PlayerAccount::Local().IsSignedIn());
    EXPECT_THAT(player->Menus(), ElementsAre("SettingsMenu"));

    Press("SignInCheckbox");
    EXPECT_TRUE(player->Shows(Localization::Get("UI_SETTINGS_ALREADY_LINKED_MESSAGE")));
    // Signing in again reports the existing link without sending it a second time, so the count
    // stays at 1 across the restart.
    EXPECT_EQ(player->Server().CountOf("User/UpdateLink"), 1);
}

TEST_F(MenusTest, DraggingFromABuyButtonScrollsItsListAndBuysNothing) {
    // Enough money to buy, so an unchanged balance can't be explained by an empty purse.
    Service<ICurrenciesSystem>()->Add("money", 1e6, {"TEST"});
    Press("ManagementButton");
    // Looked up anew on each call, so that the button's place after the drag can be compared with
    // the one before.
    const auto firstBuyButton = [&] {
        return player->Controls().Where([](const auto& control) { return Contains(control.path, "Scroll"); }).First();
    };
    const drive::Target button = firstBuyButton();
    const double money = Money();
    player->Drag(button.point, button.point - Vec2(0, 40));
    Settle();
    // The park keeps earning during the drag, so the balance may rise but must not fall.
    EXPECT_GE(Money(), money);
    EXPECT_EQ(player->Menus().Count(), 1);
    EXPECT_NE(firstBuyButton().point, button.point);
}

TEST_F(MenusTest, TheWheelBesideAListMovesItUnlessSomethingLiesOverIt) {
    Screen::SetSize(1920, 1080);
    // Turns the wheel by one notch at a point and returns the names of the lists that moved. The
    // default point is at the left edge, halfway up a screen of 1920 by 1080, beside the lists and
    // not on them.
    const auto movedByTheWheel = [this](Vec2 point = {100, 540}) {
        // Collected anew on every call, as the open menus differ. The positions before the turn
        // are matched to the lists by index.
        const auto lists = UI().UIContainer().GetNode().GetComponentsInChildren<ScrollRect>();
        const auto positionOf = [](const Ref<ScrollRect>& list) { return list->NormalizedPosition(); };
        const List<Vec2> before = lists.Select(positionOf);
        Input::FeedWheel(-1, point);
        player->Wait(0.02);
        List<std::string> moved;
        for (int i = 0; i < lists.Count(); ++i) {
            if (positionOf(lists[i]) != before[i]) {
                moved.Add(lists[i]->GetNode().Name());
            }
        }
        return moved;
    };
    const float zoom = Camera::Main()->OrthographicSize();
    EXPECT_THAT(movedByTheWheel(), IsEmpty());
    // With no menu open the wheel belongs to the park, and turning it down zooms out.
    EXPECT_GT(Camera::Main()->OrthographicSize(), zoom);

    Press("ManagementButton");
    EXPECT_THAT(movedByTheWheel(), ElementsAre("Scroll"));
    UI().ShowToiletMenu(); // The office still shows beside this sheet.
    Settle();
    EXPECT_THAT(movedByTheWheel(), IsEmpty());
    Back();
    Press("LegendaryTabButton"); // Its list lies behind what bars it to a new player.
    EXPECT_THAT(movedByTheWheel(), IsEmpty());

    UI().HideAllMenusInstantly();
    Press("MultiplyButton");
    const Ref<Node> row = UI().CurrentMenu()->GetNode().FindDescendant("ScrollRow"); // It shows all that it has.
    // A row with nothing left to scroll passes the wheel on to the list around it, even with the
    // pointer right over the row.
    EXPECT_THAT(movedByTheWheel(UISpace::ScreenRect(*row->GetComponent<RectTransform>()).Center()),
                ElementsAre("Scroll"));
}

TEST_F(MenusTest, AMissingResourceAndANotificationShowInFrontOfAMenu) {
    struct Shopper : IMissingResourcesPopupWidgetEventsListener {
        void OnMissingResourcesButtonClicked() override { wantsMore = true; }
        bool wantsMore = false;
    };
    const Ref<Shopper> shopper = New<Shopper>();
    OpenSettings();
    // Asks for 120 gems more than the player owns, so the popup must show the missing 120 and not
    // the whole price.
    const auto cost = Service<IResourcesUIService>()->GetResourceUIModel(eResource::GEMS, Gems() + 120);
    UI().ShowMissingResourcesPopup(cost, "UI_NOT_ENOUGH_RESOURCES_TITLE_FORMAT", shopper);
    Settle();
    EXPECT_TRUE(player->Shows("x120"));
    Press("GetMoreButton");
    EXPECT_TRUE(shopper->wantsMore);

    UI().GetNotificationsWidgetController().ShowNotification(
        New<NotificationWidgetModel>(Sprite::Load("icon_boost"), "Boost on", "Twice the income for an hour", 5));
    Settle();
    EXPECT_TRUE(player->Shows("Boost on"));
    Press("CloseNotificationButton");
    EXPECT_FALSE(player->Shows("Boost on"));
    // Neither the popup nor the notification counts as a menu, and closing them leaves the
    // settings open.
    EXPECT_THAT(player->Menus(), ElementsAre("SettingsMenu"));
}

TEST_F(MenusTest, TheHudTakesTouchesAgainAfterEitherKindOfFocus) {
    const Ref<Node> button = UI().MainMenuNode().FindDescendant("ManagementButton");
    UI().GetFocusOnElementWidget().SetOnUIElement(button, true);
    Settle();
    UI().GetFocusOnElementWidget().Hide();
    Settle();
    UI().GetFocusOnUIElementWidget().FocusOn(*button, false);
    Settle();
    // While this focus is on, the button's word is on screen twice. It must be back to once after
    // the focus is hidden, or something would remain on top of the HUD.
    EXPECT_THAT(player->Texts(), testing::Contains("Build").Times(2));

    UI().GetFocusOnUIElementWidget().HideFocus();
    Settle();
    EXPECT_THAT(player->Texts(), testing::Contains("Build").Times(1));
    // A real press shows that neither kind of focus still blocks touches.
    Press("SettingsButton");
    EXPECT_THAT(player->Menus(), ElementsAre("SettingsMenu"));
}

TEST_F(MenusTest, TheServersVariablesRestyleAMenu) {
    // Each entry names a menu, a path inside it, a property and a value. The first has to take
    // effect, while the one for the nested pattern, with six digits instead of eight, must not.
    // The last two only have to do no harm when the menu opens.
    options.variables = {"SettingsMenu.Backdrop+ImageColor=FF0000FF", "SettingsMenu.Backdrop.Pattern+ImageColor=00FF00",
                         "SettingsMenu.Nowhere+ImageColor=0000FFFF", "SettingsMenu.Backdrop+Unknown=0000FFFF"};
    // The variables are handed over at launch, so changing them takes a new one.
    Relaunch();
    const Node& menu = UI().GetMenu("SettingsMenu").GetNode();
    EXPECT_EQ(menu.Find("Backdrop")->GetComponent<Image>()->GetColor(), Color::Rgb(0xFF0000));
    EXPECT_NE(menu.Find("Backdrop/Pattern")->GetComponent<Image>()->GetColor(), Color::Rgb(0x00FF00));
}

using BootScreenTest = support::PlayTest;

TEST_F(BootScreenTest, NothingOfTheParkIsDrawnOverTheSplash) {
    Start();
    ASSERT_TRUE(player->WaitUntil([&] { return player->Shows("Build"); }, 120));
    // The HUD already has its texts at this point, but the splash comes last in the drawing order
    // and so covers it.
    EXPECT_EQ(Canvas::InDrawingOrder().Last()->GetNode().Name(), "Splash");
}

TEST_F(BootScreenTest, AFailedLoginIsExplainedAndCanBeCopied) {
    Start();
    // The server goes down right after the start, before the login can get through.
    player->Server().SetDown(true);
    ASSERT_TRUE(player->WaitUntil([&] { return player->CanTap("CopyButton"); }, 120));
    player->Wait(1);
    EXPECT_TRUE(player->Shows("Id: Non-Registered User"));

    player->Tap("CopyButton");
    // Only the end is compared, as the copied text may have more in front of the id.
    EXPECT_THAT(platform::Device::Clipboard(), testing::EndsWith("User Id: Non-Registered User"));
}

/// Comes back to a park that has earned for an hour.
class WelcomeBackTest : public MenusTest {
protected:
    void SetUp() override {
        MenusTest::SetUp();
        // The greetings are left open on purpose this time, because the earnings are paid out from
        // the one that appears here.
        Relaunch(3600);
        ASSERT_TRUE(player->WaitUntil([&] { return player->CanTap("ContinueButton"); }, 10));
        earned = Service<MarketSystem>()->CurrentIslandModel()->moneyPending.GetTotalProduction();
        // The tests divide by this amount, so an hour without earnings has to stop them here.
        ASSERT_GT(earned, 0);
    }

    /// How many times the earnings are paid. The park's own takings of the moment are far below them.
    double CollectedMultiple() {
        const double before = Money();
        Press("ContinueButton");
        EXPECT_EQ(Service<MarketSystem>()->CurrentIslandModel()->moneyPending.GetTotalProduction(), 0);
        // Rounding removes the little that the park earns in the meantime: with 1000 pending, a
        // gain of 2013 counts as 2.
        return Round((Money() - before) / earned);
    }

    double earned = 0;
};

TEST_F(WelcomeBackTest, PaysTheEarningsWhenClosed) {
    EXPECT_EQ(CollectedMultiple(), 1);
}

TEST_F(WelcomeBackTest, PaysDoubleAfterAVideo) {
    Press("VideoButton");
    // Waits for the video to end, which is when the doubled amount and the button to collect it
    // are both there.
    ASSERT_TRUE(player->WaitUntil([&] { return player->Shows("x2") && player->CanTap("ContinueButton"); }, 40));
    // Doubling and tripling can't be combined.
    EXPECT_FALSE(player->CanTap("PremiumButton"));
    EXPECT_EQ(CollectedMultiple(), 2);
}

TEST_F(WelcomeBackTest, TriplingIsNotSoldWhereMoneyBuysNothing) {
    // Comes back after another hour and tells whether tripling is offered. The relaunch means that
    // state set before the call has to survive saving and loading.
    const auto isSold = [this] {
        Relaunch(3600);
        EXPECT_TRUE(player->WaitUntil([&] { return player->CanTap("ContinueButton"); }, 10));
        return player->CanTap("PremiumButton");
    };
    // A lambda and not a stored model, because each relaunch loads the island anew.
    const auto island = [] { return Service<MarketSystem>()->CurrentIslandModel(); };
    island()->evolution = island()->MaxEvolutionLevel();
    island()->claimedFinishReward = true;
    for (const auto& [zone, generator] : island()->zones) {
        generator->SetLevel(generator->MaxLevel());
    }
    EXPECT_TRUE(isSold()) << "The next island costs money";

    // With the next island also opened, money has nothing left to buy, so tripling would be
    // worthless.
    Service<MarketSystem>()->CreateNewIsland("water");
    EXPECT_FALSE(isSold());

    // Puts one shop back below its highest level, so there is something to buy again although the
    // reward is already claimed.
    island()->GetShop(0)->SetLevel(200);
    EXPECT_TRUE(isSold()) << "Since the reward was claimed, a new version has brought more levels";
}

TEST_F(WelcomeBackTest, ARefusalToTripleIsToldAndCostsNothing) {
    const int gems = Gems();
    player->Server().RefuseNext("User/UsePremium", 1);
    Press("PremiumButton");
    Settle();
    EXPECT_THAT(player->Menus(), ElementsAre("LabelPopup", "WelcomeBackMenu"));
    player->Back();
    Settle();
    EXPECT_EQ(Gems(), gems);
    // The earnings must still be pending after the refusal and are then paid once, as on a normal
    // close.
    EXPECT_EQ(CollectedMultiple(), 1);
}

TEST_F(WelcomeBackTest, PaysTripleForGemsOnceWhateverIsPressedMeanwhile) {
    const int gems = Gems();
    MarketMenu& menu = *UI().CurrentMenu();
    const Ref<ButtonPriceReactive> offer = menu.GetNode().GetComponentInChildren<ButtonPriceReactive>();
    // Two clicks and the back key follow each other with no frame in between, called directly so
    // that no input handling can hold them apart. Only one payment may come of it.
    offer->button->onClick.Invoke();
    offer->button->onClick.Invoke();
    menu.OnAndroidBackButtonClicked();
    Settle();

    // A price of 0 would let the next check pass without anything being paid.
    EXPECT_GT(offer->RequiredPrice(), 0);
    EXPECT_EQ(Gems(), gems - offer->RequiredPrice());
    // The tripled money arrives only with the ContinueButton, so the menu has to be still open in
    // spite of the back key.
    EXPECT_EQ(CollectedMultiple(), 3);
}

} // namespace
} // namespace game
