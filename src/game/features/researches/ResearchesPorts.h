#pragma once

#include "game/features/researches/IResearchesSystem.h"

namespace game {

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

/// Knows whether the player may research yet.
class IResearchesAvailableService : public virtual Object {
public:
    virtual bool IsAvailable() const = 0;
};

/// The gems that researches are paid with.
class IResearchesCurrencyService : public virtual Object {
public:
    virtual int GetGemsAmount() const = 0;
    virtual void SpendGems(int amount, const Action<>& onSuccess, const Action<>& onFail, const std::string& researchId,
                           const List<std::string>& context) = 0;
};

/// Binds these to the park.
struct ResearchesServicesInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
