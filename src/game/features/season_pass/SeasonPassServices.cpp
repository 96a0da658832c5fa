/*
 * Holds the season pass repository and the factories for its models and controllers, and binds
 * them in the container. Two kinds of factory exist: plain ones build an object from their
 * argument alone, while those based on InjectingFactory go through the container. Callers reach
 * these classes through their interfaces, as the classes themselves are in an unnamed namespace.
 * Passes are built in two steps, first the model from its static row and then the controller from
 * that model.
 */
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CallFactory.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassBonusUseCase.h"
#include "game/features/season_pass/SeasonPassCalls.h"
#include "game/features/season_pass/SeasonPassEventController.h"
#include "game/features/season_pass/SeasonPassPointsUseCases.h"
#include "game/features/season_pass/SeasonPassPorts.h"
#include "game/features/season_pass/quests/SeasonPassQuestsUseCases.h"
#include "game/features/season_pass/rewards/IUISeasonPassRewardsService.h"
#include "game/features/season_pass/rewards/RewardController.h"
#include "game/features/season_pass/rewards/UISeasonPassRewardModel.h"
#include "game/features/season_pass/schedule/SeasonPassEventEnableService.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

namespace {

class SeasonPassRepository : public ISeasonPassEventRepository {
public:
    static void Describe(Type<SeasonPassRepository>& type) { INJECT(_staticModel, _dynamicModel); }

    Ref<GalvoraSeasonPassEventStaticModel> GetSeasonPass(const std::string& id) const override {
        // An empty result is logged and still returned, so the caller has to check it.
        return Reported(_staticModel->seasonPasses.GetOr(id), "seasonPass", id);
    }

    List<Ref<GalvoraSeasonPassEventStaticModel>> GetSeasonPasses() const override {
        return _staticModel->seasonPasses.Values();
    }

    Ref<SeasonPassRewardStaticModel> GetSeasonPassReward(const std::string& id) const override {
        return Reported(_staticModel->seasonPassRewards.GetOr(id), "seasonPassReward", id);
    }

    List<Ref<SeasonPassRewardStaticModel>> GetSeasonPassRewards() const override {
        return _staticModel->seasonPassRewards.Values();
    }

    Ref<SeasonPassEventDynamicModel> GetSeasonPassDynamicModel(const std::string& staticId) const override {
        Ref<SeasonPassEventDynamicModel> record = _dynamicModel->GetSeasonPassEvent(staticId);
        // Gives callers a record in either case, so they need no branch for a pass without one.
        // The new record has just its staticId set, and it is not stored in _dynamicModel, so
        // changes to it stay with whoever holds it.
        if (!record) {
            record = New<SeasonPassEventDynamicModel>();
            record->staticId = staticId;
        }
        return record;
    }

private:
    // Works for any row type, and kind is only used to word the log entry.
    template <class Row>
    static Ref<Row> Reported(const Ref<Row>& row, const char* kind, const std::string& id) {
        if (!row) {
            Debug::LogError(fmt::format("No {} with id {} was found in the static mdoel", kind, id));
        }
        return row;
    }

    Inject<MarketGameStaticModel> _staticModel;
    Inject<MarketGameDynamicModel> _dynamicModel;
};

/// What the factories of objects with services share.
class InjectingFactory : public virtual Object {
public:
    static void Describe(Type<InjectingFactory>& type) { INJECT(_container); }

protected:
    // Filled by injection, so Create must not be called on a factory that was built without it.
    Inject<Container> _container;
};

// Needs no container, since the model takes nothing but its static row.
class RewardModelFactory : public IRewardModelFactory {
public:
    Ref<RewardModel> Create(const Ref<SeasonPassRewardStaticModel>& staticModel) override {
        return New<RewardModel>(staticModel);
    }
};

// Both bases derive virtually from Object, so the factory has a single Object part.
class RewardControllerFactory : public IRewardControllerFactory, public InjectingFactory {
public:
    Ref<IRewardController> Create(const Ref<RewardModel>& model) override {
        // Leaves the choice of the controller's class to RewardController::Create, which gets the
        // container along with the model.
        return RewardController::Create(*_container, model);
    }
};

class RewardStepModelFactory : public IRewardStepModelFactory {
public:
    Ref<RewardStepModel> Create(int goal) override { return New<RewardStepModel>(goal); }
};

class RewardStepControllerFactory : public IRewardStepControllerFactory {
public:
    Ref<IRewardStepController> Create(const Ref<RewardStepModel>& model) override {
        return New<RewardStepController>(model);
    }
};

class SeasonPassModelFactory : public ISeasonPassEventModelFactory, public InjectingFactory {
public:
    Ref<SeasonPassEventModel> Create(const Ref<GalvoraSeasonPassEventStaticModel>& staticModel) override {
        const Ref<SeasonPassEventModel> model = _container->Create<SeasonPassEventModel>(staticModel);
        // Initialize runs after the container has built the model and before anyone else gets it.
        // Code that makes a model without this factory has to call it itself.
        model->Initialize();
        return model;
    }
};

class SeasonPassControllerFactory : public ISeasonPassEventControllerFactory, public InjectingFactory {
public:
    // Takes the model as it is and does not initialize it, so it should come from
    // SeasonPassModelFactory.
    Ref<SeasonPassEventController> Create(const Ref<SeasonPassEventModel>& model) override {
        return _container->Create<SeasonPassEventController>(model);
    }
};

} // namespace

REGISTER(SeasonPassRepository);
// Registered once for the base, which holds the Describe that the three container factories
// inherit.
REGISTER(InjectingFactory);

// Each interface is paired with the class that serves it, so replacing an implementation means
// changing one line here. Types given to Install are not paired here, and the use cases are bound
// as concrete classes.
void SeasonPassGameInstaller::InstallBindings(Container& container) {
    container.Bind<IRewardModelFactory>().To<RewardModelFactory>();
    container.Bind<IRewardControllerFactory>().To<RewardControllerFactory>();
    container.Install<IUISeasonPassRewardModelFactory>();
    container.Bind<IRewardStepModelFactory>().To<RewardStepModelFactory>();
    container.Bind<IRewardStepControllerFactory>().To<RewardStepControllerFactory>();
    container.Bind<ISeasonPassEventRepository>().To<SeasonPassRepository>();
    container.Bind<ISeasonPassEventModelFactory>().To<SeasonPassModelFactory>();
    container.Bind<ISeasonPassEventControllerFactory>().To<SeasonPassControllerFactory>();
    container.Install<ISeasonPassEventsEmitter>();
    container.Install<IUISeasonPassRewardsService>();
    container.BindWithInterfaces<SeasonPassBonusUseCase>();
    container.Bind<SeasonPassPointsUseCases>();
    container.Bind<ISeasonPassEventEnableService>().To<SeasonPassEventEnableService>();
    container.Bind<SeasonPassQuestsUseCases>();
    BindCalls<CallStartSeasonPassEvent, CallClaimSeasonPassReward, CallClaimAllSeasonPassRewards>(container);
}

} // namespace game
