#pragma once

#include "game/features/orders/IOrderStaticModel.h"

namespace game {

class IOrderBonusesService;

enum class eOrderState { PENDING, STARTED, FINISHED, CLAIMED };
ENUM_NAMES(eOrderState, PENDING, STARTED, FINISHED, CLAIMED);

/// What the save keeps of an order.
class OrderPersistentData : public virtual Object {
public:
    static void Describe(Type<OrderPersistentData>& type);

    std::string id;
    std::string state;
    float timer = 0;
    int characterIndex = 0;
    int rewardsPaid = 0;
};

/// One customer's order.
struct OrderModel {
    static constexpr int MAX_CHARACTER_INDEX = 4; ///< Exclusive.

    Ref<IOrderStaticModel> staticModel;
    eOrderState state = eOrderState::PENDING;
    float timer = 0; ///< Seconds of work done.
    int characterIndex = 0;
    int rewardsPaid = 0; ///< By a claim that failed half-way, so that the next does not pay them again.
};

/// An order on its way from the board to its claim. A step answers false when the order is not ready for it.
class IOrderController : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual void AddToTimer(float seconds) = 0;
    virtual bool Cancel() = 0;
    virtual bool Finish() = 0;
    /// In seconds; 0 unless it is being worked on.
    virtual float GetFinishRemainingTime() const = 0;
    virtual bool IsReadyToFinishByTimer() const = 0;
    virtual bool Start() = 0;
};

/// Works an order, faster while the booster runs.
class OrderController : public IOrderController {
public:
    static void Describe(Type<OrderController>& type);

    /// A new order, from a customer picked at random.
    explicit OrderController(const Ref<IOrderStaticModel>& staticModel);

    const OrderModel& Model() const { return _model; }
    std::string Id() const override { return _model.staticModel->Id(); }

    bool Start() override;
    bool Cancel() override { return ChangeState(eOrderState::STARTED, eOrderState::PENDING); }
    bool Finish() override { return ChangeState(eOrderState::STARTED, eOrderState::FINISHED); }
    bool ClaimRewards() { return ChangeState(eOrderState::FINISHED, eOrderState::CLAIMED); }

    void Tick(float seconds);
    void AddToTimer(float seconds) override { _model.timer += seconds; }
    float GetFinishRemainingTime() const override;
    bool IsReadyToFinishByTimer() const override;

    OrderRewards GetUnpaidRewards() const;
    void OnRewardPaid() { ++_model.rewardsPaid; }

    Ref<OrderPersistentData> GeneratePersistentData() const;
    void LoadPersistentData(const OrderPersistentData& record);
    std::string ToString() const;

private:
    bool ChangeState(eOrderState from, eOrderState to);

    Inject<IOrderBonusesService> _bonusesService;
    OrderModel _model;
};

} // namespace game
