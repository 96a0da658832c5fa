/*
 * Lets a developer open, spin, reset and inspect the roulette, with the results written to the
 * log. The spins take the same way through the purchase use cases as a player's, so they need an
 * available spin and a payment. ClaimSpecificReward goes straight to the claim service instead,
 * and leaves the roulette's tiers alone. The printed state is read from the system, and the
 * details of the rewards from the repository.
 */
#include "engine/core/calendar/TimeSpan.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/roulette/IRouletteSystem.h"
#include "game/features/roulette/PurchaseSpinRouletteUseCases.h"
#include "game/features/roulette/RouletteRewardsClaimService.h"
#include "game/features/roulette/RouletteStaticModelsRepository.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

/// Drives the roulette from a developer's controls.
class RouletteShortcuts : public Component {
public:
    static void Describe(Type<RouletteShortcuts>& type);

    void ShowRoulette() { _uiSystem->ShowRouletteMenu(); }
    void SpinWithAd() { Spin(eRoulettePurchaseType::Ad, "ad"); }
    void SpinWithSuperAd() { Spin(eRoulettePurchaseType::Super_Ad, "super ad"); }
    void SpinWithGems() { Spin(eRoulettePurchaseType::Gems, "gems"); }
    List<std::string> GetRewards() const { return _repository->GetRouletteRewards(); }

    void ResetRoulette() {
        _rouletteSystem->Reset();
        Log::Info("[ROULETTE] Manual reset triggered.");
    }

    void PrintRouletteInfo() {
        // The index counts from 0 and equals the total after the last spin. With three tiers, two
        // of them spun, the line reads 2/3 with 1 spin left; after the third it reads 3/3 with 0
        // left, while the tier printed below is still the last one.
        const int index = _rouletteSystem->CurrentTierIndex();
        const int total = _rouletteSystem->TotalTierIndex();
        const std::string tierId = _rouletteSystem->CurrentTierId();
        Log::Info(fmt::format("[ROULETTE] Tier index: {}/{} | spins left today: {}.", index, total, total - index));
        Log::Info("[ROULETTE] Current tier: " + (tierId.empty() ? "N/A" : tierId));
        PrintRewards(tierId);
        // Availability is asked first, as the seconds to the next spin are -1 while one is
        // available and would make no sense as a time.
        Log::Info("[ROULETTE] Next spin " + (_rouletteSystem->IsAvailable() ? "is available now" : "in " + TimeLeft()) +
                  ".");
    }

    /// Without a draw, and without using up a spin.
    void ClaimSpecificReward() {
        // The claim service only fetches the prizes, so they are added and shown here. No wheel
        // turns, so nothing has to be held back from the counters.
        const auto grant = [this](const std::string& rewardId, const List<Ref<GachaPrizesModel>>& prizes) {
            _localPrizes->AddLocalPrizes(prizes, {"fake"});
            _rewardsUIService->ShowRewards(prizes, {}, eRewardsMenuType::GACHA_BALL);
        };
        // The id comes from the registered field, which has to be set before this is called. The
        // server is asked as for a drawn reward.
        _claimService->GrantReward(_rewardId, {this, grant}, {});
    }

private:
    void Spin(eRoulettePurchaseType kind, const std::string& label) {
        // Purchase makes the same check but returns silently; asking here lets the log tell why
        // nothing happened and how long to wait.
        if (!_purchaseUseCases->CanPurchase()) {
            Log::Warning("[ROULETTE] Cannot spin now. Next spin in " + TimeLeft() + ".");
            return;
        }
        Log::Info("[ROULETTE] Requesting spin via " + label + ".");
        // The kind alone decides how the spin is paid for; the label is just for the log.
        _purchaseUseCases->Purchase(kind);
    }

    void PrintRewards(const std::string& tierId) const {
        const Ref<IRouletteTierStaticModel> tier = _repository->GetRouletteTier(tierId);
        // Ends only this part: PrintRouletteInfo still goes on to the line about the next spin.
        if (!tier) {
            Log::Warning("[ROULETTE] Tier " + tierId + " not found in static models.");
            return;
        }
        // Counts the ids that the tier lists, including those reported below as not found.
        Log::Info(fmt::format("[ROULETTE] Rewards in tier ({}):", tier->RewardIds().Count()));
        for (const std::string& id : tier->RewardIds()) {
            if (const Ref<IRouletteRewardStaticModel> reward = _repository->GetRouletteReward(id)) {
                // The weight is the raw one, not a percentage: beside a single other reward of
                // weight 1, a weight of 3 means three draws in four.
                Log::Info(fmt::format("    - {} | type: {} | internalId: {} | amount: {} | weight: {}", id,
                                      reward->Type(), reward->InternalId(), reward->Amount(), reward->Weight()));
            } else {
                // The draw skips such an id too, so it takes no share of the chances.
                Log::Warning("[ROULETTE] Reward " + id + " not found.");
            }
        }
    }

    std::string TimeLeft() const {
        // The -1 of an available spin is raised to 0 and prints as 00:00:00. A wait of 3725
        // seconds prints as 01:02:05.
        const TimeSpan left = TimeSpan::FromSeconds(std::max(_rouletteSystem->GetSecondsToNextSpin(), 0));
        return fmt::format("{:02}:{:02}:{:02}", left.Hours(), left.Minutes(), left.Seconds());
    }

    Inject<IRouletteSystem> _rouletteSystem;
    Inject<IRouletteStaticModelsRepository> _repository;
    Inject<IRouletteRewardsClaimService> _claimService;
    Inject<PurchaseSpinRouletteUseCases> _purchaseUseCases;
    Inject<LocalGachaPrizeModelService> _localPrizes;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<GalvoraUISystem> _uiSystem;
    // The reward that ClaimSpecificReward asks for. It is listed under FIELDS, unlike the services
    // above, which are injected.
    std::string _rewardId;
};

DESCRIBE(RouletteShortcuts) {
    // A service added to the class has to be named here as well as declared, as each one above is.
    INJECT(_rouletteSystem, _repository, _claimService, _purchaseUseCases, _localPrizes, _rewardsUIService, _uiSystem);
    FIELDS(_rewardId);
    METHODS(ShowRoulette, SpinWithAd, SpinWithSuperAd, SpinWithGems, ResetRoulette, PrintRouletteInfo,
            ClaimSpecificReward);
}

} // namespace game
