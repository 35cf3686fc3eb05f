using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skins;

/// <summary>The player chose a skin.</summary>
public readonly record struct CharacterSkinSelectedSignal(CharacterSkinId CharacterSkinId);
