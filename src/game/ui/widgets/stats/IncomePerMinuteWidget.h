/*
 * Pairs a label with a model that reports one generator's income, and pools such labels. The
 * widget depends on the interface alone, so the source of the figure can be replaced without
 * touching the label.
 */
#pragma once

#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Lettering;
}
namespace game {

class GeneratorModelBase;
class MarketSystem;

class IIncomePerMinuteWidgetUIModel : public virtual Object {
public:
    virtual std::string ShopId() const = 0;
    virtual double IncomePerMinute() const = 0;
};

/// What one generator earns now.
class IncomePerMinuteWidgetUIModel : public IIncomePerMinuteWidgetUIModel {
public:
    static void Describe(Type<IncomePerMinuteWidgetUIModel>& type);

    // Keeps a reference to the generator, which must not be null because ShopId calls it directly.
    explicit IncomePerMinuteWidgetUIModel(Ref<GeneratorModelBase> generator) : _generatorModel(std::move(generator)) {}

    std::string ShopId() const override;
    double IncomePerMinute() const override;

private:
    Inject<MarketSystem> _marketSystem;
    Ref<GeneratorModelBase> _generatorModel;
};

/// The label over a ride or a shop while the player views the profits.
class IncomePerMinuteWidget : public BaseWidgetOf<IIncomePerMinuteWidgetUIModel> {
public:
    static void Describe(Type<IncomePerMinuteWidget>& type);

protected:
    // The label shows the income as of the last refresh; it does not follow the profit by itself.
    void RefreshInternal() override { RefreshLabel(); }

private:
    void RefreshLabel();

    Ref<Lettering> _label;
};

class IncomePerMinuteWidgetPool : public WidgetPool<IncomePerMinuteWidget, IIncomePerMinuteWidgetUIModel> {};

} // namespace game
