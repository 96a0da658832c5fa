#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class ShopGachaInfoPopup;

/// What the gem button of a machine's popup does.
class GachaButtonBehaviour : public virtual Object {
public:
    explicit GachaButtonBehaviour(ShopGachaInfoPopup& infoView);

    virtual bool CanBeClicked(int gachaPrice, int currentMoney) const = 0;
    virtual void OnClick() = 0;

protected:
    Weak<ShopGachaInfoPopup> InfoView;
};

/// Buys the spin, when the gems suffice.
class NormalGachaButtonBehaviour : public GachaButtonBehaviour {
public:
    using GachaButtonBehaviour::GachaButtonBehaviour;

    bool CanBeClicked(int gachaPrice, int currentMoney) const override { return currentMoney >= gachaPrice; }
    void OnClick() override;
};

/// Says that gems are lacking, and closes the popup if the player accepts that.
class AnalyticsVBGachaButtonBehaviour : public GachaButtonBehaviour {
public:
    static void Describe(Type<AnalyticsVBGachaButtonBehaviour>& type);

    using GachaButtonBehaviour::GachaButtonBehaviour;

    bool CanBeClicked(int gachaPrice, int currentMoney) const override { return true; }
    void OnClick() override;

private:
    Inject<GalvoraUISystem> _uiSystem;
};

/// Only closes the popup.
class AnalyticsVCGachaButtonBehaviour : public GachaButtonBehaviour {
public:
    using GachaButtonBehaviour::GachaButtonBehaviour;

    bool CanBeClicked(int gachaPrice, int currentMoney) const override { return true; }
    void OnClick() override;
};

/// Picks the behaviour that a player gets.
struct GachaBehaviourResolver {
    static Ref<GachaButtonBehaviour> ResolveButtonBehaviour(ShopGachaInfoPopup& infoView);
};

} // namespace game
