namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>Heroes in the order in which they are unlocked.</summary>
public sealed class CharacterUnlockSequenceConfig
{
    public required string Id { get; set; }

    public required List<CharacterUnlockSequenceItemConfig> Sequence { get; set; }
}
