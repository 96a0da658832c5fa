/*
 * Declares the HUD buttons for server, client and season sales. Each takes its sale through a
 * setter and has a RefreshTimer to be called again as time passes. The client button reports
 * clicks through a listener interface, while the season button picks its look from the sale's
 * visual id, checked against the enum of themes.
 */
#pragma once

#include "game/ui/buttons/MarketButton.h"

namespace engine {
class Image;
class Label;
}

namespace game {

class ClientSaleButton;
class ClientSaleService;
class CustomIdentifier;
class GalvoraGameStaticModelProvider;
class IAssetProvider;
class MarketGameStaticModel;
class SaleDynamicModel;
class SaleInfoStaticModel;
class SaleStaticModel;
class SeasonSaleModel;
class ServerTimeController;

/// The HUD's button for the server's sale. It hides itself when the sale ends.
class SaleButton : public MarketButton {
public:
    static void Describe(Type<SaleButton>& type);

    void SetSale(const Ref<SaleDynamicModel>& sale, const Ref<SaleInfoStaticModel>& saleInfo);
    void RefreshData();
    void RefreshTimer();

private:
    Inject<IAssetProvider> _assetProvider;
    Inject<ServerTimeController> _serverTimeController;
    Ref<Image> _icon;
    Ref<Label> _timeLeftLabel;
    Ref<SaleDynamicModel> _saleModel;
    Ref<SaleInfoStaticModel> _saleInfoModel;
};

/// Hears the buttons of the client's sales.
class IClientSaleButtonEventsListener : public virtual Object {
public:
    // Receives the button itself, so one listener can serve several buttons and ask
    // ClientSaleModel which sale was clicked.
    virtual void OnClientSaleButtonClicked(ClientSaleButton& button) = 0;
};

/// The HUD's button for one of the client's sales.
class ClientSaleButton : public MarketButton {
public:
    static void Describe(Type<ClientSaleButton>& type);

    // Pairs with Dispose: one adds the click handler, the other removes it and drops the listener.
    void Initialize();
    void Dispose();
    void SetListener(const Ref<IClientSaleButtonEventsListener>& listener) { _listener = listener; }
    void SetClientSaleModel(const Ref<SaleStaticModel>& sale);
    void RefreshData();
    void RefreshTimer();
    const Ref<SaleStaticModel>& ClientSaleModel() const { return _clientSaleModel; }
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
    // Held weakly, so the button does not keep its listener alive, and a click without one does
    // nothing.
    Weak<IClientSaleButtonEventsListener> _listener;
    // Seconds as of the last RefreshTimer, not below 0. It is 0 before the first one.
    int _timeLeft = 0;
};

// A sale's visual id has to spell one of these names, in either case: "easter" gives EASTER. NONE
// stands for no theme.
enum class eSeasonSale {
    NONE,
    BLACK_FRIDAY,
    CHINESE_NEW_YEAR,
    SAINT_VALENTINE,
    SPRING,
    EASTER,
    SUMMER,
    FIREWORKS,
    CHRISTMAS
};
ENUM_NAMES(eSeasonSale, NONE, BLACK_FRIDAY, CHINESE_NEW_YEAR, SAINT_VALENTINE, SPRING, EASTER, SUMMER, FIREWORKS,
           CHRISTMAS);

/// The HUD's button for a season sale, dressed in its theme. An unknown theme counts as no sale.
class SeasonSaleButton : public MarketButton {
public:
    static void Describe(Type<SeasonSaleButton>& type);

    // Followed by the visual id as written, so "easter" loads "icon_season_sale_easter".
    static constexpr const char* ICON_PREFIX = "icon_season_sale_";

    void SetUpSale(const Ref<SeasonSaleModel>& sale);
    void HideButton();
    void RefreshTimer();

private:
    void SetData();
    void ShowOnlyEffect(int shownIndex);

    Inject<IAssetProvider> _assetProvider;
    Inject<MarketGameStaticModel> _staticModel;
    List<Ref<CustomIdentifier>> _backgrounds;
    Ref<Image> _iconDefault;
    Ref<Label> _timeLeftLabel;
    Ref<Label> _offerLabel;
    // Indexed by the record's particle_index; an index outside the list shows no effect.
    List<Ref<Node>> _particlesDefault;
    // Null means no sale to show, and RefreshTimer hides the button then.
    Ref<SeasonSaleModel> _saleModel;
};

} // namespace game
