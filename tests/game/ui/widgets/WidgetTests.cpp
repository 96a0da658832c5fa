#include "engine/ui/CanvasGroup.h"
#include "engine/ui/UIFixture.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/settings/ui/LanguageSettingsWidget.h"
#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"
#include "game/ui/widgets/notifications/NotificationsWidgetController.h"
#include "game/ui/widgets/paginators/PaginatorWidget.h"
#include "game/ui/widgets/pools/AlternateTemplateBatchedWidgetsPool.h"
#include "game/ui/widgets/pools/WidgetMultiTypePool.h"
#include "game/ui/widgets/popups/InfoPopupWidget.h"
#include "game/ui/widgets/stats/StarsLevelWidget.h"
#include "game/ui/widgets/steps/StepWidget.h"
#include "game/ui/widgets/tabs/TabButtonsGroup.h"
#include "previews/ui/widgets/WidgetPreviews.h"

namespace game {

namespace {

using testing::ElementsAre;

struct Fruit : virtual Object {
    explicit Fruit(std::string kind) : kind(std::move(kind)) {}

    // Serves as the item's identity in NamedFruitsPool and as the wanted template type in
    // FruitsByKindPool, where a test changes it while the fruit is on show.
    std::string kind;
};

/// Its type is the name of its template. It notes every hook that runs.
class FruitWidget : public BaseWidgetOf<Fruit>, public IMultiTypePoolElement {
public:
    std::string SceneObjectType() const override { return GetNode().Name(); }

    std::string hooks;

protected:
    void InitializeInternal() override { hooks += "I"; }
    void DisposeInternal() override { hooks += "D"; }
    void SubscribeToEventsInternal() override { hooks += "S"; }
    void UnSubscribeToEventsInternal() override { hooks += "U"; }
    void RefreshInternal() override { hooks += "R"; }
    void TickInternal(float deltaTime) override { hooks += "T"; }
};

class FruitPool : public WidgetPool<FruitWidget, Fruit> {};
class NamedFruitsPool : public FruitPool {
    // Lets the pool recognise an item across lists. Fruits builds new objects on each call, so two
    // Figs match by kind and not by pointer.
    std::string ItemId(const Ref<Fruit>& fruit) const override { return fruit->kind; }
};
class FruitsByTurnPool : public AlternateTemplateBatchedWidgetsPool<FruitWidget, Fruit> {};
class FruitsByKindPool : public WidgetMultiTypePool<FruitWidget, Fruit> {
    // Must equal the SceneObjectType of a template, which for FruitWidget is its node name: a
    // fruit of kind "Plum" needs a template node called Plum.
    std::string GetSceneObjectType(const Ref<Fruit>& fruit) const override { return fruit->kind; }
};
class FruitPopup : public InfoPopupWidget<Fruit> {};
class LapMarksPool : public WidgetPool<MilestoneWidget, IMilestoneUIModel> {};
class LapsBar : public MilestonesProgressBarWidget<LapMarksPool, MilestoneWidget> {};

REGISTER(FruitWidget);
REGISTER(FruitPool);
REGISTER(NamedFruitsPool);
REGISTER(FruitsByTurnPool);
REGISTER(FruitsByKindPool);
REGISTER(FruitPopup);
REGISTER(LapMarksPool);
REGISTER(LapsBar);

// Hears both tabs and paginators in one format. A selection with nothing before it is noted as
// coming from -1, so the first choice of tab 1 reads "1 from -1".
struct Selections : ITabButtonEventsListener, IPaginatorEventsListener {
    void OnTabSelected(int index, std::optional<int> previous) override { OnPageChanged(index, previous); }
    void OnPageChanged(int index, std::optional<int> previous) override {
        heard.Add(fmt::format("{} from {}", index, previous.value_or(-1)));
    }

    List<std::string> heard;
};

struct Notice : INotificationWidgetModel {
    explicit Notice(std::string title) : title(std::move(title)) {}

    Ref<Sprite> Icon() const override { return nullptr; }
    std::string Title() const override { return title; }
    std::string Description() const override { return {}; }
    int ShowDuration() const override { return 1; }

    std::string title;
};

struct SpriteProvider : IAssetProvider {
    Ref<Object> Provide(const AssetRequest& request) override { return Sprite::Find(request.name); }
    bool UnloadResource(const std::string&) override { return false; }
};

List<Ref<Fruit>> Fruits(const List<std::string>& kinds) {
    return kinds.Select([](const std::string& kind) { return New<Fruit>(kind); });
}

} // namespace

class WidgetTest : public UIFixture {
protected:
    /// Builds the nodes, and initialises the widget on the first of them.
    template <class Widget>
    Widget& Start(const std::string& xml) {
        Build(xml);
        // The first node must carry the Widget. Nodes after it, such as the markers A to C in the
        // milestones test, are only built.
        Widget& widget = *canvas->Children().First()->GetComponent<Widget>();
        widget.Initialize();
        return widget;
    }

