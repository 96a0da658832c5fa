/*
 * Declares the reward widget for an item, which builds on RewardWidget by overriding its queue and
 * unique modes and its subscribe, unsubscribe and refresh steps. The handlers for continuing and
 * for the inventory are private, while OnUseButtonClicked can also be called from outside.
 */
#pragma once

#include "game/ui/shop/rewards/widgets/RewardWidget.h"

namespace engine {
class Button;
}
namespace game::kernel {
class IMessageBus;
}
namespace game::modules {
class DraftBoosterSystem;
class NoAdsItemsService;
} // namespace game::modules
namespace game::park {
class TimeWarpService;
}
namespace game::quests {
class TutorialSystem;
}

namespace game::ui {

class GalvoraUISystem;

/// An item. When it is the only reward, the player can use it on the spot.
class ItemRewardWidget : public RewardWidget {
public:
    static void Describe(engine::Type<ItemRewardWidget>& type);

    void SetAsQueueReward() override;
    void SetAsUniqueReward() override;
    void OnUseButtonClicked();

protected:
    void SubscribeToEventsInternal() override;
    void UnSubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    // The base class holds the model under a more general type. The result of the cast is
    // dereferenced unchecked, so call this only once an item's model has been set.
    IItemRewardUIModel& Item() const { return *_model.Cast<IItemRewardUIModel>(); }
    void OnContinueButton();
    void OnInventoryButtonClicked();
    void TellTutorialOfBooster();

    Inject<GalvoraUISystem> _uiSystem;
    Inject<TimeWarpService> _timeWarpService;
    Inject<DraftBoosterSystem> _draftBoosterSystem;
    Inject<NoAdsItemsService> _noAdsItemsService;
    Inject<IMessageBus> _messageBus;
    Inject<TutorialSystem> _tutorialSystem;
    Ref<Node> _buttonsTab;
    Ref<Button> _continueButton;
    Ref<Button> _inventoryButton;
    Ref<Node> _timeIcon;
    Ref<Node> _moneyIcon;
    Ref<Label> _itemExtraLabel;
};

} // namespace game::ui
