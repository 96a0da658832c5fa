// Claiming and dropping quests. The game says when one is complete; the server sees that it pays only once.

#include "backend/prizes/Prizes.h"
#include "backend/quests/QuestDealer.h"

namespace backend {

namespace {

/// The game adds the rewards that live in its save.
void PayRewards(Request& request, const Json& quest) {
    Player& player = request.GetPlayer();
    const List<Json>& resources = quest["reward_resource"].Items();
    const List<Json>& amounts = quest["reward_amount"].Items();
    // The two lists are paired by index and the shorter one ends the loop: three resources with
    // two amounts pay only the first two.
    for (int index = 0; resources.HasIndex(index) && amounts.HasIndex(index); ++index) {
        if (player.Holds(TextOf(resources[index]))) {
            player.Earn(TextOf(resources[index]), IntOf(amounts[index]));
        }
    }
    if (const std::string gacha = TextOf(quest["reward_gacha"]); !gacha.empty()) {
        GrantGacha(request, gacha);
        // Read after GrantGacha, so that the reply's prizes include what it has just put there.
        request.reply.Set("questGachaReward", Json::MakeObject({{"gacha", request.reply["prizes"]}}));
    }
}

// Every check comes before the payment, and the quest is replaced only after it, while its id
// still leads to the template that holds the rewards.
void ClaimQuest(Request& request) {
    QuestDealer dealer(request, request.Text("quest_group"));
    const std::string questId = request.Text("quest_id");
    Require(dealer.IsOpen(questId), Code::BadParameters, "that quest is not open");
    // Being open is not enough in a calendar, whose quest must also count as completed; for other
    // groups the game's word is taken.
    Require(!dealer.IsCalendar() || dealer.IsCompleted(questId), Code::BadParameters, "that day is not reached");
    PayRewards(request, request.tables.Row("quests", dealer.TemplateOf(questId)));
    dealer.Replace(questId);
}

// Replaces an open quest of a rotation without paying its rewards. The request may name a quest to
// pass on to Replace.
void PurgeQuest(Request& request) {
    QuestDealer dealer(request, request.Text("groupId"));
    const std::string questId = request.Text("questId");
    Require(dealer.IsRotation(), Code::BadParameters, "a quest of a chain cannot be dropped");
    Require(dealer.IsOpen(questId), Code::BadParameters, "that quest is not open");
    dealer.Replace(questId, request.OptionalText("forceQuestId"));
}

const Commands Registered = {
    {"Quests/Refresh", QuestDealer::RefreshAllGroups},
    {"Quests/Claim", ClaimQuest, Access::Claim},
    {"Quest/Purge", PurgeQuest, Access::Claim},
};

} // namespace

} // namespace backend
