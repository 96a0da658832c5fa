#pragma once

#include "game/features/evolution/ui/WelcomeMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class IParkWelcomeMenuUIModel;
class IParkWelcomeMenuUIService;

/// Greets the player on an island that has just been bought.
class ParkWelcomeMenu : public WelcomeMenu {
public:
    static void Describe(Type<ParkWelcomeMenu>& type);

    void Refresh() override;

protected:
    void PreShow() override;
    void PreHide() override;

private:
    Inject<IParkWelcomeMenuUIService> _uiService;
    Ref<Label> _parkNameLabel;
    Ref<Image> _parkIllustration;
    Ref<Node> _sourceInitialMoney;
    Ref<IParkWelcomeMenuUIModel> Model;
};

} // namespace game
