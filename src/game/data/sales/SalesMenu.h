#pragma once

#include "game/data/sales/Sale.h"

namespace engine {
class Image;
class Label;
class Sprite;
}
namespace game::kernel {
class IMessageBus;
class ObjectPool;
}
namespace game::modules {
class GalvoraSalesSystem;
class SaleService;
}

namespace game::data {

/// A purchase from a sale button has ended, well or badly.
struct SaleCompletedEvent {};

/// Buys one sale, and then shows how that went.
class SaleButton : public Component {
public:
    static void Describe(Type<SaleButton>& type);

    void AssociateWith(const std::string& saleId);
    const std::string& SaleId() const { return _saleId; }
    void OnClick();

    /// Makes it ready for another sale.
    void Clean();

private:
    void ShowResult(const Ref<Sprite>& sprite);

    Inject<GalvoraSalesSystem> _salesSystem;
    Inject<IMessageBus> _messageBus;
    Inject<SaleService> _saleService;
    Ref<Label> _label;
    Ref<Image> _background;
    Ref<Sprite> _normalSprite;
    Ref<Sprite> _successSprite;
    Ref<Sprite> _errorSprite;
    std::string _saleId;
};

/// A plain list with a button for each sale.
class SalesMenu : public Component {
public:
    static void Describe(Type<SalesMenu>& type);

    void Initialize();
    void RefreshSalesButtons(bool removePrevious);
    void OnSalePurchased() { RefreshSalesButtons(false); }
    void Clean();

private:
    Inject<IWarehouse<ISale>> _salesWarehouse;
    Inject<IMessageBus> _messageBus;
    Ref<Node> _buttonsContainer;
    Ref<ObjectPool> _buttonsPool;
    List<Ref<SaleButton>> _buttons;
};

} // namespace game::data
