/*
 * Registers openings for the settings menu and the FAQ and social media popups; only the last
 * needs data of its own.
 */
#include "engine/render/sprites/Sprite.h"
#include "engine/scene/Assets.h"
#include "game/features/settings/ui/SocialMediaPopup.h"
#include "support/MenuOpenings.h"

namespace game {
namespace {

MENU_OPENING(SettingsMenu, [](GalvoraUISystem& ui) { ui.ShowSettingsMenu(); });
MENU_OPENING(FAQPopup, [](GalvoraUISystem& ui) { ui.Popups->ShowFAQPopup(); });
MENU_OPENING(SocialMediaPopup, [](GalvoraUISystem& ui) {
    // Assigns the whole list in the shared settings asset, so earlier entries are replaced. This
    // is done before the popup is shown, so that it finds these two.
    Assets::Settings<SocialMediaSettings>()->socialMediaModels = {
        {Sprite::Load("icon_globe"), "galvora.example", "https://galvora.example"},
        {Sprite::Load("icon_video"), "Galvora TV", "https://galvora.example/tv"}};
    ui.Popups->ShowSocialMediaPopup();
});

} // namespace
} // namespace game
