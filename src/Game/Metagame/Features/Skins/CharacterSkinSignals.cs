using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skins;

/// <summary>A hero was granted a skin.</summary>
public readonly record struct CharacterSkinObtainedSignal(CharacterSkinId CharacterSkinId);

/// <summary>The player chose a skin.</summary>
public readonly record struct CharacterSkinSelectedSignal(CharacterSkinId CharacterSkinId);

/// <summary>Skins can be obtained now.</summary>
public readonly record struct CharacterSkinUnlockedSignal(IReadOnlyList<CharacterSkinId> CharacterSkinIds);
