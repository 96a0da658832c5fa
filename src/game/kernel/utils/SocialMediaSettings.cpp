/*
 * Describes the social pages and the settings object that lists them.
 */
#include "game/kernel/utils/SocialMediaSettings.h"

namespace game::kernel {

DESCRIBE(SocialMediaModel) {
    FIELDS(socialIcon, socialName, socialUrl);
}

DESCRIBE(SocialMediaSettings) {
    FIELDS(socialMediaModels);
}

} // namespace game::kernel
