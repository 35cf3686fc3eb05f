namespace Skyline.World.Interaction;

/// <summary>The state of the player's interaction with an object.</summary>
public enum InteractionState
{
    Begin = 0,
    Complete = 1,
}
