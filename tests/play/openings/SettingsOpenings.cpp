#include "support/MenuOpenings.h"

namespace game {
namespace {

MENU_OPENING(SettingsMenu, [](GalvoraUISystem& ui) { ui.ShowSettingsMenu(); });
MENU_OPENING(FAQPopup, [](GalvoraUISystem& ui) { ui.Popups->ShowFAQPopup(); });
MENU_OPENING(SocialMediaPopup, [](GalvoraUISystem& ui) { ui.Popups->ShowSocialMediaPopup(); });

} // namespace
} // namespace game
