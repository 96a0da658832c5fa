/*
 * Shows a figure in a separate studio, whose camera renders into a texture that the widget
 * displays as a picture. Refresh sets the texts and the bar to the state before the reward and
 * builds the studio, so it has to run before PreShow, which uses the studio unchecked. The
 * animation then fills the bar once for each level gained and once more for the tokens left over.
 * The studio is kept between refreshes, while the figure in it is replaced each time.
 */
#include "game/features/rewards/ui/widgets/FigureResearchRewardWidget.h"

#include "engine/animation/Animator.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/Camera.h"
#include "engine/render/Mesh.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/particles/ParticleSystem.h"
#include "engine/scene/Assets.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/graphics/RawImage.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/managers/ui/TokensProgressSlider.h"
#include "game/features/rewards/ui/IRewardUIModel.h"
#include "game/features/rewards/ui/widgets/RewardWidget.h"

namespace game {

namespace {

constexpr float FillSeconds = 1;

} // namespace

DESCRIBE(FigureStudio) {
    FIELDS(_camera, _figureAnimator, _figureParent, _baseMesh);
}

DESCRIBE(FigureResearchRewardWidget) {
    FIELDS(_newTab, _tokensLabel, _rarityLabel, _descriptionLabel, _bonusIcon, _barSlider, _levelUpSparksFx, _picture,
           _baseMeshByTier, _studioTemplate);
}

void FigureResearchRewardWidget::InitializeInternal() {
    RewardWidget::InitializeInternal();
    _barSlider->Initialize();
}

void FigureResearchRewardWidget::DisposeInternal() {
    RewardWidget::DisposeInternal();
    ReleaseFigureTemplateHandle();
}

void FigureResearchRewardWidget::PreShow() {
    // OnDisable switches the studio off, so it has to be switched on again for each showing.
    _studio->GetNode().SetActive(true);
    _studio->_figureAnimator->Play("appear");
    _picture->SetTexture(_studio->_camera->TargetTexture());
}

void FigureResearchRewardWidget::OnDisable() {
    // The studio exists only after the first refresh, and the widget can be disabled before that.
    if (_studio) {
        _studio->GetNode().SetActive(false);
    }
}

void FigureResearchRewardWidget::OnDestroy() {
    if (_studio) {
        // The studio is instantiated without a parent, so it does not go away together with the
        // widget.
        Destroy(_studio->GetNode());
    }
}

void FigureResearchRewardWidget::RefreshInternal() {
    const IResearchRewardUIModel& research = Research();
    _name->SetText(research.Name());
    _bonusIcon->SetSprite(research.BonusIcon());
    _tokensLabel->SetText("+" + research.AmountLabel());
    _rarityLabel->SetText(research.RarityLabel());
    _rarityLabel->SetColor(research.RarityColor());
    _newTab->SetActive(research.IsNew());
    RefreshDynamicFields(research.LastLevel(), research.LastTokens());
    LoadFigureTemplate();
}

void FigureResearchRewardWidget::RefreshDynamicFields(int level, int tokens) {
    const bool isLast = Research().IsAtMaxLevel(level);
    _currentLevelLabel->SetText(LevelText(level));
    _nextLevelLabel->SetText(isLast ? Localization::Get("SHOP_MAX_LEVEL") : LevelText(level + 1));
    // At level 0 there is no bonus yet, so the text describes the one that level 1 will bring.
    _descriptionLabel->SetText(Research().BonusDescription(std::max(level, 1)));
    // The last level has no next goal to count towards, so the bar is full and carries no numbers.
    if (isLast) {
        _barSlider->SetData("", 1);
    } else {
        const int needed = TokensNeededAt(level);
        _barSlider->SetData(fmt::format("{}/{}", tokens, needed),
                            static_cast<float>(tokens) / static_cast<float>(needed));
    }
}

Sequence FigureResearchRewardWidget::PlayRewardAnimation() {
    const IResearchRewardUIModel& research = Research();
    const Sequence sequence = NewSequence().SetLink(*this);
    int tokens = research.LastTokens();
    // Each pass fills the bar of one level to its end. From level 1 with 3 tokens to level 3 with
    // 4, the passes run from 3 to the need of level 1 and from 0 to the need of level 2, and the
    // fill after the loop runs from 0 to 4.
    for (int level = research.LastLevel(); level < research.Level(); ++level) {
        const auto levelUp = [this, level] {
            RefreshDynamicFields(level + 1);
            LevelUpAnimation();
        };
        // The exchange gives the old tokens to the first fill alone; later fills start from 0.
        sequence.Append(FillBar(level, std::exchange(tokens, 0), TokensNeededAt(level)));
        AppendBarEffect(sequence);
        sequence.AppendCallback({this, levelUp});
    }
    // Without a level gained, tokens still holds the old count, so this fill starts there. It is
    // left out at the last level and when the count would not change.
    if (!research.IsAtMaxLevel(research.Level()) && tokens != research.Tokens()) {
        sequence.Append(FillBar(research.Level(), tokens, research.Tokens()));
    }
    return sequence.OnKill({this, &FigureResearchRewardWidget::StopBarEffect});
}

Tween FigureResearchRewardWidget::FillBar(int level, int fromTokens, int toTokens) {
    // The need is read once, when the tween is made, and stays the same for the whole fill. The
    // label shows whole tokens while the bar moves by fractions: halfway from 0 to 10 of 20 it
    // reads 5/20 at 0.25.
    const auto show = [this, needed = TokensNeededAt(level)](float tokens) {
        _barSlider->SetData(fmt::format("{}/{}", ToInt(tokens), needed), tokens / static_cast<float>(needed));
    };
    return Tweens::Between(*this, static_cast<float>(fromTokens), static_cast<float>(toTokens), FillSeconds, show);
}

void FigureResearchRewardWidget::LevelUpAnimation() {
    CelebrateLevelUp();
    _levelUpSparksFx->Play();
    // The figure is null when its model was not found; the rest of the celebration still plays.
    if (_figure) {
        Punch(*_figure, PunchSeconds);
    }
}

void FigureResearchRewardWidget::LoadFigureTemplate() {
    // The old figure goes first, so that a refresh for another reward neither stacks two figures
    // nor leaves the old one standing when the new one has no model.
    ReleaseFigureTemplateHandle();
    if (!_studio) {
        _studio = Instantiate(_studioTemplate)->GetComponent<FigureStudio>();
    }
    _studio->_baseMesh->SetMesh(ArrayUtils::SafeGet(_baseMeshByTier, Research().Tier()));
    const std::string address = "Galvora/Figures3D/" + ToLower(_model->Id());
    if (!Assets::HasPrefab(address)) {
        Debug::LogErrorFormat("The figure {} has no model at {}", _model->Id(), address);
        return;
    }
    _figure = Instantiate(Assets::Load<Node>(address), _studio->_figureParent);
    _figure->SetLocalPosition({});
    _figure->SetLocalRotation(NoRotation);
}

void FigureResearchRewardWidget::ReleaseFigureTemplateHandle() {
    // The field is cleared before the node is destroyed, so a second call, as on a refresh after
    // disposal, does nothing.
    if (const Ref<Node> figure = std::exchange(_figure, nullptr)) {
        Destroy(*figure);
    }
}

IResearchRewardUIModel& FigureResearchRewardWidget::Research() const {
    return *_model.Cast<IResearchRewardUIModel>();
}

int FigureResearchRewardWidget::TokensNeededAt(int level) const {
    // At least 1, because callers divide by this number.
    return std::max(ToInt(ArrayUtils::SafeGet(Research().TokensNeeded(), level)), 1);
}

} // namespace game
