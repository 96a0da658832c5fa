/*
 * Declares the state of the orders and the short answers drawn straight from it. The slots, the
 * stars, the cooldown and the claiming flag live here, while prices, limits, rewards and videos
 * are left to the injected services. A loaded record waits in its own field until Initialize
 * applies it. Callers see slots through the interface, and the private methods carry the steps
 * that the public ones share.
 */
#pragma once

#include "game/features/orders/IOrderSystem.h"

namespace game {

class IOrderEventEmitter;
class IOrderRewardService;
class IOrderSettingsService;
class IOrderStarsService;
class IOrderStaticModelsRepository;
class IOrderVideoService;
class TutorialSystem;

/// Keeps the slots, the stars and the cooldown.
class OrderSystem : public IOrderSystem {
public:
    static void Describe(Type<OrderSystem>& type);

    // Only stores the record. Nothing changes in the slots, stars or cooldown until Initialize
    // runs.
    void LoadPersistentData(const Ref<OrderSystemPersistentData>& record) override { _lastPersistentData = record; }
    void Initialize() override;
    void Tick(float deltaTime) override;
    // The whole absence is one large step. After 3600 seconds away, a cooldown of 600 is over and
    // each slot's clock also gets the full 3600.
    void SimulateOffline(int seconds) override { Tick(static_cast<float>(seconds)); }
    void Dispose() override;
    Ref<OrderSystemPersistentData> GeneratePersistentData() override;

    bool IsActive() const override;
    Ref<IOrderSettingsStaticModel> GetDefaultSettings() const override;
    std::string ToString() const override;

    Map<std::string, Ref<IOrderSlotController>> OrderSlots() const override;
    List<std::string> SlotKeys() const override { return _orderSlots.Keys(); }
    Ref<IOrderSlotController> FindOrderSlot(const std::string& id) const override { return _orderSlots.GetOr(id); }
    List<Ref<IOrderSlotController>> FindOrderSlots(const SlotFilter& matches) const override;
    void RefreshOrderSlots(bool activateCooldown) override;
    void ForceOrderToSlot(const std::string& id, const std::string& orderId) override;

    // True for a finished order that waits to be claimed, not just for a running one.
    bool IsAnyOrderInProgress() const override { return static_cast<bool>(GetOrderInProgressController()); }
    std::string GetOrderInProgressId() const override;
    Ref<IOrderSlotController> GetOrderInProgressController() const override;
    bool StartOrderSlot(const std::string& id) override;
    float GetOrderSlotFinishRemainingTime(const std::string& id) const override;
    bool FinishOrderSlot(const std::string& id) override;
    bool CancelOrderSlot(const std::string& id) override;
    void ClaimOrderSlotRewards(const std::string& id, const Action<>& onSuccess, const Action<>& onFail) override;
    bool IsClaiming() const override { return _isClaiming; }

    bool CanReduceSlotTimeWithVideo(const std::string& id) const override;
    void AddReduceTimeWithVideo(const std::string& id, const Action<>& onSuccess, const Action<>& onFail) override;
    float GetAddedVideoTimer() const override;
    float GetVideoCooldown() const override;

    // A tick can carry the cooldown below zero, so the test is for more than zero and not for a
    // difference from it.
    bool IsInCooldown() const override { return _cooldown > 0; }
    // May be slightly negative after the last tick, so callers should treat anything up to 0 as no
    // wait.
    float GetCooldownTime() const override { return _cooldown; }
    bool CanReduceCooldownWithVideo() const override { return IsInCooldown(); }
    void ReduceCooldownWithVideo(const Action<>& onSuccess, const Action<>& onFail) override;
    void DeactivateCooldown() override { _cooldown = 0; }

    int GetStarsAmount() const override { return _starsAmount; }
    int GetStarCapacity() const override;
    float GetStarFillRate() const override;
    void AddStars(int stars) override;
    // At 7 of 10 this asks for 3. A full vault asks for 0, which AddStars ignores.
    void FillStarsToFullCapacity() override { AddStars(GetStarCapacity() - _starsAmount); }

    int GetStarCapacityLevel() const override;
    bool IsCapacityAtMaxLevel() const override;
    bool CanExpandStarCapacity() const override;
    int GetNextExpandCapacity() const override;
    int GetExpandStarCapacityCost() const override;
    std::string GetExpandStarCapacityResource() const override;
    void ExpandStarCapacity(const Action<>& onSuccess, const Action<>& onFail) override;

private:
    void ApplyRecord(const Ref<OrderSystemPersistentData>& record);
    Ref<OrderController> CreateOrder(const std::string& orderId) const;
    // Puts a weighted random order in the slot, and leaves the slot as it was when there is no
    // candidate.
    void DealOrder(IOrderSlotController& slot);
    /// Empty while the orders are inactive.
    Ref<IOrderSlotController> FindPlayableSlot(const std::string& id) const;
    int CountActiveSlots() const;
    void OnRewardsPaid(const std::string& id, const Action<>& onSuccess);
    void ActivateCooldown();
    // Returns false and changes nothing when the stars do not cover the amount, so the result must
    // be checked.
    bool SubstractStars(int stars);

    Inject<Container> _container;
    Inject<IOrderStaticModelsRepository> _repository;
    Inject<IOrderSettingsService> _settingsService;
    Inject<IOrderStarsService> _starsService;
    Inject<IOrderRewardService> _rewardService;
    Inject<IOrderVideoService> _videoService;
    Inject<IOrderEventEmitter> _emitter;
    Inject<TutorialSystem> _tutorialSystem;

    // Keyed by slot id. Holds the concrete type, while the public methods hand out the interface.
    Map<std::string, Ref<OrderSlotController>> _orderSlots;
    int _starsAmount = 0;
    float _cooldown = 0; ///< Seconds.
    // True from the moment rewards are asked for until the service has answered, and blocks a
    // second claim on any slot.
    bool _isClaiming = false;
    // Set between loading and Initialize, and null afterwards. While it is set, saving returns it
    // untouched.
    Ref<OrderSystemPersistentData> _lastPersistentData;
};

} // namespace game
