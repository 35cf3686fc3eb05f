using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>Base class of hero signals.</summary>
public abstract class CharacterSignal(CharacterId characterId, int characterLevel)
{
    public CharacterId CharacterId { get; } = characterId;

    public int CharacterLevel { get; } = characterLevel;
}

/// <summary>The player was granted a hero.</summary>
public sealed class CharacterObtainedSignal(CharacterId characterId, int characterLevel) : CharacterSignal(characterId, characterLevel);

/// <summary>A hero rose to its next level.</summary>
public sealed class CharacterUpgradedSignal(CharacterId characterId, int characterLevel) : CharacterSignal(characterId, characterLevel);
