/*
 * Keeps each group's slots filled with quests that the player's records hold open, and measures
 * those quests against the park's statistics. Templates are formatted first; then finished or
 * expired quests leave their slots and open ones move in. A progress refresh reads the statistic,
 * sets the prize at completion and copies progress and text into the player's record. The slots
 * live in the park's model, and a quest found in one is shared, not copied. Claiming and purging
 * ask the server, and its answer frees the slot for the next quest. Listeners of a completion may
 * call back in, so progress and prize are set before they run.
 */
#include "game/features/quests/MarketQuestSystem.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/base/server/CallFactory.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/quests/IQuestRewardsService.h"
#include "game/features/quests/MarketQuestSystemFormatter.h"
#include "game/features/quests/MarketQuestsAnalytics.h"
#include "game/features/quests/MarketQuestsHelper.h"
#include "game/features/quests/QuestCalls.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/quests/WithinReach.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/visitors/vip/VIPSystem.h"

namespace game {

namespace {

// Marks a group as one island's own. IsOfAnotherIsland tells such groups from the general ones by
// it, so ChainOf and that check must share the same text.
constexpr std::string_view ChainPrefix = "INCREMENTAL_";

/// The group of an island's own quests.
std::string ChainOf(const std::string& islandId) {
    return std::string(ChainPrefix) + ToUpper(islandId);
}

std::string ToProgressNumber(double value) {
    constexpr double DecimalsFrom = 1'000'000;
    std::string unit;
    // 999,999 still goes without decimals, 1,000,000 takes the other form. The number has a
    // statement of its own because the call also sets the unit, which has to happen before the
    // unit is read below.
    const std::string number = value < DecimalsFrom ? ToShortNoDecimalsUnit(value, unit) : ToShortUnit(value, unit);
    return number + " " + unit;
}

/// The ride whose level in that evolution, or whose seats, a statistic counts.
std::string RideCountedBy(const std::string& statistic, const std::string& evolutionId) {
    constexpr std::string_view Seats = QuestConstants::BUILD_CABIN_PREFIX;
    constexpr std::string_view Level = QuestConstants::REACHLEVEL_PREFIX;
    if (statistic.starts_with(Seats)) {
        return statistic.substr(Seats.size());
    }
    // With "e2" as the evolution, the prefix followed by "wheel_e2" gives "wheel", while
    // "wheel_e1" gives an empty id, as that level belongs to another evolution.
    if (statistic.starts_with(Level) && statistic.ends_with("_" + evolutionId)) {
        return Replace(statistic.substr(Level.size()), "_" + evolutionId, "");
    }
    return {};
}

/// A ride's statistics are written when it is levelled up. An expansion's first ride stands there without that, so
/// until then it is read off the park. So is the car park, whose statistic outlives the expansion.
double ValueInPark(const MarketSystem& market, const std::string& statistic) {
    if (statistic == QuestConstants::GetReachParkingLevelStatistic(market.Model()->currentIslandId)) {
        return market.GetParkingModel()->TotalEmployees();
    }
    const std::string& evolutionId = market.CurrentEvolutionModel()->id;
    const Ref<GeneratorModelBase> ride = market.FindModel(RideCountedBy(statistic, evolutionId));
    // The park is read only for a ride at level 1 that has no level on record for this evolution.
    // A statistic that counts no ride present in the park is answered here as well.
    if (!ride || ride->Level() != 1 ||
        market.GetStatistic(QuestConstants::GetReachLevelInParkStatistic(ride->id, evolutionId)) > 0) {
        return market.GetStatistic(statistic);
    }
    // The level can only be 1 here, since every other was answered above.
    return statistic.starts_with(QuestConstants::BUILD_CABIN_PREFIX) ? ride->GetClientsCapacity() : ride->Level();
}

/// Counts what is missing as done, for good.
void Complete(CurrentQuestModel& current) {
    // Start and objective move down together, so the distance between them stays. With a start of
    // 10, an objective of 15 and 12 counted, 3 are missing: the two become 7 and 12, and the goal
    // is met. A goal already met moves by 0.
    const double missing = std::max(current.objective - current.OffsetedStatisticValue(), 0.0);
    current.startCounter -= missing;
    current.objective -= missing;
}

} // namespace

DESCRIBE(MarketQuestSystem) {
    INJECT(_container, _marketSystem, _vipSystem, _questsHelper, _formatter, _rewardsService, _eventsEmitter,
           _localGachaPrizes, _callFactory, _saveSystem);
}

void MarketQuestSystem::OnInject() {
    _extraRewards = _container->Create<QuestsExtraRewardsSubcontroller>();
    _analytics = _container->Create<MarketQuestsAnalytics>();
}

void MarketQuestSystem::Initialize() {
    _extraRewards->Initialize();
    // Has to come before the slots are filled: a quest put into a slot copies its statistic and
    // objective from its template, and one with an open placeholder is not measured.
    FormatQuests();
    RefreshAllQuestGroups();
}

void MarketQuestSystem::Tick(float deltaTime) {
    _extraRewards->Tick(deltaTime);
}

void MarketQuestSystem::SendInitialQuestUniqueObjectiveEvents() {
    _analytics->OnFirstQuestsShown(GetIslandQuestGroup());
}

void MarketQuestSystem::SetListener(const Action<>& listener) {
    // Taken out first, so that a listener set twice is still called once.
    onQuestCompleted.Remove(listener);
    onQuestCompleted.Add(listener);
}

Ref<MarketModel> MarketQuestSystem::MarketModel() const {
    return _marketSystem->Model();
}

void MarketQuestSystem::FormatQuests() {
    // Clears what an earlier run made, so that no template keeps the ride or evolution of a park
    // that has since changed.
    _questsHelper->RemoveAllOverrides();
    for (const Ref<MarketQuestStaticModel>& quest : _questsHelper->GetAllQuestStaticModels()) {
        if (_formatter->NeedsToFormatQuest(*quest)) {
            _questsHelper->AddOverrideQuestStaticModel(quest->id, _formatter->FormatQuest(*quest));
        }
        // Those that the player has been dealt keep their rides.
        for (const Ref<MarketQuestDynamicModel>& record : _questsHelper->GetQuests()) {
            // The ride is read back from the statistic that the slot already counts, so a record
            // without a slot gets no override of its own. The slots are searched here as they
            // stood before Initialize refreshes them.
            const auto current = record->template_id == quest->id ? FindQuestProgress(record->id) : nullptr;
            if (const auto dealt = current ? _formatter->FormatDealtQuest(*quest, current->statistic) : nullptr) {
                _questsHelper->AddOverrideQuestStaticModel(record->id, dealt);
            }
        }
    }
}

// ---- The slots ----

void MarketQuestSystem::InitActiveQuests() {
    for (const Ref<QuestGroupDynamicModel>& group : _questsHelper->GetQuestGroups()) {
        const Ref<QuestGroupStaticModel> groupTemplate = _questsHelper->GetTemplateOfGroup(group->id);
        Slots& slots = MarketModel()->activeQuestsByGroup.GetOrAdd(group->id);
        // Slots are added but never cut: a group that has 4 keeps them when its template asks for
        // 3.
        if (groupTemplate && slots.Count() < groupTemplate->active_quests) {
            slots.Clear();
            slots.Resize(groupTemplate->active_quests);
        }
    }
}

void MarketQuestSystem::RefreshAllQuestGroups() {
    // The answer to Refresh leads here too, and without a park's model there are no slots to fill.
    if (!MarketModel()) {
        return;
    }
    // Each group needs its slots before the loop. Without them FindSlots answers null, and none of
    // the group's quests could be placed.
    InitActiveQuests();
    for (const Ref<QuestGroupDynamicModel>& group : _questsHelper->GetQuestGroups()) {
        RefreshQuests(group->id);
    }
}

void MarketQuestSystem::RefreshQuests(const std::string& groupId) {
    // Emptying first lets a new quest take a freed slot in the same pass.
    RemoveOldQuests(groupId);
    RefreshActiveQuests(groupId);
}

void MarketQuestSystem::RemoveOldQuests(const std::string& groupId) {
    for (const std::string& questId : GetActiveQuestIds(groupId)) {
        // The id comes from a slot, so what fails here is a quest whose record is gone, that has
        // been claimed, or whose time ran out before it was done.
        if (!IsActive(questId)) {
            EmptySlotOf(questId, groupId);
        }
    }
}

void MarketQuestSystem::RefreshActiveQuests(const std::string& groupId) {
    const Ref<QuestGroupDynamicModel> group = _questsHelper->GetQuestGroupDynamicModel(groupId);
    if (!group) {
        return;
    }
    List<Ref<MarketQuestDynamicModel>> open = _questsHelper->GetQuests().Where(
        [&](const auto& quest) { return group->quests.Contains(quest->id) && !ShouldRemoveQuest(quest->id); });
    // With 5 open quests and 3 slots, the first 3 in the order of the records are taken. The
    // minimum keeps Resize from lengthening a shorter list with empty references, which the loop
    // would read through.
    open.Resize(std::min(open.Count(), GetActiveQuests(groupId).Count()));
    for (const Ref<MarketQuestDynamicModel>& quest : open) {
        if (IsActive(quest->id)) {
            RefreshQuestProgress(quest->id, groupId);
        } else {
            // A quest that has just been placed is not measured here; its progress and text come
            // with the next refresh.
            RegisterAsActiveQuest(quest->id, groupId);
        }
    }
}

bool MarketQuestSystem::RegisterAsActiveQuest(const std::string& questId, const std::string& groupId) {
    const Ref<MarketQuestStaticModel> quest = _questsHelper->GetTemplateOfQuest(questId);
    const int freeSlot = GetActiveQuests(groupId).FindIndex([](const auto& slot) { return !slot; });
    // A free slot found in the copy also proves that FindSlots answers an array below, since a
    // group without slots has no free one.
    if (!quest || freeSlot < 0) {
        return false;
    }
    const Ref<CurrentQuestModel> current = New<CurrentQuestModel>();
    current->currentQuestId = questId;
    AssignStartValuesToCurrentQuestModel(*current, *quest);
    (*FindSlots(groupId))[freeSlot] = current;
    _analytics->OnQuestShown(quest->id, groupId);
    return true;
}

void MarketQuestSystem::AssignStartValuesToCurrentQuestModel(CurrentQuestModel& current,
                                                             const MarketQuestStaticModel& quest) const {
    current.context = quest.GetContext(0);
    current.statistic = quest.GetParameter(0);
    current.statisticValue = _marketSystem->GetStatistic(current.statistic);
    current.progressOffsetAfterPrestige = 0;
    // A QUEST goal counts from now on, any other from zero. At a statistic of 40 and a target of
    // 5, the first runs from 40 to 45, while the second runs from 0 to 5 and is met at once.
    current.startCounter = current.context == EQuestContext::QUEST ? current.statisticValue : 0;
    current.objective = current.startCounter + quest.GetTargetValueDouble(0);
}

void MarketQuestSystem::EmptySlotOf(const std::string& questId, const std::string& groupId) {
    if (Slots* slots = FindSlots(groupId)) {
        for (Ref<CurrentQuestModel>& slot : *slots) {
            if (slot && slot->currentQuestId == questId) {
                // Only the content goes. The array keeps its length, which RefreshActiveQuests
                // takes as the number of quests to show.
                slot = nullptr;
            }
        }
    }
}

MarketQuestSystem::Slots* MarketQuestSystem::FindSlots(const std::string& groupId) const {
    // Points into the park's model, so a change made through it is a change to the park. Null
    // without a park, or for a group that InitActiveQuests has not prepared.
    return MarketModel() ? MarketModel()->activeQuestsByGroup.Find(groupId) : nullptr;
}

MarketQuestSystem::Slots MarketQuestSystem::GetActiveQuests(const std::string& groupId) const {
    const Slots* slots = FindSlots(groupId);
    // Only the array is copied. Its references lead to the same quests, so a prize written through
    // the copy reaches the park.
    return slots ? *slots : Slots();
}

List<std::string> MarketQuestSystem::GetActiveQuestIds(const std::string& groupId) const {
    List<std::string> ids;
    for (const Ref<CurrentQuestModel>& slot : GetActiveQuests(groupId)) {
        if (slot) {
            ids.Add(slot->currentQuestId);
        }
    }
    return ids;
}

// ---- Progress. A listener may claim a quest, so every loop walks a copy. ----

void MarketQuestSystem::RefreshActiveQuestsProgress() {
    for (const Ref<QuestGroupDynamicModel>& group : _questsHelper->GetQuestGroups()) {
        for (const std::string& questId : GetActiveQuestIds(group->id)) {
            RefreshQuestProgress(questId, group->id);
        }
    }
}

void MarketQuestSystem::RefreshQuestProgress(const std::string& questId, const std::string& groupId) {
    // Holding the reference keeps the quest alive if a listener claims it during Measure and its
    // slot is emptied.
    const Ref<CurrentQuestModel> current = FindQuestProgress(questId);
    const Ref<MarketQuestStaticModel> quest = _questsHelper->GetTemplateOfQuest(questId);
    if (!current || !quest) {
        EmptySlotOf(questId, groupId);
        return;
    }
    // While the park loads, a quest does not yet know which ride it is about.
    if (IsOfAnotherIsland(groupId) || _formatter->NeedsToFormatQuest(*quest)) {
        return;
    }
    // An unfinished quest starts over when its template counts another statistic than before, for
    // instance one that ends in a new evolution's id. A finished one keeps what it has earned.
    if (current->progress < 1 && current->statistic != quest->GetParameter(0)) {
        AssignStartValuesToCurrentQuestModel(*current, *quest);
    }

    // This and the total are taken before Measure, which changes the progress and may move the
    // objective.
    const double oldProgress = current->progress;
    const double total = current->VisualObjective();
    const double shown = Measure(*current);
    current->visualProgress = GenerateVisualProgressText(shown, total);
    if (current->progress != oldProgress) {
        // Reports the gain as a count: going from 0.25 to 0.75 of a total of 8 reports 4.
        _eventsEmitter->OnQuestProgressed(*current, std::min(total, (current->progress - oldProgress) * total));
    }
    // Runs even if the progress stood still, because a quest at zero needs its text in the record
    // too.
    LinkProgressFromLocalQuest(*current);
}

bool MarketQuestSystem::IsOfAnotherIsland(const std::string& groupId) const {
    // A group without the prefix belongs to no island and never waits. On the island "north",
    // INCREMENTAL_SOUTH waits and INCREMENTAL_NORTH does not.
    return groupId.starts_with(ChainPrefix) && groupId != ChainOf(MarketModel()->currentIslandId);
}

double MarketQuestSystem::Measure(CurrentQuestModel& current) {
    // A claimed quest shows as full without reading its statistic or telling the listeners, so it
    // cannot complete a second time.
    if (_questsHelper->GetQuestDynamicModel(current.currentQuestId)->is_claimed.Value()) {
        current.progress = 1;
        return current.VisualObjective();
    }
    ReadStatistic(current);
    // Has to follow the reading, as Complete works out what is missing from the value just read. A
    // goal out of reach is thereby met and can be claimed.
    if (!CanBeDone(current)) {
        Complete(current);
    }
    if (current.OffsetedStatisticValue() >= current.objective) {
        // Lets the prize be set and the listeners be told on the first crossing only, not on each
        // later refresh.
        if (current.progress < 1) {
            CompleteQuest(current);
        }
        return current.VisualObjective();
    }
    const double done = std::max(current.OffsetedStatisticValue() - current.startCounter, 0.0);
    // With a start of 40, an objective of 45 and 42 counted, 2 are done and the progress is 0.4.
    // Anything done lies above the start and below the objective, so the divisor is positive; with
    // nothing done there is no division.
    current.progress = done > 0 ? done / (current.objective - current.startCounter) : 0;
    return done;
}

/// An island's own quest is about the rides around the player, and any other about those of all islands.
bool MarketQuestSystem::CanBeDone(const CurrentQuestModel& current) const {
    const Ref<QuestGroupDynamicModel> chain =
        _questsHelper->GetQuestGroupDynamicModel(ChainOf(MarketModel()->currentIslandId));
    // Without a chain for this island, the quest is judged by the rides of all islands, like those
    // of the general groups.
    const bool isOfIsland = chain && chain->quests.Contains(current.currentQuestId);
    return isOfIsland ? IsWithinReach(current.statistic, *_marketSystem->CurrentIslandModel())
                      : IsWithinReach(current.statistic, *MarketModel());
}

void MarketQuestSystem::ReadStatistic(CurrentQuestModel& current) const {
    if (current.progress >= 1) {
        Complete(current); // An expansion takes back what was counted, but not the prize.
        return;
    }
    if (current.context == EQuestContext::GLOBAL) {
        current.statisticValue = ValueInPark(*_marketSystem, current.statistic);
        return;
    }
    const double value = _marketSystem->GetStatistic(current.statistic);
    // Has to compare before the old value is overwritten. A quest that last read 30 and now reads
    // 4 moves the 30 into its offset and goes on from 4; reading 4 again adds nothing.
    if (value < current.statisticValue) {
        current.progressOffsetAfterPrestige += current.statisticValue; // Any drop is taken for a fresh start.
    }
    current.statisticValue = value;
}

void MarketQuestSystem::CompleteQuest(CurrentQuestModel& current) {
    // Progress is set before the listeners run, so one that refreshes this quest does not complete
    // it again, and the prize is there for one that claims it.
    current.progress = 1;
    current.moneyPrize = GetQuestRewardAmount(current.currentQuestId);
    onQuestCompleted.Invoke();
}

void MarketQuestSystem::LinkProgressFromLocalQuest(const CurrentQuestModel& current) const {
    MarketQuestDynamicModel& record = *_questsHelper->GetQuestDynamicModel(current.currentQuestId);
    // Goal 0 is the one that is measured, so only the first entry is written. A record with empty
    // arrays is logged and left alone, as there is no entry to write to.
    if (record.progress.IsEmpty()) {
        Debug::LogError("quest.progress length is less than 0 on MarketQuestSystem.LinkProgressFromLocalQuest");
    } else {
        record.progress[0] = static_cast<float>(current.progress);
    }
    if (record.visual_progress.IsEmpty()) {
        Debug::LogError("quest.visual_progress length is less than 0 on MarketQuestSystem.LinkProgressFromLocalQuest");
    } else {
        record.visual_progress[0] = current.visualProgress;
    }
}

void MarketQuestSystem::RefreshCurrentQuestsRewards(bool mayFall) {
    const std::string groupId = GetIslandQuestGroup();
    for (const Ref<CurrentQuestModel>& slot : GetActiveQuests(groupId)) {
        // Unfinished quests get their price on completion. On the event's island the chain is that
        // of the latest other island, so nothing is priced until the player is back.
        if (slot && slot->progress >= 1 && !IsOfAnotherIsland(groupId)) {
            const double prize = GetQuestRewardAmount(slot->currentQuestId);
            // A prize of 500 that would now be 300 becomes 300 if it may fall, and stays 500 if
            // not. A higher one is taken in both cases.
            slot->moneyPrize = mayFall ? prize : std::max(slot->moneyPrize, prize);
        }
    }
}

void MarketQuestSystem::PriceQuestsThatPayMoneyNow() {
    const std::string groupId = GetIslandQuestGroup();
    for (const Ref<CurrentQuestModel>& slot : GetActiveQuests(groupId)) {
        const Ref<MarketQuestStaticModel> quest =
            slot ? _questsHelper->GetTemplateOfQuest(slot->currentQuestId) : nullptr;
        // Money is paid by the second of income, and no park earns less than a coin in one.
        if (quest && slot->progress >= 1 && slot->moneyPrize < quest->GetResourceRewardAmount(0) &&
            !IsOfAnotherIsland(groupId)) {
            // A quest that pays for 600 seconds is worth at least 600 coins, so a stored prize of
            // 5 must date from another reward and is replaced, while one of 600 or more stays.
            slot->moneyPrize = GetQuestRewardAmount(slot->currentQuestId);
        }
    }
}

std::string MarketQuestSystem::GenerateVisualProgressText(double current, double total) {
    return ToProgressNumber(current) + "/" + ToProgressNumber(total);
}

// ---- Questions ----

std::string MarketQuestSystem::GetIslandQuestGroup() const {
    const std::string islandId = _marketSystem->IsCurrentIslandEventIsland()
                                     ? _marketSystem->GetLastNonEventIslandUnlockedId()
                                     : MarketModel()->currentIslandId;
    const std::string groupId = ChainOf(islandId);
    // A chain without a record among the player's groups gives way to the general group, so
    // callers get an id in either case.
    if (!_questsHelper->GetQuestGroupDynamicModel(groupId)) {
        Debug::LogWarning("Couldn't find quest group with id " + groupId + ", returning default");
        return QuestConstants::GAME_QUEST_GROUP;
    }
    return groupId;
}

Ref<CurrentQuestModel> MarketQuestSystem::FindQuestProgress(const std::string& questId) const {
    const auto holdsIt = [&](const Ref<CurrentQuestModel>& slot) { return slot && slot->currentQuestId == questId; };
    for (const Ref<QuestGroupDynamicModel>& group : _questsHelper->GetQuestGroups()) {
        // Only groups that the player's records still list are searched; slots left over from any
        // other group are not found.
        if (const Slots* slots = FindSlots(group->id); slots && slots->Any(holdsIt)) {
            return slots->FindOrDefault(holdsIt);
        }
    }
    return nullptr;
}

bool MarketQuestSystem::IsActive(const std::string& questId) const {
    // ShouldRemoveQuest answers false for a quest without a record, so the record has to be asked
    // for separately.
    return _questsHelper->GetQuestDynamicModel(questId) && FindQuestProgress(questId) && !ShouldRemoveQuest(questId);
}

bool MarketQuestSystem::IsQuestCompleted(const std::string& questId) const {
    const Ref<CurrentQuestModel> current = FindQuestProgress(questId);
    if (!current) {
        return false;
    }
    // Asking also updates the value that the quest has counted, but not its progress, text or
    // prize. Those wait for RefreshQuestProgress.
    ReadStatistic(*current);
    return current->OffsetedStatisticValue() >= current->objective;
}

bool MarketQuestSystem::ShouldRemoveQuest(const std::string& questId) const {
    const Ref<MarketQuestDynamicModel> quest = _questsHelper->GetQuestDynamicModel(questId);
    // Answers two cases at once: false for a quest without a record, true for a claimed one.
    if (!quest || quest->is_claimed.Value()) {
        return quest != nullptr;
    }
    // A quest that was completed in time stays after its timer has run out, so that its prize can
    // still be claimed. One without a timer does not expire.
    return !quest->timerId.empty() && _questsHelper->HasExpired(questId) && !IsQuestCompleted(questId);
}

int MarketQuestSystem::QuestToClaimAmount(const std::string& groupId) const {
    return GetActiveQuestIds(groupId).CountIf([this](const std::string& id) {
        const Ref<MarketQuestDynamicModel> quest = _questsHelper->GetQuestDynamicModel(id);
        return quest && !quest->is_claimed.Value() && IsQuestCompleted(id);
    });
}

std::string MarketQuestSystem::GetFirstQuestToClaim(const std::string& groupId) const {
    return GetActiveQuestIds(groupId).FindOrDefault([this](const std::string& id) { return IsQuestCompleted(id); });
}

std::string MarketQuestSystem::GetFirstQuestNotCompletedAndNavegable(const std::string& groupId) const {
    return GetActiveQuestIds(groupId).FindOrDefault([this](const std::string& id) {
        const Ref<MarketQuestStaticModel> quest = _questsHelper->GetTemplateOfQuest(id);
        return quest && quest->showGoButton && !IsQuestCompleted(id);
    });
}

int MarketQuestSystem::GetTotalQuestsAmount(const std::string& groupId) const {
    const Ref<QuestGroupStaticModel> group = _questsHelper->GetTemplateOfGroup(groupId);
    return group ? group->quests.Count() : 0;
}

int MarketQuestSystem::GetCompletedQuestsAmount(const std::string& groupId) const {
    constexpr int OpenUntilNearTheEnd = 3;
    const Ref<QuestGroupDynamicModel> group = _questsHelper->GetQuestGroupDynamicModel(groupId);
    const Ref<QuestGroupStaticModel> chain = _questsHelper->GetTemplateOfGroup(groupId);
    if (!group || !chain) {
        return 0;
    }
    const int total = chain->quests.Count();
    const int open = group->quests.Count();
    // With fewer than 3 open, the chain counts as dealt to its end: of 10 quests with 2 open, 8
    // are done.
    if (open < OpenUntilNearTheEnd) {
        return total - open;
    }
    // The chain is dealt in order, so all before the furthest open quest have been dealt.
    int furthest = -1;
    for (const std::string& questId : group->quests) {
        if (const Ref<MarketQuestDynamicModel> quest = _questsHelper->GetQuestDynamicModel(questId)) {
            const int position = chain->quests.IndexOf(quest->template_id);
            furthest = std::max(furthest, position < 0 ? total : position);
        }
    }
    // With open quests at positions 3, 4 and 6, the furthest is 6, so 7 have been dealt; less the
    // 3 open ones, 4 are done.
    const int completed = furthest + 1 - open;
    return completed < 0 ? total : completed;
}

double MarketQuestSystem::GetQuestRewardAmount(const std::string& questId) const {
    const Ref<MarketQuestStaticModel> quest = _questsHelper->GetTemplateOfQuest(questId);
    if (!quest) {
        return 0;
    }
    // A VIP money reward depends on what the park earns at this moment, so the answer can change
    // between calls, and CompleteQuest stores it. Any other reward is its plain amount.
    const int amount = quest->GetResourceRewardAmount(0);
    return quest->GetResourceRewardId(0) == QuestConstants::VIP_MONEY_REWARD ? _vipSystem->CalculateMoneyReward(amount)
                                                                             : amount;
}

// ---- The server ----

void MarketQuestSystem::Claim(const std::string& questId, const std::string& groupId, const CallAction& onSuccess,
                              const CallAction& onError) {
    // A quest that was already complete when it was dealt has no prize until it has been measured.
    RefreshQuestProgress(questId, groupId);
    // Looked up after the refresh, which may have emptied the slot. An empty model then stands in
    // when the answer comes.
    const Ref<CurrentQuestModel> current = FindQuestProgress(questId);
    const Ref<MarketQuestStaticModel> quest = _questsHelper->GetTemplateOfQuest(questId);

    // The captured references keep the quest and its template alive until the answer, even though
    // OnClaimed empties the slot before it pays the prize from them.
    const auto onClaimed = [this, quest, current, groupId, onSuccess](CallBase& call) {
        OnClaimed(call, *quest, current ? *current : *New<CurrentQuestModel>(), groupId);
        // The caller's action comes last, when the slot has been refilled, the prize paid and the
        // park saved.
        onSuccess(call);
    };
    const Ref<CallQuestsClaim> call = _callFactory->Create<CallQuestsClaim>();
    call->SetQuestGroup(groupId);
    call->SetQuestId(questId);
    call->QuestTemplateId = quest ? quest->id : "";
    call->Call({this, onClaimed}, AfterFailureTo("claim", questId, groupId, onError));
}

void MarketQuestSystem::OnClaimed(CallBase& call, const MarketQuestStaticModel& quest, const CurrentQuestModel& current,
                                  const std::string& groupId) {
    const CallQuestsClaim& claim = call.As<CallQuestsClaim>();
    _analytics->OnQuestClaimed(quest, groupId);
    if (!claim.questGachaReward.gacha.IsEmpty()) {
        _localGachaPrizes->AddLocalPrizes(claim.questGachaReward.gacha, {"QUEST", claim.QuestId()});
    }
    _extraRewards->AddProgress();
    // The slot is freed before the refresh, so that the group's next quest can move in at once.
    EmptySlotOf(claim.QuestId(), groupId);
    RefreshQuests(groupId);
    // Paid before the save that follows, so that the saved park holds both the freed slot and the
    // prize.
    _rewardsService->ObtainRewards(quest, current);

    // The server will not pay this quest again.
    _saveSystem->Save();
}

void MarketQuestSystem::Purge(const std::string& questId, const std::string& groupId, const CallAction& onSuccess,
                              const CallAction& onError, const std::string& replaceWith) {
    const auto onPurged = [this, questId, groupId, onSuccess](CallBase& call) {
        // A purged quest leaves its slot without a prize, even if it was complete.
        EmptySlotOf(questId, groupId);
        RefreshQuests(groupId);
        onSuccess(call);
    };
    const Ref<CallQuestsPurge> call = _callFactory->Create<CallQuestsPurge>();
    call->SetQuestGroup(groupId);
    call->SetQuestId(questId);
    if (!replaceWith.empty()) {
        call->SetReplaceWith(replaceWith);
    }
    call->Call({this, onPurged}, AfterFailureTo("purge", questId, groupId, onError));
}

MarketQuestSystem::CallAction MarketQuestSystem::AfterFailureTo(const char* verb, const std::string& questId,
                                                                const std::string& groupId, const CallAction& onError) {
    // The verb is kept as a bare pointer until the answer comes, so callers must pass a literal,
    // not the text of a temporary string.
    const auto onFailed = [this, verb, questId, groupId, onError](CallBase& call) {
        Debug::LogError(fmt::format("#Quests# Quest {} failed to {}.", questId, verb));
        RefreshQuests(groupId);
        onError(call);
    };
    return {this, onFailed};
}

void MarketQuestSystem::Refresh(const CallAction& onOk, const CallAction& onFail) {
    // Either outcome ends in a refresh of all groups. The caller's action runs before it and so
    // still sees the slots as they were.
    const auto thenRefresh = [this](const CallAction& action) -> CallAction {
        return {this, [this, action](CallBase& call) {
                    action(call);
                    RefreshAllQuestGroups();
                }};
    };
    _callFactory->Create<CallQuestsRefresh>()->Call(thenRefresh(onOk), thenRefresh(onFail));
}

} // namespace game
