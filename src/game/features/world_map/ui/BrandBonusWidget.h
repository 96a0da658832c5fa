/*
 * Splits the brand bonus into an interface with one figure, a model that reads it from the market,
 * and a widget that knows only the interface and can therefore show a figure from any other
 * source.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class MarketSystem;

/// What all the parks together multiply the income by.
class IBrandBonusWidgetUIModel : public virtual Object {
public:
    virtual double MultiplierAmount() const = 0;
};

class BrandBonusWidgetUIModel : public IBrandBonusWidgetUIModel {
public:
    static void Describe(Type<BrandBonusWidgetUIModel>& type);

    double MultiplierAmount() const override;

private:
    Inject<MarketSystem> _marketSystem;
};

class BrandBonusWidget : public BaseWidgetOf<IBrandBonusWidgetUIModel> {
public:
    static void Describe(Type<BrandBonusWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Label> _multiplierLabel;
};

} // namespace game
