#pragma once

namespace GameFlow {

/// Lets advertisers bid for a place before it is shown. On this machine it only writes into the Journal.
class AmazonServiceImplementor {
public:
    void Initialize() const;
};

}
