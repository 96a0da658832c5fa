/*
 * Fills a ride's vault with time and pays it out. Tick adds to vaultSeconds in the ride's model
 * until the generation time is reached, and the state then becomes WAITING_FOR_COLLECT. From there
 * each tick either asks the use cases to collect or shows the alert. The use cases find the ride
 * by its id and call Collect on this same object, which pays and starts the filling again. The
 * factory decides which buildings get such a vault and which get the empty one.
 */
#include "game/park/generators/vault/GeneratorVaultSubController.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/managers/GeneratorManagerView.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/ui/GeneratorManagerAutomatizationArrowWidget.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/controllers/GeneratorControllerCommon.h"
#include "game/park/generators/manager/GeneratorManagerSubController.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/vault/GeneratorVaultEventsEmitter.h"
#include "game/park/generators/vault/GeneratorVaultUseCases.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

/// Says whether the manager empties the vault.
class AutomationArrowModel : public IGeneratorManagerAutomatizationArrowWidgetUIModel {
public:
    explicit AutomationArrowModel(IGeneratorVaultSubController& vault) : _vault(vault) {}

    eState State() const override { return _vault->CanBeAutoCollected() ? eState::ACTIVE : eState::DISABLED; }

private:
    // Weak, because the vault itself holds this model in _arrowModel, and two strong references
    // would keep each other alive.
    Weak<IGeneratorVaultSubController> _vault;
};

} // namespace

DESCRIBE(GeneratorVaultSubController) {
    INJECT(_vipSystem, _currenciesSystem, _useCases, _eventsEmitter);
}

GeneratorVaultSubController::GeneratorVaultSubController(GeneratorControllerCommon& generator)
    : _generator(generator) {}

void GeneratorVaultSubController::Initialize() {
    _arrowModel = New<AutomationArrowModel>(*this);
    _generator->View()->SetVaultBarWidgetModel(this);
    _generator->View()->SetVaultArrowWidgetModel(_arrowModel);
}

void GeneratorVaultSubController::Tick(float deltaTime) {
    GeneratorViewBase& view = *_generator->View();
    // The early return also stops the clock: vaultSeconds keeps its value during construction, and
    // filling goes on from there afterwards.
    if (_generator->Model()->IsConstructionInProgress()) {
        view.HideVaultReadyAlert();
        view.SetIsVaultVisible(false);
        RefreshManagerVaultState(false);
        return;
    }

    if (CanBeCollected()) {
        WaitingForCollectTick();
    } else {
        GeneratingTick(deltaTime);
    }
    if (_viewThrottle.Advance(deltaTime)) {
        RefreshView();
    }
}

void GeneratorVaultSubController::RefreshView() {
    // The bar stays hidden until the use cases allow automation to be shown, but the vault fills
    // all the same.
    _generator->View()->SetIsVaultVisible(!_useCases->ShouldAutomationBeHidden());
    _generator->View()->RefreshVaultBar();
    RefreshManagerVaultState(CanBeAutoCollected());
}

void GeneratorVaultSubController::GeneratingTick(float deltaTime) {
    GeneratorModelCommon& ride = *_generator->Model();
    ride.vaultSeconds += deltaTime;
    if (ride.vaultSeconds >= GetGenerationTime()) {
        // Collecting or showing the alert starts on the next tick, since this one has already
        // chosen its branch.
        ride.vaultState = eGeneratorVaultState::WAITING_FOR_COLLECT;
    }
}

void GeneratorVaultSubController::WaitingForCollectTick() {
    if (CanBeAutoCollected()) {
        // It goes through the use cases and not straight to Collect, so that the manager's
        // animation and the money feedback are played too.
        _useCases->AutoCollect(_generator->GetId());
    } else {
        _generator->View()->ShowVaultReadyAlert();
    }
}

void GeneratorVaultSubController::RefreshManagerVaultState(bool isAutomated) {
    const Ref<IGeneratorManagerController> manager = _generator->Manager()->ManagerController();
    // A ride may have no hired manager, or one without a view, and there is then nothing to mark.
    if (!manager || !manager->View()) {
        return;
    }
    if (isAutomated) {
        manager->View()->ShowAsVaultAutoActive();
    } else {
        manager->View()->ShowAsVaultAutoInactive();
    }
}

