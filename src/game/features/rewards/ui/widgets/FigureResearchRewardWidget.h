#pragma once

#include "engine/tween/Tween.h"
#include "game/features/rewards/ui/widgets/LevelUpRewardWidget.h"

namespace engine {
class Animator;
class Camera;
class Image;
class Label;
class Mesh;
class MeshRenderer;
class ParticleSystem;
class RawImage;
} // namespace engine

namespace game {

class IResearchRewardUIModel;
class TokensProgressSlider;

/// A pedestal before a camera. It stands apart from the menu, whose moves would shake it.
struct FigureStudio : Component {
    static void Describe(Type<FigureStudio>& type);

    Ref<Camera> _camera;
    Ref<Animator> _figureAnimator;
    Ref<Node> _figureParent;
    Ref<MeshRenderer> _baseMesh;
};

/// Tokens of a figure: it stands on its pedestal while its bar fills, level by level.
class FigureResearchRewardWidget : public LevelUpRewardWidget {
public:
    static void Describe(engine::Type<FigureResearchRewardWidget>& type);

    Sequence PlayRewardAnimation() override;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void RefreshInternal() override;
    void PreShow() override;
    void OnDisable() override;
    void OnDestroy() override;

private:
    IResearchRewardUIModel& Research() const;
    int TokensNeededAt(int level) const;
    void RefreshDynamicFields(int level, int tokens = 0);
    Tween FillBar(int level, int fromTokens, int toTokens);
    void LevelUpAnimation();

    /// A figure without a model is logged, and leaves the pedestal empty.
    void LoadFigureTemplate();
    void ReleaseFigureTemplateHandle();

    Ref<Node> _newTab;
    Ref<Label> _tokensLabel;
    Ref<Label> _rarityLabel;
    Ref<Label> _descriptionLabel;
    Ref<Image> _bonusIcon;
    Ref<TokensProgressSlider> _barSlider;
    Ref<ParticleSystem> _levelUpSparksFx;
    Ref<RawImage> _picture;
    List<Ref<Mesh>> _baseMeshByTier;
    Ref<Node> _studioTemplate;
    Ref<FigureStudio> _studio;
    Ref<Node> _figure;
};

} // namespace game
