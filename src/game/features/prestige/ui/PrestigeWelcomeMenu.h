#pragma once

#include "game/features/evolution/ui/WelcomeMenu.h"
#include "game/features/prestige/ui/PrestigeWelcomeMenuUIModel.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class IPrestigeWelcomeMenuUIService;

/// The layout of one state of the menu.
struct PrestigeWelcomeMenuStates {
    static void Describe(Type<PrestigeWelcomeMenuStates>& type);

    ePrestigeWelcomeMenuState state = ePrestigeWelcomeMenuState::DEFAULT;
    Ref<Node> view;
};

/// Presents the evolution that the park has just gone through.
class PrestigeWelcomeMenu : public WelcomeMenu {
public:
    static void Describe(Type<PrestigeWelcomeMenu>& type);

    void Refresh() override;

protected:
    void PreShow() override;
    void PreHide() override;

private:
    void RefreshState();
    void RefreshName();
    void RefreshMultiplier();
    void RefreshEvolutionIcons();

    Inject<IPrestigeWelcomeMenuUIService> _uiService;
    List<Ref<Image>> _evolutionIcon;
    List<Ref<Image>> _dioramaImage;
    List<Ref<Image>> _islandIcon;
    List<Ref<Label>> _evolutionNameLabel;
    List<Ref<Label>> _parkNameLabel;
    List<Ref<Label>> _multiplierLabel;
    List<Ref<Label>> _rideNameLabel;
    Ref<Node> _newRide;                  ///< Shows only in an evolution that brings one.
    List<Ref<Node>> _sourceInitialMoney; ///< By state; the last serves those that have none.
    List<PrestigeWelcomeMenuStates> _states;
    Ref<IPrestigeWelcomeMenuUIModel> Model;
};

} // namespace game
