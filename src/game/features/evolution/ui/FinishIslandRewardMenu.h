#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace game {

class GalvoraButton;
class GalvoraUISystem;
class MarketSystem;

class IFinishIslandRewardMenuUIModel : public virtual Object {};
class FinishIslandRewardMenuUIModel : public IFinishIslandRewardMenuUIModel {};

/// The same for previews.
class TestFinishIslandRewardMenuUIModel : public IFinishIslandRewardMenuUIModel {};

/// What the menu asks of the park.
class IFinishIslandRewardMenuUIService : public virtual Object {
public:
    /// The menu closes once the prizes have been shown, and stays when the server refuses.
    virtual void ClaimReward() = 0;
    virtual Ref<IFinishIslandRewardMenuUIModel> GetMenuUIModel() const = 0;
};

/// Offers the one reward for completing an island.
class FinishIslandRewardMenu : public MarketMenu {
public:
    static void Describe(Type<FinishIslandRewardMenu>& type);

    bool HideCameraOnShow() const override { return false; }
    bool HeaderInteractable() const override { return false; }
    void OnAndroidBackButtonClicked() override {}

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;

private:
    Inject<IFinishIslandRewardMenuUIService> _uiService;
    Ref<GalvoraButton> _claimButton;
    Ref<IFinishIslandRewardMenuUIModel> Model;
};

/// Claims the reward of the current island.
class FinishIslandRewardMenuUIService : public IFinishIslandRewardMenuUIService {
public:
    static void Describe(Type<FinishIslandRewardMenuUIService>& type);

    void ClaimReward() override;
    Ref<IFinishIslandRewardMenuUIModel> GetMenuUIModel() const override;

private:
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
