/*
 * Deals the quests of an event in one go, tier by tier from its start until shortly before its
 * finish. Each quest is drawn from the templates of its tier and kind, gets the event's zones in
 * place of the placeholders, and is wrapped in a controller. The list under construction is also
 * the memory of the draw: it tells which templates are used up and gives the next quest its
 * number. HasToRegenerateQuest checks an existing list against the event's zones.
 */
#include "game/features/rotating_events/quests/RotatingEventQuestsGenerator.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/quests/RotatingEventQuestStaticModel.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsGroupStaticModel.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsStaticModelRepository.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/MarketModel.h"

namespace game {
namespace {

constexpr const char* ManagerNavigation = "MANAGER";

/// "{0}" stands for the event's first zone, "{1}" for its second...
std::string WithZones(std::string text, const List<std::string>& zones) {
    // The doubled braces are escapes, so index 1 gives the text "{1}". A placeholder beyond the
    // last zone stays in the text as it is.
    for (int index = 0; index < zones.Count(); ++index) {
        text = Replace(text, fmt::format("{{{}}}", index), zones[index]);
    }
    return text;
}

RotatingEventQuestData ToQuestData(const IRotatingEventQuestStaticModel& quest, const List<std::string>& zones) {
    return {.id = quest.Id(),
            .goalContext = quest.GoalContext(),
            .goalParameter = WithZones(quest.GoalParameter(), zones),
            .goalValue = quest.GoalValue(),
            .navigationType = quest.NavigationType(),
            .navigationId = WithZones(quest.NavigationId(), zones),
            .pointsReward = quest.Reward(),
            .icon = quest.Icon()};
}

} // namespace

DESCRIBE(RotatingEventQuestsGenerator) {
    INJECT(_container, _repository, _marketSystem, _dynamicModel);
}

bool RotatingEventQuestsGenerator::HasToRegenerateQuest(const RotatingEventBaseController& eventController,
                                                        const Quests& quests) const {
    const List<std::string>& zones = eventController.model->staticModel->availableZones;
    // One quest with a missing zone is enough to answer yes for the whole list.
    return quests.IsEmpty() ||
           quests.Any([&](const auto& quest) { return QuestHasUnavailableTarget(*quest->Model(), zones); });
}

bool RotatingEventQuestsGenerator::QuestHasUnavailableTarget(const IRotatingEventQuestModel& quest,
                                                             const List<std::string>& availableZones) {
    const RotatingEventQuestData& data = quest.QuestData();
    // An empty id leads nowhere and a manager's id is no zone, so neither can be missing from the
    // event.
    return !data.navigationId.empty() && data.navigationType != ManagerNavigation &&
           !availableZones.Contains(data.navigationId);
}

IRotatingEventQuestsGenerator::Quests
RotatingEventQuestsGenerator::GenerateQuests(const RotatingEventBaseController& eventController) {
    const RotatingEventModel& event = *eventController.model;
    const auto group = _repository->GetGroupStaticModel(event.staticModel->questsGroupId);
    if (!group) {
        return {};
    }
    const int rate = GetNewQuestsRate(*group);
    // Tiers must open before this moment. With a start of 0, a finish of 1000, an offset of 200
    // and a rate of 300, the limit is 800 and tiers open at 0, 300 and 600; the one at 900 is left
    // out.
    const int64_t tiersEnd = event.data->finishTimestamp - GetGenerationEndtimeOffset(*group);

    Quests quests;
    Tier tier{.unlockTimestamp = event.data->startTimestamp};
    // The first tier is dealt whatever the times say. A rate of 0 or less ends the loop after it,
    // as the unlock time would otherwise never reach the limit.
    do {
        for (int quest = 0; quest < group->FreeQuestsAmount(); ++quest) {
            AddQuest(quests, event, tier, /*isPremium=*/false);
        }
        for (int quest = 0; quest < group->PremiumQuestsAmount(); ++quest) {
            AddQuest(quests, event, tier, /*isPremium=*/true);
        }
        tier = {tier.number + 1, tier.unlockTimestamp + rate};
    } while (rate > 0 && tier.unlockTimestamp < tiersEnd);
    return quests;
}

int RotatingEventQuestsGenerator::GetNewQuestsRate(const IRotatingEventQuestsGroupStaticModel& group) const {
    return TestValueOr(RotatingEventConstants::TEST_NEW_QUEST_RATE_ID, group.NewQuestsRate());
}

int RotatingEventQuestsGenerator::GetGenerationEndtimeOffset(const IRotatingEventQuestsGroupStaticModel& group) const {
    return TestValueOr(RotatingEventConstants::TEST_GENERATION_OFFSET_ID, group.GenerationEndtimeOffset());
}

// The variable wins only while testing is enabled and its value is not 0. With 3600 in the tables,
// a variable of 60 gives 60, but one of 0 gives 3600, so 0 cannot be tried out this way.
int RotatingEventQuestsGenerator::TestValueOr(const char* variable, int authored) const {
    const bool isTesting = _dynamicModel->GetVariableLong(RotatingEventConstants::TEST_ENABLED_ID) == 1;
    const int value = isTesting ? static_cast<int>(_dynamicModel->GetVariableLong(variable)) : 0;
    return value != 0 ? value : authored;
}

// Padded to two digits at least: event "E" gives "E_QUEST_00" for a count of 0 and "E_QUEST_100"
// for 100.
std::string RotatingEventQuestsGenerator::GenerateQuestId(const std::string& eventId, int count) {
    return fmt::format("{}_QUEST_{:02}", eventId, count);
}

void RotatingEventQuestsGenerator::AddQuest(Quests& quests, const RotatingEventModel& event, const Tier& tier,
                                            bool isPremium) {
    const auto drawn = GenerateRandomQuestData(quests, tier.number, isPremium, event.staticModel->availableZones);
    // With no template to draw, the tier simply gets one quest fewer, and no number is used up.
    if (!drawn) {
        return;
    }

    const Ref<RotatingEventQuestModel> model = New<RotatingEventQuestModel>();
    // The count before adding is the number, so it starts at 0 and runs on through all tiers,
    // which keeps the ids of one event distinct.
    model->id = GenerateQuestId(event.staticModel->id, quests.Count());
    model->questData = *drawn;
    model->isPremium = isPremium;
    model->startDay = static_cast<int>(tier.unlockTimestamp);
    model->endDay = static_cast<int>(event.data->finishTimestamp);
    // Must be in the list before the next draw, or the same template could be drawn again as if it
    // were unused.
    quests.Add(_container->Create<RotatingEventQuestController>(model));

    // Only an entry that exists is set back to 0; a statistic that has no entry yet is not
    // created.
    if (double* statistic = _marketSystem->Model()->statistics.Find(model->questData.goalParameter)) {
        *statistic = 0;
    }
}

std::optional<RotatingEventQuestData>
RotatingEventQuestsGenerator::GenerateRandomQuestData(const Quests& dealt, int tier, bool isPremium,
                                                      const List<std::string>& zones) const {
    const Ref<IRotatingEventQuestStaticModel> drawn = DrawTemplate(dealt, tier, isPremium);
    return drawn ? std::optional(ToQuestData(*drawn, zones)) : std::nullopt;
}

/// Nothing when the tables have no template of that tier and kind.
Ref<IRotatingEventQuestStaticModel> RotatingEventQuestsGenerator::DrawTemplate(const Quests& dealt, int tier,
                                                                               bool isPremium) const {
    const List<Ref<IRotatingEventQuestStaticModel>> templates = _repository->GetQuestStaticModels();
    // Tiers beyond the highest authored one reuse it: with templates up to tier 3, tier 5 draws
    // from tier 3. The top is taken over both kinds together, so if premium templates stop at tier
    // 2, tier 3 has no premium pool.
    int topTier = 0;
    for (const Ref<IRotatingEventQuestStaticModel>& quest : templates) {
        topTier = std::max(topTier, quest->Tier());
    }
    const auto pool = templates.Where(
        [&](const auto& quest) { return quest->Tier() == std::min(tier, topTier) && quest->IsPremium() == isPremium; });

    // Compares template ids with the quests of all tiers dealt so far, because later tiers may
    // share the same pool.
    auto candidates = pool.Where([&](const auto& quest) {
        return !dealt.Any([&](const auto& other) { return other->Model()->QuestData().id == quest->Id(); });
    });
    if (candidates.IsEmpty()) {
        Debug::Log("#ROTATING EVENT QUESTS# No se ha podido generar una nueva quest por falta de datos. "
                   "Generada quest duplicada");
        // Every template of the pool has been dealt, so a repeat is preferred to a gap.
        candidates = pool;
    }
    if (candidates.IsEmpty()) {
        return nullptr;
    }
    // The revamp leaves nothing to chance: a pool of A, B and C gives A, B, C in turn, and then A
    // for each further quest, as the whole pool is back each time.
    return TestABUtils::CarnivalRevamp() ? candidates.First() : candidates[Random::Range(0, candidates.Count())];
}

} // namespace game
