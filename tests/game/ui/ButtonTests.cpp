/*
 * Plays touches on the game's buttons and counts the clicks that come out. A simple tap, a slide,
 * a hold and a drag inside a list must each end in the right number of clicks, with the button's
 * scale and colour back to normal. The buy button adds a condition on top: a fake purse decides
 * whether a press may go through, and each purchase lowers what the next one can use. Engine time
 * has to run between touches wherever an animation or a repeat is involved.
 */
#include "engine/core/locale/Localization.h"
#include "engine/ui/UIFixture.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/tabs/CheckboxButton.h"
#include "game/ui/tabs/LawTabButton.h"

namespace game {

class ButtonTest : public UIFixture {
protected:
    // Several buttons may feed the same counter, so a test that watches two of them checks their
    // sum.
    void Count(Event<>& event) {
        event.Add(Unowned([this] { ++clicks; }));
    }

    static void Run(double seconds) { Engine::Current().Run(seconds); }

    int clicks = 0;
};

TEST_F(ButtonTest, ATapRaisesEachEventOnceAndInOrder) {
    Build("<GalvoraButton/>");
    GalvoraButton& button = Get<GalvoraButton>("GalvoraButton");
    std::string heard;
    button.onClickStarted.Add(Unowned([&] { heard += "started "; }));
    button.onClickReleasedImmediately.Add(Unowned([&] { heard += "lifted "; }));
    button.onClick.Add(Unowned([&] { heard += "click "; }));
    button.onClickReleased.Add(Unowned([&] { heard += "released"; }));
    fingers::Tap(CenterOf("GalvoraButton"));
    // The press animation needs this time to end; the scale and the colour are compared with their
    // resting values afterwards.
    Run(0.5);
    EXPECT_EQ(heard, "started lifted click released");
    EXPECT_EQ(button.GetNode().LocalScale(), Vec3(1));
    EXPECT_EQ(Get<Image>("GalvoraButton").GetColor(), Color());
}

TEST_F(ButtonTest, AButtonThatItsOwnClickRefreshesKeepsItsColour) {
    Build("<GalvoraButton/>");
    GalvoraButton& button = Get<GalvoraButton>("GalvoraButton");
    button.Initialize();
    // The click refreshes the button while it may still be tinted by the press. If Initialize took
    // the tint for the normal colour, the button would stay dark.
    button.onClick.Add(Unowned([&] { button.Initialize(); }));
    for (const double heldSeconds : {0.0, 0.1, 0.5}) {
        fingers::Down(CenterOf("GalvoraButton"));
        Run(heldSeconds);
        fingers::Up(CenterOf("GalvoraButton"));
        Run(0.5);
        EXPECT_EQ(Get<Image>("GalvoraButton").GetColor(), Color()) << "held for " << heldSeconds;
    }
}

TEST_F(ButtonTest, LeavingOrBeingSwitchedOffCancelsAPress) {
    Build(R"(<GalvoraButton offset="0 400"/><MarketButton/>)");
    Count(Get<GalvoraButton>("GalvoraButton").onClick);
    Count(Get<MarketButton>("MarketButton").onClick);
    for (const char* name : {"GalvoraButton", "MarketButton"}) {
        // The finger leaves the button and comes back before it is lifted. Leaving has already
        // cancelled the press, so coming back doesn't revive it.
        fingers::Slide(CenterOf(name), {10, 10});
        fingers::Move(CenterOf(name));
        fingers::Up(CenterOf(name));
    }
    fingers::Down(CenterOf("GalvoraButton"));
    // Switching the button off in the middle of a press must cancel it too.
    Get<GalvoraButton>("GalvoraButton").SetInteractable(false);
    fingers::Up(CenterOf("GalvoraButton"));
    EXPECT_EQ(clicks, 0);
    EXPECT_TRUE(Get<Image>("GalvoraButton").IsGrey());

    // This shows that the counter is connected and that a cancelled press doesn't spoil the next
    // tap.
    fingers::Tap(CenterOf("MarketButton"));
    EXPECT_EQ(clicks, 1);
}

TEST_F(ButtonTest, APressOnTheRimThatShrinksAwayFromItStillClicks) {
    Build("<MarketButton/>");
    Count(Get<Button>("MarketButton").onClick);
    const Rect area = UISpace::ScreenRect(Get<RectTransform>("MarketButton"));
    // One pixel inside the right edge: once the button has shrunk under the finger, this point
    // lies outside its picture, yet the press has to count.
    const Vec2 rim(area.Max().x - 1, area.Center().y);
    fingers::Down(rim);
    Run(0.2);
    fingers::Up(rim);
    EXPECT_EQ(clicks, 1);
}

TEST_F(ButtonTest, DraggingFromAButtonScrollsAndDoesNotClick) {
    Build(R"(<Scroll name="List" size="800 800">
               <GalvoraButton height="300"/><MarketButton height="300"/><Box height="2000"/></Scroll>)");
    Count(Get<GalvoraButton>("GalvoraButton").onClick);
    Count(Get<MarketButton>("MarketButton").onClick);
    for (const float distance : {25, 100}) {
        for (const char* name : {"GalvoraButton", "MarketButton"}) {
            const Vec2 start = CenterOf(name);
            fingers::Slide(start, start + Vec2(0, distance));
            fingers::Up(start + Vec2(0, distance));
            // Stops the list's momentum, so that the position below is due to the finger alone.
            Get<ScrollRect>("List").StopMovement();
            // Up to 25 pixels may be lost before the drag takes hold. With a distance of 25 the
            // list must therefore have moved at least a little.
            EXPECT_GT(CenterOf(name).y, start.y + distance - 25) << name;
        }
    }
    EXPECT_EQ(clicks, 0);
}

TEST_F(ButtonTest, ATapMaySlideALittleInAListThatShowsAll) {
    Build(R"(<Scroll name="List" size="800 800"><GalvoraButton height="300"/></Scroll>)");
    Count(Get<GalvoraButton>("GalvoraButton").onClick);
    const Vec2 start = CenterOf("GalvoraButton");
    // The content is shorter than the list, so there is nothing to scroll and a slide of 30 is
    // still a tap. At 100 the finger is still over the button, which is 300 high, but the tap is
    // dropped and the count stays at 1.
    for (const float distance : {30, 100}) {
        fingers::Slide(start, start + Vec2(0, distance));
        fingers::Up(start + Vec2(0, distance));
        EXPECT_EQ(clicks, 1) << distance;
    }
}

TEST_F(ButtonTest, ATapMaySlideALittleAcrossTheWayOfItsList) {
    Build(R"(<Scroll name="List" size="800 800"><GalvoraButton height="300"/><Box height="2000"/></Scroll>)");
    Count(Get<GalvoraButton>("GalvoraButton").onClick);
    const Vec2 start = CenterOf("GalvoraButton");
    // The list scrolls up and down. A sideways slip of 30 clicks, the same slip along the list
    // becomes a scroll, and 100 sideways is too far for a tap. Only the first adds to the count.
    for (const Vec2 slip : {Vec2(-30, 10), Vec2(10, 30), Vec2(100, 0)}) {
        fingers::Slide(start, start + slip);
        fingers::Up(start + slip);
        EXPECT_EQ(clicks, 1) << slip.x;
    }
}

TEST_F(ButtonTest, AHeldButtonKeepsItsListStillAndClicksOnWhileTheFingerDrifts) {
    Build(R"(<Scroll name="List" size="800 800"><MarketRepeatableButton height="300"/><Box height="2000"/></Scroll>)");
    Count(Get<MarketButton>("MarketRepeatableButton").onClick);
    const Vec2 start = CenterOf("MarketRepeatableButton");
    // A slide of 60 would scroll the list under a plain button; here the hold wins, so the button
    // stays where it is and goes on clicking.
    fingers::Slide(start, start + Vec2(0, 60));
    Run(1);
    EXPECT_GT(clicks, 2);
    EXPECT_EQ(CenterOf("MarketRepeatableButton"), start);
    fingers::Up(start + Vec2(0, 60));
    // After the finger is lifted the list must be usable again.
    EXPECT_TRUE(Get<ScrollRect>("List").IsActiveAndEnabled());
}

TEST_F(ButtonTest, AHoldClicksAtOnceThenPausesThenSpeedsUp) {
    Build(R"(<GalvoraRepeatableButton name="Widget" offset="0 400"/><MarketRepeatableButton name="Plain"/>)");
    Count(Get<GalvoraButton>("Widget").onClick);
    Count(Get<MarketButton>("Plain").onClick);
    for (const char* name : {"Widget", "Plain"}) {
        // Lets the previous button come to rest before the count starts anew.
        Run(1);
        clicks = 0;
        fingers::Down(CenterOf(name));
        Run(0.45);
        // The first click comes with the press itself, and the pause before the repeats is longer
        // than 0.45 seconds.
        EXPECT_EQ(clicks, 1) << name;
        Run(1.5);
        EXPECT_NEAR(clicks, 10, 1) << name;
        Run(3);
        clicks = 0;
        Run(1);
        // By now the repeats have sped up to at least 15 a second, against about 9 in the whole
        // 1.5 seconds after the pause began.
        EXPECT_GE(clicks, 15) << name;
        fingers::Up(CenterOf(name));
        clicks = 0;
        Run(0.5);
        // Lifting the finger ends the repeats at once; none may trickle in later.
        EXPECT_EQ(clicks, 0) << name;
        EXPECT_EQ(Find(name).LocalScale(), Vec3(1)) << name;
    }
}

TEST_F(ButtonTest, TabsDropATapThatComesDuringAChange) {
    Build(R"(<LawTabButtonsGroup name="Tabs" width="900">
               <MenuTabButton name="A"/><MenuTabButton name="B"/><MenuTabButton name="C"/></LawTabButtonsGroup>)");
    LawTabButtonsGroup& tabs = Get<LawTabButtonsGroup>("Tabs");
    tabs.Initialize();
    // The first tab is chosen before the listener is added, so this choice isn't counted.
    tabs.SelectInstantly(0);
    tabs.OnTabSelected.Add(Unowned([this] { ++clicks; }));
    // A is already selected and raises nothing, B starts a change, and C comes while that change
    // is running and is dropped. One event and index 1 remain.
    for (const char* name : {"A", "B", "C"}) {
        fingers::Tap(CenterOf(name));
    }
    Run(0.5);
    EXPECT_EQ(clicks, 1);
    EXPECT_EQ(tabs.CurrentTabButton()->Index(), 1);
}

TEST_F(ButtonTest, ASwitchShowsTheLastOrder) {
    Build("<CheckboxButton/>");
    CheckboxButton& checkbox = Get<CheckboxButton>("CheckboxButton");
    checkbox.Show();
    for (const bool isOn : {true, false, true}) {
        isOn ? checkbox.Select() : checkbox.Deselect();
        // A single step passes between the orders, so a change still under way must not overwrite
        // the later one.
        Step();
        EXPECT_EQ(checkbox.icon->GetSprite(), Sprite::Load(isOn ? "icon_control_on" : "icon_control_off"));
    }
}

namespace {

// A bare amount of money without icons, enough for a button to show and compare a price.
struct Price : IResourceUIModel {
    explicit Price(double amount) : amount(amount) {}

