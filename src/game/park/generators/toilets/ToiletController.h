#pragma once

#include "game/park/generators/controllers/GeneratorControllerBase.h"

namespace game {

class GeneratorModelCommon;
class ToiletSystem;
class WCController;

/// A toilet block: it calls those who need it into its queue, and hands them to its stalls.
class ToiletController : public GeneratorControllerBase {
public:
    static void Describe(Type<ToiletController>& type);

    void Init(const Ref<GeneratorModelBase>& model, const Ref<GeneratorViewBase>& view) override;
    void Tick(float deltaTime) override;
    void Reset() override;
    bool RefreshVisuals(bool changeVisuals, const Action<>& beforeRefreshVisuals = {}) override;

    Ref<GeneratorModelCommon> Model() const;
    /// Puts a visitor at the end of the queue without a walk.
    void ComeToQueueNow(const Ref<IPeopleController>& visitor);

    // For its menu. Durations are in seconds.
    float GetVisitorsPerMinute() const;
    float GetWcDuration() const;
    float GetWcDurationForNextLevel() const;
    float GetWcDurationForFirstLevel() const;
    double GetCurrentToiletCost() const;
    int GetCurrentWCUsedCount() const;
    int GetCurrentWCBuiltCount() const { return _wcs.Count(); }
    int GetTotalWCCount() const;
    double GetNextWcBuildCost() const;

protected:
    void OnBoostStarted() override;

private:
    void RefreshStalls();
    Routine GetToiletUsersToQueue();
    void QueueToiletUsers();
    bool TryToCallCustomer(WCController& wc);
    void MoveQueueUp();
    void SendToPlace(int queueOrder);

    Inject<ToiletSystem> _toiletSystem;

    List<Ref<WCController>> _wcs;
    RoutineHandle _usersToQueue;
};

} // namespace game
