/*
 * Declares the widget for an item reward, whose buttons depend on whether the reward comes alone
 * or in a queue. The services injected here consume the item, one for each kind, while the nodes
 * and buttons come from the layout.
 */
#pragma once

#include "game/features/rewards/ui/widgets/RewardWidget.h"

namespace engine {
class Button;
}
namespace game {

class BoostersSystem;
class DraftBoosterSystem;
class GalvoraUISystem;
class IMessageBus;
class NoAdsItemsService;
class TimeWarpService;
class TutorialSystem;

/// An item. When it is the only reward, the player can use it on the spot.
class ItemRewardWidget : public RewardWidget {
public:
    static void Describe(engine::Type<ItemRewardWidget>& type);

    // Both setters switch the same group of buttons. SetAsUniqueReward reads the item to decide,
    // so the model has to be set before it is called.
    void SetAsQueueReward() override;
    void SetAsUniqueReward() override;
    void OnUseButtonClicked();

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    // The result of the cast is not checked, so the widget must be given a model that implements
    // IItemRewardUIModel.
    IItemRewardUIModel& Item() const { return *_model.Cast<IItemRewardUIModel>(); }
    // Takes the item as an argument, because it runs after the menu has closed.
    void Use(const IItemRewardUIModel& item);
    void OnContinueButton();
    void OnInventoryButtonClicked();
    void TellTutorialOfBooster();

    Inject<GalvoraUISystem> _uiSystem;
    Inject<TimeWarpService> _timeWarpService;
    Inject<DraftBoosterSystem> _draftBoosterSystem;
    Inject<BoostersSystem> _boostersSystem;
    Inject<NoAdsItemsService> _noAdsItemsService;
    Inject<IMessageBus> _messageBus;
    Inject<TutorialSystem> _tutorialSystem;
    Ref<Node> _buttonsTab;
    Ref<Button> _continueButton;
    Ref<Button> _inventoryButton;
    Ref<Node> _timeIcon;
    Ref<Node> _moneyIcon;
    Ref<Node> _visitorsIcon;
    Ref<Label> _itemExtraLabel;
};

} // namespace game
