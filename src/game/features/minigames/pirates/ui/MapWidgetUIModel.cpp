/*
 * Turns the levels of a run into what the map draws: nodes, wrapped in paths, joined in pairs. The
 * models hold on to the game instead of copying its level, so State and CurrentLevel follow the
 * run by themselves. MapWidget relies on this: it asks for the pairs once and afterwards only
 * refreshes its widgets.
 */
#include "game/features/minigames/pirates/ui/MapWidgetUIModel.h"

#include "game/features/minigames/pirates/PiratesStaticModel.h"

namespace game {

NodeWidgetUIModel::NodeWidgetUIModel(Ref<IPiratesGameModel> game, Ref<IPiratesLevelGameStaticModel> level)
    : _game(std::move(game)), _level(std::move(level)) {}

INodeWidgetUIModel::eState NodeWidgetUIModel::State() const {
    // Strictly below, so at level 3 the levels 1 and 2 are reached and 3 is not. Whether a node is
    // a safe one depends on its own goal check alone.
    if (Level() < _game->Level()) {
        return _level->GoalCheck() ? eState::REACHED_SAFE : eState::REACHED;
    }
    return _level->GoalCheck() ? eState::UNREACHED_SAFE : eState::UNREACHED;
}

int NodeWidgetUIModel::Level() const {
    return _level->Level();
}

NodePathWidgetUIModel::NodePathWidgetUIModel(Ref<INodeWidgetUIModel> node) : _node(std::move(node)) {}

Ref<INodeWidgetUIModel> NodePathWidgetUIModel::NodeModel() const {
    return _node;
}

NodePathConnectionWidgetUIModel::NodePathConnectionWidgetUIModel(Ref<INodePathWidgetUIModel> left,
                                                                 Ref<INodePathWidgetUIModel> right)
    : _left(std::move(left)), _right(std::move(right)) {}

Ref<INodePathWidgetUIModel> NodePathConnectionWidgetUIModel::LeftNodePathModel() const {
    return _left;
}

Ref<INodePathWidgetUIModel> NodePathConnectionWidgetUIModel::RightNodePathModel() const {
    return _right;
}

bool NodePathConnectionWidgetUIModel::HasConnection() const {
    // Only the right side is tested, since MapWidgetUIModel makes a pair only where a left level
    // exists.
    return static_cast<bool>(_right);
}

MapWidgetUIModel::MapWidgetUIModel(Ref<IPiratesGameModel> game) : _game(std::move(game)) {}

List<Ref<INodePathConnectionWidgetUIModel>> MapWidgetUIModel::NodePathConnectionModels() const {
    List<Ref<INodePathConnectionWidgetUIModel>> pairs;
    // Takes two levels a step. MaxLevel 5 gives the indices 0, 2 and 4, and the last pair holds
    // level 5 and a null right side; MaxLevel 4 gives two full pairs.
    for (int index = 0; index < _game->StaticModel()->MaxLevel(); index += 2) {
        pairs.Add(New<NodePathConnectionWidgetUIModel>(PathAt(index), PathAt(index + 1)));
    }
    return pairs;
}

int MapWidgetUIModel::CurrentLevel() const {
    return _game->Level();
}

// Counts from 0, while levels count from 1. An index past the end is expected for an odd number of
// levels, so it gives null without the error that GetStaticLevelInfo would log.
Ref<INodePathWidgetUIModel> MapWidgetUIModel::PathAt(int index) const {
    const auto& levels = _game->StaticModel()->LevelStaticModels();
    return levels.HasIndex(index) ? New<NodePathWidgetUIModel>(New<NodeWidgetUIModel>(_game, levels[index])) : nullptr;
}

} // namespace game
