#include "engine/core/Object.h"

#include "engine/core/Error.h"

#include <vector>

namespace engine {

namespace {

/// Objects to look at again between frames. Each thread has its own.
std::vector<Lifetime*>& Doomed() {
    static thread_local std::vector<Lifetime*> doomed;
    return doomed;
}

thread_local int objectCount = 0;

bool CanBeFreed(const Lifetime& life) {
    return life.object && life.isCounted && life.pins == 0 && (life.owners == 0 || !life.isAlive);
}

void DoomIfUnused(Lifetime& life) {
    if (CanBeFreed(life) && !life.isDoomed) {
        life.isDoomed = true;
        ++life.handles;
        Doomed().push_back(&life);
    }
}

void DropHandle(Lifetime* life) {
    if (--life->handles == 0) {
        delete life;
    }
}

template <Hold hold>
void Retain(Lifetime* life) {
    if (life) {
        ++life->handles;
        life->owners += hold == Hold::Own;
        life->pins += hold == Hold::Pin;
    }
}

template <Hold hold>
void Release(Lifetime* life) {
    if (!life) {
        return;
    }
    if (hold != Hold::Watch && --(hold == Hold::Own ? life->owners : life->pins) == 0) {
        DoomIfUnused(*life);
    }
    DropHandle(life);
}

} // namespace

Object::Object() : _lifetime(new Lifetime{this}) {}

Object::~Object() {
    _lifetime->object = nullptr;
    _lifetime->isAlive = false;
    DropHandle(_lifetime);
}

void AdoptCounted(Object& object) {
    Lifetime& life = object.GetLifetime();
    life.isCounted = true;
    --life.owners;
    ++objectCount;
}

void Retire(Object& object) {
    object.GetLifetime().isAlive = false;
    DoomIfUnused(object.GetLifetime());
}

void CollectGarbage() {
    std::vector<Lifetime*>& doomed = Doomed();
    while (!doomed.empty()) {
        Lifetime* life = doomed.back();
        doomed.pop_back();
        life->isDoomed = false;
        if (CanBeFreed(*life)) {
            life->isAlive = false;
            life->isCounted = false;
            --objectCount;
            delete life->object;
        }
        DropHandle(life);
    }
}

int CountObjects() {
    return objectCount;
}

std::string ClassName(const std::type_info& type) {
    const std::string full = Demangle(type.name());
    const size_t separator = full.rfind("::", full.find('<'));
    return separator == std::string::npos ? full : full.substr(separator + 2);
}

void ThrowBadCast(const Object* object, const std::type_info& wanted) {
    throw Error("Expected a {}, got {}", ClassName(wanted), object ? "a " + ClassName(typeid(*object)) : "nothing");
}

template <Hold hold>
Handle<hold>::Handle(void* pointer, Lifetime* lifetime) : _pointer(pointer), _lifetime(lifetime) {
    Retain<hold>(_lifetime);
}

template <Hold hold>
Handle<hold>& Handle<hold>::operator=(const Handle& other) {
    Retain<hold>(other._lifetime);
    _pointer = other._pointer;
    Release<hold>(std::exchange(_lifetime, other._lifetime));
    return *this;
}

template <Hold hold>
Handle<hold>& Handle<hold>::operator=(Handle&& other) noexcept {
    _pointer = std::exchange(other._pointer, nullptr);
    Release<hold>(std::exchange(_lifetime, std::exchange(other._lifetime, nullptr)));
    return *this;
}

template <Hold hold>
Handle<hold>::~Handle() {
    Release<hold>(_lifetime);
}

template <Hold hold>
void Handle<hold>::ThrowUnusable() const {
    throw Error(_lifetime ? "Use of a destroyed object" : "Use of an empty reference");
}

template class Handle<Hold::Watch>;
template class Handle<Hold::Own>;
template class Handle<Hold::Pin>;

} // namespace engine
