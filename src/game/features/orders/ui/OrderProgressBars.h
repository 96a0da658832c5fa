#pragma once

#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace engine {
class Image;
class UIParticles;
} // namespace engine

namespace game {

class IOrderSlotController;
class IOrderSystem;
class IResourcesCacheService;
class ParallaxEffect;

/// A time as the board writes it: "1h 5m".
std::string ToOrderTime(double seconds);

/// The stars in the vault, less those that are still flying there.
class OrderStarsCapacityProgressBarUIModel : public IProgressBarLabelModel {
public:
    static void Describe(Type<OrderStarsCapacityProgressBarUIModel>& type);

    double CurrentAmount() const override;
    double MaxAmount() const override;
    NumberToText NumberToTextMethod() const override;

private:
    Inject<IOrderSystem> _orderSystem;
    Inject<IResourcesCacheService> _resourcesCache;
};

/// The seconds of work that are left of an order.
class OrderWorkingProgressBarUIModel : public IProgressBarLabelModel {
public:
    explicit OrderWorkingProgressBarUIModel(const Ref<IOrderSlotController>& slot);

    double CurrentAmount() const override;
    double MaxAmount() const override;
    NumberToText NumberToTextMethod() const override { return ToOrderTime; }

private:
    Ref<IOrderSlotController> _slot;
};

/// The bar of the stars, on the board, over the building and in the HUD.
class OrderStarsCapacityProgressBarWidget : public ProgressBarLabelWidget {
public:
    static void Describe(Type<OrderStarsCapacityProgressBarWidget>& type);

    void SetAsFull(bool isFull);
    void PlayStarFX();

private:
    Ref<ParallaxEffect> _fillPattern;
    Ref<Image> _fillImage;
    Ref<UIParticles> _fx;
    Color _fillColorFull;
    Color _fillColorNotFull;
    Color _patternColorFull;
    Color _patternColorNotFull;
};

} // namespace game
