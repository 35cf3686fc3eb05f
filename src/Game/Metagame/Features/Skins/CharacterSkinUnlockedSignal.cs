using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skins;

/// <summary>Skins can be obtained now.</summary>
public readonly record struct CharacterSkinUnlockedSignal(IReadOnlyList<CharacterSkinId> CharacterSkinIds);
