/*
 * Holds what the welcome menus share: the closing callback, helpers that give several labels or
 * images the same content, and the request that makes starting money fly.
 */
#include "game/features/evolution/ui/WelcomeMenu.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"

namespace game {

REGISTER(WelcomeMenu);

void WelcomeMenu::PostHide() {
    MarketMenu::PostHide();
    // The action leaves the field before it runs, so a callback that opens this menu again and
    // sets a new action does not have it wiped.
    std::exchange(_onMenuClosed, {})();
}

void WelcomeMenu::SetAll(const List<Ref<Label>>& labels, const std::string& text) {
    for (const Ref<Label>& label : labels) {
        label->SetText(text);
    }
}

void WelcomeMenu::SetAll(const List<Ref<Image>>& images, const Ref<Sprite>& sprite) {
    for (const Ref<Image>& image : images) {
        image->SetSprite(sprite);
    }
}

void ShowStartingMoney(CurrencyRewardsUseCases& rewards, double amount, const Ref<Node>& source) {
    rewards.ShowCurrencyReward(
        {.CurrencyType = CurrencyIds::Money, .Amount = amount, .Source = source, .IsAppearanceDelayed = true});
}

} // namespace game
