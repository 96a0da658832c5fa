/*
 * Keeps a controller for each research of the tables, answers what its bonus is, and sells its
 * next level for gems. Initialize builds the controllers at level 0, and LoadPersistentData then
 * sets the saved levels, so it has to come second. A purchase runs through GetRefusal, then the
 * currency service, and raises the level only in the callback of a successful payment. Until the
 * answer comes, the id stays in _idsBeingPaid, which refuses a second purchase of the same
 * research. Only ids and levels are saved; prices and bonuses are read from the tables.
 */
#include "engine/core/locale/Format.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/researches/ResearchStaticModelsRepository.h"
#include "game/features/researches/ResearchesAvailableService.h"
#include "game/features/researches/ResearchesCurrencyService.h"
#include "game/features/researches/ResearchesServicesInstaller.h"

namespace game {

DESCRIBE(ResearchPersistentModel) {
    FIELDS(id, level);
}

DESCRIBE(ResearchesPersistentModel) {
    FIELDS(researches);
}

/// The level of a research, which never leaves its table.
class ResearchModel : public IResearchModel {
public:
    ResearchModel(std::string id, const Ref<IResearchStaticModel>& staticModel)
        : _id(std::move(id)), _static(staticModel) {}

    const std::string& Id() const override { return _id; }
    Ref<IResearchStaticModel> Static() const override { return _static; }
    int Level() const override { return _level; }
    // The list of bonuses has an entry for level 0 too, so four entries give a highest level of 3.
    // An empty list gives 0 instead of -1, which keeps the range in SetLevel valid.
    int MaxLevel() const override { return std::max(_static->BonusPerLevel().Count() - 1, 0); }

    // Every change of level passes through here. A saved level of 7 becomes 3 when the table now
    // ends at 3, and a negative one becomes 0.
    void SetLevel(int level) { _level = Clamp(level, 0, MaxLevel()); }
    void LevelUp() { SetLevel(_level + 1); }

private:
    std::string _id;
    Ref<IResearchStaticModel> _static;
    int _level = 0;
};

/// Reads a research's tables at its level.
class ResearchController : public IResearchController {
public:
    explicit ResearchController(const Ref<ResearchModel>& model) : _model(model) {}

    Ref<IResearchModel> Model() const override { return _model; }
    float Bonus() const override { return GetBonusForLevel(_model->Level()); }

    float GetBonusForLevel(int level) const override {
        // At the highest level the argument is ignored and the current bonus is returned. A row
        // that asks for the level after the last, say 4 where 3 is the highest, thus gets the
        // bonus of 3.
        return ArrayUtils::SafeGet(_model->Static()->BonusPerLevel(), _model->IsAtMaxLevel() ? _model->Level() : level);
    }

    using IResearchController::GetLevelUpCost;
    double GetLevelUpCost(int level) const override {
        // The level is an index into the prices, held between 0 and the highest level: where that
        // is 3, asking for level 9 reads entry 3.
        return ArrayUtils::SafeGet(_model->Static()->Cost(), Clamp(level, 0, _model->MaxLevel()));
    }

    // Checks neither price nor requirement; that is done in ResearchesSystem before a purchase. At
    // the highest level it changes nothing.
    void LevelUp() { _model->LevelUp(); }
    void LoadPersistentData(const ResearchPersistentModel& record) { _model->SetLevel(record.level); }
    ResearchPersistentModel GeneratePersistentData() const { return {_model->Id(), _model->Level()}; }

private:
    Ref<ResearchModel> _model;
};

/// Holds the researches, and sells their levels.
class ResearchesSystem : public IResearchesSystem {
public:
    static void Describe(Type<ResearchesSystem>& type);

    void Initialize() override;
    void Dispose() override { _researches.Clear(); }
    bool IsAvailable() const override { return _availableService->IsAvailable(); }

