using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>A hero came to the player, or rose to a level.</summary>
public readonly record struct CharacterObtainedSignal(CharacterId CharacterId, int CharacterLevel);
