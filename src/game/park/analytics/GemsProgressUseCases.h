#pragma once

#include "game/Game.h"

namespace game {

class BiGameEventUseCases;
class GachaPrizesModel;
class InAppStaticModel;

/// Reports the gems that were earned and spent as game events. No gems, or no context, reports nothing.
class GemsProgressUseCases : public virtual Object {
public:
    static void Describe(Type<GemsProgressUseCases>& type);

    void AddGemsSinkEvent(double amount, const List<std::string>& context);
    void AddGemsEarnEvent(double amount, const List<std::string>& context);
    void CheckGemsEarnInApp(const InAppStaticModel& inApp, const List<std::string>& context);
    void CheckGemsEarnInGacha(const List<Ref<GachaPrizesModel>>& prizes, const List<std::string>& context);

private:
    Inject<BiGameEventUseCases> _biGameEvents;
};

} // namespace game
