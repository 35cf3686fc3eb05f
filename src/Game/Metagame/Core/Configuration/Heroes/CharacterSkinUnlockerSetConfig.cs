namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>The conditions that unlock skins, at most one a skin.</summary>
public sealed class CharacterSkinUnlockerSetConfig
{
    public required List<ICharacterSkinUnlockerConfig> Items { get; set; }
}
