#pragma once

#include "game/Game.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class IAssetProvider;
class InAppStaticModel;
class MarketGameStaticModel;
class SaleItemStaticModel;

/// One item of a sale: an icon, with a figure and a name below it where the layout has them.
class SaleItemWidget : public Component {
public:
    static void Describe(Type<SaleItemWidget>& type);

    virtual void Initialize() {}
    void SetData(const Ref<SaleItemStaticModel>& item, int quantity, const Ref<InAppStaticModel>& inApp);
    /// For a tile that stands for no record.
    void SetData(const std::string& amount, const std::string& iconName);
    /// All the tiles of its pack are in place.
    virtual void OnContentsShown() {}
    void Flush();

protected:
    /// Shows the icon.
    virtual void SetDataInternal();
    void ShowTexts(const std::string& value, const std::string& name);
    /// "x3".
    std::string Times() const;
    /// The seconds that the park's item of this id stands for.
    int ItemSeconds() const;

    Inject<IAssetProvider> _assetProvider;
    Inject<MarketGameStaticModel> _staticModel;
    Ref<Image> _icon;
    Ref<SaleItemStaticModel> _saleItemStaticModel;
    Ref<InAppStaticModel> _inAppStaticModel;
    int _quantity = 0;

private:
    Ref<Label> _valueLabel;
    Ref<Label> _nameLabel;
    std::string _iconName;
};

/// These two keep the caption of their layout.
class MoneyItemWidget : public SaleItemWidget {};
class NoAdsItemWidget : public SaleItemWidget {};

class GemsItemWidget : public SaleItemWidget {
    void SetDataInternal() override;
};

/// A draft booster, with its multiplier and duration.
class BoosterItemWidget : public SaleItemWidget {
    void SetDataInternal() override;
};

class TimeWarpItemWidget : public SaleItemWidget {
    void SetDataInternal() override;
};

/// An item that skips the ads for a while.
class SaleItemNoAdsWidget : public SaleItemWidget {
    static constexpr const char* DURATION_KEY = "UI_STAT_DURATION";

    void SetDataInternal() override;
};

/// Takes its texts from its layout.
class TitleAndDescSaleItemWidget : public SaleItemWidget {
public:
    static void Describe(Type<TitleAndDescSaleItemWidget>& type);

private:
    void SetDataInternal() override;

    std::string _titleKey; ///< Has a place for the quantity.
    std::string _descKey;
};

} // namespace game
