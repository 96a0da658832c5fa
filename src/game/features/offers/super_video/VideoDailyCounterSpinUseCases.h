#pragma once

#include "game/Game.h"

namespace game {

class GalvoraSpinStaticModel;
class IDailyCounterController;
class IDailyCountersSystem;
class IGameStaticModel;
class ITimeProvider;
class IVideoService;
class MarketSystem;

/// The spins that a video pays for, a few times a day and with a wait between. Each has a daily counter of its id.
class VideoDailyCounterSpinUseCases : public virtual Object {
public:
    static void Describe(Type<VideoDailyCounterSpinUseCases>& type);

    /// Comes before the save is loaded, which then restores the counters.
    void TryToCreateCounters();

    bool UserMeetRequirements(const std::string& spinId) const;
    bool ExistSpinVideo(const std::string& spinId) const;
    bool IsSpinVideoEnabled(const std::string& spinId) const;

    /// The seconds between two free spins.
    int GetSpinMaxTime(const std::string& spinId) const;
    /// The seconds until the next; 0 or less once the wait is over.
    int GetSpinNextTime(const std::string& spinId) const;

    int GetSpinCounter(const std::string& spinId) const;
    int GetSpinMaxCounter(const std::string& spinId) const;
    bool IsInMaxCounter(const std::string& spinId) const;

    // Each counts a free spin and calls back when it has been earned. It is the caller who then launches it.
    void PlayVideoForSpin(const std::string& spinId, const std::string& context, const Action<>& onSuccess);
    void PlayPremiumVideoForSpin(const std::string& spinId, const std::string& context, const Action<>& onSuccess);
    void PayToSkipPremiumVideoForSpin(const std::string& spinId, const std::string& context, const Action<>& onSuccess);

private:
    /// Empty also for a spin of the core's kind, which has no free launches.
    Ref<GalvoraSpinStaticModel> FindSpin(const std::string& spinId) const;
    Action<bool> CountWhenEarned(const std::string& spinId, const Action<>& onSuccess);

    Inject<IDailyCountersSystem> _dailyCounters;
    Inject<IGameStaticModel> _staticModel;
    Inject<ITimeProvider> _timeProvider;
    Inject<IVideoService> _videoService;
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
