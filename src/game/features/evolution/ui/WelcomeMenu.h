#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
class Label;
class Sprite;
}

namespace game {

class CurrencyRewardsUseCases;

/// Greets the player in a park that starts over, and lets its starting money fly to the header as it closes.
class WelcomeMenu : public MarketMenu {
public:
    /// Runs once, after the menu has gone.
    void SetData(const Action<>& onMenuClosed) { _onMenuClosed = onMenuClosed; }

    bool HideCameraOnShow() const override { return false; }
    bool HeaderInteractable() const override { return false; }

protected:
    void PostHide() override;

    // Each layout has its own copy of a text or a picture.
    static void SetAll(const List<Ref<Label>>& labels, const std::string& text);
    static void SetAll(const List<Ref<Image>>& images, const Ref<Sprite>& sprite);

private:
    Action<> _onMenuClosed;
};

/// Lets money fly that the island already owns, and that has been held back from the header's counter.
void ShowStartingMoney(CurrencyRewardsUseCases& rewards, double amount, const Ref<Node>& source);

} // namespace game
