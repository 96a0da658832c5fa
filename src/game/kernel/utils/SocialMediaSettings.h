#pragma once

#include "engine/render/sprites/Sprite.h"
#include "game/Game.h"

namespace game::kernel {

/// One of the game's pages on a social network.
struct SocialMediaModel {
    static void Describe(Type<SocialMediaModel>& type);

    Ref<Sprite> socialIcon;
    std::string socialName;
    std::string socialUrl;
};

/// The pages that the social-media popup leads to.
class SocialMediaSettings : public virtual Object {
public:
    static void Describe(Type<SocialMediaSettings>& type);

    Array<SocialMediaModel> socialMediaModels;
};

} // namespace game::kernel
