/*
 * Gives widgets one interface for a reward's text and icons, whatever the reward is made of. One
 * model holds ready values, while the others derive them from an item, a resource or a sale item
 * through injected services. Those must be injected before the text or icons that need them are
 * asked for.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}
namespace game {

class GalvoraItemStaticModel;
class IAssetProvider;
class MarketGameStaticModel;
class ResourcesUISettings;
class ResourceUISettings;
class SaleItemStaticModel;

/// One reward as a widget shows it.
class IRewardInfoWidgetModel : public virtual Object {
public:
    // Ready to display: usually a number, but a duration for a time warp.
    virtual std::string Value() const = 0;
    // May be null, so a caller has to cope with a reward that has no icon.
    virtual Ref<Sprite> MiniIcon() const = 0;
    virtual Ref<Sprite> BigIcon() const = 0;
};

/// A reward whose icons and text are at hand.
class RewardInfoWidgetModel : public IRewardInfoWidgetModel {
public:
    // Takes the arguments by value and moves them into the fields, so no string is copied twice.
    RewardInfoWidgetModel(Ref<Sprite> miniIcon, Ref<Sprite> bigIcon, std::string value)
        : _miniIcon(std::move(miniIcon)), _bigIcon(std::move(bigIcon)), _value(std::move(value)) {}

    std::string Value() const override { return _value; }
    Ref<Sprite> MiniIcon() const override { return _miniIcon; }
    Ref<Sprite> BigIcon() const override { return _bigIcon; }

private:
    Ref<Sprite> _miniIcon;
    Ref<Sprite> _bigIcon;
    std::string _value;
};

/// Some of an item. A time warp shows its length instead of its number.
class RewardInfoWidgetItemModel : public IRewardInfoWidgetModel {
public:
    static void Describe(Type<RewardInfoWidgetItemModel>& type);

    RewardInfoWidgetItemModel(std::string reward, int amount) : _reward(std::move(reward)), _amount(amount) {}

    // The lookup waits for injection because the constructor runs before _gameStaticModel is
    // available.
    void OnInject() override;
    std::string Value() const override;
    Ref<Sprite> MiniIcon() const override;
    // An item has a single icon, which serves both sizes.
    Ref<Sprite> BigIcon() const override { return MiniIcon(); }

private:
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<IAssetProvider> _assetProvider;
    // Found from _reward in OnInject; null when the lookup gives nothing.
    Ref<GalvoraItemStaticModel> _item;
    std::string _reward;
    int _amount;
};

/// Some of a resource, by its static id.
class RewardInfoWidgetResourceModel : public IRewardInfoWidgetModel {
public:
    static void Describe(Type<RewardInfoWidgetResourceModel>& type);

    RewardInfoWidgetResourceModel(std::string reward, int amount) : _reward(std::move(reward)), _amount(amount) {}

    std::string Value() const override;
    Ref<Sprite> MiniIcon() const override;
    Ref<Sprite> BigIcon() const override;

private:
    // Can return null, which both icon methods check for.
    Ref<ResourceUISettings> Look() const;

    Inject<ResourcesUISettings> _resourcesUISettings;
    std::string _reward;
    int _amount;
};

/// Some of what a sale holds.
class RewardInfoWidgetSaleItemModel : public IRewardInfoWidgetModel {
public:
    static void Describe(Type<RewardInfoWidgetSaleItemModel>& type);

    // The sale item must not be null, because MiniIcon reads its icon name without a test.
    RewardInfoWidgetSaleItemModel(Ref<SaleItemStaticModel> saleItem, int amount)
        : _saleItem(std::move(saleItem)), _amount(amount) {}

    std::string Value() const override;
    Ref<Sprite> MiniIcon() const override;
    Ref<Sprite> BigIcon() const override { return MiniIcon(); }

private:
    Inject<IAssetProvider> _assetProvider;
    Ref<SaleItemStaticModel> _saleItem;
    int _amount;
};

} // namespace game
