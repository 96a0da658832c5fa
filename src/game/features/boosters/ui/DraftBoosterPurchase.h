#pragma once

#include "game/Game.h"

namespace game {

class DraftBoosterSystem;
class GalvoraDraftSystem;
class GalvoraInGameAdapter;
class GalvoraUISystem;
class IRewardsUIService;
class UIDraftBoosterModel;

/// Buys a booster of the draft: it is marked as new, its place is drawn again, and it is shown.
class DraftBoosterPurchase : public virtual Object {
public:
    static void Describe(Type<DraftBoosterPurchase>& type);

    void Buy(const Ref<UIDraftBoosterModel>& booster, const Action<>& onBought);

private:
    void OnInGamePurchasedFailed();
    void Deliver(const std::string& boosterId);

    Inject<DraftBoosterSystem> _draftBoosterSystem;
    Inject<GalvoraDraftSystem> _draftSystem;
    Inject<GalvoraInGameAdapter> _inGameAdapter;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IRewardsUIService> _rewardsUIService;
};

} // namespace game
