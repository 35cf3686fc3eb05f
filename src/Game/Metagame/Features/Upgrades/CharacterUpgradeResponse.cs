using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Upgrades;

/// <summary>How the unlocking of a hero went.</summary>
public sealed class CharacterUpgradeResponse
{
    /// <summary>Null if there was no hero left to unlock.</summary>
    public CharacterId? CharacterId { get; set; }

    public UpgradeState State { get; set; }

    /// <summary>Why it failed, if it did.</summary>
    public UpgradeFailCode FailCode { get; set; }
}
