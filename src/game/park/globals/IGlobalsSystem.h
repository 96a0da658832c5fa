#pragma once

#include "game/Game.h"

namespace game {

/// The tuning values that have no table of their own, by key.
class IGlobalsSystem : public virtual Object {
public:
    virtual bool HasKey(const std::string& key) const = 0;
    virtual int GetInt(const std::string& key, int defaultValue) const = 0;

    // A missing key is logged, and reads as 0, false or empty.
    virtual int GetInt(const std::string& key) const = 0;
    virtual float GetFloat(const std::string& key) const = 0;
    virtual std::string GetString(const std::string& key) const = 0;
    virtual bool GetBool(const std::string& key) const = 0;
    virtual List<std::string> GetStringList(const std::string& key) const = 0;

    // An element of the key's list. An index beyond either end reads that end.
    virtual bool GetBool(const std::string& key, int index) const = 0;
    virtual int GetIntFromList(const std::string& key, int index) const = 0;
    virtual float GetFloat(const std::string& key, int index) const = 0;
    virtual std::string GetString(const std::string& key, int index) const = 0;
};

} // namespace game
