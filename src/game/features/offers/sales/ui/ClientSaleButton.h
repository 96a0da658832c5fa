/*
 * Declares the button of a client sale and the interface that hears its clicks. The owner calls
 * Initialize, sets the listener and the sale, and then drives the countdown through RefreshTimer,
 * as the button has no clock of its own.
 */
#pragma once

#include "game/ui/buttons/MarketButton.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class ClientSaleService;
class GalvoraGameStaticModelProvider;
class IAssetProvider;
class SaleInfoStaticModel;
class SaleStaticModel;

// Declared ahead, because the listener interface names the button before its definition.
class ClientSaleButton;

/// Hears the buttons of the client's sales.
class IClientSaleButtonEventsListener : public virtual Object {
public:
    virtual void OnClientSaleButtonClicked(ClientSaleButton& button) = 0;
};

/// The HUD's button for one of the client's sales.
class ClientSaleButton : public MarketButton {
public:
    static void Describe(Type<ClientSaleButton>& type);

    void Initialize();
    void Dispose();
    void SetListener(const Ref<IClientSaleButtonEventsListener>& listener) { _listener = listener; }
    void SetClientSaleModel(const Ref<SaleStaticModel>& sale);
    void RefreshData();
    void RefreshTimer();
    const Ref<SaleStaticModel>& ClientSaleModel() const { return _clientSaleModel; }
    // The value from the last RefreshTimer, not a fresh one.
    int ClientSaleTimeLeft() const { return _timeLeft; }

private:
    void OnClicked();

    Inject<IAssetProvider> _assetProvider;
    Inject<GalvoraGameStaticModelProvider> _salesRepository;
    Inject<ClientSaleService> _clienSaleService;
    Ref<Image> _icon;
    Ref<Label> _timeLeftLabel;
    Ref<SaleStaticModel> _clientSaleModel;
    Ref<SaleInfoStaticModel> _clientSaleInfoModel;
    // Weak, so the button doesn't keep its listener alive; a container that owns its buttons and
    // listens to them would otherwise form a cycle.
    Weak<IClientSaleButtonEventsListener> _listener;
    int _timeLeft = 0;
};

} // namespace game
