namespace Skyline.World.Repositioning;

/// <summary>Puts the hero at the start of the current mission.</summary>
public interface IPlayerRepositioningService
{
    /// <summary>Interrupts the hero's combat and moves him to the mission's entry point; false if the mission has none.</summary>
    Task<bool> TryToMoveToSpawnPoint();

    /// <summary>Moves the hero to the entry point, or else onto an anchor near the mission; completes once he is on the ground.</summary>
    Task MoveToClosestMissionPoint();
}
