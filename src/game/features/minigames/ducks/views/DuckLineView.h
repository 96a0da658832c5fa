#pragma once

#include "game/Game.h"

namespace game {

class IDuckLineModel;

/// Centres a row of ducks on their plank.
class DuckLineView : public Component {
public:
    static void Describe(Type<DuckLineView>& type);

    void SetData(const Ref<IDuckLineModel>& model);
    void Refresh();
    float TotalSize() const;
    Node& SlotsParent() const;

private:
    float separation = 0;
    float size = 1;
    Ref<Node> ground;
    Ref<Node> slotsParent;
    // A short row is shown larger.
    float _largestScale = 1.25f;
    float _widestSize = 9.3f;
    Ref<IDuckLineModel> _model;
};

} // namespace game
