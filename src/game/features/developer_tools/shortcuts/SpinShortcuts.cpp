/*
 * Launches the spin named by `_spinId`, either directly or once its video has been played. Both
 * ways end in LaunchThrough, which hands the adapter ShowPrizes as the callback, and that opens
 * the rewards menu with what was won.
 */
#include "game/features/offers/super_video/VideoDailyCounterSpinUseCases.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

/// A developer's handles on one spin. Its failures are ignored.
class SpinShortcuts : public Component {
public:
    static void Describe(Type<SpinShortcuts>& type);

    // The ids that `_spinId` can take.
    List<std::string> GetSpins() const { return _gameStaticModel->spins.Keys(); }

    void LaunchSpin() { LaunchThrough(*_spinSystem); }

    /// After its video.
    void LaunchSpin2() {
        // Runs only when the use case calls it back, so `_spinId` is read again at that moment for
        // the launch itself.
        const auto launch = [this] { LaunchThrough(*_spinsAdapter); };
        _videoDailySpinCounterSpinUseCases->PlayVideoForSpin(_spinId, ToUpper(_spinId), {this, launch});
    }

private:
    void LaunchThrough(GalvoraSpinsAdapter& spins) {
        // The empty last argument stands where a handler for failures would go.
        spins.LaunchSpin(_spinId, {this, &SpinShortcuts::ShowPrizes}, {});
    }

    void ShowPrizes(const GalvoraSpinsAdapter::Prizes& prizes) {
        // The prizes are shown in the gacha ball menu, whichever spin they came from.
        _rewardsUIService->ShowRewards(prizes, {}, eRewardsMenuType::GACHA_BALL);
    }

    Inject<GalvoraSpinsAdapter> _spinSystem;
    // Of the same type as `_spinSystem`, which is why LaunchThrough can serve both.
    Inject<GalvoraSpinsAdapter> _spinsAdapter;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<VideoDailyCounterSpinUseCases> _videoDailySpinCounterSpinUseCases;
    std::string _spinId;
};

DESCRIBE(SpinShortcuts) {
    INJECT(_spinSystem, _spinsAdapter, _rewardsUIService, _gameStaticModel, _videoDailySpinCounterSpinUseCases);
    FIELDS(_spinId);
    METHODS(LaunchSpin, LaunchSpin2);
}

} // namespace game
