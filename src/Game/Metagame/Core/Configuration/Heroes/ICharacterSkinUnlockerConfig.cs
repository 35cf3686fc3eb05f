using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>The condition that unlocks a skin.</summary>
public interface ICharacterSkinUnlockerConfig
{
    CharacterSkinId CharacterSkinId { get; }
}
