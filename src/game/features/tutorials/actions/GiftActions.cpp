// What a tutorial's graph can give and offer. Only graphs name these classes.

#include "engine/ui/RectTransform.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/base/server/calls/CallGiveItemOnce.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/managers/GeneratorManagersUseCases.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/tutorials/actions/TutorialAction.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game::actions {

/// Has the server open a box, and sends `SpinOk` once the player has seen the prizes.
class FreeSpinAction : public TutorialAction {
public:
    static void Describe(Type<FreeSpinAction>& type) {
        INJECT(_spinsAdapter, _rewardsUIService);
        FIELDS(SpinOk, SpinFail);
    }

private:
    void OnEnter() override {
        // A failed spin sends SpinFail at once, with nothing shown. A successful one goes through
        // OnSpun first.
        _spinsAdapter->LaunchSpin(SpinId(), {this, &FreeSpinAction::OnSpun}, {this, [this] { SendEvent(SpinFail); }});
    }

    // The one thing a subclass supplies; the launch, the display of the prizes and both events are
    // shared.
    virtual std::string SpinId() const = 0;

    void OnSpun(const GalvoraSpinsAdapter::Prizes& prizes) {
        // The event is handed over as a callback, so the graph does not move on when the prizes
        // arrive but when the rewards service calls back.
        _rewardsUIService->ShowRewards(prizes, Sending(SpinOk), eRewardsMenuType::GACHA_BALL);
    }

    Inject<GalvoraSpinsAdapter> _spinsAdapter;
    Inject<IRewardsUIService> _rewardsUIService;
    GraphEvent SpinOk;
    GraphEvent SpinFail;
};
REGISTER(FreeSpinAction);

// Has no Describe of its own: the services and the two events are those of the base class.
class GiveFreeGacha : public FreeSpinAction {
    std::string SpinId() const override { return "COMMON_GACHA_SPIN_FREE"; }
};
REGISTER(GiveFreeGacha);

class GiveFreeLegendaryRide : public FreeSpinAction {
    std::string SpinId() const override { return "TUTORIAL_FREE_LEGENDARY_RIDE"; }
};
REGISTER(GiveFreeLegendaryRide);

/// Gives the gems that buy what the first manager lacks for his next level.
class GiveGemsForManagerLevelUp : public TutorialAction {
public:
    static void Describe(Type<GiveGemsForManagerLevelUp>& type) {
        INJECT(_generatorManagersSystem, _generatorManagersUseCases, _callFactory, _currencyRewardsUseCases);
        FIELDS(successEvent, failEvent);
    }

private:
    void OnEnter() override {
        // Checked before the cost is asked for, since that is the cost of a level for this very
        // manager. Without him the graph hears failEvent and the server is not called.
        if (!_generatorManagersSystem->Find(FIRST_MANAGER)) {
            SendEvent(failEvent);
            return;
        }
        // Worked out once and captured, so that the sum shown is the sum asked for. At a cost of
        // 30, the call is for 30 gems and OnGiven shows 30, even if the cost has changed by the
        // time the reply comes.
        const int cost = _generatorManagersUseCases->GetGemsCostToLevelUp(FIRST_MANAGER);
        const Ref<CallAddPremium> call = _callFactory->Create<CallAddPremium>();
        call->SetCurrency(CurrencyIds::Gems);
        call->SetAmount(cost);
        call->Call({this, [this, cost] { OnGiven(cost); }}, {this, [this] { SendEvent(failEvent); }});
    }

    // Runs only after the server has accepted the call, so no gems are shown for a refused one.
    void OnGiven(int gems) {
        _currencyRewardsUseCases->ShowCurrencyReward({.CurrencyType = CurrencyIds::Gems,
                                                      .Amount = static_cast<double>(gems),
                                                      .Source = _uiSystem->UIContainer().GetNode()});
        // Sent straight after the display is started, without waiting for it to end. A state that
        // follows must not count on the gems having finished their show.
        SendEvent(successEvent);
    }

    static constexpr const char* FIRST_MANAGER = "MANAGER_NATE_NUTS";

    Inject<IGeneratorManagersSystem> _generatorManagersSystem;
    Inject<GeneratorManagersUseCases> _generatorManagersUseCases;
    Inject<CallFactory> _callFactory;
    Inject<CurrencyRewardsUseCases> _currencyRewardsUseCases;
    GraphEvent successEvent;
    GraphEvent failEvent;
};
REGISTER(GiveGemsForManagerLevelUp);

