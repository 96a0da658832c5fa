/*
 * Declares the controller that activates, measures and claims one quest. It works on a model given
 * at construction, which Model hands out as well, so its changes are visible to whoever holds that
 * model.
 */
#pragma once

#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"

namespace game {

class IRotatingEventQuestsGoalChecker;
class IRotatingEventQuestsPremiumPassService;
class ITimeProvider;

/// Measures a quest against its statistic.
class RotatingEventQuestController : public IRotatingEventQuestController {
public:
    // The goal context for which progress starts from the statistic's value at activation.
    static constexpr const char* LOCAL_CONTEXT = "LOCAL";

    static void Describe(Type<RotatingEventQuestController>& type);

    explicit RotatingEventQuestController(Ref<RotatingEventQuestModel> model) : _model(std::move(model)) {}

    Ref<IRotatingEventQuestModel> Model() const override { return _model; }
    bool IsUnlocked() const override;

    /// It has been neither active nor claimed.
    bool IsWaiting() const { return !_model->isActive && !_model->isClaimed; }
    bool CanBeActivated() const;
    void Activate();
    void Deactivate();
    void RefreshProgress() override;

    // A premium quest can be completed without the pass, but IsUnlocked holds back its claim until
    // the pass is there.
    bool CanBeClaimed() const override { return IsUnlocked() && _model->IsCompleted() && !_model->isClaimed; }

    /// Answers its points. It does not ask `CanBeClaimed`.
    int Claim();

    Ref<RotatingEventQuestPersistentModel> GeneratePersistentData() const;
    void LoadPersistentData(const RotatingEventQuestPersistentModel& record);
    std::string ToString() const;

private:
    Inject<ITimeProvider> _timeProvider;
    // Supplies the current value of a goal's statistic and also receives the count of claimed
    // quests.
    Inject<IRotatingEventQuestsGoalChecker> _statisticsSystem;
    Inject<IRotatingEventQuestsPremiumPassService> _premiumPassService;
    // LoadPersistentData overwrites its contents in place, so references handed out earlier stay
    // current.
    Ref<RotatingEventQuestModel> _model;
};

} // namespace game
