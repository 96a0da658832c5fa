#pragma once

#include "game/features/season_pass/SeasonPassOfferModel.h"

namespace game {

class IGalvoraInAppPurchaseAdapter;
class SeasonPassEventController;
class ServerTimeController;

/// An offer of a pass for a limited time.
class ISeasonPassOfferController : public virtual Object {
public:
    /// It is open, and its condition still holds.
    virtual bool IsAvailable() const = 0;
    /// In seconds. It ends with its pass at the latest.
    virtual int GetRemainingActiveTime() const = 0;
    virtual std::string GetInAppId() const = 0;
    virtual std::string GetIconName() const = 0;
    /// From 0 to 1.
    virtual float GetDiscount() const = 0;
    virtual void PurchaseOffer(const Action<>& onSuccess, const Action<>& onFailure, const Action<>& onCancel) = 0;
};

/// It opens when its condition holds, stays for its duration, and then rests for its cooldown.
class SeasonPassOfferController : public ISeasonPassOfferController {
public:
    static void Describe(Type<SeasonPassOfferController>& type);
    SeasonPassOfferController(SeasonPassEventController& pass, SeasonPassOfferStaticModel staticModel);

    void CheckActivation();
    bool IsActive() const;
    bool IsInCooldown() const;

    bool IsAvailable() const final { return IsActive() && OfferMeetsConditions(); }
    int GetRemainingActiveTime() const final;
    std::string GetInAppId() const final { return _model.StaticModel().inAppId; }
    std::string GetIconName() const final { return _model.StaticModel().icon; }
    float GetDiscount() const final { return _model.StaticModel().discount; }
    void PurchaseOffer(const Action<>& onSuccess, const Action<>& onFailure, const Action<>& onCancel) final;

    SeasonPassOfferPersistentData GeneratePersistentData() const;
    void LoadPersistentData(const SeasonPassOfferPersistentData& record) { _model.LoadPersistentData(record); }

protected:
    virtual bool OfferMeetsConditions() const { return true; }
    virtual void OnOfferPurchased() {}

    Weak<SeasonPassEventController> _pass;

private:
    Inject<IGalvoraInAppPurchaseAdapter> _purchaseAdapter;
    Inject<ServerTimeController> _serverTime;
    SeasonPassOfferModel _model;
};

/// For a player who has come some way on the free track, and owns no other.
class SeasonPassEngagedOfferController : public SeasonPassOfferController {
public:
    using SeasonPassOfferController::SeasonPassOfferController;

protected:
    bool OfferMeetsConditions() const override;
};

/// Fills a pass that is about to end unfinished.
class SeasonPassEndOfferController : public SeasonPassOfferController {
public:
    using SeasonPassOfferController::SeasonPassOfferController;

protected:
    bool OfferMeetsConditions() const override;
    void OnOfferPurchased() override;
};

} // namespace game
