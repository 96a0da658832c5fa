/*
 * Declares a menu that the player cannot dismiss: the claim button starts the service's work, and
 * the service takes the menu down.
 */
#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace game {

class GalvoraButton;
class IFinishIslandRewardMenuUIService;

// Carries no data at present.
class IFinishIslandRewardMenuUIModel : public virtual Object {};
class FinishIslandRewardMenuUIModel : public IFinishIslandRewardMenuUIModel {};

/// Offers the one reward for completing an island.
class FinishIslandRewardMenu : public MarketMenu {
public:
    static void Describe(Type<FinishIslandRewardMenu>& type);
    static void Open(GalvoraUISystem& ui);

    // The park's camera stays on behind the menu.
    bool HideCameraOnShow() const override { return false; }
    // The header is blocked too, so it offers no way around the claim.
    bool HeaderInteractable() const override { return false; }
    /// Only the claim closes it.
    bool CanClose() const override { return false; }

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;

private:
    Inject<IFinishIslandRewardMenuUIService> _uiService;
    Ref<GalvoraButton> _claimButton;
    Ref<IFinishIslandRewardMenuUIModel> Model;
};

} // namespace game
