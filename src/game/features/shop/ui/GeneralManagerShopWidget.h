#pragma once

#include "game/features/shop/ui/IslandUpgradeShopWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GeneralManagerController;

class GeneralManagerShopWidget : public IslandUpgradeShopWidget {
public:
    static void Describe(Type<GeneralManagerShopWidget>& type);

    /// It hides on an island that has no manager.
    void Refresh() override;

protected:
    std::string Context() const override { return "GENERAL_MANAGER"; }

private:
    Inject<GeneralManagerController> _controller;
    Ref<Label> _benefitLabel;
};

} // namespace game
