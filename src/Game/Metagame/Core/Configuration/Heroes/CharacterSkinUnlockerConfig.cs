using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>The base of the conditions that unlock a skin.</summary>
public abstract class CharacterSkinUnlockerConfig : ICharacterSkinUnlockerConfig
{
    public required CharacterSkinId CharacterSkinId { get; set; }
}
