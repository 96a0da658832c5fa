/*
 * Supplies the orders board, star vault, booster and cooldown widgets with plain values in place
 * of game logic. Whoever builds a model writes its public fields, and the widget reads them back
 * through the interface's getters. Nothing is computed, checked or kept in step, so fields that
 * describe the same thing have to be set together by hand. Models nest: the menu model holds the
 * capacity, order and cooldown models, and an order holds its rewards.
 */
#pragma once

#include "engine/render/sprites/Sprite.h"
#include "game/features/orders/ui/OrderStarPeopleWidget.h"
#include "game/features/orders/ui/OrderStarVaultWidget.h"
#include "game/features/orders/ui/OrdersAccessWidget.h"
#include "game/features/orders/ui/board/OrderRewardWidget.h"
#include "game/features/orders/ui/board/OrdersMenu.h"
#include "game/ui/resources/IResourcesUIService.h"

// Models that show these menus and widgets without a park.

namespace game {

/// Previews the widget without a park.
class TestOrdersAccessWidgetUIModel : public IOrdersAccessWidgetUIModel {
public:
    static void Describe(Type<TestOrdersAccessWidgetUIModel>& type);

    eState State() const override { return state; }
    Ref<IProgressBarLabelModel> CapacityProgressBarModel() const override;
    Ref<IProgressBarLabelModel> WorkingProgressBarModel() const override;
    bool IsCapacityFull() const override { return isCapacityFull; }

    eState state = eState::IDLE;
    // Neither bar gets a model by default, so a preview that shows one has to assign it first.
    Ref<IProgressBarLabelModel> capacityProgressBarModel;
    Ref<IProgressBarLabelModel> workingProgressBarModel;
    // Not derived from the capacity bar: a bar filled to 10 of 10 still reports false here until
    // this flag is set as well.
    bool isCapacityFull = false;
};

// Adds no data or getter of its own, so it can be created only while the interface has no pure
// virtual method left to implement.
class TestStarsVaultFullNotificationWidgetUIModel : public IStarsVaultFullNotificationWidgetUIModel {};

class TestOrderRewardWidgetUIModel : public IOrderRewardWidgetUIModel {
public:
    Ref<Sprite> Icon() const override { return icon; }
    std::string AmountLabel() const override { return amountLabel; }
    Color AmountColor() const override { return amountColor; }

    Ref<Sprite> icon;
    // Holds the finished text rather than a number; any prefix, separator or unit has to be in the
    // string already, because the getter returns it untouched.
    std::string amountLabel;
    Color amountColor;
};

class TestOrderWidgetUIModel : public IOrderWidgetUIModel {
public:
    std::string OrderId() const override { return orderId; }
    eState State() const override { return state; }
    eOrderType OrderType() const override { return orderType; }
    // The elements are typed by the interface, so the list accepts TestOrderRewardWidgetUIModel or
    // another implementation, in the order the preview added them.
    List<Ref<IOrderRewardWidgetUIModel>> Rewards() const override { return rewards; }
    int StarsCost() const override { return starsCost; }
    float OrderTotalTime() const override { return orderTotalTime; }
    Ref<IProgressBarLabelModel> WorkingProgressBarModel() const override { return workingProgressBarModel; }
    std::string DialogText() const override { return dialogText; }
    Color DialogColor() const override { return dialogColor; }
    Ref<Sprite> CharacterBackground() const override { return characterBackground; }
    Ref<Sprite> CharacterIcon() const override { return characterIcon; }
    Ref<IResourceUIModel> CostCompleteOrder() const override { return costCompleteOrder; }
    bool HasSpeedBoosterActive() const override { return hasSpeedBoosterActive; }
    float SpeedBoosterMultiplier() const override { return speedBoosterMultiplier; }

    std::string orderId;
    eState state = eState::AVAILABLE;
    // An order starts AVAILABLE but with an UNKNOWN type, so a preview that depends on the type
    // has to choose one.
    eOrderType orderType = eOrderType::UNKNOWN;
    List<Ref<IOrderRewardWidgetUIModel>> rewards;
    int starsCost = 0;
    // Independent of workingProgressBarModel: writing 120 here neither creates a bar nor moves an
    // existing one.
    float orderTotalTime = 0;
    Ref<IProgressBarLabelModel> workingProgressBarModel;
    std::string dialogText;
    Color dialogColor;
    Ref<Sprite> characterBackground;
    Ref<Sprite> characterIcon;
    Ref<IResourceUIModel> costCompleteOrder;
    bool hasSpeedBoosterActive = false;
    // Starts at 1, which changes nothing when multiplied. It isn't tied to hasSpeedBoosterActive:
    // setting only that flag yields an active booster with a multiplier of 1.
    float speedBoosterMultiplier = 1;
};

class TestOrderStarsCapacityWidgetUIModel : public IOrderStarsCapacityWidgetUIModel {
public:
    eState State() const override { return state; }
    Ref<IProgressBarLabelModel> ProgressBarModel() const override { return progressBarModel; }
    int Level() const override { return level; }
    int ExtraCapacityOnLevelUp() const override { return extraCapacityOnLevelUp; }
    bool HasMaxCapacity() const override { return hasMaxCapacity; }
    Ref<IResourceUIModel> CostBuyCapacity() const override { return costBuyCapacity; }

