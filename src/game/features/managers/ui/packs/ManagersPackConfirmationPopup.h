#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class BuyButtonBasic;
class IManagersPackConfirmationPopupService;
class IManagersPackConfirmationUIModel;
class IResourceUIModel;

/// Offers a pack of managers' cards once, or five times for less. One that comes for a video is sold only by the five.
class ManagersPackConfirmationPopup : public PopupMenu {
public:
    static void Describe(Type<ManagersPackConfirmationPopup>& type);

    void SetData(const Ref<IManagersPackConfirmationUIModel>& model);
    void SetSpin(const std::string& spinId);

private:
    static void ShowPrice(BuyButtonBasic& button, const Ref<IResourceUIModel>& cost, int packs);
    void SubscribeToEventsInternal() override;

    /// The purchase itself deals with too few gems.
    void Sell(BuyButtonBasic& button, const std::string& spinId);

    Inject<IManagersPackConfirmationPopupService> _popupService;
    Ref<Image> _packImage;
    Ref<Label> _titleLabel;
    Ref<Node> _eventEnd;
    Ref<Node> _singleOffer;
    Ref<BuyButtonBasic> _singleManagerBuyButton;
    Ref<BuyButtonBasic> _multipleManagersBuyButton;
    Ref<Node> _packDiscount;
    Ref<Label> _packDiscountLabel;
    Ref<Label> _singleRangeLabel;
    Ref<Label> _packRangeLabel;
    Ref<Image> _packImageSingle;
    Ref<Image> _packImageMultiple;
    Ref<IManagersPackConfirmationUIModel> _model;
};

} // namespace game