/// Gives the points for a ride's next construction, and finishes once the player has seen them.
class GiveDiscoveryPointsForConstructionStart : public TutorialAction {
public:
    static void Describe(Type<GiveDiscoveryPointsForConstructionStart>& type) {
        INJECT(_currenciesSystem, _rewardsUIService, _saveSystem);
        FIELDS(GeneratorId);
    }

private:
    void OnEnter() override {
        const Ref<GeneratorModelBase> ride = _marketSystem->FindModel(GeneratorId.Value());
        // An unknown ride counts as 0 points, just like one with nothing to pay for. Either way
        // the action finishes without adding, saving or showing anything.
        const int points = ride ? PointsToStart(*ride) : 0;
        if (points <= 0) {
            Finish();
            return;
        }
        const std::string currency = ResourceUtils::ToStaticId(eResource::DISCOVERY_POINTS);
        // Added and saved before the display, so the points do not depend on the player staying
        // until the popup is closed.
        _currenciesSystem->Add(currency, points, {"TUTORIAL", "CONSTRUCTION_START_DISCOVERY_POINTS", ride->id});
        _saveSystem->Save(); // The tutorial has been completed, and does not give them again.
        // Finishing is passed as the callback, which keeps the graph in this state while the
        // rewards are on the screen.
        _rewardsUIService->ShowRewards(
            GachaPrizes{New<GachaPrizesModel>(EnumName(GachaType::RESOURCES), currency, points)}, Finishing());
    }

    // Gives the whole price of the next construction, or 0 if there is none; what the player
    // already holds is not subtracted here. A ride below level 1 that must first be built takes
    // its price from the static model, and any other case looks for a milestone on the way to the
    // next level.
    int PointsToStart(const GeneratorModelBase& ride) const {
        if (ride.Level() < 1 && _marketSystem->RequiresFirstBuildConstruction(ride.id)) {
            return ride.StaticModel()->first_build_research_token_cost;
        }
        // For a ride at level 9 this asks about the step from 9 to 10. A negative result means
        // that no construction blocks it.
        const int milestone = ride.GetBlockingConstructionMilestoneLevel(ride.Level(), ride.Level() + 1);
        int points = 0;
        // Only there because the call fills it in; the duration is not used.
        int seconds = 0;
        // The milestone's data is read only for a valid level, and a failed read also gives 0, so
        // OnEnter never sees a negative or half-filled price from here.
        return milestone >= 0 && ride.TryGetConstructionMilestoneData(milestone, points, seconds) ? points : 0;
    }

    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<SaveSystem> _saveSystem;
    GraphText GeneratorId;
};
REGISTER(GiveDiscoveryPointsForConstructionStart);

/// Gives two hours without advertisements. The server refuses the token a second time, and then it just finishes.
class GiveItemOnceCallAction : public TutorialAction {
public:
    static void Describe(Type<GiveItemOnceCallAction>& type) {
        INJECT(_callFactory, _rewardsUIService);
        FIELDS(failEvent);
    }

private:
    void OnEnter() override {
        const Ref<CallGiveItemOnce> call = _callFactory->Create<CallGiveItemOnce>();
        // The same token goes out on every run, which is what lets the server recognise a repeat.
        // Changing it would make the gift a new one.
        call->SetToken(TOKEN);
        call->SetData({{ITEM_ID, 1}});
        // Tells two kinds of failure apart. A fatal error goes to the graph as failEvent; any
        // other reply, such as the refusal of a second gift, lets the tutorial go on without a
        // popup.
        const auto onFailed = [this](CallBase& reply) {
            if (reply.result == RESULT_FATAL_ERROR) {
                SendEvent(failEvent);
            } else {
                Finish();
            }
        };
        call->Call({this, [this] { OnGiven(); }}, {this, onFailed});
    }

    void OnGiven() {
        _rewardsUIService->ShowRewards(GachaPrizes{New<GachaPrizesModel>("ITEM", ITEM_ID, 1)});
        // Finishes while the reward may still be on the screen, as no callback is passed to
        // ShowRewards here.
        Finish();
    }

    static constexpr const char* TOKEN = "jkxjh_hcpqxvpm";
    static constexpr const char* ITEM_ID = "NO_ADS_ITEM_2H";

    Inject<CallFactory> _callFactory;
    Inject<IRewardsUIService> _rewardsUIService;
    GraphEvent failEvent;
};
REGISTER(GiveItemOnceCallAction);

/// Finishes only when there is no such sale; otherwise its state is left on one of the popup's events.
class ShowClientSaleFullScreen : public TutorialAction {
public:
    static void Describe(Type<ShowClientSaleFullScreen>& type) {
        INJECT(_clientSaleService);
        FIELDS(clientSaleId);
    }

private:
    void OnEnter() override {
        // Looked up once, on entering the state; a sale that appears later is not picked up.
        if (const Ref<SaleStaticModel> sale = _clientSaleService->GetClientSaleById(clientSaleId.Value())) {
            _uiSystem->Popups->ShowClientSalePopup(sale);
        } else {
            Finish();
        }
    }

    Inject<ClientSaleService> _clientSaleService;
    GraphText clientSaleId;
};
REGISTER(ShowClientSaleFullScreen);

} // namespace game::actions
