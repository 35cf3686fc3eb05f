using Skyline.Metagame.Core.Info;

namespace Skyline.Missions.Flow.Side;

/// <summary>Chooses the up to three chains of side missions that the player is offered, and keeps them in the saved game.</summary>
public interface IProposedSideMissionService
{
    /// <summary>The proposals that have a mission left; new ones are generated if none has.</summary>
    IEnumerable<ProposedSideMissionChainInfo> Get();

    /// <summary>The proposals other than the running chain; empty while none runs.</summary>
    List<ProposedSideMissionInfo> GetCurrentUnselectedProposedSideMissions();

    /// <summary>Proposes the last accepted chain, one that was not proposed last time, and any other.</summary>
    void Generate();
}
