#pragma once

#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace engine {
class Image;
class UIParticles;
} // namespace engine

namespace game {

class IOrderSystem;
class IResourcesCacheService;
class ParallaxEffect;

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
