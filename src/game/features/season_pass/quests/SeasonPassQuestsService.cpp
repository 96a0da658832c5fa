/*
 * Keeps the slots filled by asking the server to swap one quest for another whose template suits
 * the slot. Tick first drops quests that are no longer open, then refills empty slots, and only
 * when none is empty replaces one that has run out. Both ways lead through ChooseCandidate and
 * Swap, and end in FinishSwap once the server answers. Swaps under way hold Tick back, and so does
 * TryAgainLater after a failure. LoadPersistentData must come before Initialize, which uses its
 * record once.
 */
#include "game/features/season_pass/quests/SeasonPassQuestsService.h"

#include "engine/core/Time.h"
#include "game/base/data/quests/QuestGroupDynamicModel.h"
#include "game/base/data/quests/QuestGroupStaticModel.h"
#include "game/base/server/ServerTimeController.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/quests/MarketQuestDynamicModel.h"
#include "game/features/quests/MarketQuestStaticModel.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/quests/MarketQuestsHelper.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/quests/ServerTimerDynamicModel.h"
#include "game/features/quests/WithinReach.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/ISeasonPassEventsEmitter.h"
#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

constexpr const char* Group = QuestConstants::TEMPORARY_QUEST_GROUP;

} // namespace

DESCRIBE(SeasonPassQuestsSlotPersistentData) {
    FIELDS(index, questId, isPremium);
}

DESCRIBE(SeasonPassQuestsPersistentData) {
    FIELDS(eventId, slots);
}

DESCRIBE(SeasonPassQuestsService) {
    INJECT(_marketSystem, _questSystem, _questsHelper, _seasonPassSystem, _eventsEmitter, _serverTime, _saveSystem);
}

// ---- A slot ----

bool SeasonPassQuestSlot::IsEmpty() const {
    return !DynamicModel;
}

// A quest whose template isn't known still occupies its slot, but it isn't valid and so can't be
// claimed.
bool SeasonPassQuestSlot::IsValid() const {
    return DynamicModel && StaticModel;
}

std::string SeasonPassQuestSlot::QuestId() const {
    return DynamicModel ? DynamicModel->id : std::string();
}

std::string SeasonPassQuestSlot::Goal() const {
    return StaticModel ? StaticModel->GetParameter(0) : std::string();
}

void SeasonPassQuestSlot::SetQuest(const Ref<MarketQuestDynamicModel>& dynamicModel,
                                   const Ref<MarketQuestStaticModel>& staticModel) {
    DynamicModel = dynamicModel;
    StaticModel = staticModel;
}

void SeasonPassQuestSlot::Clear() {
    SetQuest(nullptr, nullptr);
}

// ---- The slots ----

void SeasonPassQuestsService::Initialize() {
    const Ref<SeasonPassQuestsPersistentData> record = std::exchange(_lastPersistentData, nullptr);
    if (!record || !CurrentPass()) {
        return;
    }
    CreateSlots();
    const List<std::string> open = OpenQuestIds();
    for (const SeasonPassQuestsSlotPersistentData& saved : record->slots) {
        // A saved quest that is no longer open is skipped, and its slot stays empty until Tick or
        // a refresh fills it.
        if (_slots.HasIndex(saved.index) && open.Contains(saved.questId)) {
            PutInSlot(*_slots[saved.index], saved.questId);
        }
    }
}

void SeasonPassQuestsService::Tick(float deltaTime) {
    if (IsRefreshing() || _serverTime->GetServerTimestamp() < _nextTryTimestamp || !CurrentPass()) {
        return;
    }
    CreateSlots();
    const List<std::string> open = OpenQuestIds();
    for (const Ref<SeasonPassQuestSlot>& slot : _slots) {
        if (!open.Contains(slot->QuestId())) {
            slot->Clear();
        }
    }
    if (_slots.Any([](const auto& slot) { return slot->IsEmpty(); })) {
        RefreshSeasonPassQuests({});
    } else if (const auto slot = _slots.FindOrDefault([this](const auto& slot) { return HasRunOut(*slot); })) {
        // One replacement at a time: the swap it starts makes IsRefreshing true, and the next Tick
        // waits for the answer.
        ReplaceQuest(slot->QuestId(), {});
    }
}

