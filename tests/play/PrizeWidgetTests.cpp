/*
 * Stands prize, ticket, quest and ranking widgets over a launched game, feeds them test models and
 * checks what they show and which events they report. The interactive tests fill a model, place
 * the widget from a prefab string, hand it listener and data, and refresh it before pressing its
 * buttons. The reports gather in one shared string, so a single comparison covers both their order
 * and any surplus call. The last test leaves the widgets aside and asks the prize service to turn
 * reward models into prizes.
 */
#include "engine/scene/Assets.h"
#include "game/features/prizes/ranking/RankingWidget.h"
#include "game/features/prizes/ui/IPrizeUIService.h"
#include "game/features/prizes/ui/PassTicketWidget.h"
#include "game/features/quests/ui/rows/TierQuestsWidget.h"
#include "game/features/rotating_events/RotatingEventStaticModel.h"
#include "game/features/season_pass/SeasonPassRewardStaticModel.h"
#include "previews/features/prizes/ranking/RankingPreviews.h"
#include "previews/features/prizes/ui/PrizePreviews.h"
#include "previews/features/quests/ui/rows/QuestRowPreviews.h"
#include "support/PlayTest.h"

namespace {

using namespace game;
using GoalState = IPrizeGoalWidgetUIModel::eState;

/// Writes down what the widgets report.
class Ear : public IPrizeGoalWidgetEventsListener,
            public IPassTicketWidgetEventsListener,
            public IQuestWidgetEventsListener {
public:
    // A word for the kind of event, the id and a semicolon are appended, so a ticket bought and
    // then claimed reads "buy Premium;tier Premium;".
    void OnClaimPrizeButtonClicked(const std::string& id) override { heard += "prize " + id + ";"; }
    void OnClaimTierRewardsButtonClicked(const std::string& id) override { heard += "tier " + id + ";"; }
    void OnPurchaseTierButtonClicked(const std::string& id) override { heard += "buy " + id + ";"; }
    void OnClaimQuestButtonClicked(const std::string& id) override { heard += "quest " + id + ";"; }
    void OnQuestNavigationButtonClicked(const std::string& id) override { heard += "go " + id + ";"; }
    void OnQuestPurchaseTierButtonClicked(const std::string& id) override { heard += "unlock " + id + ";"; }

    std::string heard;
};

class PrizeWidgetTest : public support::PlayTest {
protected:
    /// Stands a prefab over the park, ready for its model.
    template <class Widget>
    Ref<Widget> Place(const std::string& element) {
        const Ref<Node> root = Instantiate(Assets::ParsePrefab(
            R"(<Node as="Canvas" sortingLayer="UI" sortingOrder="900"><Column anchor="stretch" margin="40 300">)" +
            element + "</Column></Node>"));
        const Ref<Widget> widget = root->GetComponentInChildren<Widget>();
        widget->Initialize();
        widget->SubscribeToEvents();
        return widget;
    }

