#pragma once

#include "game/Game.h"

namespace game {

class IFigureUIModel;

/// How the menus present the albums and their figures.
class ICollectionsUIService : public virtual Object {
public:
    virtual std::string GetCollectionName(const std::string& collectionId) const = 0;
    virtual std::string GetCollectibleName(const std::string& collectibleId) const = 0;
    virtual Ref<IFigureUIModel> GetCollectibleFigureUIModel(const std::string& collectibleId) const = 0;
};

} // namespace game
