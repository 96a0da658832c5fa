#pragma once

#include "game/features/researches/IResearchesSystem.h"

namespace game {

class MarketGameStaticModel;

/// The statistics that must have reached their values before anything can be researched.
class IResearchesSettingStaticModel : public virtual Object {
public:
    virtual const std::string& Id() const = 0;
    virtual const List<std::string>& GoalParameters() const = 0;
    virtual const List<float>& GoalValues() const = 0;
};

/// The tables of the researches. An unknown id answers nothing.
class IResearchStaticModelsRepository : public virtual Object {
public:
    virtual List<std::string> GetResearchesIds() const = 0;
    virtual Ref<IResearchStaticModel> GetStaticModel(const std::string& id) const = 0;
    virtual Ref<IResearchesSettingStaticModel> GetSettingsStaticModel(const std::string& id) const = 0;
};

/// Reads the park's tables.
class ResearchStaticModelsRepository : public IResearchStaticModelsRepository {
public:
    static void Describe(Type<ResearchStaticModelsRepository>& type);

    List<std::string> GetResearchesIds() const override;
    Ref<IResearchStaticModel> GetStaticModel(const std::string& id) const override;
    Ref<IResearchesSettingStaticModel> GetSettingsStaticModel(const std::string& id) const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
