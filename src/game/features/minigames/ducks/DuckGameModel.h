#pragma once

#include "game/features/minigames/ducks/DuckLineController.h"

namespace game {

class IDucksStaticModel;

/// The level of the ducks that is being played.
class IDuckGameModel : public virtual Object {
public:
    virtual std::string MinigameId() const = 0;
    virtual int NumberOfSlots() const = 0;
    /// Empty between levels.
    virtual Ref<DuckLineController> CurrentLine() const = 0;
    /// The gun's chamber: the values still to be fired, the next one first.
    virtual const List<int>& SlotsValuesAvailable() const = 0;
    virtual int BulletsUsed() const = 0;
    virtual bool GamePaused() const = 0;
};

class DuckGameModel : public IDuckGameModel {
public:
    DuckGameModel(std::string minigameId, Ref<IDucksStaticModel> scoring);

    std::string MinigameId() const override { return _minigameId; }
    int NumberOfSlots() const override { return numberOfSlots; }
    Ref<DuckLineController> CurrentLine() const override;
    const List<int>& SlotsValuesAvailable() const override { return slotsValuesAvailable; }
    int BulletsUsed() const override;
    bool GamePaused() const override { return gamePaused; }

    Ref<IDucksStaticModel> StaticModel;
    int numberOfSlots = 0;
    Ref<DuckLineController> currentLine;
    List<int> slotsValuesAvailable;
    bool gamePaused = false;
    bool PaidLine = false; ///< The attempt in play, or else the next.

private:
    std::string _minigameId;
};

} // namespace game
