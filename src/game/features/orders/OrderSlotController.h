/*
 * Defines a slot on the orders board, its save record and the controller that stands between the
 * board and the order in it. The slot itself owns just its static model and the video timer;
 * state, rewards and progress come from the order. Queries on an empty slot return defaults, and
 * steps return false. An order goes in by assignment and leaves by disposal or by the next
 * assignment, neither of which touches the video timer.
 */
#pragma once

#include "game/features/orders/OrderController.h"

namespace game {

/// What the save keeps of a slot.
class OrderSlotPersistentData : public virtual Object {
public:
    static void Describe(Type<OrderSlotPersistentData>& type);

    std::string id;
    Ref<OrderPersistentData> order;
    float videoTimer = 0;
};

/// A place on the board. It answers for the order that it holds; without one it is in no state, and takes no step.
class IOrderSlotController : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual Ref<IOrderSlotStaticModel> SlotStaticModel() const = 0;
    virtual std::string CharacterPrefix() const = 0;
    virtual List<std::string> GetAvailableOrderStaticIds() const = 0;

    virtual bool HasOrder() const = 0;
    // The type is qualified because this method has the same name and hides it inside the class.
    virtual Ref<game::OrderController> OrderController() const = 0;
    /// Drops the order that it held.
    virtual void AssignOrderController(const Ref<game::OrderController>& order) = 0;
    virtual void Dispose() = 0;

    virtual int GetCharacterIndex() const = 0;
    /// In stars. Without an order, more than anyone has.
    virtual int GetStartCost() const = 0;
    virtual OrderRewards GetRewards() const = 0;
    // In seconds.
    virtual float GetFinishTime() const = 0;
    virtual float GetFinishRemainingTime() const = 0;

    // These states exclude one another, since an order has one state at a time: pending, started,
    // finished or claimed are tested by equality.
    virtual bool CanStart() const = 0;
    virtual bool IsStarted() const = 0;
    virtual bool IsReadyToFinishByTimer() const = 0;
    virtual bool IsFinished() const = 0;
    virtual bool CanClaimRewards() const = 0;
    virtual bool IsClaimed() const = 0;

    // Each answers whether the order took that step.
    virtual bool Start() = 0;
    virtual bool Cancel() = 0;
    virtual bool Finish() = 0;
    virtual bool ClaimRewards() = 0;

    virtual void Tick(float seconds) = 0;
    virtual void AddToTimer(float seconds) = 0;

    // The wait between two videos that shorten the work.
    virtual bool CanDoVideo() const = 0;
    virtual float GetVideoRemainingTime() const = 0;
    virtual void SetVideoTimer(float seconds) = 0;
};

// The slot's own data, which outlives the orders that pass through it.
struct OrderSlotModel {
    Ref<IOrderSlotStaticModel> staticModel;
    float videoTimer = 0; ///< Seconds.
};

// Forwards to the held order after a null check. The save record and the debug text are not part
// of the interface, so they need this concrete type.
class OrderSlotController : public IOrderSlotController {
public:
    // The static model must not be null, because the id and other getters read it without a check.
    // The video timer starts at 0, so a video is possible at once.
    explicit OrderSlotController(const Ref<IOrderSlotStaticModel>& staticModel) : _model{staticModel} {}

    std::string Id() const override { return _model.staticModel->Id(); }
    Ref<IOrderSlotStaticModel> SlotStaticModel() const override { return _model.staticModel; }
    std::string CharacterPrefix() const override { return _model.staticModel->CharacterPrefix(); }
    List<std::string> GetAvailableOrderStaticIds() const override { return _model.staticModel->AvailableOrders(); }

    bool HasOrder() const override { return static_cast<bool>(_order); }
    Ref<game::OrderController> OrderController() const override { return _order; }
    void AssignOrderController(const Ref<game::OrderController>& order) override { _order = order; }
    void Dispose() override { _order = nullptr; }

    // 0 is also what an empty slot returns, so ask whether there is an order before relying on the
    // index.
    int GetCharacterIndex() const override { return _order ? _order->Model().characterIndex : 0; }
    int GetStartCost() const override;
    OrderRewards GetRewards() const override;
    float GetFinishTime() const override { return _order ? _order->Model().staticModel->FinishTime() : 0; }
    float GetFinishRemainingTime() const override { return _order ? _order->GetFinishRemainingTime() : 0; }

    bool CanStart() const override { return IsIn(eOrderState::PENDING); }
    bool IsStarted() const override { return IsIn(eOrderState::STARTED); }
    // The timer alone does not finish the order; the finish step is a separate call.
    bool IsReadyToFinishByTimer() const override { return _order && _order->IsReadyToFinishByTimer(); }
    bool IsFinished() const override { return IsIn(eOrderState::FINISHED); }
    bool CanClaimRewards() const override { return IsFinished(); }
    bool IsClaimed() const override { return IsIn(eOrderState::CLAIMED); }

    // The null check comes first, so an empty slot answers false and no order is called.
    bool Start() override { return _order && _order->Start(); }
    bool Cancel() override { return _order && _order->Cancel(); }
    bool Finish() override { return _order && _order->Finish(); }
    bool ClaimRewards() override { return _order && _order->ClaimRewards(); }

    void Tick(float seconds) override;
    void AddToTimer(float seconds) override;

    // The test is for zero or less because the last tick can carry the timer below zero.
    bool CanDoVideo() const override { return _model.videoTimer <= 0; }
    float GetVideoRemainingTime() const override { return _model.videoTimer; }
    void SetVideoTimer(float seconds) override { _model.videoTimer = seconds; }

    Ref<OrderSlotPersistentData> GeneratePersistentData() const;
    std::string ToString() const;

private:
    // False for an empty slot, whichever state is asked about.
    bool IsIn(eOrderState state) const { return _order && _order->Model().state == state; }

    OrderSlotModel _model;
    // Null while the slot is empty.
    Ref<game::OrderController> _order;
};

} // namespace game
