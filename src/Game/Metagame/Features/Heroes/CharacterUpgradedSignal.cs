using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>A hero rose to its next level.</summary>
public sealed class CharacterUpgradedSignal(CharacterId characterId, int characterLevel) : CharacterSignal(characterId, characterLevel);
