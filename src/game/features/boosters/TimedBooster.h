#pragma once

#include "game/features/boosters/BoosterStaticModel.h"

namespace game {

class GalvoraGameStaticModelProvider;
class IAnalyticsProvider;
class IMessageBus;
class MarketSystem;

/// One kind of booster. Times are in seconds, and are not saved.
class IBooster : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;

    /// The record of its next offer. Without one it is never offered.
    virtual Ref<game::BoosterStaticModel> BoosterStaticModel() const = 0;
    virtual float DelayBetweenBoosts() const = 0;
    virtual float ElapsedTimeSinceLastBoost() const = 0;
    float TimeForNextBooster() const { return DelayBetweenBoosts() - ElapsedTimeSinceLastBoost(); }

    virtual bool CanBecomeAvailable() const = 0;
    virtual void MakeAvailable() = 0;
    /// The player is looking at the offer, which now stays until it is taken or dismissed.
    virtual void AwaitAnswer() = 0;
    virtual bool IsBoosterAvailable() const = 0;
    virtual float BoosterAvailableRemainingTime() const = 0;
    virtual void Dismiss() = 0;

    virtual void Boost() = 0;
    virtual bool IsBoosterActive() const = 0;
};

/// What all boosters share: the wait, and the offer that runs out. Both clocks stand still while the boost lasts.
class TimedBooster : public virtual IBooster {
public:
    static void Describe(Type<TimedBooster>& type);

    virtual game::BoosterType BoosterType() const = 0;
    /// Whether the wait is over and the park meets the booster's conditions.
    virtual bool CanBoost() const;

    void Tick(float deltaTime) override;
    float DelayBetweenBoosts() const override { return _delayBetweenBoosts; }
    float ElapsedTimeSinceLastBoost() const override { return _elapsedTime; }
    bool CanBecomeAvailable() const override { return !_isAvailable && CanBoost(); }
    void MakeAvailable() override;
    void AwaitAnswer() override { _availableRemainingTime = std::numeric_limits<float>::infinity(); }
    bool IsBoosterAvailable() const override { return _isAvailable; }
    float BoosterAvailableRemainingTime() const override { return _availableRemainingTime; }
    void Dismiss() override;

protected:
    /// Ends the offer, and starts a wait of a new length.
    virtual void PrepareForNextBoost();
    /// Ends the offer, and starts a wait of this length.
    void StartWaiting(float delay);
    bool MeetsStatisticRequirements() const;
    Ref<game::BoosterStaticModel> FindFirstRecord() const;

    // What the analytics hear of an offer.
    virtual void ReportShown() { SendAnalytics("Shown"); }
    virtual void ReportDismissed() { SendAnalytics("Dismissed"); }
    void SendAnalytics(const std::string& name) const;

    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<IMessageBus> _messageBus;

private:
    Inject<IAnalyticsProvider> _analyticsProvider;

    float _delayBetweenBoosts = 0;
    float _elapsedTime = 0;
    bool _isAvailable = false;
    float _availableRemainingTime = 0;
};

} // namespace game
