/*
 * Supplies the prizes page with what it draws: the level, the progress bar, the milestones, and a
 * ticket and prize list for a given tier. The page model is the entry point and builds a small
 * model for each request, handing it the same season pass to read from. Tickets and prizes come in
 * two layers: a data class here answers from the pass, and a widget model wraps it. Milestones
 * instead fix their values when made, so a later change of points needs a new list.
 */
#include "game/features/season_pass/ui/tiered/NewSeasonPassPrizesSubmenuUIModel.h"

#include "game/features/prizes/PassTiers.h"
#include "game/features/prizes/ui/IPrizeUIService.h"
#include "game/features/prizes/ui/PassTicketWidgetUIModel.h"
#include "game/features/prizes/ui/TierPrizesWidget.h"
#include "game/features/season_pass/SeasonPassPointsUseCases.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassProgressBarWidget.h"
#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"

namespace game {

namespace {

using PassRef = Ref<ISeasonPassEventController>;

class SeasonPassPrizeGoalData : public IPrizeGoalData, public SeasonPassUIModel {
public:
    static void Describe(Type<SeasonPassPrizeGoalData>& type) { INJECT(_prizeUIService); }
    SeasonPassPrizeGoalData(const PassRef& pass, const Ref<IRewardController>& reward)
        : SeasonPassUIModel(pass), _reward(reward) {}

    PrizeData Prize() const override { return _prizeUIService->GetPrizeData(*_reward->Model()->StaticModel); }
    int GoalValue() const override { return _reward->Goal(); }
    bool HasReachedGoal() const override { return Pass().SeasonPassPoints >= GoalValue(); }
    bool IsTrackOwned() const override { return Pass().OwnsTracks(_reward->IsPremium(), _reward->IsElite()); }

    // Ownership is tested first, so a reward on a track that is not owned is LOCKED even when its
    // goal is reached. LOCKED also covers an owned reward that is neither claimable nor claimed;
    // IsTrackOwned and HasReachedGoal tell these cases apart.
    eState State() const override {
        if (!IsTrackOwned()) {
            return eState::LOCKED;
        }
        if (_pass->CanClaimReward(_reward->Id())) {
            return eState::CLAIMABLE;
        }
        return Pass().IsRewardClaimed(_reward->Id()) ? eState::CLAIMED : eState::LOCKED;
    }

private:
    Inject<IPrizeUIService> _prizeUIService;
    Ref<IRewardController> _reward;
};

class SeasonPassTierPrizesWidgetUIModel : public ITierPrizesWidgetUIModel, public SeasonPassUIModel {
public:
    SeasonPassTierPrizesWidgetUIModel(const PassRef& pass, std::string tierId)
        : SeasonPassUIModel(pass), _tierId(std::move(tierId)) {}

    std::string TierId() const override { return _tierId; }

    // Builds a new list on each call, in the order of the pass's rewards. A tier without rewards
    // gives an empty list.
    List<Ref<IPrizeGoalWidgetUIModel>> Prizes() const override {
        List<Ref<IPrizeGoalWidgetUIModel>> prizes;
        for (const Ref<IRewardController>& reward : Pass().RewardControllers()) {
            if (reward->IsOfTier(_tierId)) {
                prizes.Add(_container->Create<PrizeGoalWidgetUIModel>(
                    _container->Create<SeasonPassPrizeGoalData>(_pass, reward)));
            }
        }
        return prizes;
    }

private:
    std::string _tierId;
};

class SeasonPassTicketData : public IPassTicketData, public SeasonPassUIModel {
public:
    SeasonPassTicketData(const PassRef& pass, std::string tierId)
        : SeasonPassUIModel(pass), _tierId(std::move(tierId)) {}

    std::string TierId() const override { return _tierId; }
    bool CanBeBought() const override { return !Pass().OwnsTracks(IsPremium(), IsElite()); }
    int AlertAmount() const override { return _pass->GetUnclaimedRewardsCount(_tierId); }

    // The premium id comes from the pass controller and the elite one from the static model.
    // Another tier, such as the free one, has nothing to buy and gets an empty id.
    std::string InAppId() const override {
        if (IsPremium()) {
            return _pass->PremiumInAppId();
        }
        return IsElite() ? Pass().StaticModel()->eliteInAppId : std::string();
    }

private:
    bool IsPremium() const { return _tierId == PassTiers::Premium; }
    bool IsElite() const { return _tierId == PassTiers::Elite; }

    std::string _tierId;
};

class NewSeasonPassMilestoneUIModel : public IMilestoneUIModel {
public:
    NewSeasonPassMilestoneUIModel(int points, bool isReached) : _points(points), _isReached(isReached) {}

    int Points() const override { return _points; }
    bool IsReached() const override { return _isReached; }

private:
    int _points;
    bool _isReached;
};

class NewSeasonPassMilestonesProgressBarUIModel : public IMilestonesProgressBarUIModel, public SeasonPassUIModel {
public:
    using SeasonPassUIModel::SeasonPassUIModel;

    double CurrentPoints() const override { return Pass().SeasonPassPoints; }

    List<Ref<IMilestoneUIModel>> Milestones() const override {
        // Steps are keyed by goal, so rewards that share a goal give a single milestone. A goal is
        // reached at exactly its own points: with 250 points, goals of 100 and 250 are reached and
        // 400 is not.
        return Pass().RewardStepsByGoal().Keys().Select([this](int goal) -> Ref<IMilestoneUIModel> {
            return New<NewSeasonPassMilestoneUIModel>(goal, CurrentPoints() >= goal);
        });
    }
};

} // namespace

// Of the classes local to this file, this is the one with an injected field, which its Describe
// declares.
REGISTER(SeasonPassPrizeGoalData);

DESCRIBE(NewSeasonPassPrizesSubmenuUIModel) {
    INJECT(_pointsUseCases);
}

int NewSeasonPassPrizesSubmenuUIModel::Level() const {
    // Counts with the points from the use cases, not with SeasonPassPoints as the milestones do,
    // so the label stays in step with the progress bar.
    return Pass().CountStepsReachedBy(_pointsUseCases->GetSeasonPassPointsWithCache(Pass()));
}

Ref<INewSeasonPassProgressBarModel> NewSeasonPassPrizesSubmenuUIModel::ProgressBarModel() const {
    // Each call makes a separate model, so an amount overridden on one bar model does not carry
    // over to the next.
    return _container->Create<NewSeasonPassProgressBarUIModel>(_pass);
}

Ref<IMilestonesProgressBarUIModel> NewSeasonPassPrizesSubmenuUIModel::MilestonesProgressBarModel() const {
    return _container->Create<NewSeasonPassMilestonesProgressBarUIModel>(_pass);
}

Ref<IPassTicketWidgetUIModel> NewSeasonPassPrizesSubmenuUIModel::PassTicketModel(const std::string& tierId) const {
    return _container->Create<PassTicketWidgetUIModel>(_container->Create<SeasonPassTicketData>(_pass, tierId));
}

Ref<ITierPrizesWidgetUIModel> NewSeasonPassPrizesSubmenuUIModel::TierPrizesModel(const std::string& tierId) const {
    return _container->Create<SeasonPassTierPrizesWidgetUIModel>(_pass, tierId);
}

} // namespace game
