using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>The player was granted a hero.</summary>
public sealed class CharacterObtainedSignal(CharacterId characterId, int characterLevel) : CharacterSignal(characterId, characterLevel);
