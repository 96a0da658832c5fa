/*
 * Keeps a row of star images that grows on demand and is reused afterwards, and plays a particle
 * burst over one of them. UpdateWidget has to create the stars before AnimateLevelUp can find any.
 */
#include "game/ui/widgets/stats/StarsLevelWidget.h"

#include "engine/render/particles/ParticleSystem.h"
#include "engine/ui/graphics/Image.h"
#include "game/base/services/assets/IAssetProvider.h"

namespace game {

DESCRIBE(StarsLevelWidget) {
    FIELDS(_starsParent, _levelUpStarParticles, _starSize);
}

void StarsLevelWidget::UpdateWidget(IAssetProvider& assetProvider, int totalLevels, int currentLevel) {
    // Stars are added but not removed. After 5 levels, a call with 3 levels and current level 2
    // keeps five stars: 0 and 1 full, 2 empty, 3 and 4 hidden.
    while (_children.Count() < totalLevels) {
        _children.Add(CreateStar());
    }
    for (int index = 0; index < _children.Count(); ++index) {
        Image& star = *_children[index];
        star.GetNode().SetActive(index < totalLevels);
        star.SetSprite(assetProvider.ProvideResourceByName(index < currentLevel ? STAR_COMPLETE_SPRITE_NAME
                                                                                : STAR_INCOMPLETE_SPRITE_NAME));
    }
}

Ref<Image> StarsLevelWidget::CreateStar() const {
    const Ref<Node> node = Node::Create("Star", _starsParent);
    const Ref<Image> star = node->AddComponent<Image>();
    star->SetPreservesAspect(true);
    star->SetIsRaycastTarget(false);
    const Ref<LayoutElement> size = node->AddComponent<LayoutElement>();
    size->SetPreferredWidth(_starSize);
    size->SetPreferredHeight(_starSize);
    return star;
}

Sequence StarsLevelWidget::AnimateLevelUp(int starIndex) {
    if (!_children.HasIndex(starIndex)) {
        return NewSequence();
    }
    // The star's position is read when the callback runs, not when the sequence is built, so a
    // layout change in between is respected.
    const auto burst = [this, starIndex] {
        _levelUpStarParticles->GetNode().SetPosition(_children[starIndex]->GetNode().Position());
        _levelUpStarParticles->Play();
    };
    // The interval makes the sequence last as long as the particles, so steps appended after it
    // wait for the burst.
    return NewSequence().SetLink(*this).AppendCallback({this, burst}).AppendInterval(_levelUpStarParticles->Duration());
}

} // namespace game
