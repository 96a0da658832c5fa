/*
 * Runs the season passes as a group: it makes a controller for each pass that is not forced
 * inactive, ticks their offers, finds the current pass, and saves and loads them together with the
 * local rotation and the paid-ahead record. Initialize fills the controller map that the other
 * methods work on, so it has to run before saved data are loaded. Recovered purchases arrive over
 * the message bus and go to the latest pass. The module's bindings stand at the end.
 */
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassEventController.h"
#include "game/features/season_pass/SeasonPassRepository.h"
#include "game/features/season_pass/quests/SeasonPassQuestsService.h"
#include "game/features/season_pass/schedule/SeasonPassLocalTemporaryEventDataSystem.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"

namespace game {

namespace {

// Local to this file; other code reaches it through the ISeasonPassEventSystem binding below.
class SeasonPassEventSystem : public ISeasonPassEventSystem {
public:
    static void Describe(Type<SeasonPassEventSystem>& type) {
        INJECT(_repository, _modelFactory, _controllerFactory, _localRotation, _paidAhead, _messageBus);
    }

    void Initialize() override {
        _localRotation->Initialize();
        // Lets a repeated Initialize start afresh, without keeping a controller for a pass that
        // has since been forced inactive or dropped from the repository.
        _seasonPassControllers.Clear();
        for (const Ref<GalvoraSeasonPassEventStaticModel>& pass : _repository->GetSeasonPasses()) {
            if (!pass->isForcedInactive) {
                const Ref<SeasonPassEventController> controller =
                    _controllerFactory->Create(_modelFactory->Create(pass));
                controller->Initialize();
                _seasonPassControllers.Set(pass->id, controller);
            }
        }
    }

    void Tick(float deltaTime) override {
        // Comes first, so that the offer checks run after this tick's rotation update.
        _localRotation->Tick(deltaTime);
        CheckOfferActivations();
    }

    // One check is made, however long the game was away, because the offer check takes no
    // duration.
    void SimulateOffline() override { CheckOfferActivations(); }

    List<Ref<ISeasonPassEventController>> EventControllers() const override {
        // Built anew to turn the concrete references into interface ones. The caller may change
        // the list without affecting the map.
        List<Ref<ISeasonPassEventController>> controllers;
        controllers.AddRange(_seasonPassControllers.Values());
        return controllers;
    }

    Ref<ISeasonPassEventController> GetCurrentSeasonPass() const override {
        // If several passes are active at once, the order of the map settles which one is current.
        for (const auto& [id, controller] : _seasonPassControllers) {
            if (controller->IsActive()) {
                return controller;
            }
        }
        return nullptr;
    }

    Ref<SeasonPassEventDynamicModel> GetSeasonPassEventDynamicModel(const std::string& staticId) const override {
        return _repository->GetSeasonPassDynamicModel(staticId);
    }

    Ref<SeasonPassSystemPersistentData> GeneratePersistentData() override {
        const Ref<SeasonPassSystemPersistentData> record = New<SeasonPassSystemPersistentData>();
        for (const auto& [id, controller] : _seasonPassControllers) {
            record->seasonPasses.Add(controller->GeneratePersistentData());
        }
        record->localSystem = _localRotation->GeneratePersistentData();
        // Stored by value, so later changes to the live object do not reach a record already made.
        record->paidAhead = *_paidAhead;
        return record;
    }

    void LoadPersistentData(const Ref<SeasonPassSystemPersistentData>& record) override {
        if (!record) {
            return;
        }
        for (const SeasonPassPersistentData& saved : record->seasonPasses) {
            // Empty for a saved pass that has no controller now, such as one forced inactive since
            // the save. Its record is passed over and the others still load.
            if (const Ref<SeasonPassEventController> controller = _seasonPassControllers.GetOr(saved.id)) {
                controller->LoadPersistentData(saved);
            }
        }
        // A record without this part leaves the rotation as it stands.
        if (record->localSystem) {
            _localRotation->LoadPersistentData(*record->localSystem);
        }
        *_paidAhead = record->paidAhead;
    }

private:
    // Subscribes here and not in a constructor because _messageBus is itself injected.
    void OnInject() override { _messageBus->SubscribeAll(this, &SeasonPassEventSystem::OnPurchaseRecovered); }

    void OnPurchaseRecovered(const InAppRecoveredEvent& event) {
        // Without a single controller, as before Initialize, the event has no effect here.
        if (const Ref<SeasonPassEventController> pass = LatestPass()) {
            pass->OnPurchaseRecovered(event.inAppId);
        }
    }

    /// The current one, or else the one whose season ended last.
    Ref<SeasonPassEventController> LatestPass() const {
        if (const Ref<ISeasonPassEventController> current = GetCurrentSeasonPass()) {
            // GetCurrentSeasonPass returns the interface, so the concrete controller is fetched
            // from the map again. The key exists, because Initialize stores controllers under the
            // same static id that Model()->Id() returns.
            return _seasonPassControllers.At(current->Model()->Id());
        }
        List<Ref<SeasonPassEventController>> passes = _seasonPassControllers.Values();
        // Ascending, so the last entry ended latest: of ends 100, 300 and 200, the pass with 300
        // is taken. A pass that has had no season yet has 0 and sorts first, so it is chosen only
        // when no pass has a later end.
        passes.SortBy([](const auto& pass) { return pass->Model()->EndTimestamp; });
        return passes.IsEmpty() ? nullptr : passes.Last();
    }

    void CheckOfferActivations() {
        // Covers inactive passes too; whether a pass is active is not asked here.
        for (const auto& [id, controller] : _seasonPassControllers) {
            controller->CheckOfferActivations();
        }
    }

    Inject<ISeasonPassEventRepository> _repository;
    Inject<ISeasonPassEventModelFactory> _modelFactory;
    Inject<ISeasonPassEventControllerFactory> _controllerFactory;
    Inject<SeasonPassLocalTemporaryEventDataSystem> _localRotation;
    Inject<SeasonPassPaidAhead> _paidAhead;
    Inject<IMessageBus> _messageBus;
    // Keyed by the pass's static id, which is also the id that saved records are matched by.
    Map<std::string, Ref<SeasonPassEventController>> _seasonPassControllers;
};

} // namespace

// Has to stand in this file, since the class is in an unnamed namespace and cannot be named
// elsewhere.
REGISTER(SeasonPassEventSystem);

void SeasonPassModuleInstaller::InstallBindings(Container& container) {
    container.Bind<ISeasonPassEventSystem>().To<SeasonPassEventSystem>();
    // Bound without an interface, because the controllers and the event system inject it by its
    // concrete type.
    container.Bind<SeasonPassPaidAhead>();
    container.Bind<ISeasonPassQuestsService>().To<SeasonPassQuestsService>();
    container.Install<ITemporaryEventDataService>();
}

} // namespace game
