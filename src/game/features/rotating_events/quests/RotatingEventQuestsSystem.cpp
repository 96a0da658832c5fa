/*
 * Keeps the running event's quests from being dealt to being claimed. TryGenerateQuests deals a
 * new set when the stored event id no longer matches or the generator asks for it, and otherwise
 * keeps the set at hand. Quests then open in one of two ways, chosen by the CarnivalRevamp test:
 * by time from Tick, or into a fixed number of slots when the event starts, progress is refreshed
 * or a quest is claimed. Claiming passes the points on to the event's progress, and the listener
 * is told along the way. The quests and their event id are saved and loaded together.
 */
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/time/ITimeProvider.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/RotatingEventQuestGroupRewardService.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsEventsListener.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsGenerator.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsGoalChecker.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsPremiumPassService.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsStaticModelRepository.h"

namespace game {

/// Owns the quests of the current event.
class RotatingEventQuestsSystem : public IRotatingEventQuestsSystem {
public:
    static void Describe(Type<RotatingEventQuestsSystem>& type);

    // Starting at the limit brings the first check forward: a first tick of 0.02 lifts the timer
    // to 1.02, and the next tick activates what is due.
    void Initialize(const Ref<RotatingEventBaseController>& eventController) override { _timeElapsed = REFRESH_TIME; }
    void Tick(float deltaTime) override;
    void Dispose() override { _quests.Clear(); }
    void OnRotatingEventStarted(const Ref<RotatingEventBaseController>& eventController) override;
    void OnRotatingEventFinished() override { _quests.Clear(); }

    bool IsEventActive() const override { return EventController() && EventController()->isActive(); }
    bool HasPremiumPass() const override { return _premiumPassService->HasPremiumPass(); }
    List<Ref<IRotatingEventQuestController>> Quests() const override;
    Ref<IRotatingEventQuestController> Find(const std::string& questId) const override { return FindQuest(questId); }
    int TimeUntilNextQuests() const override;
    Ref<IRotatingEventQuestGroupRewardService> GroupRewards() const override { return *_groupRewardService; }

    void RefreshQuestsProgress() override;
    bool CanBeClaimed(const std::string& questId) const override;
    void ClaimQuest(const std::string& questId) override;
    void ClaimAllQuest() override;
    int UnclaimedPoints() const override;

    Ref<RotatingEventQuestsPersistentModel> GeneratePersistentData() const override;
    void LoadPersistentData(const Ref<RotatingEventQuestsPersistentModel>& record) override;

private:
    static constexpr float REFRESH_TIME = 1; ///< In seconds.
    // The slot counts used when the game's variables give none.
    static constexpr int DefaultFreeSlots = 3;
    static constexpr int DefaultPremiumSlots = 2;

    Ref<QuestRotatingEventController> EventController() const;
    Ref<RotatingEventQuestController> FindQuest(const std::string& questId) const;
    void TryGenerateQuests();
    void RefreshProgressOf(RotatingEventQuestController& quest);
    void ActivateByTime();
    void ActivateSequentially();
    int64_t NormalQuestsSlots() const;
    int64_t PremiumQuestsSlots() const;
    void FillSlots(bool isPremium, int64_t slots);
    void Activate(RotatingEventQuestController& quest);

    Inject<Container> _diContainer;
    Inject<ITimeProvider> _timeProvider;
    Inject<IRotatingEventQuestsGenerator> _questsGenerator;
    Inject<IRotatingEventQuestsEventsListener> _listener;
    Inject<IRotatingEventQuestsPremiumPassService> _premiumPassService;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IRotatingEventQuestGroupRewardService> _groupRewardService;
    Inject<IGameDynamicModel> _gameDynamicModel;

