namespace Skyline.World.Interaction;

/// <summary>What the player does with an interactable object.</summary>
public enum InteractionMethod
{
    Talk = 0,
    Use = 1,
}
