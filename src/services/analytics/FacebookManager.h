#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

class ISocialNetwork;

/// Tells the social network each time the player opens the game or comes back to it.
class FacebookManager : public SingletonComponent<FacebookManager> {
    FIELDS(FacebookManager, SingletonComponent<FacebookManager>)

public:
    void OnCreate() override;

private:
    void Construct(ISocialNetwork* socialNetwork) { _socialNetwork = socialNetwork; }
    void Init() const;

    ISocialNetwork* _socialNetwork = nullptr;
};

}
