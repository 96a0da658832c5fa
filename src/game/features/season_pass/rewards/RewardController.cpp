/*
 * Claims a season pass reward from the server and shows what came of it, with a controller class
 * for each kind of prize that needs its own handling. The factory picks the class by the prize
 * kind in the reward's static model. The claim runs the same way for every kind: send the call,
 * store the prizes locally, run the kind's InternalClaim, then hand the prizes to the caller.
 * Claim never presents anything itself, so the caller must pass the prizes it was given on to
 * Present.
 */
#include "game/features/season_pass/rewards/RewardController.h"

#include "engine/ui/RectTransform.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/boosters/drafts/DraftBoosterController.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/prizes/PassTiers.h"
#include "game/features/prizes/PrizeData.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/season_pass/SeasonPassCalls.h"
#include "game/features/season_pass/SeasonPassConstants.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

class ItemRewardController : public RewardController {
public:
    using RewardController::RewardController;

    void Present(const Prizes& prizes) override { _rewardsUIService->ShowRewards(prizes); }
};

class BoosterRewardController : public ItemRewardController {
public:
    static void Describe(Type<BoosterRewardController>& type) { INJECT(_draftBoosterSystem); }
    using ItemRewardController::ItemRewardController;

private:
    void InternalClaim(const Prizes& prizes) override {
        // When no booster controller has the reward's internal id, this step is skipped and the
        // claim still counts as a success.
        if (const auto booster = _draftBoosterSystem->GetBoosterControllerById(Model()->StaticModel->internalId)) {
            booster->OnBoosterPurchase();
        }
    }

    Inject<DraftBoosterSystem> _draftBoosterSystem;
};

/// Its prizes can turn into gems, when the player has no more use for them.
class ResearchRewardController : public ItemRewardController {
public:
    static void Describe(Type<ResearchRewardController>& type) { INJECT(_gemsProgress); }
    using ItemRewardController::ItemRewardController;

private:
    void InternalClaim(const Prizes& prizes) override {
        _gemsProgress->CheckGemsEarnInGacha(prizes, {SeasonPassConstants::CONTEXT});
    }

    Inject<GemsProgressUseCases> _gemsProgress;
};

// Adds nothing of its own: a manager's prizes get the same gem check and the same rewards menu as
// those of a research.
class GeneratorManagerRewardController : public ResearchRewardController {
public:
    using ResearchRewardController::ResearchRewardController;
};

class GachaRewardController : public RewardController {
public:
    using RewardController::RewardController;

    void Present(const Prizes& prizes) override {
        _rewardsUIService->ShowRewards(prizes, {}, eRewardsMenuType::GACHA_BALL);
    }
};

class ResourceRewardController : public RewardController {
public:
    static void Describe(Type<ResourceRewardController>& type) { INJECT(_uiSystem, _currencyRewards); }
    using RewardController::RewardController;

    void Present(const Prizes& prizes) override {
        // Each prize gets an effect of its own in the UI container, and no rewards menu opens.
        for (const Ref<GachaPrizesModel>& prize : prizes) {
            _currencyRewards->ShowCurrencyReward(prize->json, prize->value, _uiSystem->UIContainer().GetNode());
        }
    }

private:
    Inject<GalvoraUISystem> _uiSystem;
    Inject<CurrencyRewardsUseCases> _currencyRewards;
};

} // namespace

DESCRIBE(RewardController) {
    INJECT(_rewardsUIService, _callFactory, _localPrizes);
}

// The kinds listed here are those that inject something of their own. The others add no injected
// fields to what they inherit.
REGISTER(BoosterRewardController);
REGISTER(ResearchRewardController);
REGISTER(ResourceRewardController);

bool IRewardController::IsOfTier(const std::string& tierId) const {
    return PassTiers::Includes(tierId, IsPremium(), IsElite());
}

void RewardController::Claim(const std::string& passId, const OnClaimed& onSuccess, const Action<>& onFailure) {
    // Holds copies of passId and onSuccess, because the answer may come after Claim has returned
    // and the caller's references are gone.
    const auto onClaimed = [this, passId, onSuccess](CallBase& call) {
        const Prizes prizes = call.As<CallWithPrizes>().prizes;
        Debug::Log("Claimed season reward:\n" + Id());
        // The prizes are stored first, so that InternalClaim and the caller's callback both run
        // with them already among the local prizes.
        _localPrizes->AddLocalPrizes(prizes, {SeasonPassConstants::CONTEXT, passId, Id()});
        InternalClaim(prizes);
        onSuccess(prizes);
    };
    const Ref<CallClaimSeasonPassReward> call = _callFactory->Create<CallClaimSeasonPassReward>();
    call->SetStaticId(passId);
    call->SetRewardId(Id());
    // A failure goes straight to the caller: nothing is stored and InternalClaim does not run.
    call->Call({this, onClaimed}, {this, onFailure});
}

DESCRIBE(RewardControllerFactory) {
    INJECT(_container);
}

// The controllers are made by the container, because they have injected fields to be filled
// besides the model they are given.
Ref<IRewardController> RewardControllerFactory::Create(const Ref<RewardModel>& model) {
    switch (model->StaticModel->Kind()) {
    case ePrizeType::BOOSTER:
        return _container->Create<BoosterRewardController>(model);
    case ePrizeType::ITEM:
        return _container->Create<ItemRewardController>(model);
    case ePrizeType::PREMIUM_RESEARCH:
        return _container->Create<ResearchRewardController>(model);
    case ePrizeType::GACHA:
        return _container->Create<GachaRewardController>(model);
    case ePrizeType::RESOURCE:
        return _container->Create<ResourceRewardController>(model);
    case ePrizeType::MANAGER:
        return _container->Create<GeneratorManagerRewardController>(model);
    default:
        return _container->Create<RewardController>(model);
    }
}

} // namespace game
