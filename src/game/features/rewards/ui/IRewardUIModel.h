#pragma once

#include "game/features/managers/eGeneratorManagerRarity.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace engine {
class Sprite;
}
namespace game {

class IFigureUIModel;
class ISpecialRideBonusUIModel;
enum class eResearchType;

/// The kinds of rewards. Each has a widget of its own in the rewards menu.
enum class eRewardType {
    NONE = -1,
    RESOURCE,
    ITEM,
    RESEARCH,
    SPECIAL,
    MANAGER,
    EXTRA_MONEY,
    FIGURE_RESEARCH,
    MULTIPLE_DESC,
    COLLECTIBLE,
    EXTRA_RESOURCE,
    SEASON_PASS,
    TOKEN_ENTITY,
    SELECTABLE,
    ROTATING_EVENT_PASS,
};
ENUM_NAMES(eRewardType, NONE, RESOURCE, ITEM, RESEARCH, SPECIAL, MANAGER, EXTRA_MONEY, FIGURE_RESEARCH, MULTIPLE_DESC,
           COLLECTIBLE, EXTRA_RESOURCE, SEASON_PASS, TOKEN_ENTITY, SELECTABLE, ROTATING_EVENT_PASS);

/// One thing that the player has won.
class IRewardUIModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual eRewardType Type() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
    virtual std::string Name() const = 0;
    virtual std::string AmountLabel() const = 0;
    virtual double Amount() const = 0;
};

/// An item for the inventory.
class IItemRewardUIModel : public virtual IRewardUIModel {
public:
    enum class eItemType { BOOSTER, TIME_WARP, NO_ADS, PARK_BOOSTER };

    virtual eItemType ItemType() const = 0;
    /// In seconds.
    virtual int TimeAmount() const = 0;
    virtual bool IsCurrentIslandEvent() const = 0;
    virtual std::string ExtraInfo() const = 0;
};
ENUM_NAMES(IItemRewardUIModel::eItemType, BOOSTER, TIME_WARP, NO_ADS, PARK_BOOSTER);

/// Tokens of a premium research. "Last" is before the reward.
class IResearchRewardUIModel : public virtual IRewardUIModel {
public:
    virtual eResearchType ResearchType() const = 0;
    virtual int Tier() const = 0;
    virtual bool IsFigure() const = 0;
    virtual Ref<Sprite> BonusIcon() const = 0;
    virtual std::string RarityLabel() const = 0;
    virtual Color RarityColor() const = 0;
    virtual int Level() const = 0;
    virtual int LastLevel() const = 0;
    virtual int Tokens() const = 0;
    virtual int LastTokens() const = 0;
    /// To leave each level.
    virtual List<double> TokensNeeded() const = 0;
    virtual bool IsNew() const = 0;
    virtual bool IsAtMaxLevel(int level) const = 0;
    virtual std::string BonusDescription(int level) const = 0;
};

/// Fragments of a manager. "Last" is before the reward.
class IManagerRewardUIModel : public virtual IRewardUIModel {
public:
    virtual bool IsFromRide() const = 0;
    virtual Ref<Sprite> GeneratorIcon() const = 0;
    virtual std::string GeneratorName() const = 0;
    virtual eGeneratorManagerRarity Rarity() const = 0;
    virtual std::string RarityLabel() const = 0;
    virtual Color RarityColor() const = 0;
    virtual std::string RarityTagText() const = 0;
    virtual Color RarityTagColor() const = 0;
    virtual Ref<Sprite> TokenIcon() const = 0;
    virtual int Level() const = 0;
    virtual int Fragments() const = 0;
    virtual int LastFragments() const = 0;
    virtual double FragmentsNeeded() const = 0;
    virtual bool IsAtMaxLevel() const = 0;
    virtual bool IsNew() const = 0;
    virtual std::string BonusDescription() const = 0;
};

/// One state of a legendary ride's bar of tokens.
class ITokenRewardProgressBarUIModel : public IProgressBarLabelModel {
public:
    virtual int Level() const = 0;
};

/// Tokens of a legendary ride.
class ILegendaryTokenRewardUIModel : public virtual IRewardUIModel {
public:
    virtual int MaxLevel() const = 0;
    virtual Ref<Sprite> TokenIcon() const = 0;
    /// The bar before the reward, one for each level that it fills, and the bar after it.
    virtual List<Ref<ITokenRewardProgressBarUIModel>> ProgressBarLevelingModels() = 0;
    virtual Ref<ITokenRewardProgressBarUIModel> GetResetedProgressBar(int level) const = 0;
    virtual List<Ref<ISpecialRideBonusUIModel>> GetBonusModels(int level, int tokenEntityLevel) const = 0;
    /// Has a later reward of the same token start where this one has ended.
    virtual void UpdateTokensCache() = 0;
};

/// A figure for a collection.
class ICollectibleRewardUIModel : public virtual IRewardUIModel {
public:
    virtual Ref<IFigureUIModel> FigureModel() const = 0;
    virtual Ref<IProgressBarLabelModel> ProgressBarStartingModel() const = 0;
    virtual List<Ref<IProgressBarLabelModel>> ProgressBarLevelingModels() const = 0;
    virtual std::string CollectionName() const = 0;
    virtual bool IsNew() const = 0;
};

/// The money that was paid for a prize of no use.
class IExtraMoneyRewardUIModel : public virtual IRewardUIModel {
public:
    virtual std::string Description() const = 0;
};

/// The points that were paid for duplicates.
class IExtraCollectibleRecyclePointsRewardUIModel : public virtual IRewardUIModel {
public:
    virtual std::string Description() const = 0;
};

/// A reward that comes with a list of its benefits.
class IMultipleDescRewardUIModel : public virtual IRewardUIModel {
public:
    virtual List<std::string> Descriptions() const = 0;
};

/// A pass of the season.
class ISeasonPassRewardMenuUIModel : public virtual IRewardUIModel {
public:
    virtual Ref<Sprite> BackgroundSprite() const = 0;
    virtual std::string Description() const = 0;
};

} // namespace game
