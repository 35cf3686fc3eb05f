using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>Base class of hero signals.</summary>
public abstract class CharacterSignal(CharacterId characterId, int characterLevel)
{
    public CharacterId CharacterId { get; } = characterId;

    public int CharacterLevel { get; } = characterLevel;
}
