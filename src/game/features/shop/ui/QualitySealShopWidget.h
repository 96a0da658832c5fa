/*
 * Declares the upgrade card that builds on the island upgrade widget, answering the base with its
 * own context string and its own refresh, and holding a controller, a description label and a
 * money icon.
 */
#pragma once

#include "game/features/shop/ui/IslandUpgradeShopWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraUISystem;
class QualitySealController;

class QualitySealShopWidget : public IslandUpgradeShopWidget {
public:
    static void Describe(Type<QualitySealShopWidget>& type);

    void Refresh() override;

protected:
    std::string Context() const override { return "QUALITY_SEAL"; }

private:
    Inject<GalvoraUISystem> _uiSystem;
    Inject<QualitySealController> _controller;
    Ref<Label> _descriptionLabel;
    Ref<Image> _moneyIcon;
};

} // namespace game