    eResource Resource() const override { return eResource::MONEY; }
    Ref<Sprite> Icon() const override { return nullptr; }
    Ref<Sprite> BigIcon() const override { return nullptr; }
    double Amount() const override { return amount; }

    double amount;
};

struct Purse : IResourcesUIService {
    Ref<IResourceUIModel> GetResourceUIModel(eResource, double amount) const override { return New<Price>(amount); }
    double GetResourceAmount(eResource, const std::string&) const override { return money; }
    double GetResourceAmountSynchedWithCache(eResource, const std::string&) const override { return money; }
    Ref<Sprite> GetResourceGroupIcon(eResource) const override { return nullptr; }
    Color GetResourceColor(eResource) const override { return {}; }
    bool HasEnoughResource(eResource, double amount) const override { return amount <= money; }
    std::string GetResourceName(eResource) const override { return {}; }
    Ref<Sprite> GetResourceDefaultIcon(eResource) const override { return nullptr; }
    std::string GetResourcesText(const List<Ref<IResourceUIModel>>&, const std::string&, const std::string&,
                                 std::optional<Color>) const override {
        return {};
    }
    Ref<IMissingResourcesPopupUIModel> GetPopupModel(const Ref<IResourceUIModel>&, const std::string&) const override {
        return nullptr;
    }

