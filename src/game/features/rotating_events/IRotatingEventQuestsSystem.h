/*
 * Declares what can be asked of a rotating event's quests. A quest only answers questions about
 * its state, while claiming goes through the system, by id or all at once. The system receives its
 * event's controller in Initialize, and its state passes in and out as a persistent record.
 */
#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

/// One quest of the event.
class IRotatingEventQuestController : public virtual Object {
public:
    virtual bool IsActive() const = 0;
    virtual bool IsClaimed() const = 0;
    virtual bool IsPremium() const = 0;
};

class RotatingEventBaseController;

// Adds no fields to PendingRecord, but gives the quests' record a type of its own.
class RotatingEventQuestsPersistentModel : public PendingRecord {};

/// The quests of a rotating event.
class IRotatingEventQuestsSystem : public virtual Object {
public:
    virtual bool IsEventActive() const = 0;

    /// In seconds.
    virtual int TimeUntilNextQuests() const = 0;

    virtual void RefreshQuestsProgress() = 0;
    virtual void Initialize(const Ref<RotatingEventBaseController>& eventController) = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
    virtual Ref<RotatingEventQuestsPersistentModel> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<RotatingEventQuestsPersistentModel>& record) = 0;
    virtual bool HasPremiumPass() const = 0;
    // Returns no result, so a caller has to read the quest's state afterwards.
    virtual void ClaimQuest(const std::string& questId) = 0;
    virtual void ClaimAllQuest() = 0;
    virtual int ClaimableQuestsAmount() const = 0;
    virtual List<Ref<IRotatingEventQuestController>> Quests() const = 0;
};

/// Binds the rotating event's quests.
struct RotatingEventQuestsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
