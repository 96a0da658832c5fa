/*
 * Declares the popup with an island's completion rewards, its model and the widget for one reward.
 * The widget knows only the general reward model, so resources and sale items are drawn by the
 * same code.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"
#include "game/ui/widgets/popups/InfoPopupWidget.h"
#include "game/ui/widgets/resources/RewardInfoWidgetModel.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraGameStaticModelProvider;
class MarketGameStaticModel;

/// What completing an island brings.
class IIslandCompletedRewardInfoPopupModel : public virtual Object {
public:
    // Empty if the island has no finish spin, or the spin no view.
    virtual List<Ref<IRewardInfoWidgetModel>> Rewards() const = 0;
};

// Reads the rewards from the static tables by island id and keeps no copy of the list.
class IslandCompletedRewardInfoPopupModel : public IIslandCompletedRewardInfoPopupModel {
public:
    static void Describe(Type<IslandCompletedRewardInfoPopupModel>& type);

    // Only the id is passed in; the tables and the container are injected.
    explicit IslandCompletedRewardInfoPopupModel(std::string islandId) : _islandId(std::move(islandId)) {}

    List<Ref<IRewardInfoWidgetModel>> Rewards() const override;

private:
    Inject<Container> _container;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<MarketGameStaticModel> _gameStaticModel;
    std::string _islandId;
};

// Copies the model's icons and text to its graphics at each refresh.
class IslandCompletedRewardWidget : public BaseWidgetOf<IRewardInfoWidgetModel> {
public:
    static void Describe(Type<IslandCompletedRewardWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Image> _miniIcon;
    Ref<Image> _bigIcon;
    Ref<Label> _valueLabel;
};

class IslandCompletedRewardWidgetPool : public WidgetPool<IslandCompletedRewardWidget, IRewardInfoWidgetModel> {};

/// The bubble that lists those rewards.
class IslandCompletedRewardInfoPopup : public InfoPopupWidget<IIslandCompletedRewardInfoPopupModel> {
public:
    static void Describe(Type<IslandCompletedRewardInfoPopup>& type);

protected:
    // The list is asked for again at each refresh.
    void RefreshInternal() override { _rewardsPool->ShowWidgets(_model->Rewards()); }

private:
    Ref<IslandCompletedRewardWidgetPool> _rewardsPool;
};

} // namespace game
