#pragma once

#include "game/features/rotating_events/quests/RotatingEventQuestModel.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsPersistentModel.h"

namespace game {

class IRotatingEventQuestGroupRewardService;
class RotatingEventBaseController;

/// Runs one quest of the event.
class IRotatingEventQuestController : public virtual Object {
public:
    /// It is active, and needs no pass that the player lacks.
    virtual bool IsUnlocked() const = 0;
    virtual Ref<IRotatingEventQuestModel> Model() const = 0;
    virtual bool CanBeClaimed() const = 0;
    virtual void RefreshProgress() = 0;
};

/// The quests whose points are the progress of a quest event. All are dealt at once. They become active as slots come
/// free, or, in the older flow, tier by tier as time passes. Premium quests count for all, but only the pass claims
/// them.
class IRotatingEventQuestsSystem : public virtual Object {
public:
    virtual void Initialize(const Ref<RotatingEventBaseController>& eventController) = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
    virtual void OnRotatingEventStarted(const Ref<RotatingEventBaseController>& eventController) = 0;
    virtual void OnRotatingEventFinished() = 0;

    virtual bool IsEventActive() const = 0;
    virtual bool HasPremiumPass() const = 0;
    virtual List<Ref<IRotatingEventQuestController>> Quests() const = 0;
    virtual Ref<IRotatingEventQuestController> Find(const std::string& questId) const = 0;

    /// In seconds; 0 when no tier is waited for.
    virtual int TimeUntilNextQuests() const = 0;
    virtual Ref<IRotatingEventQuestGroupRewardService> GroupRewards() const = 0;

    /// For the market, whenever a statistic has changed. It also deals the quests of a new event.
    virtual void RefreshQuestsProgress() = 0;

    virtual bool CanBeClaimed(const std::string& questId) const = 0;
    virtual void ClaimQuest(const std::string& questId) = 0;
    virtual void ClaimAllQuest() = 0;

    /// Of the finished quests, which count also when the event ends before they are claimed.
    virtual int UnclaimedPoints() const = 0;

    virtual Ref<RotatingEventQuestsPersistentModel> GeneratePersistentData() const = 0;
    virtual void LoadPersistentData(const Ref<RotatingEventQuestsPersistentModel>& record) = 0;
};

/// Binds the rotating event's quests.
struct RotatingEventQuestsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
