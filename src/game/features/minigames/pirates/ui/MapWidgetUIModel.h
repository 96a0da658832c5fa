/*
 * Describes the treasure map to its widgets as a chain of models: the map gives pairs, a pair
 * gives up to two paths, a path gives its node, and the node gives its state. Each step has an
 * interface, so the widgets never see the game model. Levels are grouped by two because one
 * connection widget draws two of them.
 */
#pragma once

#include "game/features/minigames/pirates/PiratesGameModel.h"

namespace game {

class IPiratesLevelGameStaticModel;

/// One level on the map.
class INodeWidgetUIModel : public virtual Object {
public:
    /// The level that is being played is not reached yet.
    enum class eState { UNREACHED, UNREACHED_SAFE, REACHED, REACHED_SAFE };

    // Worked out from the game's level at each call, so a widget that refreshes gets the present
    // state from the model it already has.
    virtual eState State() const = 0;
    virtual int Level() const = 0;
};
ENUM_NAMES(INodeWidgetUIModel::eState, UNREACHED, UNREACHED_SAFE, REACHED, REACHED_SAFE);

/// A level and the way to the next.
class INodePathWidgetUIModel : public virtual Object {
public:
    virtual Ref<INodeWidgetUIModel> NodeModel() const = 0;
};

/// Two levels side by side, or the last one alone.
class INodePathConnectionWidgetUIModel : public virtual Object {
public:
    virtual Ref<INodePathWidgetUIModel> LeftNodePathModel() const = 0;
    // Null in the last pair when the number of levels is odd; ask HasConnection before using it.
    virtual Ref<INodePathWidgetUIModel> RightNodePathModel() const = 0;
    // True when there is a right level to connect to. It says nothing about the way on to the next
    // pair.
    virtual bool HasConnection() const = 0;
};

/// All levels of a run.
class IMapWidgetUIModel : public virtual Object {
public:
    // Builds new models at each call, in level order. With no levels the list is empty.
    virtual List<Ref<INodePathConnectionWidgetUIModel>> NodePathConnectionModels() const = 0;
    // Counts from 1, like the levels themselves.
    virtual int CurrentLevel() const = 0;
};

class NodeWidgetUIModel : public INodeWidgetUIModel {
public:
    NodeWidgetUIModel(Ref<IPiratesGameModel> game, Ref<IPiratesLevelGameStaticModel> level);

    INodeWidgetUIModel::eState State() const override;
    int Level() const override;

private:
    // Shared with the other nodes of the map, and the source of the level that this node is
    // compared with.
    Ref<IPiratesGameModel> _game;
    Ref<IPiratesLevelGameStaticModel> _level;
};

class NodePathWidgetUIModel : public INodePathWidgetUIModel {
public:
    explicit NodePathWidgetUIModel(Ref<INodeWidgetUIModel> node);

    Ref<INodeWidgetUIModel> NodeModel() const override;

private:
    Ref<INodeWidgetUIModel> _node;
};

class NodePathConnectionWidgetUIModel : public INodePathConnectionWidgetUIModel {
public:
    NodePathConnectionWidgetUIModel(Ref<INodePathWidgetUIModel> left, Ref<INodePathWidgetUIModel> right);

    Ref<INodePathWidgetUIModel> LeftNodePathModel() const override;
    Ref<INodePathWidgetUIModel> RightNodePathModel() const override;
    bool HasConnection() const override;

private:
    Ref<INodePathWidgetUIModel> _left;
    // May be null, unlike the left one in the pairs that the map builds.
    Ref<INodePathWidgetUIModel> _right;
};

class MapWidgetUIModel : public IMapWidgetUIModel {
public:
    explicit MapWidgetUIModel(Ref<IPiratesGameModel> game);

    List<Ref<INodePathConnectionWidgetUIModel>> NodePathConnectionModels() const override;
    int CurrentLevel() const override;

private:
    // Gives null for an index outside the list of levels.
    Ref<INodePathWidgetUIModel> PathAt(int index) const;

    Ref<IPiratesGameModel> _game;
};

} // namespace game