    static void Run(double seconds) { Engine::Current().Run(seconds); }

    // Names come in child order with a space between them, so one string shows both which children
    // are active and how they are sorted. It is empty when none is.
    static std::string ActiveChildrenOf(const Component& parent) {
        const auto active = parent.GetNode().Children().Where([](const auto& child) { return child->IsActiveSelf(); });
        return Join(active.Select([](const Ref<Node>& child) { return child->Name(); }), " ");
    }
};

TEST_F(WidgetTest, HooksRunInTheirOrderAndWaitForAModel) {
    FruitWidget& widget = Start<FruitWidget>("<FruitWidget/>");
    widget.SubscribeToEvents();
    widget.SubscribeToEvents();
    widget.Refresh();
    widget.Tick(0.5f);
    // The second subscribe first releases the earlier one, which adds "US" and keeps a single
    // subscription. Refresh and Tick leave no letter because there is no model yet, though the
    // elapsed time still counts.
    EXPECT_EQ(widget.hooks, "ISUS");
    EXPECT_EQ(widget.TimeElapsed(), 0.5f);

    widget.hooks.clear();
    widget.SetData(New<Fruit>("Pear"));
    widget.Tick(0.5f);
    widget.Initialize();
    widget.UnSubscribeToEvents();
    widget.Refresh();
    // With a model the tick is noted. Initialising again first disposes, then unsubscribes, then
    // initialises, which gives "DUI". The explicit unsubscribe adds nothing, as the subscription
    // is already gone, and the elapsed time starts again from 0.
    EXPECT_EQ(widget.hooks, "TDUIR");
    EXPECT_EQ(widget.TimeElapsed(), 0);
}

TEST_F(WidgetTest, OneStateIsActiveAndDisablingForgetsIt) {
    const Ref<TestStepWidgetUIModel> model = New<TestStepWidgetUIModel>();
    StepWidget& step = *Start<StepWidgetPool>("<StepWidgetPool/>").SpawnWidget(model);
    step.Refresh();
    EXPECT_EQ(ActiveChildrenOf(step), "Completed");
    EXPECT_TRUE(step.IsFirstTimeStateSet());

    model->state = IStepWidgetUIModel::eState::UNCOMPLETED;
    step.Refresh();
    // An unknown state name leaves the active one as it was.
    step.SetState("NO_SUCH_STATE");
    EXPECT_EQ(ActiveChildrenOf(step), "Uncompleted");
    EXPECT_FALSE(step.IsFirstTimeStateSet());

    // Disabling the node clears the state, so the value read below is empty.
    step.GetNode().SetActive(false);
    EXPECT_FALSE(step.CurrentState());
}

TEST_F(WidgetTest, APoolReusesItsOldestWidgetsAndKeepsItsTemplate) {
    auto& pool =
        Start<FruitPool>(R"(<FruitPool _initialSize="2"><FruitWidget name="F" field="_template"/></FruitPool>)");
    // Two widgets are made in advance, and the third fruit makes the pool grow by one.
    pool.ShowWidgets(Fruits({"Pear", "Plum", "Fig"}));
    const Ref<FruitWidget> oldest = pool.Widgets().First();
    pool.ShowWidgets(Fruits({"Kiwi"}));
    EXPECT_THAT(pool.Widgets(), ElementsAre(oldest));
    // The first use gives "ISR", the return to the pool "DU", and the second use "ISR" again.
    // Nothing carries over from Pear to Kiwi.
    EXPECT_EQ(oldest->hooks, "ISRDUISR");
    // The template and three widgets. Showing Kiwi reused one and made none.
    EXPECT_EQ(pool.GetNode().Children().Count(), 4);

    // Starting the pool again destroys the widgets it had spawned, and the reference turns empty
    // after a frame. The template has to survive this, or the next ShowWidgets would have nothing
    // to copy.
    pool.Initialize();
    Step();
    EXPECT_FALSE(oldest);
    pool.ShowWidgets(Fruits({"Pear"}));
    EXPECT_EQ(ActiveChildrenOf(pool), "F");
}

TEST_F(WidgetTest, AWidgetStaysWithItsItemWhileTheListIsBeforeThePlayer) {
    auto& pool =
        Start<NamedFruitsPool>(R"(<NamedFruitsPool><FruitWidget name="F" field="_template"/></NamedFruitsPool>)");
    pool.SubscribeToEvents();
    pool.ShowWidgets(Fruits({"Pear", "Plum", "Fig"}));
    const Ref<FruitWidget> plum = pool.Widgets()[1];
    const Ref<FruitWidget> fig = pool.Widgets()[2];
    pool.ShowWidgets(Fruits({"Fig", "Kiwi", "Plum"}));
    EXPECT_EQ(pool.Widgets()[0], fig);
    EXPECT_EQ(pool.Widgets()[2], plum);
    // No D or U: Plum's widget was kept and only refreshed for its new place in the list. Without
    // the match by id it would have gone through the pool and started over.
    EXPECT_EQ(plum->hooks, "ISRR");
    // The nodes are sorted again to follow the new list, where Fig now comes before Plum.
    EXPECT_LT(fig->GetNode().SiblingIndex(), plum->GetNode().SiblingIndex());
    EXPECT_EQ(ActiveChildrenOf(pool), "F F F");
}

TEST_F(WidgetTest, AModelThatChangesItsTypeIsReplacedInPlace) {
    auto& pool = Start<FruitsByKindPool>(R"(<FruitsByKindPool>
        <FruitWidget name="Pear" field="_templates"/><FruitWidget name="Plum" field="_templates"/></FruitsByKindPool>)");
    // No template is named Unknown, so the third fruit gets no widget and the others close the
    // gap.
    const List<Ref<Fruit>> fruits = Fruits({"Pear", "Pear", "Unknown", "Plum", "Pear"});
    pool.ShowWidgets(fruits);
    fruits[1]->kind = "Plum";
    fruits[3]->kind = "Pear";
    // The second and fourth fruits have swapped types, so a refresh alone must exchange their
    // widgets for ones from the other template and put these in the same places. The third fruit
    // is still left out, which makes four names for five fruits.
    pool.RefreshWidgets();
    EXPECT_EQ(ActiveChildrenOf(pool), "Pear Plum Pear Pear");
}

TEST_F(WidgetTest, ADestroyedWidgetDoesNotMakeThePoolGrowForEver) {
    auto& pool = Start<FruitsByKindPool>(
        R"(<FruitsByKindPool><FruitWidget name="Pear" field="_templates"/></FruitsByKindPool>)");
    pool.ShowWidgets(Fruits({"Pear"}));
    // Destroyed behind the pool's back, while the pool still lists it.
    DestroyNow(pool.Widgets().First()->GetNode());
    for (int round = 0; round < 3; ++round) {
        pool.ShowWidgets(Fruits({"Pear"}));
    }
    // The template and one replacement. The rounds after the first must reuse that replacement; a
    // new widget each time would end at 4.
    EXPECT_EQ(pool.GetNode().Children().Count(), 2);
}

TEST_F(WidgetTest, TemplatesKeepTakingTurnsAcrossLists) {
    auto& pool = Start<FruitsByTurnPool>(R"(<FruitsByTurnPool>
        <FruitWidget name="Odd" field="_templates"/><FruitWidget name="Even" field="_templates"/></FruitsByTurnPool>)");
    pool.ShowWidgets(Fruits({"a", "b", "c"}));
    EXPECT_EQ(ActiveChildrenOf(pool), "Odd Even Odd");
    // The turn is not reset between lists. Three fruits ended on Odd, so the next single fruit
    // gets Even.
    pool.ShowWidgets(Fruits({"a"}));
    EXPECT_EQ(ActiveChildrenOf(pool), "Even");
}

TEST_F(WidgetTest, ABarStaysFullUntilItsAmountHasPassedTheEdge) {
    auto& bar = Start<ProgressBarLabelWidget>("<ProgressBarLabelWidget/>");
    // A maximum of 0 must give a progress of 0 and not a division by zero.
    const Ref<ProgressBarUIModel> model = New<ProgressBarUIModel>(0, 0);
    bar.SetData(model);
    bar.Refresh();
    EXPECT_EQ(bar.Progress(), 0);

    model->SetMaxAmount(100);
    model->SetCurrentAmount(120);
    bar.Refresh();
    model->SetCurrentAmount(30);
    bar.RefreshAnimated(0.9f).Advance(0.1f);
    // The amount moves evenly from 120 to 30 in 0.9 seconds. After 0.1 it has lost a ninth of 90,
    // which is 10, and shows 110. That is still above the maximum of 100, so the fill is held at
    // 1.
    EXPECT_EQ(Get<Label>("Current").Text(), "110");
    EXPECT_EQ(bar.SynchronizedProgress(), 1);
    Run(1);
    EXPECT_EQ(Get<Label>("Current").Text(), "30");
    EXPECT_FLOAT_EQ(bar.SynchronizedProgress(), 0.3f);
}

TEST_F(WidgetTest, TheFillMeetsTheMilestonesAlreadyOnTheFirstRefresh) {
    LapsBar& bar = Start<LapsBar>(R"(<Bar name="Bar" as="LapsBar" _slider="." width="1000">
          <Box field="_milestonesPool" as="LapMarksPool"><Box field="_template" as="MilestoneWidget"/></Box></Bar>
        <Box name="A" offset="-300 0"/><Box name="B"/><Box name="C" offset="400 0"/>)");
    // The markers lie at 200, 500 and 900 along the bar's 1000, which ties 10 points to a fill of
    // 0.2 and 20 points to 0.5.
    const Ref<TestMilestonesProgressBarUIModel> model = New<TestMilestonesProgressBarUIModel>();
    for (const int points : {10, 20, 40}) {
        const Ref<TestMilestoneUIModel> milestone = New<TestMilestoneUIModel>();
        milestone->points = points;
        model->milestones.Add(milestone);
    }
    bar.SetData(model);
    bar.SetMilestonesPositions({Get<RectTransform>("A"), Get<RectTransform>("B"), Get<RectTransform>("C")}, false,
                               true);
    // Between two milestones the fill is interpolated: 30 points are halfway from 20 to 40, so the
    // fill is halfway from 0.5 to 0.9, which is 0.7. Below the first one it grows from 0, so 5
    // points give half of 0.2. Reaching the last milestone fills the whole bar, although its
    // marker stands at 0.9.
    for (const auto& [points, fill] : {std::pair(30, 0.7f), {5, 0.1f}, {20, 0.5f}, {40, 1.0f}}) {
        model->currentPoints = points;
        bar.Refresh();
        EXPECT_NEAR(Get<Slider>("Bar").Value(), fill, 0.001) << points;
    }
}

TEST_F(WidgetTest, ASecondShowLeavesAnInfoPopupGrownAtItsNewPlace) {
    FruitPopup& popup = Start<FruitPopup>(R"(<InfoBubble as="FruitPopup"/>)");
    popup.SetData(New<Fruit>("Pear"));
    popup.Show(Vec3(100, 100, 0));
    // One frame puts the popup in the middle of growing, which is the moment the second Show has
    // to deal with.
    Step();
    EXPECT_TRUE(popup.IsTransitioningToVisible());

    // The second Show ends the growing at once instead of starting it over: full scale, full alpha
    // and no transition. The offset is added to the place, so 700 + 50 gives 750.
    popup.Show(Vec3(500, 700, 0), Vec2(0, 50));
    popup.Tick(0);
    EXPECT_FALSE(popup.IsTransitioning());
    EXPECT_EQ(popup.GetNode().LocalScale(), Vec3(1));
    EXPECT_EQ(popup.GetComponent<CanvasGroup>()->Alpha(), 1);
    EXPECT_EQ(popup.GetNode().Position(), Vec3(500, 750, 0));

    popup.Hide();
    Run(popup.HideLength() + 0.1);
    EXPECT_FALSE(popup.IsVisible() || popup.GetNode().IsActiveSelf());
}

TEST_F(WidgetTest, AnInfoPopupThatMustBeReadOutlastsAQuickTapOnly) {
    FruitPopup& popup = Start<FruitPopup>(R"(<InfoBubble as="FruitPopup" _secondsToRead="2"/>)");
    popup.SetData(New<Fruit>("Pear"));
    // Hiding at once only starts the wait for the 2 seconds, so after 1.5 the popup is on its way
    // out but still at full size. The second round shows that a new Show restarts the wait: 3
    // seconds have passed in all, yet it has not shrunk.
    for (int tap = 0; tap < 2; ++tap) {
        popup.Show();
        Step();
        popup.Hide();
        Run(1.5);
        EXPECT_EQ(popup.GetNode().LocalScale(), Vec3(1));
        EXPECT_TRUE(popup.IsTransitioningToHidden());
    }
    // Now 2.3 seconds after the last Show, enough for the rest of the wait and the shrinking.
    Run(0.8);
    EXPECT_FALSE(popup.IsVisible() || popup.GetNode().IsActiveSelf());

    popup.Show();
    Run(2.5);
    popup.Hide();
    EXPECT_TRUE(popup.IsTransitioningToHidden());
}

TEST_F(WidgetTest, StarsThatWereHiddenComeBack) {
    Build("<StarsLevelWidget/>");
    StarsLevelWidget& stars = Get<StarsLevelWidget>("StarsLevelWidget");
    SpriteProvider sprites;
    // Going from 5 to 3 hides two stars, and going back to 5 has to show them again. Hidden stars
    // are not counted, so each count equals the total asked for.
    for (const int total : {5, 3, 5}) {
        stars.UpdateWidget(sprites, total, 2);
        EXPECT_EQ(stars.GetNode().GetComponentsInChildren<Image>().Count(), total);
    }
}

TEST_F(WidgetTest, TabsReportTapsButNotOnTheSelectedOne) {
    auto& tabs = Start<TabButtonsGroup>(
        R"(<TabButtonsGroup width="900"><TabButton name="A"/><FlatTabButton name="B"/></TabButtonsGroup>)");
    const Ref<Selections> selections = New<Selections>();
    tabs.SubscribeToEvents();
    tabs.SetListener(selections);
    // There are two tabs, so index 7 selects nothing and is not reported. That is why the first
    // tap is heard as coming from -1.
    tabs.Select(7, true, true);
    fingers::Tap(CenterOf("B"));
    fingers::Tap(CenterOf("A"));
    Run(0.5);
    EXPECT_THAT(selections->heard, ElementsAre("1 from -1", "0 from 1"));
    EXPECT_EQ(Get<CanvasGroup>("On").Alpha(), 1);
}

TEST_F(WidgetTest, ACyclicPaginatorWrapsAndShowsOneSelectedDot) {
    auto& paginator = Start<IndexPaginatorWidget>(R"(<IndexPaginatorWidget _enableCyclicSelection="true"/>)");
    const Ref<Selections> selections = New<Selections>();
    paginator.SetListener(selections);
    paginator.ShowPageIndicators(3);
    // With false as its second argument the selection is made but not heard.
    paginator.Select(0, false);
    // Page 3 lies past the last index, 2. Even a cyclic paginator leaves page 0 selected here and
    // reports nothing; the wrap comes from SelectPrevPage, which goes from 0 to 2.
    paginator.Select(3, true);
    paginator.SelectPrevPage();
    Run(0.5);
    // Asking for the same dots again must neither lose the selection nor add dots. Selecting page
    // 2 once more is silent, as it is already the current one.
    paginator.ShowPageIndicators(3);
    paginator.Select(2, true);
    Run(0.5);
    EXPECT_THAT(selections->heard, ElementsAre("2 from 0"));
    const auto dots = paginator.GetNode().GetComponentsInChildren<IndexPageIndicatorWidget>();
    EXPECT_THAT(dots.Select([](const auto& dot) { return ActiveChildrenOf(*dot); }),
                ElementsAre("Unselected", "Unselected", "Selected"));
}

TEST_F(WidgetTest, NotificationsWaitTheirTurnAndATapDropsThemAll) {
    auto& banner = Start<NotificationsWidgetController>("<NotificationsWidgetController/>");
    for (const char* title : {"First", "Second", "Third"}) {
        banner.ShowNotification(New<Notice>(title));
    }
    Run(1);
    EXPECT_EQ(Get<Label>("Title").Text(), "First");
    EXPECT_EQ(Get<CanvasGroup>("Banner").Alpha(), 1);
    // The first notice has had its second and its fading, so the next in the queue is up.
    Run(1.5);
    EXPECT_EQ(Get<Label>("Title").Text(), "Second");
    // The tap closes Second and also drops Third, which was still waiting. The further 2 seconds
    // would be enough for Third to appear if it were still queued.
    fingers::Tap({540, 300});
    EXPECT_EQ(ActiveChildrenOf(banner), "");
    Run(2);
    EXPECT_EQ(ActiveChildrenOf(banner), "");
}

TEST_F(WidgetTest, TheLanguageArrowsWrapAround) {
    Start<LanguageSettingsWidget>(R"(<LanguageSettingsWidget width="700"/>)").SubscribeToEvents();
    // One step back from English, the first language, wraps to Spanish, the last. The step forward
    // then wraps the other way.
    fingers::Tap(CenterOf("PreviousLanguageButton"));
    EXPECT_EQ(Localization::CurrentLanguage(), LanguageCode::ES);
    EXPECT_EQ(Get<Label>("Language").Text(), "Español");
    fingers::Tap(CenterOf("NextLanguageButton"));
    EXPECT_EQ(Localization::CurrentLanguage(), LanguageCode::EN);
}

} // namespace game
