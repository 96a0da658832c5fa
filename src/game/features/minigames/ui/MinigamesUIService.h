/*
 * Declares the service that the minigames' screens share, as an interface and its implementation.
 * Screens ask it for names, pictures and progress, and have it open, load and unload minigames.
 * Progress comes in pairs, the points gained in a span and the points the span needs; where both
 * halves take the flag for the cache, it must be the same for them to fit together. The service's
 * own state is a single flag for a claim in progress.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class GalvoraUISystem;
class IAssetProvider;
class IGalvoraInAppPurchaseAdapter;
class IMinigamesEventsListener;
class IMinigamesSystem;
class IResourcesCacheService;
class IWeekdayEventModel;
class IWeekdayEventsSystem;

/// What all screens of the minigames ask and do.
class IMinigamesUIService : public virtual Object {
public:
    // A note between screens: the service stores the value but does not act on it, so whoever sets
    // it must also clear it.
    virtual bool IsClaimingReward() const = 0;
    virtual void SetIsClaimingReward(bool isClaiming) = 0;

    virtual void ShowMinigameMenu(const std::string& minigameId) = 0;
    // Calls onComplete after the wait for the loading is over.
    virtual Routine LaunchMinigame(std::string minigameId, Action<> onComplete) = 0;
    virtual void PreHideMinigame() = 0;
    // Starts the unloading without waiting for its end.
    virtual void CloseMinigame() = 0;
    /// Pauses the minigame behind its rules.
    virtual void ShowInfo(const std::string& minigameId) = 0;
    /// Sells the doubling of an event's points.
    virtual void PurchaseInApp(const std::string& eventId) = 0;

    // Upper or lower case in the id makes no difference, here or in the three lookups that follow.
    virtual std::string GetName(const std::string& minigameTemplateId) const = 0;
    virtual std::string GetDescription(const std::string& minigameTemplateId) const = 0;
    virtual Ref<Sprite> GetMinigameIllustration(const std::string& minigameTemplateId) const = 0;
    virtual Ref<Sprite> GetMinigameAccessIcon(const std::string& minigameId) const = 0;

    // The span from the last goal that was reached to the next. Past the highest goal it stays the last span.
    virtual double GetCurrentProgressToNextGoal(const IWeekdayEventModel& event, bool syncronizedWithCache) const = 0;
    // The length of that span, to divide the current progress by.
    virtual double GetRequiredProgressToNextGoal(const IWeekdayEventModel& event, bool syncronizedWithCache) const = 0;

    // The same from the last goal that was claimed.
    virtual double GetCurrentProgressToNextGoalToClaim(const IWeekdayEventModel& event,
                                                       bool syncronizedWithCache) const = 0;
    // Has no flag, since the cached points are taken from the current progress and not from the
    // claimed goals.
    virtual double GetRequiredProgressToNextGoalToClaim(const IWeekdayEventModel& event) const = 0;
};

class MinigamesUIService : public IMinigamesUIService {
public:
    static void Describe(Type<MinigamesUIService>& type);

    bool IsClaimingReward() const override { return _isClaimingReward; }
    void SetIsClaimingReward(bool isClaiming) override { _isClaimingReward = isClaiming; }

    void ShowMinigameMenu(const std::string& minigameId) override;
    Routine LaunchMinigame(std::string minigameId, Action<> onComplete) override;
    void PreHideMinigame() override;
    void CloseMinigame() override;
    void ShowInfo(const std::string& minigameId) override;
    void PurchaseInApp(const std::string& eventId) override;

    std::string GetName(const std::string& minigameTemplateId) const override;
    std::string GetDescription(const std::string& minigameTemplateId) const override;
    Ref<Sprite> GetMinigameIllustration(const std::string& minigameTemplateId) const override;
    Ref<Sprite> GetMinigameAccessIcon(const std::string& minigameId) const override;

    double GetCurrentProgressToNextGoal(const IWeekdayEventModel& event, bool syncronizedWithCache) const override;
    double GetRequiredProgressToNextGoal(const IWeekdayEventModel& event, bool syncronizedWithCache) const override;

    double GetCurrentProgressToNextGoalToClaim(const IWeekdayEventModel& event,
                                               bool syncronizedWithCache) const override;
    double GetRequiredProgressToNextGoalToClaim(const IWeekdayEventModel& event) const override;

private:
    // The points still on their way to the counter, or 0 if they are not wanted.
    double FlyingPoints(bool isWanted) const;

    Inject<GalvoraUISystem> _uiSystem;
    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<IMinigamesEventsListener> _eventsListener;
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    Inject<IGalvoraInAppPurchaseAdapter> _purchaseAdapter;
    Inject<IResourcesCacheService> _resourcesCache;
    Inject<IAssetProvider> _assetProvider;
    // Starts false and lives as long as the service; it is not saved.
    bool _isClaimingReward = false;
};

} // namespace game
