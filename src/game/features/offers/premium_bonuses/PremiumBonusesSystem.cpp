#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/features/offers/premium_bonuses/PremiumBonusGameStaticModel.h"
#include "game/features/offers/premium_bonuses/PremiumBonusesUseCases.h"
#include "game/features/quests/QuestConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(PremiumBonusPersistentData) {
    FIELDS(id, isUnlocked);
}

DESCRIBE(PremiumBonusesSystemPersistetData) {
    FIELDS(premiumBonuses);
}

/// Reads a row of the table.
class PremiumBonusStaticModel : public IPremiumBonusStaticModel {
public:
    explicit PremiumBonusStaticModel(const Ref<PremiumBonusGameStaticModel>& row) : _row(row) {}

    std::string Id() const override { return _row->id; }
    std::string GeneratorId() const override { return _row->generator_id; }
    std::string BonusId() const override { return _row->bonus_id; }
    float BonusValue() const override { return _row->bonus_value; }
    int Price() const override { return _row->price; }

private:
    Ref<PremiumBonusGameStaticModel> _row;
};

class PremiumBonusModel : public IPremiumBonusModel {
public:
    Ref<IPremiumBonusStaticModel> StaticModel() const override { return staticModel; }
    bool IsUnlocked() const override { return isUnlocked; }

    Ref<IPremiumBonusStaticModel> staticModel;
    bool isUnlocked = false;
};

/// Adds its bonus to its ride's stats.
class PremiumBonusController : public IPremiumBonusController {
public:
    static void Describe(Type<PremiumBonusController>& type);

    explicit PremiumBonusController(const Ref<IPremiumBonusStaticModel>& record) { _model->staticModel = record; }

    Ref<IPremiumBonusModel> Model() const override { return _model; }
    void Unlock() override;
    /// Unlocks it without a show, as a load does.
    void ApplyBonus();

private:
    void RefreshRide(GeneratorControllerBase& ride, ePremiumBonus kind);

    Inject<IBonusesSystem> _bonusesSystem;
    Inject<MarketSystem> _marketSystem;
    Ref<PremiumBonusModel> _model = New<PremiumBonusModel>();
};

DESCRIBE(PremiumBonusController) {
    INJECT(_bonusesSystem, _marketSystem);
}

void PremiumBonusController::Unlock() {
    ApplyBonus();
    const Ref<GeneratorControllerBase> ride = _marketSystem->FindController(_model->staticModel->GeneratorId());
    if (const auto kind = ParseEnum<ePremiumBonus>(_model->staticModel->BonusId()); kind && ride) {
        RefreshRide(*ride, *kind);
    }
}

void PremiumBonusController::ApplyBonus() {
    const IPremiumBonusStaticModel& record = *_model->staticModel;
    _model->isUnlocked = true;
    _bonusesSystem->UpdateLocalBonus(record.GeneratorId(), record.BonusId(), record.Id(), record.BonusValue());
}

void PremiumBonusController::RefreshRide(GeneratorControllerBase& ride, ePremiumBonus kind) {
    const std::string zone = _model->staticModel->GeneratorId();
    switch (kind) {
    case ePremiumBonus::INCOME_BONUS:
        _marketSystem->FindView(zone)->RefreshTicketOffice();
        break;
    case ePremiumBonus::SPEED_BONUS:
        _marketSystem->FindView(zone)->RefreshPremiumBonusSpeedParticles();
        break;
    case ePremiumBonus::CAPACITY_BONUS:
        _marketSystem->SetStatistic(QuestConstants::GetBuildCabinStatistic(zone), ride.Model()->GetClientsCapacity());
        break;
    }
}

/// A controller for each row of the table.
class PremiumBonusesSystem : public IPremiumBonusesSystem {
public:
    static void Describe(Type<PremiumBonusesSystem>& type);

    void Initialize() override;
    void Dispose() override { _controllers.Clear(); }
    Ref<IPremiumBonusController> Find(const std::string& id) const override { return _controllers.GetOr(id); }
    List<Ref<IPremiumBonusController>> FindAll(const Filter& filter) const override;
    Ref<IPremiumBonusController> FindFirst(const Filter& filter) const override;
    Ref<PremiumBonusesSystemPersistetData> GeneratePersistentData() const override;
    void LoadPersistentData(const Ref<PremiumBonusesSystemPersistetData>& record) override;

private:
    Inject<Container> _container;
    Inject<MarketGameStaticModel> _staticModel;
    Map<std::string, Ref<PremiumBonusController>> _controllers;
};

DESCRIBE(PremiumBonusesSystem) {
    INJECT(_container, _staticModel);
}

void PremiumBonusesSystem::Initialize() {
    _controllers.Clear();
    for (const auto& [id, row] : _staticModel->premiumBonuses) {
        _controllers.Add(id, _container->Create<PremiumBonusController>(New<PremiumBonusStaticModel>(row)));
    }
}

List<Ref<IPremiumBonusController>> PremiumBonusesSystem::FindAll(const Filter& filter) const {
    List<Ref<IPremiumBonusController>> found;
    found.AddRange(_controllers.Values().Where([&](const auto& bonus) { return filter(*bonus); }));
    return found;
}

Ref<IPremiumBonusController> PremiumBonusesSystem::FindFirst(const Filter& filter) const {
    return _controllers.Values().FindOrDefault([&](const auto& bonus) { return filter(*bonus); });
}

Ref<PremiumBonusesSystemPersistetData> PremiumBonusesSystem::GeneratePersistentData() const {
    const auto record = New<PremiumBonusesSystemPersistetData>();
    for (const auto& [id, bonus] : _controllers) {
        if (bonus->Model()->IsUnlocked()) {
            record->premiumBonuses.Add({id, true});
        }
    }
    return record;
}

void PremiumBonusesSystem::LoadPersistentData(const Ref<PremiumBonusesSystemPersistetData>& record) {
    if (!record) {
        return;
    }
    for (const PremiumBonusPersistentData& saved : record->premiumBonuses) {
        if (saved.isUnlocked && _controllers.Contains(saved.id)) {
            _controllers.At(saved.id)->ApplyBonus();
        }
    }
}

void PremiumBonusesModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IPremiumBonusesSystem>().To<PremiumBonusesSystem>();
    container.Bind<PremiumBonusesUseCases>();
}

} // namespace game
