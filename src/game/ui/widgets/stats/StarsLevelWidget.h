#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class Image;
class ParticleSystem;
} // namespace engine
namespace game {

class IAssetProvider;

/// A row of stars, full up to the current level.
class StarsLevelWidget : public Component {
public:
    static constexpr const char* STAR_COMPLETE_SPRITE_NAME = "icon_star_full";
    static constexpr const char* STAR_INCOMPLETE_SPRITE_NAME = "icon_star_empty";

    static void Describe(Type<StarsLevelWidget>& type);

    void UpdateWidget(IAssetProvider& assetProvider, int totalLevels, int currentLevel);

    /// A burst on one star. It is empty for a star that does not exist.
    Sequence AnimateLevelUp(int starIndex);

private:
    Ref<Image> CreateStar() const;

    Ref<Node> _starsParent;
    Ref<ParticleSystem> _levelUpStarParticles;
    float _starSize = 44;
    List<Ref<Image>> _children;
};

} // namespace game
