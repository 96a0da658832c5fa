#pragma once

#include "game/features/offers/premium_rides/ui/UIGeneratorPremiumModel.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
}

namespace game {

/// One bonus of a premium ride.
class BuffBonusViewWidgetBase : public BaseWidgetOf<UIBuffBonusModelBase> {
public:
    static void Describe(Type<BuffBonusViewWidgetBase>& type);

protected:
    void DisposeInternal() override { _model = nullptr; }
    void RefreshInternal() override;

private:
    List<Ref<Image>> _buffIcons;
};

/// In a sale, with its description.
class BuffBonusViewWidgetSale : public BuffBonusViewWidgetBase {
public:
    static void Describe(Type<BuffBonusViewWidgetSale>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Label> _descriptionLabel;
};

/// In the shop, set apart from the one before it.
class BuffBonusViewWidgetShop : public BuffBonusViewWidgetBase {
public:
    static void Describe(Type<BuffBonusViewWidgetShop>& type);

    void ShowSeparator(bool isShown);

private:
    Ref<Node> _separator;
};

/// The bonuses of a premium ride in a sale.
class BuffBonusViewsContainerSale : public WidgetPool<BuffBonusViewWidgetBase, UIBuffBonusModelBase> {
public:
    void SetData(const Ref<UIGeneratorPremiumModel>& generatorUIModel);
    void Refresh();

protected:
    void DisposeInternal() override;

private:
    Ref<UIGeneratorPremiumModel> _generatorPremiumUIModel;
};

/// The same in the shop.
class BuffBonusViewsContainerShop : public BuffBonusViewsContainerSale {
protected:
    void SpawnWidgetInternal(BuffBonusViewWidgetBase& view) override;
};

} // namespace game
