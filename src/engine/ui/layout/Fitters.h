#pragma once

#include "engine/ui/layout/Layout.h"

namespace engine {

enum class FitAxes { None, Width, Height, Both };
ENUM_NAMES(FitAxes, None, Width, Height, Both);

/// Gives its rectangle the size that the text or the layout group on it prefers. Content adds it by `fit`.
class ContentSizeFitter : public RectComponent, public ILayoutController {
public:
    static void Describe(Type<ContentSizeFitter>& type);

    FitAxes Axes() const { return _axes; }
    void SetAxes(FitAxes axes);
    bool Fits(RectAxis axis) const;

    void FitSelf(RectAxis axis) override;

protected:
    void OnEnable() override;

private:
    FitAxes _axes = FitAxes::Both;
};

enum class AspectMode { FitInParent, EnvelopeParent, WidthControlsHeight, HeightControlsWidth };
ENUM_NAMES(AspectMode, FitInParent, EnvelopeParent, WidthControlsHeight, HeightControlsWidth);

/// Keeps its rectangle's width and height in proportion. Content adds it by `aspectRatio`.
class AspectRatioFitter : public RectComponent, public ILayoutController, public ILayoutElement {
public:
    static void Describe(Type<AspectRatioFitter>& type);

    /// Width over height.
    float AspectRatio() const { return _ratio; }
    void SetAspectRatio(float ratio);

    void FitSelf(RectAxis axis) override;
    LayoutSizes Measure(RectAxis axis) override;
    int LayoutPriority() const override { return SettingsPriority; }

protected:
    void OnEnable() override;

private:
    void FitToParent();

    AspectMode _mode = AspectMode::FitInParent;
    float _ratio = 1;
};

/// Makes a scroll view as high as its content, but no higher than a limit. Content adds it by `maxHeight`.
class ScrollHeightFitter : public RectComponent, public ILayoutElement {
public:
    static void Describe(Type<ScrollHeightFitter>& type);

    float MaxHeight() const { return _maxHeight; }
    void SetMaxHeight(float height);

    LayoutSizes Measure(RectAxis axis) override;
    int LayoutPriority() const override { return SettingsPriority; }

private:
    void OnLateUpdate() override;

    float _maxHeight = 0;
    float _contentHeight = 0; ///< What the last layout went by.
};

} // namespace engine
