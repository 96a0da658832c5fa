/*
 * Answers what the researches need from the rest of the park: their tables, whether they are open,
 * and the gems to pay with. The repository wraps rows of the static tables in read-only models,
 * and the availability service takes its goals from that same repository. The currency service
 * reads the balance from the user and hands the spending to an adapter, whose callbacks bring the
 * outcome. The installer at the end ties each interface to its class, so callers depend on the
 * interfaces alone.
 */
#include "game/base/data/user/UserController.h"
#include "game/base/server/CallBase.h"
#include "game/features/researches/GameResearchesSettingsStaticModel.h"
#include "game/features/researches/ResearchesPorts.h"
#include "game/park/currencies/SpendPremiumResourceAdapter.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

/// A row of the table of researches.
class ResearchStaticModel : public IResearchStaticModel {
public:
    explicit ResearchStaticModel(const Ref<GameResearchStaticModel>& row) : _row(row) {}

    const std::string& Id() const override { return _row->id; }
    const List<int>& Cost() const override { return _row->cost; }
    const List<float>& BonusPerLevel() const override { return _row->bonus_per_level; }
    const std::string& Icon() const override { return _row->icon; }
    const std::string& ResearchRequirement() const override { return _row->research_requirement; }
    eGameResearchType ResearchType() const override { return _row->ResearchType(); }

private:
    // The getters that return references point into this row, so what they return must not be kept
    // longer than the row.
    Ref<GameResearchStaticModel> _row;
};

/// A row of the table of their settings.
class ResearchesSettingStaticModel : public IResearchesSettingStaticModel {
public:
    explicit ResearchesSettingStaticModel(const Ref<GameResearchesSettingsStaticModel>& row) : _row(row) {}

    const std::string& Id() const override { return _row->id; }
    const List<std::string>& GoalParameters() const override { return _row->goal_parameters; }
    const List<float>& GoalValues() const override { return _row->goal_values; }

private:
    Ref<GameResearchesSettingsStaticModel> _row;
};

/// Reads the park's tables.
class ResearchStaticModelsRepository : public IResearchStaticModelsRepository {
public:
    static void Describe(Type<ResearchStaticModelsRepository>& type) { INJECT(_staticModel); }

    List<std::string> GetResearchesIds() const override { return _staticModel->researches.Keys(); }

    Ref<IResearchStaticModel> GetStaticModel(const std::string& id) const override {
        // The row is looked up anew on each call and gets a new wrapper, so two models of one
        // research are different objects. Compare them by Id, not by pointer. An id without a row
        // gives null, which the caller has to check.
        const auto row = _staticModel->GetGameResearchStaticModel(id);
        return row ? New<ResearchStaticModel>(row) : nullptr;
    }

    Ref<IResearchesSettingStaticModel> GetSettingsStaticModel(const std::string& id) const override {
        // Null here is an ordinary answer: AreGoalsReached takes it to mean that there are no
        // goals.
        const auto row = _staticModel->GetGameResearchesSettingsStaticModel(id);
        return row ? New<ResearchesSettingStaticModel>(row) : nullptr;
    }

private:
    Inject<MarketGameStaticModel> _staticModel;
};
REGISTER(ResearchStaticModelsRepository);

/// Researches open when the server has switched them on and the player has reached their goals.
class ResearchesAvailableService : public IResearchesAvailableService {
public:
    // The name of the server's variable that opens the researches.
    static constexpr const char* RESEARCH_AVAILABLE_ID = "permanent_researches";
    // The one row of settings that is read here. Its goals hold for all researches together, not
    // for a single one.
    static constexpr const char* DEFAULT_SETTINGS_ID = "DEFAULT";

    static void Describe(Type<ResearchesAvailableService>& type) { INJECT(_dynamicModel, _marketSystem, _repository); }

    // The switch comes first: while it is off, the goals are not looked at.
    bool IsAvailable() const override { return IsSwitchedOn() && AreGoalsReached(); }

private:
    /// The variable holds JSON, in which the word may stand with or without quotes.
    bool IsSwitchedOn() const {
        // Case does not matter, so True and "TRUE" both open the researches. Any other text, such
        // as 1, yes or an empty one, keeps them closed.
        const std::string json = Trim(_dynamicModel->GetVariableString(RESEARCH_AVAILABLE_ID));
        return EqualsIgnoreCase(json, "true") || EqualsIgnoreCase(json, "\"true\"");
    }

    bool AreGoalsReached() const {
        const Ref<IResearchesSettingStaticModel> settings = _repository->GetSettingsStaticModel(DEFAULT_SETTINGS_ID);
        // Without a settings row there is nothing to reach, and the switch alone decides.
        // Otherwise the two lists are handed over together, a name in the first going with a value
        // in the second.
        return !settings || _marketSystem->UserMeetRequirements(settings->GoalParameters(), settings->GoalValues());
    }

    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<MarketSystem> _marketSystem;
    Inject<IResearchStaticModelsRepository> _repository;
};
REGISTER(ResearchesAvailableService);

/// Spends the gems on the server.
class ResearchesCurrencyService : public IResearchesCurrencyService {
public:
    static constexpr const char* RESOURCE = "gems";

    static void Describe(Type<ResearchesCurrencyService>& type) { INJECT(_userController, _spendAdapter); }

    int GetGemsAmount() const override { return _userController->GetResourceAmount(RESOURCE); }

    void SpendGems(int amount, const Action<>& onSuccess, const Action<>& onFail, const std::string& researchId,
                   const List<std::string>& context) override {
        // The callbacks are copied into the lambdas, because the references may be gone by the
        // time the adapter answers. The amount is passed on unchecked: the caller compares it with
        // the balance first.
        _spendAdapter->SpendGems(amount, {this, [onSuccess] { onSuccess(); }}, {this, [onFail] { onFail(); }},
                                 researchId, context);
    }

private:
    Inject<UserController> _userController;
    Inject<SpendPremiumResourceAdapter> _spendAdapter;
};
REGISTER(ResearchesCurrencyService);

void ResearchesServicesInstaller::InstallBindings(Container& container) {
    container.Bind<IResearchStaticModelsRepository>().To<ResearchStaticModelsRepository>();
    container.Bind<IResearchesAvailableService>().To<ResearchesAvailableService>();
    container.Bind<IResearchesCurrencyService>().To<ResearchesCurrencyService>();
}

} // namespace game
