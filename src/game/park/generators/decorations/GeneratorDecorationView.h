#pragma once

#include "game/Game.h"

namespace game {

/// The place of a decoration that a token ride brings from a certain level on.
class GeneratorDecorationView : public Component {
public:
    static void Describe(Type<GeneratorDecorationView>& type);

    const std::string& Id() const { return _generatorId; }
    int MinGeneratorLevel() const { return _minGeneratorLevel; }
    Ref<Node> Instance() const { return _instance; }

    void Show();
    void Hide();

private:
    std::string _generatorId;
    int _minGeneratorLevel = 2;
    Ref<Node> _visualTemplate;
    Weak<Node> _instance;
};

} // namespace game
