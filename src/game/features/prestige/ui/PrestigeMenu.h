#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine
namespace game {

class IEvolutionUIService;
class IPrestigeService;
class MarketSystem;

/// The caption over the camera's flight: the evolution that has just been reached, and what it multiplies the income
/// by. It never joins the stack of menus.
class PrestigeMenu : public MarketMenu {
public:
    static void Describe(Type<PrestigeMenu>& type);

    bool HideCameraOnShow() const override { return false; }

protected:
    void PreShow() override;

private:
    void RefreshName(int evolution);
    void RefreshMultiplier(int evolution);
    void RefreshEvolutionIcons(int evolution);

    Inject<MarketSystem> _marketSystem;
    Inject<IEvolutionUIService> _evolutionUIService;
    Inject<IPrestigeService> _prestigeService;
    Ref<Image> _evolutionIcon;
    Ref<Image> _dioramaImage;
    Ref<Label> _nameLabel;
    Ref<Label> _multiplierLabel;
};

} // namespace game