    // Googletest builds a fresh fixture for each test, so the record starts empty every time.
    Ref<Ear> ear = New<Ear>();
};

TEST_F(PrizeWidgetTest, ATrackListsItsPrizesAndReportsAClaim) {
    Launch();
    const auto model = New<TestTierPrizesWidgetUIModel>();
    for (const GoalState state : {GoalState::CLAIMED, GoalState::CLAIMABLE, GoalState::LOCKED}) {
        const auto goal = New<TestPrizeGoalWidgetUIModel>();
        goal->state = state;
        // The count is read before the goal is added, which gives the values 0, 100 and 200.
        goal->goalValue = 100 * model->prizes.Count();
        goal->prize->data.Id = EnumName(state);
        goal->prize->data.Type = state == GoalState::LOCKED ? ePrizeType::TOKEN_ENTITY : ePrizeType::RESOURCE;
        model->prizes.Add(goal);
    }
    const auto track = Place<TierPrizesWidget>("<TierPrizesWidget/>");
    track->SetListener(ear);
    track->SetData(model);
    track->SpawnWidgets();
    track->Refresh();
    track->ShowPrizes(0.08f, 0);

    EXPECT_EQ(track->GetNode().GetComponentsInChildren<PrizeSeparator>().Count(), 2);
    // The search is strictly above the reference: 100 skips the second goal itself and yields the
    // one at 200, and from 200 there is nothing further.
    EXPECT_EQ(track->GetNextPrizeFromReference(100), track->Widgets()[2]);
    EXPECT_FALSE(track->GetNextPrizeFromReference(200));
    // Renaming this one button lets Press address it apart from the other prizes.
    track->GetNextClaimablePrize()->SetClaimButtonName("Second");
    Press("Second");
    EXPECT_EQ(ear->heard, "prize CLAIMABLE;");
}

TEST_F(PrizeWidgetTest, ATicketBuysThenClaimsThenRests) {
    using enum IPassTicketTagWidgetUIModel::eState;
    Launch();
    const auto model = New<TestPassTicketWidgetUIModel>();
    model->tag->tierId = "Premium";
    const auto ticket = Place<PassTicketWidget>(R"(<PassTicketWidget key="UI_PASS_PREMIUM"/>)");
    ticket->SetListener(ear);
    ticket->SetData(model);
    for (const auto state : {PURCHASE, CLAIM, NONE}) {
        // The ticket holds on to the same model, so changing the state and refreshing is enough.
        // The press in state NONE must add no report.
        model->tag->state = state;
        ticket->Refresh();
        Press("TicketButton");
    }
    EXPECT_EQ(ear->heard, "buy Premium;tier Premium;");
}

TEST_F(PrizeWidgetTest, EachQuestRowOffersWhatItsStateAllows) {
    using enum IQuestWidgetUIModel::eState;
    Launch();
    const auto model = New<TestTierQuestsWidgetUIModel>();
    for (const auto state : {IN_PROGRESS, COMPLETED, LOCKED, COOLDOWN}) {
        const auto quest = New<TestQuestWidgetUIModel>();
        quest->state = state;
        // The state's name serves as id, so the report shows which row was pressed.
        quest->questId = EnumName(state);
        quest->tierId = "Elite";
        quest->tierPrice = "$1";
        model->quests.Add(quest);
    }
    const auto tier = Place<TierQuestsWidget>("<TierQuestsWidget/>");
    tier->SetListener(ear);
    tier->SetData(model);
    tier->Refresh();
    Press("ClaimQuestButton");
    EXPECT_TRUE(player->Shows("$1"));
    // LOCKED was added third and so sits at index 2. The first press after this change only brings
    // up the new price, and the second one reports, hence a single "unlock Elite;" at the end.
    model->quests[2].As<TestQuestWidgetUIModel>()->tierPrice = "$2";
    Press("UnlockTierButton");
    EXPECT_TRUE(player->Shows("$2")) << "a changed price is shown before it is charged";
    Press("UnlockTierButton");
    EXPECT_FALSE(player->CanTap("GoToQuestButton"));
    EXPECT_EQ(ear->heard, "quest COMPLETED;unlock Elite;");

    // A tier without quests switches off its own node on refresh.
    model->quests.Clear();
    tier->Refresh();
    EXPECT_FALSE(tier->GetNode().IsActiveSelf());
}

TEST_F(PrizeWidgetTest, ARankingShowsFinalScoresAndAnyKindOfPrize) {
    Launch();
    const auto row = New<TestRankingWidgetUIModel>();
    row->position = 1234;
    row->points = 7;
    // The two scores differ, so "77" on screen proves that the final score was chosen over 7.
    row->finalPoints = 77;
    const auto prize = New<TestPrizeUIModel>();
    prize->data.Type = ePrizeType::GACHA;
    prize->description = "+3";
    row->prizes.Add(prize);
    Place<RankingWidgetPool>(R"(<RankingWidgetPool _showFinalScore="true"/>)")->ShowWidgets({row});
    player->Wait(0.1);
    for (const char* text : {"1,234", "77", "+3"}) {
        EXPECT_TRUE(player->Shows(text)) << text;
    }
}

TEST_F(PrizeWidgetTest, RewardsBecomePrizesOfTheirKind) {
    Launch();
    const auto service = Service<IPrizeUIService>();
    const auto ofPass = New<SeasonPassRewardStaticModel>();
    ofPass->type = "Resources";
    ofPass->amount = 1500;
    EXPECT_EQ(service->GetPrizeUIModel(*ofPass)->Name(), "Reward");
    ofPass->type = "GENERATOR_MANAGER";
    ofPass->internalId = "MANAGER_MAXIMUS_JR";
    EXPECT_TRUE(service->GetPrizeUIModel(*ofPass)->Icon());

    const auto ofEvent = New<RotatingEventRewardStaticModel>();
    ofEvent->type = "gems";
    ofEvent->internalId = "gems";
    EXPECT_EQ(service->GetPrizeData(*ofEvent).Type, ePrizeType::RESOURCE);
    // The hex text is read as red, green, blue, so FF0000 leaves green at 0.
    EXPECT_EQ(service->GetPrizeData(*ofEvent, "FF0000").Color.g, 0);
}

} // namespace