int SeasonPassQuestsService::QuestToClaimAmount() const {
    return _slots.CountIf([this](const auto& slot) { return CanClaim(*slot); });
}

bool SeasonPassQuestsService::CanClaim(const SeasonPassQuestSlot& slot) const {
    const Ref<SeasonPassEventModel> pass = CurrentPass();
    // A finished quest on a track the pass doesn't own isn't claimable, so HasRunOut lets it be
    // replaced when its time is up.
    return pass && slot.IsValid() && pass->OwnsQuests(slot.IsPremium, slot.IsElite) && IsFinished(slot.QuestId());
}

bool SeasonPassQuestsService::IsFinished(const std::string& questId) const {
    // The quest's model is used unchecked, so the id must belong to a quest that the helper knows.
    return _questSystem->IsQuestCompleted(questId) && !_questsHelper->GetQuestDynamicModel(questId)->is_claimed.Value();
}

void SeasonPassQuestsService::RefreshSeasonPassQuests(const Action<>& onCompleted) {
    if (IsRefreshing() || !CurrentPass()) {
        onCompleted();
        return;
    }
    CreateSlots();
    // Must come before the spare quests are listed: a finished quest that gets a slot is no longer
    // spare, and so isn't swapped away before it is claimed.
    TakeUpFinishedQuests();
    List<std::string> spare = UnslottedQuestIds();
    List<std::string> excludedGoals = SlottedGoals();
    for (const Ref<SeasonPassQuestSlot>& slot : _slots.Where([](const auto& slot) { return slot->IsEmpty(); })) {
        const Ref<MarketQuestStaticModel> candidate = ChooseCandidate(slot->Variant, excludedGoals);
        // With three empty slots and two spare quests, two swaps start and the third slot waits
        // for a later try.
        if (!candidate || spare.IsEmpty()) {
            TryAgainLater();
            continue;
        }
        // Added at once, since the slot shows its new goal only after the server's answer.
        // Otherwise two slots filled together could get the same goal while others are free.
        excludedGoals.Add(candidate->GetParameter(0));
        Swap(spare.TakeAt(0), *candidate, slot, {});
    }
    // If no swap was started, or all have been answered already, nothing would call back later.
    if (IsRefreshing()) {
        _onRefreshCompleted = onCompleted;
    } else {
        onCompleted();
    }
}

/// A season may have ended before its player came to claim them.
void SeasonPassQuestsService::TakeUpFinishedQuests() {
    for (const std::string& questId : UnslottedQuestIds().Where([this](const auto& id) { return IsFinished(id); })) {
        const Ref<MarketQuestStaticModel> quest = _questsHelper->GetTemplateOfQuest(questId);
        // The first empty slot of the quest's variant takes it. Without one the quest stays among
        // the spare ones.
        const auto slot = _slots.FindOrDefault(
            [&](const auto& each) { return each->IsEmpty() && quest && each->Variant == quest->variant; });
        if (slot) {
            PutInSlot(*slot, questId);
        }
    }
}

void SeasonPassQuestsService::ClearSlotWithQuest(const std::string& questId) {
    if (const Ref<SeasonPassQuestSlot> slot = FindSlot(questId)) {
        slot->Clear();
    }
}

void SeasonPassQuestsService::ReplaceQuest(const std::string& questId, const Action<bool>& onComplete) {
    const Ref<SeasonPassQuestSlot> slot = FindSlot(questId);
    // Its own goal is among the excluded ones, so that the player gets something else to do.
    const Ref<MarketQuestStaticModel> candidate = slot ? ChooseCandidate(slot->Variant, SlottedGoals()) : nullptr;
    if (!candidate) {
        TryAgainLater();
        onComplete(false);
        return;
    }
    const auto onSwapped = [this, index = slot->Index, onComplete](bool isReplaced) {
        onComplete(isReplaced);
        if (isReplaced) {
            _eventsEmitter->OnQuestReplaced(index);
        }
    };
    Swap(questId, *candidate, slot, {this, onSwapped});
}

