/*
 * Spends the player's items through a server call and answers how many are held. UseItem checks a
 * request against the item table and the player's data, then sends CallConsumeItem through the
 * waiting service. A success passes through OnItemUsed to the emitter and then to the caller's
 * callback; a failure ends in the emitter's error popup. The emitter turns one use into a game
 * event, progress goals and a notification. The counting methods read the same two models and
 * change nothing.
 */
#include "game/features/inventory/InventoryService.h"

#include "game/base/data/items/ItemDynamicModel.h"
#include "game/base/data/progress/StatisticsDynamicModel.h"
#include "game/base/server/CallBase.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/GalvoraItemType.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/waiting/WaitingService.h"
#include "game/ui/widgets/notifications/INotificationsUIService.h"

namespace game {

/// Uses up some of one of the player's items.
class CallConsumeItem : public CallBase {
public:
    CallConsumeItem() : CallBase("Item/Consume", Session::WhenMade, FillsPlayerAndDynamicData | MovesValue) {}

    void SetAmount(int amount) { AddParameter("amount", amount); }

    /// Of the player's item, not of its row.
    void SetItemId(const std::string& itemId) { AddParameter("item_id", itemId); }
};

/// Reports the use of an item, and tells the player how it went.
class InventoryEventsEmitter : public virtual Object {
public:
    static void Describe(Type<InventoryEventsEmitter>& type) {
        INJECT(_biGameEvents, _extraData, _notifications, _popups);
    }

    void OnItemUsedSucces(const std::string& itemId) {
        _biGameEvents->EnqueueUniqueObjectiveEvent("item_used", {}, {itemId});
        SendItemsProgressGoal(itemId);
        _notifications->ShowItemUsedNotification(itemId, NotificationSeconds);
    }

    void OnItemUsedError(const std::string& itemId) { _popups->ShowErrorPopup(); }

private:
    static constexpr int NotificationSeconds = 2;

    // The goal is chosen by the text of the id, and the first match wins. DRAFT_BOOSTER_2H would
    // count as a draft booster because it contains BOOSTER, while the two no-ads ids must match in
    // full. An id that matches none of these still reaches the per-item count at the end.
    void SendItemsProgressGoal(const std::string& itemId) {
        if (Contains(itemId, "TIME_WARP_MONEY")) {
            _extraData->AddTimeTravelUsed(1);
        } else if (Contains(itemId, "BOOSTER")) {
            _extraData->AddDraftBoostersUsed(1);
        } else if (itemId == "NO_ADS_ITEM_2H") {
            _extraData->AddNoAdsTemp2h(1);
        } else if (itemId == "NO_ADS_ITEM_24H") {
            _extraData->AddNoAdsTemp24h(1);
        }
        _extraData->AddItemUse(itemId, 1);
    }

    Inject<BiGameEventUseCases> _biGameEvents;
    Inject<IProgressGoalsExtraDataSystem> _extraData;
    Inject<INotificationsUIService> _notifications;
    Inject<PopupsSystem> _popups;
};
REGISTER(InventoryEventsEmitter);

DESCRIBE(InventoryService) {
    INJECT(_staticModel, _dynamicModel, _callFactory, _eventsEmitter, _waitingService);
}

void InventoryService::UseItem(const std::string& itemId, int amount, const Action<>& OnConsumeSuccess) {
    const Ref<ItemDynamicModel> item = _dynamicModel->GetItemByTemplateId(itemId);
    // Refused here without a call to the server: with 2 held, asking for 3 fails and asking for 2
    // goes on.
    if (!_staticModel->GetItem(itemId) || !item || item->quantity < amount) {
        _eventsEmitter->OnItemUsedError(itemId);
        return;
    }
    // The id and the callback are captured by copy, since the answer comes after UseItem has
    // returned and its reference parameters may be gone. The use is reported before the caller
    // applies the effect.
    const auto onUsed = [this, itemId, OnConsumeSuccess] {
        OnItemUsed(itemId);
        OnConsumeSuccess();
    };
    const Ref<CallConsumeItem> call = _callFactory->Create<CallConsumeItem>();
    call->SetAmount(amount);
    // The server is given the id of the player's own item, while the callbacks keep the table id,
    // which the goals and the notification work with.
    call->SetItemId(item->id);
    _waitingService->Call(call, {this, onUsed}, {this, [this, itemId] { _eventsEmitter->OnItemUsedError(itemId); }});
}

void InventoryService::OnItemUsed(const std::string& itemId) {
    _eventsEmitter->OnItemUsedSucces(itemId);
}

int InventoryService::GetItemsAmountById(const std::string& itemId) const {
    // An id that the table lacks counts as 0, even if the player's data has such an item.
    const Ref<ItemDynamicModel> item =
        _staticModel->GetItem(itemId) ? _dynamicModel->GetItemByTemplateId(itemId) : nullptr;
    return item ? item->quantity : 0;
}

int InventoryService::GetItemsAmountByType(const GalvoraItemType& type) const {
    int amount = 0;
    for (const auto& [id, row] : _staticModel->items) {
        // Adds up the rows whose type text equals the given one, so two rows with 2 and 3 held
        // give 5.
        amount += row->type == type.Id ? GetItemsAmountById(id) : 0;
    }
    return amount;
}

int InventoryService::GetItemsAmount() const {
    // Taken straight from the player's data, without the check against the table that the two
    // counts above make.
    return _dynamicModel->GetItemCount();
}

int InventoryService::GetItemEarned() const {
    return GetStatistic(ITEMS_EARNED_STATISTIC);
}

int InventoryService::GetItemsUsed() const {
    return GetStatistic(ITEMS_USED_STATISTIC);
}

int InventoryService::GetStatistic(const std::string& id) const {
    const Ref<StatisticsDynamicModel> statistic = _dynamicModel->GetStatistic(id);
    // A statistic that the player's data lacks reads as 0.
    return statistic ? statistic->int_value : 0;
}

void InventoryInstaller::InstallBindings(Container& container) {
    container.Bind<InventoryService>();
    container.Bind<InventoryEventsEmitter>();
    BindCalls<CallConsumeItem>(container);
}

} // namespace game
