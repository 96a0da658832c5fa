/*
 * Activates the app in the social kit at once if the kit is ready, or after starting it.
 */
#include "game/base/services/analytics/InitializeFacebook.h"

#include "platform/kits/SocialKit.h"

namespace game {

using platform::SocialKit;

REGISTER(InitializeFacebook);

void InitializeFacebook::OnCreate() {
    if (SocialKit::IsInitialized()) {
        SocialKit::ActivateApp();
    } else {
        SocialKit::Initialize({this, &InitializeFacebook::ActivateIfInitialized});
    }
}

void InitializeFacebook::ActivateIfInitialized() {
    // The callback carries no result, so readiness is asked again.
    if (SocialKit::IsInitialized()) {
        SocialKit::ActivateApp();
    }
}

} // namespace game
