/*
 * Describes, for the confirmation menu, each purchase that can be made from the board. Every
 * method is const and returns a finished PurchaseConfirmationData by value, so asking for one
 * neither starts nor reserves a purchase. The caller picks the method that fits, shows the data
 * and does the buying itself.
 */
#pragma once

#include "game/features/store/ui/PurchaseConfirmationData.h"

namespace game {

class IAssetProvider;
class IOrderBoosterSystem;
class IOrderSystem;
class OrderUseCases;

/// The words, picture and price of each purchase that the board has confirmed.
class IOrdersPurchaseConfirmationDataUIService : public virtual Object {
public:
    virtual PurchaseConfirmationData GetConfirmationDataBoosterOrderSpeed() const = 0;
    virtual PurchaseConfirmationData GetConfirmationDataBoosterStarGeneration() const = 0;
    virtual PurchaseConfirmationData GetConfirmationDataBoosterFillVault() const = 0;
    // To be asked for only while the capacity can still be expanded.
    virtual PurchaseConfirmationData GetConfirmationDataImproveCapacity() const = 0;
    // Takes the same id that the board uses for the order.
    virtual PurchaseConfirmationData GetConfirmationDataCompleteOrder(const std::string& slotId) const = 0;
    // The only one whose price comes from the caller; the others look theirs up.
    virtual PurchaseConfirmationData GetConfirmationDataSpeedUpTime(int cost) const = 0;
};

class OrdersPurchaseConfirmationDataUIService : public IOrdersPurchaseConfirmationDataUIService {
public:
    // Public, unlike the icon names in the source file, so code outside can name the same picture.
    static constexpr const char* STAR_RATING_ICON_NAME = "icon_star_rating";

    static void Describe(Type<OrdersPurchaseConfirmationDataUIService>& type);

    PurchaseConfirmationData GetConfirmationDataBoosterOrderSpeed() const override;
    PurchaseConfirmationData GetConfirmationDataBoosterStarGeneration() const override;
    PurchaseConfirmationData GetConfirmationDataBoosterFillVault() const override;
    PurchaseConfirmationData GetConfirmationDataImproveCapacity() const override;
    PurchaseConfirmationData GetConfirmationDataCompleteOrder(const std::string& slotId) const override;
    PurchaseConfirmationData GetConfirmationDataSpeedUpTime(int cost) const override;

private:
    // The first icon goes with the title, and the last one is the picture of what is bought.
    Ref<IPurchasePreviewWidgetUIModel> Preview(const std::string& titleIcon, const std::string& title,
                                               const std::string& previewIcon) const;

    Inject<IOrderSystem> _orderSystem;
    Inject<IOrderBoosterSystem> _boosterSystem;
    Inject<IAssetProvider> _assetProvider;
    Inject<OrderUseCases> _orderUseCases;
};

} // namespace game
