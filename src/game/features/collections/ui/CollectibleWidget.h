/*
 * Declares a figure's tile, its two faces, the widget for one part of a reward, and the pools for
 * both. On a refresh the tile only picks a face by the model's state, and the face then draws the
 * figure, name and amount.
 */
#pragma once

#include "game/features/collections/ui/CollectibleUIModel.h"
#include "game/features/collections/ui/CollectionInfoPopupService.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class AmountLabelWidget;
class FigureWidget;

class ICollectibleWidgetEventsListener : public virtual Object {
public:
    // Receives the id of the figure, not its model, so the listener looks the figure up itself.
    virtual void OnCollectibleButtonClicked(const std::string& collectibleId) = 0;
};

/// A face of a figure's tile.
class CollectibleBaseState : public StateWidget<ICollectibleUIModel> {
public:
    static void Describe(Type<CollectibleBaseState>& type);

    void Refresh() override;

private:
    Ref<FigureWidget> _figureWidget;
    // This label and the amount widget below may be empty, so they are tested before use.
    Ref<Label> _nameLabel;
    Ref<AmountLabelWidget> _amountLabelWidget;
};

// The two faces add no code; they differ only in the state that they stand for.
class CollectibleLockedState : public StateFor<CollectibleBaseState, eCollectibleState::LOCKED> {};
class CollectibleUnlockedState : public StateFor<CollectibleBaseState, eCollectibleState::UNLOCKED> {};

/// A figure's tile in its collection's popup.
class CollectibleWidget : public WidgetWithStates<ICollectibleUIModel, ICollectibleWidgetEventsListener> {
protected:
    // Passes the choice on to the state widgets: a figure with no copies gets the LOCKED face.
    void RefreshInternal() override { SetState(_model->State()); }
};

class CollectibleWidgetsPool
    : public WidgetPool<CollectibleWidget, ICollectibleUIModel, ICollectibleWidgetEventsListener> {};

/// One part of a collection's reward.
class CollectibleRewardInfoWidget : public BaseWidgetOf<ICollectibleRewardInfoUIModel> {
public:
    static void Describe(Type<CollectibleRewardInfoWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Image> _icon;
    Ref<Label> _amount;
};

class CollectibleRewardInfoWidgetsPool : public WidgetPool<CollectibleRewardInfoWidget, ICollectibleRewardInfoUIModel> {
};

} // namespace game
