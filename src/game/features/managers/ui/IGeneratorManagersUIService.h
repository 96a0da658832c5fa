#pragma once

#include "game/Game.h"
#include "game/features/managers/eGeneratorManagerRarity.h"

namespace engine {
class Sprite;
}

namespace game {

class IGeneratorManagerAutomatizationWidgetUIModel;

/// What a manager's card shows.
class IGeneratorManagerWidgetModel : public virtual Object {
public:
    enum class eState { HIRE, UPGRADE, MAX };

    virtual eState State() const = 0;
    virtual std::string ManagerId() const = 0;
    virtual std::string Name() const = 0;
    virtual std::string Level() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
    virtual Ref<Sprite> GeneratorIcon() const = 0;
    virtual Color RarityColor() const = 0;
    virtual std::string Rarity() const = 0;
    virtual std::string Bonus() const = 0;
    virtual std::string NextBonus() const = 0;
    /// 1 when the tokens suffice for the next level.
    virtual float TokensProgress() const = 0;
    virtual std::string CurrentTokens() const = 0;
    virtual std::string TokenForNextLevel() const = 0;
    /// In discovery points.
    virtual std::string LevelUpCost() const = 0;
    virtual bool IsWidgetActive() const = 0;
    virtual bool CanLevelUp() const = 0;
    virtual bool HasEnoughtFragmentsToLevelUp() const = 0;
    virtual std::string GeneratorName() const = 0;
    virtual std::string BonusName() const = 0;
    /// A legendary manager has no ride of its own.
    virtual bool HasGeneratorAssociated() const = 0;
    virtual bool CanBeUsedInCurrentIsland() const = 0;
    virtual Ref<Sprite> TokenIcon() const = 0;
    virtual bool IsAutomatizationWidgetActive() const = 0;
    virtual Ref<IGeneratorManagerAutomatizationWidgetUIModel> AutomatizationWidgetModel() const = 0;
};
ENUM_NAMES(IGeneratorManagerWidgetModel::eState, HIRE, UPGRADE, MAX);

/// What the menus ask about the managers.
class IGeneratorManagersUIService : public virtual Object {
public:
    virtual Ref<IGeneratorManagerWidgetModel> GetGeneratorManagerModel(const std::string& managerId) = 0;
    virtual std::string GetManagerName(const std::string& managerId) const = 0;
    /// Offers to buy what is missing.
    virtual void LevelUpGeneratorManager(const std::string& managerId) = 0;
    virtual int UpgradeableManagersCount(eGeneratorManagerRarity rarity) const = 0;
};

} // namespace game
