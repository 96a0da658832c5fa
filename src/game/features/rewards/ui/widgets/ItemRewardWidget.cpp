/*
 * Shows an item reward and carries out what the player chooses to do with it. Refresh picks the
 * icon that suits the item's type, and the widget's place in the menu decides whether the buttons
 * appear. Using the item, continuing and opening the inventory all close the topmost menu, and
 * whatever has to follow is passed along as a callback. Using it ends in the service that is
 * responsible for the item's type.
 */
#include "game/features/rewards/ui/widgets/ItemRewardWidget.h"

#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

using eItemType = IItemRewardUIModel::eItemType;

DESCRIBE(ItemRewardWidget) {
    INJECT(_uiSystem, _timeWarpService, _draftBoosterSystem, _boostersSystem, _noAdsItemsService, _messageBus,
           _tutorialSystem);
    FIELDS(_buttonsTab, _continueButton, _inventoryButton, _timeIcon, _moneyIcon, _visitorsIcon, _itemExtraLabel);
    // The other two handlers are attached with Listen in SubscribeToEventsInternal; this one is
    // exposed by name instead.
    METHODS(OnUseButtonClicked);
}

void ItemRewardWidget::SubscribeToEventsInternal() {
    RewardWidget::SubscribeToEventsInternal();
    Listen(_inventoryButton->onClick, {this, &ItemRewardWidget::OnInventoryButtonClicked});
    Listen(_continueButton->onClick, {this, &ItemRewardWidget::OnContinueButton});
}

void ItemRewardWidget::RefreshInternal() {
    RewardWidget::RefreshInternal();
    const eItemType type = Item().ItemType();
    // At most one icon is shown, as each type matches a single line. Boosters and ad-free items
    // share the time icon, and a type not named here shows none.
    _moneyIcon->SetActive(type == eItemType::TIME_WARP);
    _visitorsIcon->SetActive(type == eItemType::PARK_BOOSTER);
    _timeIcon->SetActive(type == eItemType::BOOSTER || type == eItemType::NO_ADS);
    _itemExtraLabel->SetText(Item().ExtraInfo());
}

void ItemRewardWidget::SetAsQueueReward() {
    _buttonsTab->SetActive(false);
}

void ItemRewardWidget::SetAsUniqueReward() {
    // An item that belongs to the current island event gets no buttons, even when it is the only
    // reward.
    _buttonsTab->SetActive(!Item().IsCurrentIslandEvent());
}

/// The wait for the server's answer comes up over whatever is open, so this menu goes first.
void ItemRewardWidget::OnUseButtonClicked() {
    TellTutorialOfBooster();
    // The callback holds its own reference to the item, so it does not depend on what _model is by
    // the time the menu has closed.
    const Ref<IItemRewardUIModel> item = Item();
    _uiSystem->HideTopMostMenu({this, [this, item] { Use(*item); }});
}

void ItemRewardWidget::Use(const IItemRewardUIModel& item) {
    // There is no default case, so a new item type does nothing here until it gets its own.
    switch (item.ItemType()) {
    case eItemType::NO_ADS:
        _noAdsItemsService->ConsumeNoAdsItem(item.Id());
        break;
    case eItemType::TIME_WARP:
        // The money is worked out at the moment of use, after the menu has closed, and not when
        // the reward was shown.
        _timeWarpService->ConsumeTimeWarpItem(
            item.Id(), _timeWarpService->GetAmountOfMoneyGeneratedByTimeWarp(static_cast<float>(item.TimeAmount())));
        break;
    case eItemType::BOOSTER:
        _draftBoosterSystem->ConsumeBoosterItem(item.Id());
        break;
    case eItemType::PARK_BOOSTER:
        _boostersSystem->ConsumeBooster(item.Id());
        break;
    }
}

void ItemRewardWidget::OnContinueButton() {
    // Continuing counts for the tutorial just as using the booster does, so both handlers send the
    // event before they close the menu.
    TellTutorialOfBooster();
    _uiSystem->HideTopMostMenu();
}

void ItemRewardWidget::OnInventoryButtonClicked() {
    _uiSystem->HideTopMostMenu({this, [this] { _uiSystem->ShowMultiplierMenu(); }});
}

void ItemRewardWidget::TellTutorialOfBooster() {
    // Other item types, and boosters received outside a tutorial, send nothing.
    if (Item().ItemType() == eItemType::BOOSTER && _tutorialSystem->IsAnyTutorialRunning()) {
        _messageBus->Notify(FreeDraftClickedEvent{});
    }
}

} // namespace game
