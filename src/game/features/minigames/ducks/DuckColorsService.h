#pragma once

#include "game/Game.h"

namespace game {

class DuckSettings;
class ShotSettings;

/// The paints of the level: one for each value that a duck can hide.
class IDuckColorsService : public virtual Object {
public:
    virtual void GenerateRandomColors(int amount) = 0;
    virtual void LoadRandomColors(const List<int>& indices) = 0;

    /// By value, the place of its paint in the settings.
    virtual const List<int>& ColorsSelectedIndices() const = 0;
    virtual List<Color> ColorsSelected() const = 0;
    virtual const ShotSettings& PaintOf(int value) const = 0;
};

class DuckColorsService : public IDuckColorsService {
public:
    static void Describe(Type<DuckColorsService>& type);

    void GenerateRandomColors(int amount) override;
    void LoadRandomColors(const List<int>& indices) override { _indices = indices; }

    const List<int>& ColorsSelectedIndices() const override { return _indices; }
    List<Color> ColorsSelected() const override;
    const ShotSettings& PaintOf(int value) const override;

private:
    Inject<DuckSettings> _settings;
    List<int> _indices;
};

} // namespace game