    // The order matters: TimeUntilNextQuests takes the first quest that starts later than now, and
    // FillSlots opens waiting quests from the front.
    List<Ref<RotatingEventQuestController>> _quests;
    std::string CurrentEventDynamicId; ///< The event that they were dealt for.
    float _timeElapsed = 0;
};

DESCRIBE(RotatingEventQuestsSystem) {
    INJECT(_diContainer, _timeProvider, _questsGenerator, _listener, _premiumPassService, _rotatingEventsService,
           _groupRewardService, _gameDynamicModel);
}

// Activation is checked about once a second rather than on each tick. The time is added after the
// test, so a long frame is acted on by the tick that follows it.
void RotatingEventQuestsSystem::Tick(float deltaTime) {
    if (_timeElapsed > REFRESH_TIME) {
        _timeElapsed = 0;
        ActivateByTime();
    }
    _timeElapsed += deltaTime;
}

void RotatingEventQuestsSystem::OnRotatingEventStarted(const Ref<RotatingEventBaseController>& eventController) {
    _timeElapsed = REFRESH_TIME;
    TryGenerateQuests();
}

// Null unless the current event is one with quests, so callers must test it or have gone through
// IsEventActive first.
Ref<QuestRotatingEventController> RotatingEventQuestsSystem::EventController() const {
    return _rotatingEventsService->eventController().As<QuestRotatingEventController>();
}

List<Ref<IRotatingEventQuestController>> RotatingEventQuestsSystem::Quests() const {
    return _quests.Select([](const auto& quest) -> Ref<IRotatingEventQuestController> { return quest; });
}

Ref<RotatingEventQuestController> RotatingEventQuestsSystem::FindQuest(const std::string& questId) const {
    return _quests.FindOrDefault([&](const auto& quest) { return quest->Model()->Id() == questId; });
}

// Zero covers two cases: under CarnivalRevamp quests do not wait for a time, and otherwise no
// start lies ahead any more. With starts at 100, 200 and 300 and the clock at 150, the second
// quest is found and the answer is 50.
int RotatingEventQuestsSystem::TimeUntilNextQuests() const {
    if (TestABUtils::CarnivalRevamp()) {
        return 0;
    }
    // They were dealt in the order of their tiers.
    const int now = _timeProvider->Time();
    const auto next = _quests.FindOrDefault([&](const auto& quest) { return quest->Model()->StartDay() > now; });
    return next ? next->Model()->StartDay() - now : 0;
}

void RotatingEventQuestsSystem::TryGenerateQuests() {
    const Ref<QuestRotatingEventController> event = EventController();
    if (!event || event->timeToFinish() <= 0) {
        return;
    }
    // For another event the old set is replaced without asking the generator; for the same event
    // the generator decides whether the set still fits.
    if (event->model->data->id != CurrentEventDynamicId || _questsGenerator->HasToRegenerateQuest(*event, _quests)) {
        _quests = _questsGenerator->GenerateQuests(*event);
        // Without the stored id the next call would deal again and wipe the progress made so far.
        CurrentEventDynamicId = event->model->data->id;
    }
    // Runs even when nothing was dealt, since a kept or loaded set may have free slots too.
    ActivateSequentially();
}

void RotatingEventQuestsSystem::RefreshQuestsProgress() {
    if (!EventController()) {
        return;
    }
    TryGenerateQuests();
    // The loop walks a copy of the list, so a listener that changes _quests does not upset it.
    for (const Ref<RotatingEventQuestController>& quest : List(_quests)) {
        RefreshProgressOf(*quest);
    }
}

void RotatingEventQuestsSystem::RefreshProgressOf(RotatingEventQuestController& quest) {
    const IRotatingEventQuestModel& model = *quest.Model();
    // Tested before the refresh, so a quest whose goal is reached in this pass is told as
    // progressed now and as completed by the next pass.
    if (model.IsCompleted()) {
        _listener->OnQuestCompleted(model.Id());
        return;
    }
    // The model is a live view of the quest, so the old value has to be copied before
    // RefreshProgress changes it.
    const double before = model.CurrentGoalValue();
    quest.RefreshProgress();
    if (model.CurrentGoalValue() != before) {
        _listener->OnQuestProgressed(model.Id(), model.CurrentGoalValue(), before);
    }
}

// The counterpart of ActivateSequentially: the same test, used the other way round, lets just one
// of the two open quests.
void RotatingEventQuestsSystem::ActivateByTime() {
    if (_quests.IsEmpty() || TestABUtils::CarnivalRevamp()) {
        return;
    }
    for (const Ref<RotatingEventQuestController>& quest : List(_quests)) {
        if (quest->CanBeActivated()) {
            Activate(*quest);
        }
    }
}

void RotatingEventQuestsSystem::ActivateSequentially() {
    if (TestABUtils::CarnivalRevamp()) {
        FillSlots(/*isPremium=*/false, NormalQuestsSlots());
        FillSlots(/*isPremium=*/true, PremiumQuestsSlots());
    }
}

int64_t RotatingEventQuestsSystem::NormalQuestsSlots() const {
    return _gameDynamicModel->GetVariableLong("FREE_QUEST_SLOTS", DefaultFreeSlots);
}

int64_t RotatingEventQuestsSystem::PremiumQuestsSlots() const {
    return _gameDynamicModel->GetVariableLong("PREMIUM_QUEST_SLOTS", DefaultPremiumSlots);
}

// Free and premium quests are counted apart, so neither kind takes the other's slots. With 3 slots
// and one active quest, the first two waiting quests of the kind are opened. If the slot count
// drops below the number already active, nothing is opened and nothing is closed.
void RotatingEventQuestsSystem::FillSlots(bool isPremium, int64_t slots) {
    const auto ofKind = _quests.Where([&](const auto& quest) { return quest->Model()->IsPremium() == isPremium; });
    int taken = ofKind.CountIf([](const auto& quest) { return quest->Model()->IsActive(); });
    for (const Ref<RotatingEventQuestController>& quest : ofKind) {
        if (taken < slots && quest->IsWaiting()) {
            Activate(*quest);
            ++taken;
        }
    }
}

// Both ways of opening a quest end here, so the listener hears of it either way. The quest's state
// is not tested: callers check CanBeActivated or IsWaiting first.
void RotatingEventQuestsSystem::Activate(RotatingEventQuestController& quest) {
    quest.Activate();
    _listener->OnQuestActivated(quest.Model()->Id());
}

bool RotatingEventQuestsSystem::CanBeClaimed(const std::string& questId) const {
    const Ref<RotatingEventQuestController> quest = FindQuest(questId);
    return IsEventActive() && quest && quest->CanBeClaimed();
}

void RotatingEventQuestsSystem::ClaimQuest(const std::string& questId) {
    if (!CanBeClaimed(questId)) {
        Debug::LogError("#ROTATING EVENT QUESTS# The quest " + questId + " cannot be claimed");
        return;
    }

    // The points fly from the quest's card, which its successor replaces as soon as it is claimed.
    const Ref<RotatingEventQuestController> quest = FindQuest(questId);
    _listener->OnQuestClaimedBeforeAddingProgress(questId, quest->Model()->QuestData().pointsReward);

    // The claim has to come before the slots are filled, because a quest gives up its slot by
    // being claimed.
    const int points = quest->Claim();
    ActivateSequentially();
    // CanBeClaimed has already required an active event, so the controller is not null here.
    EventController()->Progress->AddProgress(points);
    _listener->OnQuestClaimed(questId, points);
}

// Claims whatever is ready and pays it in one sum: quests worth 10 and 20 points give the points
// 10 and 20, in the order of their ids, and a single AddProgress of 30. With nothing to claim the
// sum stays 0 and the listener hears nothing.
void RotatingEventQuestsSystem::ClaimAllQuest() {
    List<std::string> ids;
    List<int> points;
    int sum = 0;
    for (const Ref<RotatingEventQuestController>& quest : List(_quests)) {
        if (IsEventActive() && quest->CanBeClaimed()) {
            ids.Add(quest->Model()->Id());
            sum += points.Add(quest->Claim());
        }
    }
    if (sum < 1) {
        return;
    }

    // Slots are filled once, after the loop, so quests opened here are not part of this claim.
    ActivateSequentially();
    _listener->OnQuestsClaimedBeforeAddingProgress(sum);
    EventController()->Progress->AddProgress(sum);
    _listener->OnQuestsClaimed(ids, points);
}

// Looks at the quests alone, and does not ask whether the event is active as CanBeClaimed does.
int RotatingEventQuestsSystem::UnclaimedPoints() const {
    int points = 0;
    for (const Ref<RotatingEventQuestController>& quest : _quests) {
        points += quest->CanBeClaimed() ? quest->Model()->QuestData().pointsReward : 0;
    }
    return points;
}

Ref<RotatingEventQuestsPersistentModel> RotatingEventQuestsSystem::GeneratePersistentData() const {
    const Ref<RotatingEventQuestsPersistentModel> record = New<RotatingEventQuestsPersistentModel>();
    record->currentEventDynamicId = CurrentEventDynamicId;
    record->quests = _quests.Select([](const auto& quest) { return quest->GeneratePersistentData(); });
    return record;
}

// A null record leaves the present state as it is.
void RotatingEventQuestsSystem::LoadPersistentData(const Ref<RotatingEventQuestsPersistentModel>& record) {
    if (!record) {
        return;
    }
    // The id must come back with the quests, or the next TryGenerateQuests would take them for
    // another event's and deal anew.
    CurrentEventDynamicId = record->currentEventDynamicId;
    _quests = record->quests.Select([&](const auto& saved) {
        // The quest starts around an empty model, which the saved record then fills.
        const auto quest = _diContainer->Create<RotatingEventQuestController>(New<RotatingEventQuestModel>());
        quest->LoadPersistentData(*saved);
        return quest;
    });
}

// Each service is bound under its interface, the type the system injects, so an implementation can
// be exchanged here without touching its users.
void RotatingEventQuestsModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IRotatingEventQuestsSystem>().To<RotatingEventQuestsSystem>();
    container.Bind<IRotatingEventQuestsGenerator>().To<RotatingEventQuestsGenerator>();
    container.Bind<IRotatingEventQuestsEventsListener>().To<RotatingEventQuestsEventsListener>();
    container.Bind<IRotatingEventQuestsGoalChecker>().To<RotatingEventQuestsGoalChecker>();
    container.Bind<IRotatingEventQuestsStaticModelRepository>().To<RotatingEventQuestsStaticModelRepository>();
    container.Bind<IRotatingEventQuestsPremiumPassService>().To<RotatingEventQuestsPremiumPassService>();
    container.Bind<IRotatingEventQuestGroupRewardService>().To<RotatingEventQuestGroupRewardService>();
}

} // namespace game
