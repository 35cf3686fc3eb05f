namespace Skyline.World.Interaction;

/// <summary>How far the player's dealing with an object has come.</summary>
public enum InteractionState
{
    Begin = 0,
    Complete = 1,
}
