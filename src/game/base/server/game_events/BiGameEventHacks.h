/*
 * Declares a developer component whose described fields hold the parts of an event and whose
 * described methods queue, send or print events.
 */
#pragma once

#include "game/base/server/game_events/BiGameEventModel.h"

namespace game {

class CallFactory;
class IBiGameEventSystem;

/// For developers: queues an event that is made up from this component's fields.
class BiGameEventHacks : public Component {
public:
    static void Describe(Type<BiGameEventHacks>& type);

    void StoreCustomEvent();
    void EnqueueRandomEvent();
    void CallGameDataEventsSend();
    void PrintAllData();

private:
    Ref<BiGameEventModel> BuildRecord(const std::string& name) const;

    Inject<IBiGameEventSystem> _system;
    Inject<CallFactory> _callFactory;

    std::string _eventName;
    Array<double> _values;
    Array<std::string> _params;
    std::string _customData;
    std::string _goal;
    Array<std::string> _subGoals;
    bool _noAds = false;
    int _adsViewed = 0;
    Array<std::string> _tags;
    // Matched by index with `_resourceValues`; entries beyond the end of the shorter array are
    // left out.
    Array<std::string> _resourceKeys;
    Array<double> _resourceValues;
};

} // namespace game