Ref<SeasonPassQuestsPersistentData> SeasonPassQuestsService::GeneratePersistentData() {
    const Ref<SeasonPassQuestsPersistentData> record = New<SeasonPassQuestsPersistentData>();
    record->eventId = CurrentPass() ? CurrentPass()->DynamicModel()->id : std::string();
    if (!record->eventId.empty()) {
        record->slots = _slots.Select([](const auto& slot) {
            return SeasonPassQuestsSlotPersistentData{slot->Index, slot->QuestId(), slot->IsPremium};
        });
    }
    return record;
}

void SeasonPassQuestsService::LoadPersistentData(const Ref<SeasonPassQuestsPersistentData>& record) {
    // The pass must be known by now; without one the record is dropped.
    const bool isOfThisSeason = record && CurrentPass() && record->eventId == CurrentPass()->DynamicModel()->id;
    _lastPersistentData = isOfThisSeason ? record : nullptr;
}

Ref<SeasonPassEventModel> SeasonPassQuestsService::CurrentPass() const {
    const Ref<ISeasonPassEventController> pass = _seasonPassSystem->GetCurrentSeasonPass();
    return pass ? pass->Model() : nullptr;
}

// Later calls keep the existing slots and what is in them. The pass is used unchecked, so callers
// test CurrentPass first.
void SeasonPassQuestsService::CreateSlots() {
    if (!_slots.IsEmpty()) {
        return;
    }
    const auto add = [this](const Array<std::string>& variants, bool isPremium, bool isElite) {
        for (const std::string& variant : variants) {
            const Ref<SeasonPassQuestSlot> slot = New<SeasonPassQuestSlot>();
            // The index is the slot's place in the list, by which Initialize finds it again. With
            // 3 free, 2 premium and 1 elite variants, the free slots get 0 to 2, the premium ones
            // 3 and 4, and the elite one 5.
            slot->Index = _slots.Count();
            slot->Variant = variant;
            slot->IsPremium = isPremium;
            slot->IsElite = isElite;
            _slots.Add(slot);
        }
    };
    const GalvoraSeasonPassEventStaticModel& pass = *CurrentPass()->StaticModel();
    add(pass.freeQuestSlots, false, false);
    add(pass.premiumQuestSlots, true, false);
    add(pass.eliteQuestSlots, false, true);
}

Ref<SeasonPassQuestSlot> SeasonPassQuestsService::FindSlot(const std::string& questId) const {
    return _slots.FindOrDefault([&](const auto& slot) { return !slot->IsEmpty() && slot->QuestId() == questId; });
}

void SeasonPassQuestsService::PutInSlot(SeasonPassQuestSlot& slot, const std::string& questId) const {
    slot.SetQuest(_questsHelper->GetQuestDynamicModel(questId), _questsHelper->GetTemplateOfQuest(questId));
}

/// In the order in which they were dealt.
List<std::string> SeasonPassQuestsService::OpenQuestIds() const {
    const Ref<QuestGroupDynamicModel> group = _questsHelper->GetQuestGroupDynamicModel(Group);
    if (!group) {
        return {};
    }
    // After a lost reply the group can name a quest that has not arrived.
    return List<std::string>(group->quests).Where([this](const std::string& id) {
        return _questsHelper->GetQuestDynamicModel(id) != nullptr;
    });
}

List<std::string> SeasonPassQuestsService::UnslottedQuestIds() const {
    return OpenQuestIds().Where([this](const std::string& questId) { return !FindSlot(questId); });
}

bool SeasonPassQuestsService::HasRunOut(const SeasonPassQuestSlot& slot) const {
    const Ref<ServerTimerDynamicModel> timer = _questsHelper->GetTimer(slot.QuestId());
    // Without a timer a quest doesn't run out. One that can be claimed stays past its end, so that
    // the player doesn't lose it.
    return timer && _serverTime->GetServerTimestamp() >= timer->endTimestamp && !CanClaim(slot);
}

// ---- Dealing ----

