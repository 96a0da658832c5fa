/*
 * Turns the rows of the park's tables into the models that the order code reads. The row-backed
 * models are thin views that hold a reference to their row and look values up on each call, so
 * little is copied. An order is found by id and gets its rewards built along with it, where money
 * needs the container because its amount comes from another system. Lookups for orders always end
 * in a model, through two fallbacks, while the settings can come back null.
 */
#include "game/features/orders/OrderStaticModelsRepository.h"

#include "game/features/orders/OrderGameStaticModel.h"
#include "game/features/orders/OrderSettingsGameStaticModel.h"
#include "game/features/orders/OrderSlotGameStaticModel.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/visitors/vip/VIPSystem.h"

namespace game {

/// One entry of an order's three lists of rewards.
class OrderRewardStaticModel : public IOrderRewardStaticModel {
public:
    // The reward keeps the row and a position in it, and that one index is used for the type, the
    // id and the amount alike.
    OrderRewardStaticModel(const Ref<OrderGameStaticModel>& row, int index) : _row(row), _index(index) {}

    // Read without a bounds check, so the index must lie within reward_type. CreateRewards ensures
    // this by looping over that same list.
    eOrderRewardType Type() const override { return OrderRewardUtils::ToOrderReward(_row->reward_type[_index]); }
    std::string Id() const override { return _index < _row->reward_id.Count() ? _row->reward_id[_index] : ""; }
    // The amounts may be fewer than the types. With three types and two amounts, index 2 gives 0
    // here, just as a missing id gives an empty string.
    double Amount() const override { return _index < _row->reward_amount.Count() ? _row->reward_amount[_index] : 0; }

private:
    Ref<OrderGameStaticModel> _row;
    int _index;
};

/// Money is counted in investors' gifts, so that it grows with the park.
class MoneyOrderRewardStaticModel : public OrderRewardStaticModel {
public:
    // Written as engine::Type because the inherited method Type() hides the short name inside this
    // class.
    static void Describe(engine::Type<MoneyOrderRewardStaticModel>& type) { INJECT(_vipSystem); }

    using OrderRewardStaticModel::OrderRewardStaticModel;

    // Worked out on each call, so it follows the VIP system's current figure. A gift of 200 and a
    // table amount of 1.5 give 300.
    double Amount() const override { return _vipSystem->GetMiddleVipMoneyReward() * OrderRewardStaticModel::Amount(); }

private:
    Inject<VIPSystem> _vipSystem;
};
REGISTER(MoneyOrderRewardStaticModel);

/// A row of the table of orders.
class OrderStaticModel : public IOrderStaticModel {
public:
    OrderStaticModel(const Ref<OrderGameStaticModel>& row, OrderRewards rewards)
        : _row(row), _rewards(std::move(rewards)) {}

    std::string Id() const override { return _row->id; }
    float FinishTime() const override { return _row->time; }
    OrderRewards Rewards() const override { return _rewards; }
    int StartCost() const override { return _row->cost; }
    float Weight() const override { return _row->weight; }

private:
    Ref<OrderGameStaticModel> _row;
    OrderRewards _rewards;
};

/// Stands in for every order while there is no table.
class NullOrderStaticModel : public IOrderStaticModel {
public:
    // Fixed answers spare the callers a null check when the table is empty.
    std::string Id() const override { return "Null"; }
    float FinishTime() const override { return 30; }
    OrderRewards Rewards() const override { return {}; }
    int StartCost() const override { return 30; }
    float Weight() const override { return 0; }
};

/// A row of the table of slots.
class OrderSlotStaticModel : public IOrderSlotStaticModel {
public:
    explicit OrderSlotStaticModel(const Ref<OrderSlotGameStaticModel>& row) : _row(row) {}

    std::string Id() const override { return _row->id; }
    // The sequence of the ids matters: DealOrder takes the first one as a candidate whatever it
    // costs.
    List<std::string> AvailableOrders() const override { return _row->orders; }
    std::string CharacterPrefix() const override { return _row->character_prefix; }
    std::string Type() const override { return _row->type; }

private:
    Ref<OrderSlotGameStaticModel> _row;
};

/// The row of the settings.
class OrderSettingsStaticModel : public IOrderSettingsStaticModel {
public:
    explicit OrderSettingsStaticModel(const Ref<OrderSettingsGameStaticModel>& row) : _row(row) {}

    float ClientStarChance() const override { return _row->client_star_chance; }
    int ClientStarAmount() const override { return _row->client_star_amount; }
    int EvolutionStartIndex() const override { return _row->evolution_start_index; }
    float OrderSystemCooldown() const override { return _row->order_system_cooldown; }
    int OrderStartStars() const override { return _row->order_start_stars; }
    int OrderBaseStarCapacity() const override { return _row->order_base_star_capacity; }
    List<std::string> OrderStarCapacitySpins() const override { return _row->order_star_capacity_spins; }

private:
    Ref<OrderSettingsGameStaticModel> _row;
};

DESCRIBE(OrderStaticModelsRepository) {
    INJECT(_container, _staticModel);
}

List<Ref<IOrderSlotStaticModel>> OrderStaticModelsRepository::GetOrderSlotStaticModels() const {
    List<Ref<IOrderSlotStaticModel>> slots;
    for (const Ref<OrderSlotGameStaticModel>& row : _staticModel->orderSlots.Values()) {
        slots.Add(New<OrderSlotStaticModel>(row));
    }
    return slots;
}

Ref<IOrderStaticModel> OrderStaticModelsRepository::GetOrderStaticModel(const std::string& orderId) const {
    if (const Ref<OrderGameStaticModel> row = _staticModel->orders.GetOr(orderId)) {
        return New<OrderStaticModel>(row, CreateRewards(row));
    }
    // This must come before the fallback below, which takes the first row and so needs at least
    // one.
    if (_staticModel->orders.IsEmpty()) {
        return New<NullOrderStaticModel>();
    }
    // The model answers with the first row's id, not the one asked for, and its empty rewards
    // replace those of that row.
    return New<OrderStaticModel>(_staticModel->orders.Values().First(), OrderRewards());
}

Ref<IOrderSettingsStaticModel> OrderStaticModelsRepository::GetOrderSettingsStaticModel() const {
    const Ref<OrderSettingsGameStaticModel> row = _staticModel->orderSettings.GetOr("default");
    return row ? New<OrderSettingsStaticModel>(row) : nullptr;
}

OrderRewards OrderStaticModelsRepository::CreateRewards(const Ref<OrderGameStaticModel>& row) const {
    OrderRewards rewards;
    for (int index = 0; index < row->reward_type.Count(); ++index) {
        Ref<OrderRewardStaticModel> reward = New<OrderRewardStaticModel>(row, index);
        // A plain reward is built first so that its type and id can be read with the bounds check
        // of Id().
        if (reward->Type() == eOrderRewardType::CURRENCY && reward->Id() == CurrencyIds::Money) {
            // The container has to build this one, since it has an injected field. It takes the
            // plain reward's place at the same index, so the rewards keep the row's sequence.
            reward = _container->Create<MoneyOrderRewardStaticModel>(row, index);
        }
        rewards.Add(reward);
    }
    return rewards;
}

} // namespace game
