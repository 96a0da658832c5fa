#pragma once

#include "game/park/currencies/eResource.h"

namespace engine {
class Sprite;
}

namespace game {

class CurrentQuestModel;
class GalvoraGameStaticModelProvider;
class IAssetProvider;
class IResourcesCacheService;
class IResourcesUIService;
class MarketGameStaticModel;
class MarketQuestDynamicModel;
class MarketQuestsHelper;
class MarketQuestStaticModel;
class MarketQuestSystem;

enum class eQuestsBoardState { IN_PROGRESS, EXTRA_CLAIMABLE, COMPLETED };
ENUM_NAMES(eQuestsBoardState, IN_PROGRESS, EXTRA_CLAIMABLE, COMPLETED);

enum class eQuestCardState { IN_PROGRESS, CLAIMABLE, COMPLETED };
ENUM_NAMES(eQuestCardState, IN_PROGRESS, CLAIMABLE, COMPLETED);

/// A quest on its card. An empty card has empty ids, is `COMPLETED`, and can be asked nothing else.
class IQuestCardUIModel : public virtual Object {
public:
    virtual std::string QuestDynamicId() const = 0;
    virtual std::string QuestStaticId() const = 0;
    virtual eQuestCardState State() const = 0;
    /// Pictures what it asks for. Empty when its table names none.
    virtual Ref<Sprite> Icon() const = 0;
    virtual Ref<Sprite> RewardIcon() const = 0;
    virtual double RewardValue() const = 0;
    virtual std::string Description() const = 0;
    virtual std::string ProgressText() const = 0;
    virtual float Progress() const = 0;
    virtual bool CanNavigate() const = 0;
};

/// The quests of the island.
class IQuestsBoardUIModel : public virtual Object {
public:
    virtual eQuestsBoardState State() const = 0;
    /// Always three, filled up with empty cards.
    virtual List<Ref<IQuestCardUIModel>> QuestCards() const = 0;
    virtual float ProgressToExtraReward() const = 0;
};

/// The first item of the next extra reward.
class IQuestExtraRewardPopupUIModel : public virtual Object {
public:
    virtual Ref<Sprite> RewardIcon() const = 0;
    virtual Ref<Sprite> RewardGroupIcon() const = 0;
    virtual double RewardValue() const = 0;
};

/// The card of a running quest, or an empty one.
class QuestCardUIModel : public IQuestCardUIModel {
public:
    static void Describe(Type<QuestCardUIModel>& type);

    QuestCardUIModel() = default;
    QuestCardUIModel(Ref<MarketQuestDynamicModel> quest, Ref<MarketQuestStaticModel> staticModel,
                     Ref<CurrentQuestModel> progress);

    std::string QuestDynamicId() const override;
    std::string QuestStaticId() const override;
    eQuestCardState State() const override;
    Ref<Sprite> Icon() const override;
    Ref<Sprite> RewardIcon() const override;
    double RewardValue() const override;
    std::string Description() const override;
    std::string ProgressText() const override;
    float Progress() const override;
    bool CanNavigate() const override;

private:
    /// Without the progress that is still flying to the card.
    double CurrentValue() const;

    Inject<IResourcesUIService> _resourcesUIService;
    Inject<MarketQuestSystem> _questSystem;
    Inject<IResourcesCacheService> _resourcesCacheService;
    Inject<IAssetProvider> _assetProvider;
    Ref<MarketQuestDynamicModel> _quest;
    Ref<MarketQuestStaticModel> _staticModel;
    Ref<CurrentQuestModel> _progress;
};

/// The board of the current island.
class QuestsBoardUIModel : public IQuestsBoardUIModel {
public:
    static void Describe(Type<QuestsBoardUIModel>& type);

    static constexpr int QUESTS_TO_SHOW = 3;

    eQuestsBoardState State() const override;
    List<Ref<IQuestCardUIModel>> QuestCards() const override;
    float ProgressToExtraReward() const override;

private:
    List<Ref<CurrentQuestModel>> ActiveQuests() const;

    Inject<Container> _diContainer;
    Inject<MarketQuestSystem> _questSystem;
    Inject<MarketQuestsHelper> _questsHelper;
};

/// The reward of the first milestone that has not been claimed.
class QuestExtraRewardPopupUIModel : public IQuestExtraRewardPopupUIModel {
public:
    static void Describe(Type<QuestExtraRewardPopupUIModel>& type);

    Ref<Sprite> RewardIcon() const override;
    Ref<Sprite> RewardGroupIcon() const override;
    double RewardValue() const override;

private:
    Map<std::string, int> RewardItems() const;
    std::optional<eResource> RewardResource() const;

    Inject<MarketQuestSystem> _questSystem;
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
