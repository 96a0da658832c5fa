/*
 * Declares a widget that draws one skin through the interface of its model, and a pool typed to
 * the same interface, so neither depends on the class that supplies the skin.
 */
#pragma once

#include "game/features/legendary_rides/ui/SpecialRideBonusUIModel.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

/// A skin in brief.
class LegendaryRideSkinWidget : public BaseWidgetOf<ISpecialRideSkinUIModel> {
public:
    static void Describe(Type<LegendaryRideSkinWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Image> _skinImage;
    Ref<Label> _skinDescLabel;
};

class LegendaryRideSkinWidgetPool : public WidgetPool<LegendaryRideSkinWidget, ISpecialRideSkinUIModel> {};

} // namespace game
