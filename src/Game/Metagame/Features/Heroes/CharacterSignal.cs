using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>Tells of a hero and the level it has now.</summary>
public abstract class CharacterSignal(CharacterId characterId, int characterLevel)
{
    public CharacterId CharacterId { get; } = characterId;

    public int CharacterLevel { get; } = characterLevel;
}
