#pragma once

#include "game/Game.h"

namespace game {

class GeneratorViewToken;

/// The place of a slot, to read.
class ITokenGeneratorSlotView : public virtual Object {
public:
    virtual const std::string& Id() const = 0;

    /// Empty while the slot is.
    virtual Ref<GeneratorViewToken> GeneratorView() const = 0;
};

/// A plot of the park on which a token ride can stand. It shows a placeholder until one does.
class TokenGeneratorSlotView : public Component, public ITokenGeneratorSlotView {
public:
    static void Describe(Type<TokenGeneratorSlotView>& type);

    const std::string& Id() const override { return id; }
    Ref<GeneratorViewToken> GeneratorView() const override { return generatorView; }

    /// Stands a copy of the template on the plot, in place of any that stood there.
    Ref<GeneratorViewToken> CreateGeneratorView(const Ref<GeneratorViewToken>& viewTemplate, Container& container);
    void RemoveGeneratorView();

private:
    void ShowEmptyObjects(bool isShown);

    std::string id;
    Ref<Node> generatorViewPos;
    List<Ref<Node>> emptyObjects;
    Ref<GeneratorViewToken> generatorView;
};

} // namespace game
