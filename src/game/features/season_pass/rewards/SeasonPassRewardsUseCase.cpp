/*
 * Serves the season pass menus: it makes reward models, answers what can be claimed and runs the
 * claims. Questions about rewards go to the pass that is current at the time of asking, and give
 * false or zero when there is none. The two public claim methods differ in the pass method they
 * call and in how they present prizes, and share the private Claim for the rest. After a success
 * the open menus are refreshed, then the caller is told, and the prizes are shown last.
 */
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/PremiumResearchesBackup.h"
#include "game/features/prizes/PassTiers.h"
#include "game/features/prizes/PrizeData.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/rewards/IUISeasonPassRewardsService.h"
#include "game/features/season_pass/rewards/UISeasonPassRewardModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

namespace {

class SeasonPassRewardsUseCase : public IUISeasonPassRewardsService {
public:
    static void Describe(Type<SeasonPassRewardsUseCase>& type) {
        INJECT(_seasonPassSystem, _rewardModelFactory, _researchSystem, _researchesBackup, _rewardsUIService,
               _waitingService, _uiSystem);
    }

    Ref<IUISeasonPassRewardModel> CreateUIRewardModel(const Ref<RewardModel>& reward) const override {
        return _rewardModelFactory->Create(reward);
    }

    bool CanClaimReward(const std::string& rewardId) const override {
        return Pass() && Pass()->CanClaimReward(rewardId);
    }
    /// The classic menu has no elite track. What a player has reached on that is paid when the season ends.
    int UnclaimedRewardsAmount() const override {
        // With 7 unclaimed rewards, 2 of them elite, the classic menu counts 5 and the revamped
        // one 7.
        const int outOfReach = TestABUtils::SeasonPassRevamp() ? 0 : GetUnclaimedRewardsCount(PassTiers::Elite);
        return Pass() ? Pass()->UnclaimedRewardsAmount() - outOfReach : 0;
    }
    int GetUnclaimedRewardsCount(const std::string& tierId) const override {
        return Pass() ? Pass()->GetUnclaimedRewardsCount(tierId) : 0;
    }

    bool HasVehicleReward() const override {
        if (!Pass()) {
            return false;
        }
        // A vehicle can be the prize of the final spin or a reward on the track. The spin is
        // judged by its id alone, so a match there spares the search through the rewards.
        const Ref<SeasonPassEventModel> pass = Pass()->Model();
        return IsCarSpin(pass->StaticModel()->finalRewardSpin) ||
               pass->RewardControllers().Any(
                   [this](const auto& reward) { return IsCar(*reward->Model()->StaticModel); });
    }

    void ClaimReward(const std::string& rewardId, const Action<>& onSuccess, const Action<>& onFailure) override {
        // The controller is looked up before the claim is sent and kept by the callback, so the
        // prizes are presented in the manner of the reward that was asked for, even if another
        // pass is current by then.
        const Ref<IRewardController> reward = Pass() ? Pass()->Model()->GetRewardController(rewardId) : nullptr;
        const auto present = [reward](const Prizes& prizes) { reward->Present(prizes); };
        Claim(&ISeasonPassEventController::ClaimReward, rewardId, {this, present}, onSuccess, onFailure);
    }

    void ClaimTierRewards(const std::string& tierId, const Action<>& onSuccess, const Action<>& onFailure) override {
        // The prizes of a whole tier are shown together in one menu, without the Present of the
        // single rewards.
        const auto present = [this](const Prizes& prizes) {
            _rewardsUIService->ShowRewards(prizes, {}, eRewardsMenuType::GACHA_BALL);
        };
        // The method pointer's type is taken from ClaimReward, so both pass methods must keep the
        // same signature.
        Claim(&ISeasonPassEventController::ClaimTierRewards, tierId, {this, present}, onSuccess, onFailure);
    }

private:
    using Prizes = IRewardController::Prizes;
    using ClaimMethod = decltype(&ISeasonPassEventController::ClaimReward);

    Ref<ISeasonPassEventController> Pass() const { return _seasonPassSystem->GetCurrentSeasonPass(); }

    static bool IsCarSpin(std::string_view spinId) {
        constexpr std::string_view Prefix = "CAR_";
        // The ending is sought in what follows the prefix, so the two cannot share an underscore:
        // "CAR_RED_SPIN" matches, but "CAR_SPIN" leaves "SPIN" and does not. The prefix test must
        // stay first, because substr throws on an id shorter than the prefix.
        return spinId.starts_with(Prefix) && spinId.substr(Prefix.size()).ends_with("_SPIN");
    }

    bool IsCar(const SeasonPassRewardStaticModel& reward) const {
        // The kind is checked first, because the internal id is a research id only for this kind.
        if (reward.Kind() != ePrizeType::PREMIUM_RESEARCH) {
            return false;
        }
        const Ref<PremiumResearchStaticModel> research = _researchSystem->GetResearchStaticModel(reward.internalId);
        return research && research->type == EnumName(eResearchType::PREMIUM_CAR);
    }

    void Claim(ClaimMethod claim, const std::string& id, const IRewardController::OnClaimed& present,
               const Action<>& onSuccess, const Action<>& onFailure) {
        // onSuccess runs before the prizes are presented, so a caller must not count on their
        // being on screen yet.
        const auto succeed = [this, present, onSuccess](const Prizes& prizes) {
            RefreshMenus();
            onSuccess();
            present(prizes);
        };
        const auto showError = [this, onFailure] {
            _uiSystem->Popups->ShowErrorPopup();
            onFailure();
        };
        // One action serves both the waiting service and the pass's own call, so the player sees
        // the popup and the caller hears of the failure whichever of them reports it.
        const Action<> fail = {this, showError};
        const auto ask = [this, claim, id, succeed, fail](const Waiting& waiting) {
            // The pass is fetched again here, as the wait may begin later than the claim was asked
            // for.
            if (Pass()) {
                ((*Pass()).*claim)(id, waiting.Then<Prizes>({this, succeed}), waiting.Then(fail));
            }
        };
        // Must come before the call, so that the snapshot holds the researches as they were
        // without the new prizes.
        _researchesBackup->TakeSnapshot();
        _waitingService->While({this, ask}, fail);
    }

    void RefreshMenus() {
        // Either menu may be the one in use. One that is not visible is not found, and is passed
        // over.
        for (const char* name : {"SeasonPassMenu", "NewSeasonPassMenu"}) {
            if (const Ref<MarketMenu> menu = _uiSystem->FindVisibleMenu(name)) {
                menu->Refresh();
            }
        }
    }

    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<IUISeasonPassRewardModelFactory> _rewardModelFactory;
    Inject<PremiumResearchSystem> _researchSystem;
    Inject<PremiumResearchesBackup> _researchesBackup;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<WaitingService> _waitingService;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace

REGISTER(SeasonPassRewardsUseCase);

void IUISeasonPassRewardsService::InstallBindings(Container& container) {
    container.Bind<IUISeasonPassRewardsService>().To<SeasonPassRewardsUseCase>();
}

} // namespace game
