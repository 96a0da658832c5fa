/*
 * Drives menu pages, tabs, show and hide animations and safe-area fitting on nodes built from
 * markup. The tests act on a component or tap the screen, let the engine run, and then read
 * visibility, alpha or placement back from the nodes. Animated changes need time to pass, so those
 * checks come after RunFor with more seconds than the animation takes.
 */
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/UIFixture.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/safe_area/SafeAreaFitter.h"
#include "game/ui/submenus/LawTabsController.h"
#include "game/ui/submenus/SubMenu.h"

namespace game {
namespace {

using PageTest = UIFixture;

void RunFor(double seconds) {
    Engine::Current().Run(seconds);
}

class CountingPage : public SubMenu {
public:
    // Rises on subscribe and falls on unsubscribe, so a second subscription without a release
    // between them would show as 2, and a missed release as 1 after Dispose.
    int subscriptions = 0;

protected:
    void InitializeInternal() override { _canvasGroup = GetComponent<CanvasGroup>(); }
    void DisposeInternal() override {}
    void SubscribeToEventsInternal() override { ++subscriptions; }
    void UnSubscribeToEventsInternal() override { --subscriptions; }
};

TEST_F(PageTest, APageListensOnceWhileItIsShownAndTakesTouchesOnceItHasFadedIn) {
    Build(R"(<Box name="Page" as="CanvasGroup" active="false"/>)");
    CountingPage& page = *Find("Page").AddComponent<CountingPage>();
    page.Initialize();
    page.ShowAnimated(0.5f);
    // At 0.2 of the 0.5 seconds the page is visible but takes no touches yet. The next run brings
    // the total to 0.7, past the end of the fade.
    RunFor(0.2);
    EXPECT_TRUE(page.IsVisible());
    EXPECT_FALSE(Get<CanvasGroup>("Page").IsInteractable());
    RunFor(0.5);
    EXPECT_TRUE(Get<CanvasGroup>("Page").IsInteractable());
    EXPECT_EQ(page.subscriptions, 1);

    page.HideAnimated(0);
    Step();
    EXPECT_FALSE(page.IsVisible());
    page.Dispose();
    EXPECT_EQ(page.subscriptions, 0);
}

TEST_F(PageTest, ATabSwapsItsPanelIn) {
    // Controller and content share one node, which "." points to. The Boxes fill _tabsContent in
    // order, so tab B, at index 1, belongs to Second.
    Build(R"(<Box name="Pages" as="LawTabsController LawTabsContent" _lawTabsContent=".">
               <LawTabButtonsGroup field="_lawTabButtonsGroup" width="900">
                 <MenuTabButton name="A"/><MenuTabButton name="B"/></LawTabButtonsGroup>
               <Box name="First" as="CanvasGroup" field="_tabsContent"/>
               <Box name="Second" as="CanvasGroup" field="_tabsContent"/></Box>)");
    Get<LawTabsController>("Pages").Initialize();
    Get<LawTabsController>("Pages").SelectTabInstantly(0);
    EXPECT_FALSE(Find("Second").IsActiveSelf());

    fingers::Tap(CenterOf("B"));
    RunFor(1);
    EXPECT_FALSE(Find("First").IsActiveSelf());
    EXPECT_TRUE(Find("Second").IsActiveSelf());
    EXPECT_EQ(Get<CanvasGroup>("Second").Alpha(), 1);
}

TEST_F(PageTest, EveryAnimationBringsItsContentBackToWhereItFirstShowedIt) {
    for (const char* animation :
         {R"(as="SlideFromLeftUIAnimation" _content="Content" _fadeGroup="Content")",
          R"(as="SlideFromRightUIAnimation" _content="Content" _fadeGroup="Content")",
          R"(as="SlideFromTopAndBottomUIAnimation" _contentAppearFromTop="Content" _contentAppearFromBottom="Other")",
          R"(as="MarketMenuUIAnimation" _contents="Content" _background="Other")"}) {
        SCOPED_TRACE(animation);
        Build(fmt::format(R"(<Box name="Menu" anchor="stretch" {}>
                               <Box name="Content" as="CanvasGroup"/><Box name="Other" as="CanvasGroup"/></Box>)",
                          animation));
        UIVisibilityAnimationBase& menu = Get<UIVisibilityAnimationBase>("Menu");
        menu.Initialize();
        menu.Show();
        RunFor(1);
        // Taken after the first show has ended. A slide that left its shift behind after hiding
        // would give a different place on the second show.
        const std::string shownPlace = PlaceOf("Content");

        menu.Hide();
        RunFor(1);
        EXPECT_EQ(Get<CanvasGroup>("Content").Alpha(), 0);

        menu.Show();
        RunFor(1);
        EXPECT_EQ(Get<CanvasGroup>("Content").Alpha(), 1);
        EXPECT_EQ(PlaceOf("Content"), shownPlace);
    }
}

TEST_F(PageTest, TheFitterFollowsTheSafeAreaAsFarAsItIsToldTo) {
    // Places read as x, y, width, height on a screen of 1080 by 1920. The area set below leaves 40
    // free at the bottom and 90 at the top, hence 1920 - 130 = 1790. Symmetry takes the larger
    // inset on both ends: 1920 - 180 = 1740. The offset shrinks both sides: 1080 - 20 = 1060 and
    // 1790 - 40 = 1750.
    const std::pair<const char*, const char*> cases[] = {
        {"", "0 40 1080 1790"},
        {R"(_ensureNotchSymmetry="true")", "0 90 1080 1740"},
        {R"(_ignoreVerticalSafeArea="true")", "0 0 1080 1920"},
        {R"(_ignoreVerticalSafeArea="true" _ignoreTopSafeArea="false")", "0 0 1080 1830"},
        {R"(_applyOffset="true" _offset="10 20")", "10 60 1060 1750"},
    };
    for (const auto& [settings, place] : cases) {
        Build(fmt::format(R"(<Box name="Area" anchor="stretch" as="SafeAreaFitter" {}/>)", settings));
        // Set after Build, so the fitter has to notice the change in the next frame.
        Screen::SetSafeArea(Rect::Between({0, 40}, {1080, 1830}));
        Step();
        EXPECT_EQ(PlaceOf("Area"), place) << settings;
    }
}

} // namespace
} // namespace game
