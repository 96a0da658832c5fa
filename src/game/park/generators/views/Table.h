#pragma once

#include "game/Game.h"

namespace game {

/// A table of a shop, at which visitors sit.
class Table : public Component {
public:
    static constexpr int NO_TABLE_INDEX = -1;

    static void Describe(Type<Table>& type);

    // The table's chatter starts and stops.
    void Use() { SetAudible(true); }
    void Free() { SetAudible(false); }

    Ref<Node> entryPoint;
    Array<Ref<Node>> chairs;
    Ref<Node> food;
    Ref<Node> ambientSound;
    int index = 0;

private:
    void SetAudible(bool isAudible);
};

} // namespace game
