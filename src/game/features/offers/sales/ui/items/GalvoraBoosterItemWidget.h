#pragma once

#include "game/Game.h"
#include "game/features/offers/sales/ui/items/SaleItemWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class BoosterStaticModel;

/// A boost that otherwise comes for a video, such as a bus.
class GalvoraBoosterItemWidget : public SaleItemWidget {
public:
    static constexpr const char* QUANTITY_FORMAT_BUS_TEMPLATES = "{0}~{1}";

    static void Describe(Type<GalvoraBoosterItemWidget>& type);

private:
    void SetDataInternal() override;
    void ShowBonus(const BoosterStaticModel& booster);

    // Each is shown where the layout has it.
    Ref<Image> _bonusIcon;
    Ref<Label> _bonusLabel;
    Ref<Label> _extendedBonusLabel;
};

} // namespace game
