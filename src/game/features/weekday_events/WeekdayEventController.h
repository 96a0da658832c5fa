#pragma once

#include "game/base/server/GachaPrizesModel.h"
#include "game/features/managers_event/IManagersEventsService.h"
#include "game/features/weekday_events/WeekdayEventModel.h"

namespace game {

class CallFactory;
class IWeekdayEventDynamicModel;
class IWeekdayEventRewardStaticModel;
class IWeekdayEventsEmitter;
class IWeekdayEventsTimeProvider;

/// What the save keeps of one run.
class WeekdayEventPersistentModel : public virtual Object {
public:
    static void Describe(Type<WeekdayEventPersistentModel>& type);

    std::string id;
    int startTime = 0; ///< The run's creation, which tells it from next week's.
    bool hasStarted = false;
    bool hasFinished = false;
    double progress = 0;
};

/// Hears the prizes of a claim, or nothing when it has failed.
using WeekdayClaimAction = Action<const std::optional<GachaPrizes>&>;

/// One run of a weekday event.
class IWeekdayEventController : public virtual Object {
public:
    virtual Ref<IWeekdayEventModel> Model() const = 0;
    virtual bool HasPremiumPass() const = 0;
    virtual bool HasPurchasedPremium(const std::string& premiumId) const = 0;

    // In seconds, and never below 0.
    virtual int TimeLeft() const = 0;
    virtual int TimeToStart() const = 0;
    virtual bool ShouldEventBeVisible() const = 0;
    /// Also before it has started.
    virtual bool IsActive() const = 0;

    virtual void AddProgress(double points, const std::optional<ManagerEventPointsData>& details = {}) = 0;

    virtual bool HasClaimedAllRewards() const = 0;
    virtual bool HasAnyRewardClaimed() const = 0;
    virtual bool IsRewardClaimed(const std::string& rewardId) const = 0;
    /// `progressOffset` is the points that do not count yet.
    virtual bool CanClaimReward(const std::string& rewardId, double progressOffset = 0) const = 0;
    /// They join the progress when the event ends.
    virtual double PointsInPlay() const = 0;
    /// Unless all can be claimed, nothing is sent and nothing called back.
    virtual void ClaimRewards(const List<std::string>& rewardIds, const WeekdayClaimAction& onAnswer) = 0;
    virtual void ClaimReward(const std::string& rewardId, const WeekdayClaimAction& onAnswer) = 0;
};

/// Starts and finishes its run by the server's clock.
class WeekdayEventController : public IWeekdayEventController {
public:
    static constexpr const char* PremiumPassId = "premium_pass";

    static void Describe(Type<WeekdayEventController>& type);

    explicit WeekdayEventController(Ref<IWeekdayEventModel> model);

    Ref<IWeekdayEventModel> Model() const override;
    bool HasPremiumPass() const override;
    bool HasPurchasedPremium(const std::string& premiumId) const override;

    int TimeLeft() const override;
    int TimeToStart() const override;
    bool ShouldEventBeVisible() const override;
    bool IsActive() const override;

    void AddProgress(double points, const std::optional<ManagerEventPointsData>& details = {}) override;

    bool HasClaimedAllRewards() const override;
    bool HasAnyRewardClaimed() const override;
    bool IsRewardClaimed(const std::string& rewardId) const override;
    bool CanClaimReward(const std::string& rewardId, double progressOffset = 0) const override;
    double PointsInPlay() const override { return 0; }
    void ClaimRewards(const List<std::string>& rewardIds, const WeekdayClaimAction& onAnswer) override;
    void ClaimReward(const std::string& rewardId, const WeekdayClaimAction& onAnswer) override;

    void Tick();
    Ref<WeekdayEventPersistentModel> GeneratePersistentData() const;
    /// The record of an earlier run restores nothing.
    void LoadPersistentData(const Ref<WeekdayEventPersistentModel>& record);

protected:
    virtual Ref<WeekdayEventPersistentModel> GeneratePersistentDataInternal() const;
    virtual void LoadPersistentDataInternal(const Ref<WeekdayEventPersistentModel>& record, bool isSameEvent) {}
    virtual void StartEventInternal() {}
    virtual void FinishEventInternal() {}

private:
    IWeekdayEventDynamicModel& Run() const;
    int Now() const;
    Ref<IWeekdayEventRewardStaticModel> FindReward(const std::string& rewardId) const;

    Inject<IWeekdayEventsTimeProvider> _timeProvider;
    Inject<IWeekdayEventsEmitter> _emitter;
    Inject<CallFactory> _callFactory;
    Ref<IWeekdayEventModel> _model;
};

} // namespace game
