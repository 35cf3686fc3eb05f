using System.Diagnostics.CodeAnalysis;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Side.Database;

namespace Skyline.Missions.Flow.Side.QuestGivers;

/// <summary>Knows which chains have a side mission left in the current scene, and which one is next.</summary>
public interface IInteractableSideMissionProvider
{
    /// <summary>The finite chains, or the conditional ones if none is left, then the infinite ones.</summary>
    IReadOnlyList<SideMissionChainDatabaseEntry> GetAvailable(params SideMissionChainId[] excludingChainIds);

    bool TryGetSideMissionDatabaseEntry(string? chainName, [NotNullWhen(true)] out SideMissionDatabaseEntry? nextMission);

    /// <summary>The finite chains that are played through.</summary>
    IReadOnlyList<SideMissionChainId> GetCompletedSideMissionChainIds();
}