List<std::string> SeasonPassQuestsService::SlottedGoals() const {
    return _slots.Select([](const auto& slot) { return slot->Goal(); });
}

bool SeasonPassQuestsService::IsAvailable(const MarketQuestStaticModel& quest) const {
    for (const auto& [statistic, least] : quest.requirements()) {
        // A missing statistic counts as the lowest number, not as 0, so it fails even a
        // requirement of 0.
        if (_marketSystem->GetStatistic(statistic, std::numeric_limits<double>::lowest()) < least) {
            return false;
        }
    }
    return (quest.island.empty() || quest.island == _marketSystem->CurrentIslandModel()->id) &&
           IsWithinReach(quest.GetParameter(0), *_marketSystem->Model());
}

Ref<MarketQuestStaticModel> SeasonPassQuestsService::ChooseCandidate(const std::string& variant,
                                                                     const List<std::string>& excludedGoals) const {
    const auto candidates =
        _questsHelper->GetQuestGroupStaticModel(Group)
            ->quests.Select([this](const std::string& id) { return _questsHelper->GetQuestStaticModel(id); })
            .Where([&](const auto& quest) { return quest && quest->variant == variant && IsAvailable(*quest); });
    const auto fresh =
        candidates.Where([&](const auto& quest) { return !excludedGoals.Contains(quest->GetParameter(0)); });
    // If the goals of all candidates are excluded, one of them is repeated rather than the slot
    // left without a quest.
    const auto& choice = fresh.IsEmpty() ? candidates : fresh;
    return choice.IsEmpty() ? nullptr : choice[Random::Range(0, choice.Count())];
}

void SeasonPassQuestsService::Swap(const std::string& questId, const MarketQuestStaticModel& candidate,
                                   const Ref<SeasonPassQuestSlot>& slot, const Action<bool>& onComplete) {
    // The template's id is copied, since the candidate is only a reference and the answer may come
    // after the caller has let go of it.
    const auto onDealt = [this, slot, templateId = candidate.id, onComplete] {
        // Others of its template may be open too. The one that was just dealt is the last.
        const List<std::string> dealt = UnslottedQuestIds().Where(
            [&](const std::string& id) { return _questsHelper->GetQuestDynamicModel(id)->template_id == templateId; });
        // If a, b and c are open and in no slot, and a and c are of the template, c is taken. If
        // none is found, the slot keeps what it had.
        if (!dealt.IsEmpty()) {
            PutInSlot(*slot, dealt.Last());
        }
        // Comes after the slot is filled, because it may save, and before the callback, so that
        // the caller finds this swap already off the count.
        FinishSwap();
        onComplete(!dealt.IsEmpty());
    };
    const auto onRefused = [this, onComplete] {
        TryAgainLater();
        FinishSwap();
        onComplete(false);
    };
    // Counted before the request, so that an answer given at once finds its swap in the count.
    ++_swapsUnderWay;
    _questSystem->Purge(questId, Group, {this, onDealt}, {this, onRefused}, candidate.id);
}

void SeasonPassQuestsService::FinishSwap() {
    // Swaps that overlap share one save: with two, the first answer takes the count from 2 to 1
    // and returns, and the second takes it to 0 and goes on. A replacement made during a refresh
    // counts too, and can delay the refresh's callback.
    if (--_swapsUnderWay > 0) {
        return;
    }
    _questSystem->RefreshActiveQuestsProgress();
    _saveSystem->Save();
    // Taken out before it is called, so that it runs once and may itself start a refresh that sets
    // a new one.
    std::exchange(_onRefreshCompleted, {})();
}

void SeasonPassQuestsService::TryAgainLater() {
    const int now = _serverTime->GetServerTimestamp();
    // Several failures in a row ask for the quests once. A failure at 1000 sets 1030, one at 1010
    // changes nothing, and from 1030 on a failure counts again. Only Tick waits for this time;
    // direct calls to refresh or replace go through.
    if (now >= _nextTryTimestamp) {
        _nextTryTimestamp = now + RetrySeconds;
        // After a lost reply, the server's quests are no longer the ones known here.
        _questSystem->Refresh();
    }
}

} // namespace game
