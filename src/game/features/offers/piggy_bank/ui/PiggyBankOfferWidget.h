#pragma once

#include "game/Game.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraUISystem;
class IGalvoraInAppPurchaseAdapter;
class IInAppsUIService;
class InAppStaticModel;
class IPiggyBankSystem;
class MarketButton;
class PiggyBankClaimService;

class IPiggyBankOfferWidgetEventsListener : public virtual Object {
public:
    /// The bank has been emptied, and its gems have arrived.
    virtual void OnBankIncomeClaim() = 0;
    virtual void SendGemsAnalytics(const std::string& itemId, int amount) = 0;
};

/// One of the ways to buy the piggy bank: a button with its price, which waits for the bank's minimum.
class PiggyBankOfferWidget : public Component {
public:
    static void Describe(Type<PiggyBankOfferWidget>& type);

    /// Does nothing a second time, until it has been disposed.
    void Initialize(int index, const Ref<IPiggyBankOfferWidgetEventsListener>& listener);
    void Refresh();
    void Dispose();

private:
    void SetButtons();
    void OnMainButtonClicked();
    void ClaimBankIncome(int index);

    Inject<IPiggyBankSystem> _piggyBankSystem;
    Inject<IInAppsUIService> _inAppsUIService;
    Inject<IGalvoraInAppPurchaseAdapter> _inAppPurchaseAdapter;
    Inject<PiggyBankClaimService> _claimService;
    Inject<GalvoraUISystem> _uiSystem;
    Ref<MarketButton> _mainButton;
    Ref<Label> _buyLabel;

    int _index = -1;
    Ref<InAppStaticModel> _inAppStaticModel;
    Weak<IPiggyBankOfferWidgetEventsListener> _listener;
    bool _initialized = false;
    bool _bankReadyToClaim = false;
};

} // namespace game
