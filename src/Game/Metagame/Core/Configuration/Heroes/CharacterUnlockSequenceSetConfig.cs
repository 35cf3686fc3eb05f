namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>The orders in which heroes are unlocked.</summary>
public sealed class CharacterUnlockSequenceSetConfig
{
    /// <summary>The one that a new game starts with.</summary>
    public required string DefaultSequenceId { get; set; }

    public required List<CharacterUnlockSequenceConfig> Items { get; set; }
}
