using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skins;

/// <summary>A hero was granted a skin.</summary>
public readonly record struct CharacterSkinObtainedSignal(CharacterSkinId CharacterSkinId);
