using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.World.Interaction;

/// <summary>Somebody or something in the city that the player can talk to or use.</summary>
public interface IInteractableObject
{
    bool CanInteractDuringActiveMission { get; }

    /// <summary>Given when it is spawned; the ids of its markers are made of it.</summary>
    string Name { get; set; }

    InteractionMethod InteractionMethod { get; }

    bool IsInteractable { get; }

    Vector3 Position { get; }

    Vector3 Forward { get; }

    /// <summary>Where markers are attached.</summary>
    SceneObject IndicatorAnchor { get; }

    /// <summary>Sets the flag and reports it, also when it stays the same.</summary>
    void SetInteractionState(bool isInteractable);

    /// <summary>Plays the start actions once.</summary>
    Task StartInteraction();

    /// <summary>Plays the idle actions in a loop.</summary>
    Task StartIdle();

    void SetPositionAndRotation(Vector3 position, Quaternion rotation);
}