    double money = 0;
};

} // namespace

class BuyButtonTest : public ButtonTest {
protected:
    /// A button that costs 10, and takes that from the purse.
    BuyButtonBasic& Start(const std::string& xml) {
        Build(xml);
        Container::App().Bind<IResourcesUIService>().ToInstance(purse);
        // The purse has to be bound before the subtree is injected, and the button injected before
        // it is initialized and given a cost.
        InjectSubtree(Container::App(), *canvas);
        BuyButtonBasic& button = Get<BuyButtonBasic>("Buy");
        button.Initialize();
        button.SetCost(eResource::MONEY, 10);
        // The button itself takes nothing; this listener does the paying, so the purse also shows
        // how many clicks got through.
        button.onClick.Add(Unowned([this] { purse->money -= 10; }));
        return button;
    }

    Ref<Purse> purse = New<Purse>();
};

TEST_F(BuyButtonTest, AHoldBuysUntilTheMoneyEnds) {
    purse->money = 55;
    BuyButtonBasic& button = Start(R"(<BuyButtonRepeatable name="Buy"/>)");
    fingers::Down(CenterOf("Buy"));
    for (int frame = 0; frame < 180; ++frame) {
        // The button is ticked by hand before each step, so that it can notice the shrinking purse
        // while it is held.
        button.Tick(0);
        Step();
    }
    // Five purchases at 10 leave 5. The sixth can't be paid, so the hold has to end by itself
    // rather than push the purse below zero.
    EXPECT_EQ(purse->money, 5);
    EXPECT_FALSE(button.IsPressedDown() || button.Interactable());
}

TEST_F(BuyButtonTest, ATapWithoutMoneyRunsTheFallbackAndNoCostIsFree) {
    // With this setting the button stays tappable without money; otherwise the tap could never
    // reach the fallback.
    BuyButtonBasic& button = Start(R"(<BuyButtonBasic name="Buy" _setInteractableByResources="false"/>)");
    button.SetNoResourcesAction(Unowned([this] { ++clicks; }));
    fingers::Tap(CenterOf("Buy"));
    EXPECT_EQ(clicks, 1);
    // The purse would be at -10 had the normal click run as well.
    EXPECT_EQ(purse->money, 0);

    button.SetCost(eResource::MONEY, 0);
    // A cost of zero replaces the number with the word for free and hides the currency icon.
    EXPECT_EQ(Get<Label>("Price").Text(), Localization::Get("UI_FREE"));
    EXPECT_FALSE(Find("Icon").IsActiveSelf());
}

} // namespace game
