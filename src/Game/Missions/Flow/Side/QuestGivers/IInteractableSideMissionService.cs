using System.Diagnostics.CodeAnalysis;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Side.Database;
using Skyline.World.Interaction;

namespace Skyline.Missions.Flow.Side.QuestGivers;

/// <summary>Offers a chain's next side mission through its quest giver, or starts it at once if it has none.</summary>
public interface IInteractableSideMissionService
{
    /// <summary>Unscaled time at which the last mission was chosen.</summary>
    float SideMissionLevelStarted { get; }

    /// <summary>Returns whether a quest giver waits for the player.</summary>
    /// <param name="sideMissionChainId">The chain that becomes the current one.</param>
    /// <param name="isFirstEnter">Whether the game has just loaded.</param>
    bool SpawnInteractableMissionObject(SideMissionChainId sideMissionChainId, bool isFirstEnter);

    /// <summary>Removes every interactable object with its markers, and the running side mission.</summary>
    void DestroyInteractableMissionObjects();

    /// <summary>Starts the offered mission if the object is the current quest giver.</summary>
    Task TryStartMission(IInteractableObject? interactableObject);

    /// <summary>Removes the current quest giver and the running side mission.</summary>
    void DestroyCurrentMission();

    bool TryGetMission(IInteractableObject? interactableObject, [NotNullWhen(true)] out SideMissionDatabaseEntry? mission);
}