    Ref<IResearchController> Find(const std::string& id) const override { return _researches.GetOr(id); }
    List<Ref<IResearchController>> Find(const Callback<bool(IResearchController&)>& predicate) const override;
    float GetResearchBonus(const std::string& id) const override;
    float GetResearchBonusForLevel(const std::string& id, int level) const override;

    bool IsRequirementFulfilled(const std::string& id) const override;
    bool CanLevelUp(const std::string& id, std::string& error) const override;
    bool LevelUpResearch(const std::string& id, const Action<>& onSuccess, const Action<>& onFail) override;

    Ref<ResearchesPersistentModel> GeneratePersistentData() const override;
    void LoadPersistentData(const Ref<ResearchesPersistentModel>& record) override;

private:
    /// Empty when the research can be bought.
    std::string GetRefusal(const std::string& id) const;

    Map<std::string, Ref<ResearchController>> _researches;
    // Ids whose payment has been sent and not yet answered. Initialize and Dispose leave this list
    // alone, so a payment under way still blocks a second one after the park is loaded anew.
    List<std::string> _idsBeingPaid;

    Inject<IResearchStaticModelsRepository> _repository;
    Inject<IResearchesAvailableService> _availableService;
    Inject<IResearchesCurrencyService> _currencyService;
};

DESCRIBE(ResearchesSystem) {
    INJECT(_repository, _availableService, _currencyService);
}

void ResearchesSystem::Initialize() {
    // The old controllers are dropped with their levels. Whoever still holds one reads a research
    // that the system no longer changes.
    _researches.Clear();
    for (const std::string& id : _repository->GetResearchesIds()) {
        // The model reads its table row without a check, so each id that the repository lists must
        // have a row there.
        _researches.Add(id, New<ResearchController>(New<ResearchModel>(id, _repository->GetStaticModel(id))));
    }
}

List<Ref<IResearchController>> ResearchesSystem::Find(const Callback<bool(IResearchController&)>& predicate) const {
    List<Ref<IResearchController>> found;
    for (const auto& [id, research] : _researches) {
        if (predicate(*research)) {
            found.Add(research);
        }
    }
    return found;
}

float ResearchesSystem::GetResearchBonus(const std::string& id) const {
    const Ref<IResearchController> research = Find(id);
    // An unknown id gives 0, which a caller that multiplies by the bonus has to allow for.
    return research ? research->Bonus() : 0;
}

float ResearchesSystem::GetResearchBonusForLevel(const std::string& id, int level) const {
    const Ref<IResearchController> research = Find(id);
    return research ? research->GetBonusForLevel(level) : 0;
}

bool ResearchesSystem::IsRequirementFulfilled(const std::string& id) const {
    const Ref<IResearchController> research = Find(id);
    if (!research) {
        return false;
    }
    const std::string requiredId = research->Model()->Static()->ResearchRequirement();
    const Ref<IResearchController> required = Find(requiredId);
    // A research with no requirement is open from the start. Otherwise the required one must exist
    // and have at least level 1; an id that is not in the tables keeps this research locked.
    return requiredId.empty() || (required && required->Model()->Level() > 0);
}

std::string ResearchesSystem::GetRefusal(const std::string& id) const {
    // The order matters: the first reason found is the one reported, and the checks after the
    // lookup need the research to exist.
    if (!IsAvailable()) {
        return "#RESEARCH# Researches are not available";
    }
    const std::string refused = "#RESEARCH# Research with id = " + id + " can't be upgraded";
    const Ref<IResearchController> research = Find(id);
    if (!research) {
        return refused + " because it does not exist";
    }
    if (research->Model()->IsAtMaxLevel()) {
        return refused + " because it has reached max level";
    }
    if (!IsRequirementFulfilled(id)) {
        return refused + " because don't fulfill its requirements";
    }
    // The level rises only after the payment, so without this check a second tap would pay the
    // price of the same level again.
    if (_idsBeingPaid.Contains(id)) {
        return refused + " while its last level is being paid";
    }
    if (const int gems = _currencyService->GetGemsAmount(); research->GetLevelUpCost() > gems) {
        return refused + Format(", not enough resources of type gems (have: {0}, required: {1}", gems,
                                research->GetLevelUpCost());
    }
    return {};
}

bool ResearchesSystem::CanLevelUp(const std::string& id, std::string& error) const {
    // The text is always overwritten, and is empty after a yes, so an old error does not linger in
    // the caller's string.
    error = GetRefusal(id);
    return error.empty();
}

bool ResearchesSystem::LevelUpResearch(const std::string& id, const Action<>& onSuccess, const Action<>& onFail) {
    // After a refusal neither callback runs; false is the only sign of it.
    if (std::string error; !CanLevelUp(id, error)) {
        Debug::LogError(error);
        return false;
    }
    // The park may be loaded anew before the reply, so the research is looked up again.
    const auto onPaid = [this, id, onSuccess] {
        // The id is released before onSuccess runs, so the caller may buy the next level from
        // within it.
        _idsBeingPaid.Remove(id);
        _researches.At(id)->LevelUp();
        onSuccess();
    };
    const auto onRefused = [this, id, onFail] {
        _idsBeingPaid.Remove(id);
        onFail();
    };
    const int gems = ToInt(Find(id)->GetLevelUpCost());
    // A free level needs no payment: it is raised at once, and onSuccess has already run when this
    // method returns.
    if (gems <= 0) {
        onPaid();
        return true;
    }
    // The id has to be noted before the call. Were the answer to come within SpendGems, adding it
    // afterwards would leave the research blocked for good.
    _idsBeingPaid.Add(id);
    _currencyService->SpendGems(gems, {this, onPaid}, {this, onRefused}, id, {"PREMIUM_RESEARCH", id, "LEVEL"});
    // True means that the purchase was started. Whether it was paid is told by the callbacks.
    return true;
}

Ref<ResearchesPersistentModel> ResearchesSystem::GeneratePersistentData() const {
    const Ref<ResearchesPersistentModel> record = New<ResearchesPersistentModel>();
    for (const auto& [id, research] : _researches) {
        record->researches.Add(id, research->GeneratePersistentData());
    }
    return record;
}

void ResearchesSystem::LoadPersistentData(const Ref<ResearchesPersistentModel>& record) {
    // With nothing saved, the levels stay as they are, which is 0 right after Initialize.
    if (!record) {
        return;
    }
    for (const auto& [id, saved] : record->researches) {
        // A saved research that has left the tables is skipped, and one that is missing from the
        // record keeps its present level.
        if (const Ref<ResearchController> research = _researches.GetOr(id)) {
            research->LoadPersistentData(saved);
        }
    }
}

/// The developer's handles on one research.
class ResearchesHack : public Component {
public:
    static void Describe(Type<ResearchesHack>& type);

    /// Free of charge, and without any check.
    void LevelUpResearch() { _researchesSystem->Find(_researchId).Cast<ResearchController>()->LevelUp(); }
    // Unlike the free level-up, this takes the player's way, with all the checks and the payment.
    void BuyResearch() { _researchesSystem->LevelUpResearch(_researchId, {}, {}); }

private:
    Inject<IResearchesSystem> _researchesSystem;
    std::string _researchId;
};

DESCRIBE(ResearchesHack) {
    INJECT(_researchesSystem);
    FIELDS(_researchId);
    METHODS(LevelUpResearch, BuyResearch);
}

/// Binds the system.
struct ResearchesDomainInstaller {
    static void InstallBindings(Container& container) { container.Bind<IResearchesSystem>().To<ResearchesSystem>(); }
};

void ResearchesModuleInstaller::InstallBindings(Container& container) {
    container.Install<ResearchesDomainInstaller>();
    container.Install<ResearchesServicesInstaller>();
}

} // namespace game
