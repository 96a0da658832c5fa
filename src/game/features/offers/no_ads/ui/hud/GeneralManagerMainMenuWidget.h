#pragma once

#include "game/features/offers/no_ads/ui/hud/TimedOfferButtonWidget.h"

namespace engine {
class Image;
} // namespace engine

namespace game {

class GeneralManagerController;

/// Leads to the general manager's offer, and shows their face.
class GeneralManagerMainMenuWidget : public TimedOfferButtonWidget {
public:
    static void Describe(Type<GeneralManagerMainMenuWidget>& type);

    void Refresh() override;

private:
    std::optional<int> SecondsLeft() const override;
    void OnButtonClicked() override;

    Inject<GeneralManagerController> _generalManagerController;
    Ref<Image> _icon;
};

} // namespace game
