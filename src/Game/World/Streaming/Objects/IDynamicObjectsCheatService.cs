namespace Skyline.World.Streaming.Objects;

/// <summary>The streaming limits and switches that the debug panel changes.</summary>
public interface IDynamicObjectsCheatService
{
    bool DisableGridService { get; set; }

    bool DisableNpcUpdate { get; set; }

    bool DisableCarUpdate { get; set; }

    bool DisableNpcShuffle { get; set; }

    bool DisableCarShuffle { get; set; }

    int NPCMaxAmount { get; set; }

    int NPCTargetAmount { get; set; }

    int CarsMaxAmount { get; set; }

    int CarsTargetAmount { get; set; }
}
