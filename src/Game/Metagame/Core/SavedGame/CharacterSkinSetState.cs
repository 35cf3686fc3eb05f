using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>A hero's skins.</summary>
public sealed class CharacterSkinSetState
{
    public CharacterSkinId? SelectedSkin { get; set; }

    public List<CharacterSkinState> Skins { get; set; } = [];
}
