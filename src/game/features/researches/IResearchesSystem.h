#pragma once

#include "game/features/researches/GameResearchStaticModel.h"

namespace game {

/// The researches that the park's formulas read.
struct ResearchesConstants {
    static constexpr const char* BONUS_MORE_FOOD = "BONUS_MORE_FOOD";
    static constexpr const char* BONUS_GENEROUS_ADS = "BONUS_GENEROUS_ADS";
    static constexpr const char* BONUS_MORE_INVESTORS = "BONUS_MORE_INVESTORS";
    static constexpr const char* BONUS_PAID_REST = "BONUS_PAID_REST";
    static constexpr const char* BONUS_GOURMET_FOOD = "BONUS_GOURMET_FOOD";
    static constexpr const char* BONUS_BREAK_TIME = "BONUS_BREAK_TIME";
    static constexpr const char* BONUS_QUEUE_SPEED = "BONUS_QUEUE_SPEED";
    static constexpr const char* BONUS_CLIENT_SPEED = "BONUS_CLIENT_SPEED";
    static constexpr const char* BONUS_VALIOUS_PRIZES = "BONUS_VALIOUS_PRIZES";
};

/// The authored side of a research. Both tables start at level 0.
class IResearchStaticModel : public virtual Object {
public:
    virtual const std::string& Id() const = 0;
    virtual const List<int>& Cost() const = 0;
    virtual const List<float>& BonusPerLevel() const = 0;
    virtual const std::string& Icon() const = 0;

    /// The research that must have been bought first; empty when there is none.
    virtual const std::string& ResearchRequirement() const = 0;
    virtual eGameResearchType ResearchType() const = 0;
};

/// The state of a research.
class IResearchModel : public virtual Object {
public:
    virtual const std::string& Id() const = 0;
    virtual Ref<IResearchStaticModel> Static() const = 0;
    virtual int Level() const = 0;
    virtual int MaxLevel() const = 0;
    bool IsAtMaxLevel() const { return Level() >= MaxLevel(); }
};

/// One research: its bonus, and its price in gems.
class IResearchController : public virtual Object {
public:
    virtual Ref<IResearchModel> Model() const = 0;
    virtual float Bonus() const = 0;

    /// At the last level this is the current bonus, whichever is asked for.
    virtual float GetBonusForLevel(int level) const = 0;
    virtual double GetLevelUpCost(int level) const = 0;
    double GetLevelUpCost() const { return GetLevelUpCost(Model()->Level()); }
};

/// One research in the save.
struct ResearchPersistentModel {
    static void Describe(Type<ResearchPersistentModel>& type);

    std::string id;
    int level = 0;
};

/// The researches in the save.
class ResearchesPersistentModel : public virtual Object {
public:
    static void Describe(Type<ResearchesPersistentModel>& type);

    Map<std::string, ResearchPersistentModel> researches;
};

/// The permanent researches: upgrades of the whole park, bought level by level with gems. An unknown id has no bonus.
class IResearchesSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual bool IsAvailable() const = 0;

    virtual Ref<IResearchController> Find(const std::string& id) const = 0;
    virtual List<Ref<IResearchController>> Find(const Callback<bool(IResearchController&)>& predicate) const = 0;
    virtual float GetResearchBonus(const std::string& id) const = 0;
    virtual float GetResearchBonusForLevel(const std::string& id, int level) const = 0;

    virtual bool IsRequirementFulfilled(const std::string& id) const = 0;
    virtual bool CanLevelUp(const std::string& id, std::string& error) const = 0;

    /// The level rises when the server has taken the gems. A refusal here answers false and calls neither callback.
    virtual bool LevelUpResearch(const std::string& id, const Action<>& onSuccess, const Action<>& onFail) = 0;

    virtual Ref<ResearchesPersistentModel> GeneratePersistentData() const = 0;
    virtual void LoadPersistentData(const Ref<ResearchesPersistentModel>& record) = 0;
};

/// Binds the permanent researches.
struct ResearchesModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
