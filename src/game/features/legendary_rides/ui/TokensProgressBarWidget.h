#pragma once

#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {

class ITokenEntityController;

/// The tokens that an entity has, of those that its next level takes.
class TokensProgressBarUIModel : public IProgressBarLabelModel {
public:
    explicit TokensProgressBarUIModel(const Ref<ITokenEntityController>& controller);

    double CurrentAmount() const override;
    double MaxAmount() const override;
    NumberToText NumberToTextMethod() const override;
    bool IsMaxed() const;

protected:
    Ref<ITokenEntityController> _tokenEntity;
};

/// A bar of tokens, with a look for the last level.
class TokensProgressBarWidget : public ProgressBarLabelWidget {
public:
    static void Describe(Type<TokensProgressBarWidget>& type);

    void SetAsMaxed(bool isMaxed);

private:
    Ref<Node> _progress;
    Ref<Node> _max;
};

} // namespace game
