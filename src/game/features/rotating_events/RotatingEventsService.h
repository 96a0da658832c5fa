#pragma once

#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/pending/PendingRecord.h"

namespace game {

class IFakeRankingController;

class RotatingEventSaveModel : public PendingRecord {
public:
    static void Describe(Type<RotatingEventSaveModel>& type);

    std::string currentEventIslandID;
};

/// The event that takes turns on an island of its own.
class RotatingEventsService : public virtual Object {
public:
    void Tick(float deltaTime);
    bool hasEvent() const;
    bool isEventActive() const;
    bool IsQuestEvent() const;
    bool CanEnter() const;
    Ref<RotatingEventBaseController> eventController() const;
    Ref<IFakeRankingController> rankingController() const;
    void Initialize();
    bool shouldLoadEventIsland() const;
    void CheckAnalytics();
    Ref<RotatingEventSaveModel> GetSaveModel();
    void Load(const Ref<RotatingEventSaveModel>& record);
    double CurrentProgress() const;

private:
    KeptRecord<RotatingEventSaveModel> _record;
};

/// The player's place among the others in a rotating event.
class RotatingEventRankingService : public virtual Object {
public:
    void UpdateRankingScore(const std::string& id, int minScoreToRank, double score, bool force = false,
                            const Action<>& onSuccess = {}, const Action<>& onError = {});
};

/// Binds the rotating events.
struct RotatingEventsInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
