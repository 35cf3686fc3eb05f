using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>An obtained skin.</summary>
public sealed class CharacterSkinState
{
    public required CharacterSkinId Id { get; set; }
}
