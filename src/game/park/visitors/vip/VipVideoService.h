/*
 * Declares the service that trades a video, or a free visit, for an investor's whole reward, and
 * reports it to analytics.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IAnalyticsProvider;
class IProgressGoalsExtraDataSystem;
class IVideoService;
class MarketGameDynamicModel;
class MarketSystem;
class SaveSystem;

/// Plays the video that earns an investor's whole reward, or skips it while the player has free investors left.
class VipVideoService : public virtual Object {
public:
    static void Describe(Type<VipVideoService>& type);

    int InvestorFreeVipsTotal() const;
    int InvestorVipsWatched() const;
    // Goes below zero once more videos were watched than were free: 3 free and 5 watched give -2,
    // hence the test for more than zero.
    int InvestorFreeVipsLeft() const { return InvestorFreeVipsTotal() - InvestorVipsWatched(); }
    bool HasInvestorFreeVip() const { return InvestorFreeVipsLeft() > 0; }

    // The callback may run before this returns, and it also runs with false when the video fails.
    void ShowVideo(const std::string& context, const Action<bool>& onFinished);
    void SendWatchVideoAnalytics(const std::string& action, const std::string& currency = {});

private:
    void CountVideo();

    Inject<MarketSystem> _marketSystem;
    Inject<MarketGameDynamicModel> _gameDynamicModel;
    Inject<SaveSystem> _saveSystem;
    Inject<IVideoService> _videoService;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;

    // That of the latest ShowVideo; analytics events carry it.
    std::string _context;
};

} // namespace game
