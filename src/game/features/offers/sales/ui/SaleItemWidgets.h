// A tile for each kind of thing that a sale can hold.
#pragma once

#include "game/Game.h"

namespace engine {
class Image;
class Label;
class Sprite;
} // namespace engine

namespace game {

class BuffBonusViewsContainerSale;
class EpicResearchView;
class GalvoraGameStaticModelProvider;
class IAssetProvider;
class IGeneratorManagersUIService;
class InAppStaticModel;
class MarketGameStaticModel;
class MarketSystem;
class PremiumResearchSystem;
class SaleItemStaticModel;

/// One item of a sale: an icon, with a figure and a name below it where the layout has them.
class SaleItemWidget : public Component {
public:
    static void Describe(Type<SaleItemWidget>& type);

    virtual void Initialize() {}
    void SetData(const Ref<SaleItemStaticModel>& item, int quantity, const Ref<InAppStaticModel>& inApp);
    /// For a tile that stands for no record.
    void SetData(const std::string& amount, const std::string& iconName);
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
    void SetDataInternal() override;
};

/// A boost that otherwise comes for a video, such as a bus.
class GalvoraBoosterItemWidget : public SaleItemWidget {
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

/// Cards of a ride's manager.
class GeneratorManagersSaleItemWidget : public SaleItemWidget {
public:
    static void Describe(Type<GeneratorManagersSaleItemWidget>& type);

private:
    void SetDataInternal() override;

    Inject<IGeneratorManagersUIService> _managersUIService;
};

/// An island's general manager, on that island's colour.
class ManagerItemWidget : public SaleItemWidget {
public:
    static void Describe(Type<ManagerItemWidget>& type);

private:
    void SetDataInternal() override;

    Ref<Image> _background;
    Map<std::string, Ref<Sprite>> _managersInfo; ///< Backgrounds by island.
};

class QualitySealItemWidget : public SaleItemWidget {
public:
    static void Describe(Type<QualitySealItemWidget>& type);

private:
    void SetDataInternal() override;

    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Ref<EpicResearchView> _epicResearchView;
};

/// A premium ride, with its bonuses where the layout has room for them.
class PremiumGeneratorItemWidget : public SaleItemWidget {
public:
    static void Describe(Type<PremiumGeneratorItemWidget>& type);

    void Initialize() override;

private:
    void SetDataInternal() override;

    Inject<MarketSystem> _marketSystem;
    Ref<BuffBonusViewsContainerSale> _buffBonusViews;
    Ref<Label> _descriptionLabel;
};

} // namespace game
