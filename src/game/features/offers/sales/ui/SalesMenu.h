#pragma once

#include "game/base/data/sales/Sale.h"

namespace engine {
class Image;
class Label;
class Sprite;
}
namespace game {

class GalvoraSalesSystem;
class IMessageBus;
class ObjectPool;
class SaleService;

/// A purchase from a sale button has ended, well or badly.
struct SaleCompletedEvent {};

namespace basic {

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

} // namespace basic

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
    List<Ref<basic::SaleButton>> _buttons;
};

} // namespace game
