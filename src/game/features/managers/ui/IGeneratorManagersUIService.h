#pragma once

#include "game/Game.h"
#include "game/features/managers/eGeneratorManagerRarity.h"

namespace engine {
class Sprite;
}

namespace game {

class GeneratorControllerCommon;
class GeneratorManagerRaritySettings;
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

/// What the menu of a new manager shows.
class IGeneratorManagerHiredMenuModel : public virtual Object {
public:
    virtual Ref<Sprite> Icon() const = 0;
    virtual std::string Name() const = 0;
    virtual std::string Description() const = 0;
    virtual Ref<Sprite> RideIcon() const = 0;
    virtual std::string RideName() const = 0;
    virtual bool NeedsToShowAutomation() const = 0;
};

enum class eGeneratorManagerFilterType { NONE = -1, LEVEL, BONUS, AFFINITY, RARITY };

/// What the menus ask about the managers. An id that names none gives no sprite, an empty text and false.
class IGeneratorManagersUIService : public virtual Object {
public:
    /// The manager of no ride, who comes with the season pass.
    static constexpr const char* LEGENDARY_MANAGER_ID = "MANAGER_MAXIMUS_JR";

    virtual Ref<IGeneratorManagerWidgetModel> GetGeneratorManagerModel(const std::string& managerId) = 0;
    virtual Ref<IGeneratorManagerHiredMenuModel> GetGeneratorManagerHireMenuModel(const std::string& managerId) = 0;

    /// Hires or promotes a manager and opens the menu that celebrates it, or offers to buy what is missing.
    virtual void LevelUpGeneratorManager(const std::string& managerId) = 0;

    // Who a manager is.
    virtual std::string GetManagerName(const std::string& managerId) const = 0;
    virtual Ref<Sprite> GetManagerIcon(const std::string& managerId) const = 0;
    virtual Ref<Sprite> GetManagerPortrait(const std::string& managerId) const = 0;
    virtual Ref<Sprite> GetTokenIcon(const std::string& managerId) const = 0;
    virtual Ref<GeneratorManagerRaritySettings> GetRaritySettings(const std::string& managerId) const = 0;

    // The bonus, which is a fraction: 0.5 reads "+50%" or "x1.50".
    virtual std::string GetBonusName(const std::string& managerId) const = 0;
    virtual std::string GetBonusDesc(const std::string& managerId) const = 0;
    virtual Ref<Sprite> GetIndependentBonusIcon(const std::string& managerId) const = 0;
    virtual std::string FormatBonusAsPercentage(float bonusValue) const = 0;
    virtual std::string FormatBonusAsMultiplier(float bonusValue) const = 0;

    // The ride, on whichever island it stands.
    virtual bool HasGeneratorAssociated(const std::string& managerId) const = 0;
    virtual std::string GetRideName(const std::string& managerId) const = 0;
    /// What the bonus raises: the ride, or "Every ride" for a manager of none.
    virtual std::string GetEarnerName(const std::string& managerId) const = 0;
    /// The icon of the bonus, for a manager of no ride.
    virtual Ref<Sprite> GetGeneratorIcon(const std::string& managerId) const = 0;
    virtual bool CanBeUsedInCurrentIsland(const std::string& managerId) const = 0;
    /// Empty unless the ride is on the current island.
    virtual Ref<GeneratorControllerCommon> GetGeneratorAssociated(const std::string& managerId) const = 0;

    // The ride's vault, on whichever island. The level is -1 until the player has come to that island.
    virtual int GetManagerAutomationUnlockLevel(const std::string& managerId) const = 0;
    /// False for a ride without a vault, and for one that only a later evolution opens.
    virtual bool CanBeAutomated(const std::string& managerId) const = 0;
    virtual bool HasAutomationUnlocked(const std::string& managerId) const = 0;

    // What a new level brings, to a ride on the current island.
    virtual bool UnlocksAutomationOnCurrentLevel(const std::string& managerId) const = 0;
    virtual bool IsManagerUnlockingAutomationOnNextLevel(const std::string& managerId) const = 0;
    virtual void SendHiredManagerAutomatizationTutorialEvent() = 0;

    // The list and its badges. A manager is unseen from the hiring until the list is next shown.
    virtual List<std::string> GetFilterDropdownOptions() const = 0;
    virtual int UnseenManagersCount() const = 0;
    virtual int UnseenManagersCount(eGeneratorManagerRarity rarity) const = 0;
    bool HaveUnseenManagers() const { return UnseenManagersCount() > 0; }
    bool HaveUnseenManagers(eGeneratorManagerRarity rarity) const { return UnseenManagersCount(rarity) > 0; }
    virtual void MarkManagersAsSeen() = 0;
    virtual int UpgradeableManagersCount(eGeneratorManagerRarity rarity) const = 0;

    /// A manager has gained a level. Whatever shows their card celebrates it.
    Event<const std::string&> onManagerLeveledUp;
};

} // namespace game
