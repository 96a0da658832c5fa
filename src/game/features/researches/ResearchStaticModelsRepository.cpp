/*
 * Gives the researches read-only access to their tables in the park's static model. A lookup by id
 * fetches the row and wraps it in a small adapter that implements the matching interface. The
 * adapters copy nothing: their getters return references into the row. Each successful lookup
 * creates a new adapter, so two results for one id are different objects over table data.
 */
#include "game/features/researches/ResearchStaticModelsRepository.h"

#include "game/features/researches/GameResearchesSettingsStaticModel.h"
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
    // Keeps the row alive for as long as the adapter, since the getters hand out references to its
    // members. Such a reference must not outlive the row.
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

DESCRIBE(ResearchStaticModelsRepository) {
    INJECT(_staticModel);
}

List<std::string> ResearchStaticModelsRepository::GetResearchesIds() const {
    return _staticModel->researches.Keys();
}

Ref<IResearchStaticModel> ResearchStaticModelsRepository::GetStaticModel(const std::string& id) const {
    const auto row = _staticModel->GetGameResearchStaticModel(id);
    // The row is tested before it is wrapped, because the adapter's getters dereference it without
    // a check. Callers get null for an unknown id.
    return row ? New<ResearchStaticModel>(row) : nullptr;
}

Ref<IResearchesSettingStaticModel> ResearchStaticModelsRepository::GetSettingsStaticModel(const std::string& id) const {
    const auto row = _staticModel->GetGameResearchesSettingsStaticModel(id);
    return row ? New<ResearchesSettingStaticModel>(row) : nullptr;
}

} // namespace game