float GeneratorVaultSubController::GetGenerationTime() const {
    return _generator->Model()->StaticModel()->vault_generation_time;
}

double GeneratorVaultSubController::GetGenerationAmount() const {
    // A vault pays as much, for the time that it takes, as an average VIP does.
    const float vipVisits = GetGenerationTime() / _vipSystem->GetMiddleVipMoneyDelay();
    // With a generation time of 600 s and a VIP delay of 120 s, vipVisits is 5. If the ride makes
    // 8 in one second and the VIP multiplier is 30, the vault holds 8 * 30 * 5 = 1200.
    const double amount =
        GetGeneratorProduction(SECONDS_FOR_RIDE_GENERATION) * _vipSystem->GetMiddleVipMoneyMultiplier() * vipVisits;
    // Amounts below 1 keep their fraction, since rounding 0.6 down would pay nothing, while 12.9
    // becomes 12.
    return amount < 1 ? amount : std::floor(amount);
}

double GeneratorVaultSubController::GetGeneratorProduction(float seconds) const {
    const GeneratorModelCommon& ride = *_generator->Model();
    // A run may be a fraction: 1 second of a 20 second ride is 0.05 runs. With a production of 10,
    // a capacity of 16 and a multiplier of 1, that gives 8.
    const float runs = seconds / _generator->GetRideDuration(false);
    return ride.GetCurrentProduction() * runs * ride.GetClientsCapacity() *
           ride.StaticModel()->vault_generation_multiplier;
}

void GeneratorVaultSubController::SetRemainingTime(float seconds) {
    if (!CanBeCollected()) {
        // With a generation time of 600 s and 150 s remaining, vaultSeconds becomes 450. A
        // remaining time of 0 fills the vault, and the next generating tick changes its state. One
        // that already waits to be collected is left alone.
        _generator->Model()->vaultSeconds = GetGenerationTime() - seconds;
    }
}

bool GeneratorVaultSubController::CanBeCollected() const {
    return _generator->Model()->vaultState == eGeneratorVaultState::WAITING_FOR_COLLECT;
}

bool GeneratorVaultSubController::CanBeAutoCollected() const {
    return _useCases->IsAutomationUnlocked(*_generator);
}

double GeneratorVaultSubController::Collect() {
    if (!CanBeCollected()) {
        return 0;
    }
    const double amount = GetGenerationAmount();
    // The vault is reset before the money is added and the event is sent, so a nested call to
    // Collect from either would get 0 and not pay twice.
    _generator->Model()->vaultState = eGeneratorVaultState::GENERATING;
    _generator->Model()->vaultSeconds = 0;

    _currenciesSystem->Add(CurrencyIds::Money, amount, {CURRENCY_CONTEXT}, std::nullopt, false, _generator->GetId());
    _eventsEmitter->OnVaultMoneyCollected(_generator->GetId(), amount);
    _generator->View()->HideVaultReadyAlert();
    _generator->View()->RefreshVaultBar();
    return amount;
}

double GeneratorVaultSubController::CurrentAmount() const {
    // The bar's progress is measured in seconds, not money. A full vault answers the exact
    // maximum, because vaultSeconds can run past it by part of a tick.
    return CanBeCollected() ? GetGenerationTime() : _generator->Model()->vaultSeconds;
}

NumberToText GeneratorVaultSubController::NumberToTextMethod() const {
    return NumberUtils::ToReadableValue;
}

DESCRIBE(GeneratorVaultFactory) {
    INJECT(_container);
}

Ref<IGeneratorVaultSubController>
GeneratorVaultFactory::CreateGeneratorVaultSubController(GeneratorControllerCommon& generator) {
    const GeneratorModelCommon& model = *generator.Model();
    // A building needs all three for a real vault: the test switched on, an attraction ride and an
    // associated manager. The empty vault still reports the generation time but never yields
    // money.
    if (!TestABUtils::GeneratorVault() || !model.IsAttractionRide() || !model.HasManagerAssociated()) {
        return New<EmptyGeneratorVaultSubController>(model.StaticModel()->vault_generation_time);
    }
    const auto vault = _container->Create<GeneratorVaultSubController>(generator);
    vault->Initialize();
    return vault;
}

} // namespace game
