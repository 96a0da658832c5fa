#pragma once

#include "game/Game.h"

namespace game {

class ConversorsUseCases;
class ICurrenciesSystem;
class IGeneratorManagerModel;
class IGeneratorManagersSystem;

/// Hiring and promoting managers, for fragments and discovery points. An unknown manager answers false or 0.
class GeneratorManagersUseCases : public virtual Object {
public:
    static void Describe(Type<GeneratorManagersUseCases>& type);

    bool HasEnoughtFragmentsToLevelUp(const std::string& managerId) const;
    bool CanLevelUp(const std::string& managerId) const;
    void LevelUpManager(const std::string& managerId);

    /// The gems that would buy what is missing for the next level.
    int GetGemsCostToLevelUp(const std::string& managerId) const;

    float GetCurrentTotalBonus(const std::string& managerId) const;
    float GetNextTotalBonus(const std::string& managerId) const;

private:
    Ref<IGeneratorManagerModel> FindModel(const std::string& managerId) const;

    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<ConversorsUseCases> _conversorsUseCases;
};

} // namespace game
