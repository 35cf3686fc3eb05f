using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>A hero's health between missions.</summary>
public sealed class CharacterHealthState
{
    public required CharacterId Id { get; set; }

    /// <summary>The share of the hero's full health.</summary>
    public float HealthNormalized { get; set; }
}