    eState state = eState::ACCEPTING;
    Ref<IProgressBarLabelModel> progressBarModel;
    int level = 1;
    // Level and extra capacity are separate inputs: raising level from 1 to 2 leaves this at 0.
    int extraCapacityOnLevelUp = 0;
    // Setting this doesn't clear costBuyCapacity or extraCapacityOnLevelUp, so a preview of the
    // maximum should give all of them matching values.
    bool hasMaxCapacity = false;
    Ref<IResourceUIModel> costBuyCapacity;
};

class TestOrderPremiumBoosterWidgetUIModel : public IOrderPremiumBoosterWidgetUIModel {
public:
    std::string Id() const override { return id; }
    eState State() const override { return state; }
    std::string BoosterLabel() const override { return boosterLabel; }
    int Duration() const override { return duration; }
    int ActiveTimeLeft() const override { return activeTimeLeft; }
    float ActiveProgress() const override { return activeProgress; }
    Ref<IResourceUIModel> Cost() const override { return cost; }
    std::string LockInfo() const override { return lockInfo; }

    std::string id;
    eState state = eState::PURCHASABLE;
    std::string boosterLabel;
    int duration = 0;
    int activeTimeLeft = 0;
    // Not worked out from the two times: with duration 60 and activeTimeLeft 15 this still returns
    // 0 until it is written too.
    float activeProgress = 0;
    Ref<IResourceUIModel> cost;
    // Returned whatever the state is, so filling it doesn't lock the booster; the state field has
    // to say so itself.
    std::string lockInfo;
};

class TestOrdersCooldownWidgetUIModel : public IOrdersCooldownWidgetUIModel {
public:
    float CooldownTimeLeft() const override { return cooldownTimeLeft; }
    Ref<IResourceUIModel> CostBuyNewOrders() const override { return costBuyNewOrders; }

    // A fixed value that doesn't count down, so the preview keeps showing the same time unless
    // something writes the field again.
    float cooldownTimeLeft = 0;
    Ref<IResourceUIModel> costBuyNewOrders;
};

// Gathers the board's parts. The nested models are held through their interfaces, so test models
// and other implementations can be mixed.
class TestOrdersMenuUIModel : public IOrdersMenuUIModel {
public:
    Ref<IOrderStarsCapacityWidgetUIModel> StarsCapacityModel() const override { return starsCapacityModel; }
    List<Ref<IOrderWidgetUIModel>> OrderModels() const override { return orderModels; }
    Ref<IOrdersCooldownWidgetUIModel> OrdersCooldownModel() const override { return ordersCooldownModel; }
    bool IsInCooldown() const override { return isInCooldown; }
    bool ShouldShowRefreshOrdersButton() const override { return shouldShowRefreshOrdersButton; }
    std::string RefreshOrdersText() const override { return refreshOrdersText; }
    BoosterModel OrderSpeedBoosterModel() const override { return orderSpeedBoosterModel; }
    BoosterModel StarGenerationBoosterModel() const override { return starGenerationBoosterModel; }
    BoosterModel FillVaultBoosterModel() const override { return fillVaultBoosterModel; }

    Ref<IOrderStarsCapacityWidgetUIModel> starsCapacityModel;
    List<Ref<IOrderWidgetUIModel>> orderModels;
    Ref<IOrdersCooldownWidgetUIModel> ordersCooldownModel;
    // Separate from ordersCooldownModel: assigning a cooldown model leaves this false, and setting
    // it to true doesn't create one.
    bool isInCooldown = false;
    bool shouldShowRefreshOrdersButton = false;
    std::string refreshOrdersText;
    // The three boosters are held directly as BoosterModel rather than through a Ref, so there is
    // always an object to return, with its default contents until a preview fills it.
    BoosterModel orderSpeedBoosterModel;
    BoosterModel starGenerationBoosterModel;
    BoosterModel fillVaultBoosterModel;
};

class TestOrderStarVaultWidgetUIModel : public IOrderStarVaultWidgetUIModel {
public:
    Ref<IProgressBarLabelModel> CapacityProgressBarModel() const override { return capacityProgressBarModel; }
    Ref<IProgressBarLabelModel> WorkingProgressBarModel() const override { return workingProgressBarModel; }
    bool IsCapacityFull() const override { return isCapacityFull; }
    bool IsOrderInProgress() const override { return isOrderInProgress; }

    Ref<IProgressBarLabelModel> capacityProgressBarModel;
    Ref<IProgressBarLabelModel> workingProgressBarModel;
    bool isCapacityFull = false;
    // Not inferred from workingProgressBarModel; a preview of a running order sets both this flag
    // and the bar.
    bool isOrderInProgress = false;
};

class TestOrderStarPeopleWidgetUIModel : public IOrderStarPeopleWidgetUIModel {
public:
    eState State() const override { return state; }

    // The only input of this widget, so changing it is how a preview moves between its looks.
    eState state = eState::AVAILABLE;
};

} // namespace game
