namespace Skyline.World.FreePlay;

/// <summary>Tells whether the player is roaming freely: no mission, screen or state demands his attention.</summary>
public interface IFreePlayStatusProvider
{
    event Action<bool>? OnStatusChanged;

    bool IsFreePlay { get; }
}
