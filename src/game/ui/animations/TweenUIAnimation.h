#pragma once

#include "game/ui/animations/UIVisibilityAnimationBase.h"

namespace engine {
class CanvasGroup;
class RectTransform;
} // namespace engine

namespace game {

/// A visibility animation made of tweens. Each show or hide stops the one before where it stands.
class TweenUIAnimation : public UIVisibilityAnimationBase {
public:
    static void Describe(Type<TweenUIAnimation>& type);

    void Initialize() override {}
    void Dispose() override {}
    Sequence Show() final;
    Sequence Hide() final;
    void ShowInstantly() final { Show().Complete(Callbacks::Run); }
    void HideInstantly() final { Hide().Complete(Callbacks::Run); }
    float LengthShowAnimation() final;
    float LengthHideAnimation() final;

protected:
    virtual void AddShowSteps(const Sequence& sequence) = 0;
    virtual void AddHideSteps(const Sequence& sequence) = 0;

    /// From the sequence's start; a group that is not there is left out.
    void FadeIn(const Sequence& sequence, const Ref<CanvasGroup>& group) const;
    void FadeOut(const Sequence& sequence, const Ref<CanvasGroup>& group) const;

    Ref<CanvasGroup> _background;
    float _duration = 0.2f;

private:
    Sequence Restart();

    Sequence _sequence;
    float _lengthShowAnimation = 0; ///< 0 until it has been measured.
    float _lengthHideAnimation = 0;
};

/// Fades a group and its background.
class FadeUIAnimation : public TweenUIAnimation {
public:
    static void Describe(Type<FadeUIAnimation>& type);

protected:
    void AddShowSteps(const Sequence& sequence) override;
    void AddHideSteps(const Sequence& sequence) override;

    Ref<CanvasGroup> _content;
};

/// Pops a group up while it fades in.
class ShowUpUIAnimation : public FadeUIAnimation {
protected:
    void AddShowSteps(const Sequence& sequence) override;
    void AddHideSteps(const Sequence& sequence) override;
};

/// A group that slides between its home and just beyond one edge of the screen.
class SlidingGroup {
public:
    enum class Edge { Bottom, Top, Right };

    SlidingGroup() = default;
    SlidingGroup(CanvasGroup& group, Edge edge);

    Sequence SlideIn(float duration) const;
    /// Ends at home again.
    Sequence SlideOut(float duration) const;
    void GoHome() const;

private:
    Vec2 OffScreenPosition() const;

    Ref<RectTransform> _rect;
    Edge _edge = Edge::Bottom;
    Vec2 _originalAnchorPos{0};
};

/// Slides a group in from below the screen while it fades in.
class SlideFromBottomUIAnimation : public FadeUIAnimation {
public:
    void Initialize() override { _sliding = {*_content, From()}; }
    void Dispose() override { _sliding.GoHome(); }

protected:
    virtual SlidingGroup::Edge From() const { return SlidingGroup::Edge::Bottom; }
    void AddShowSteps(const Sequence& sequence) override;
    void AddHideSteps(const Sequence& sequence) override;

    SlidingGroup _sliding;
};

/// The same from above.
class SlideFromTopUIAnimation : public SlideFromBottomUIAnimation {
protected:
    SlidingGroup::Edge From() const override { return SlidingGroup::Edge::Top; }
};

/// Slides in from the right, and only fades out.
class ExtraMoneyRewardUIAnimation : public SlideFromBottomUIAnimation {
protected:
    SlidingGroup::Edge From() const override { return SlidingGroup::Edge::Right; }
    void AddHideSteps(const Sequence& sequence) override;
};

/// Slides one group in from above and another from below.
class SlideFromTopAndBottomUIAnimation : public TweenUIAnimation {
public:
    static void Describe(Type<SlideFromTopAndBottomUIAnimation>& type);

    void Initialize() override;
    void Dispose() override;

protected:
    void AddShowSteps(const Sequence& sequence) override;
    void AddHideSteps(const Sequence& sequence) override;

private:
    Ref<CanvasGroup> _contentAppearFromTop;
    Ref<CanvasGroup> _contentAppearFromBottom;
    SlidingGroup _top;
    SlidingGroup _bottom;
};

/// Fades the background in and then drops its groups into place, one after the other. They are authored above it.
class MarketMenuUIAnimation : public TweenUIAnimation {
public:
    static void Describe(Type<MarketMenuUIAnimation>& type);

    void Initialize() override;

protected:
    void AddShowSteps(const Sequence& sequence) override;
    void AddHideSteps(const Sequence& sequence) override;

private:
    List<Ref<CanvasGroup>> _contents;
};

} // namespace game
