using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>A square spot that a hero can zip to and stand on.</summary>
/// <param name="Position">Its centre.</param>
/// <param name="Width">From rim to rim; a zip ends at the rim that faces the player, which can be seen from below.</param>
public readonly record struct Perch(Vector3 Position, float Width)
{
    /// <summary>Where it faces. The stick leads off it ahead and behind, not to the sides.</summary>
    public float Heading { get; init; }

    /// <summary>Added to its distance from the player's aim, so that better perches win when they are about as near.</summary>
    public float AimPenalty { get; init; }
}
