using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Skins;

/// <summary>A hero's skins and the one it wears.</summary>
public sealed class CharacterSkinSet(CharacterSkinSetState state, ICharacterSkinFactory characterSkinFactory)
{
    private readonly CharacterSkinSetState _state = AssertUtils.Required(state);
    private readonly ICharacterSkinFactory _characterSkinFactory = AssertUtils.Required(characterSkinFactory);

    public IReadOnlyList<CharacterSkin> Skins => [.. _state.Skins.Select(_characterSkinFactory.Create)];

    public CharacterSkin? SelectedSkin => FindSkin(_state.SelectedSkin!);

    public CharacterSkin? FindSkin(CharacterSkinId characterSkinId)
    {
        AssertUtils.NotEmpty(characterSkinId, nameof(characterSkinId));
        var skinState = _state.Skins.Find(skin => skin.Id == characterSkinId);
        return skinState is null ? null : _characterSkinFactory.Create(skinState);
    }

    public bool HasSkin(CharacterSkinId characterSkinId) => FindSkin(characterSkinId) is not null;

    public bool CanSelectSkin(CharacterSkinId characterSkinId) => HasSkin(characterSkinId);

    public void SelectSkin(CharacterSkinId characterSkinId)
    {
        if (!CanSelectSkin(characterSkinId))
        {
            throw new InvalidOperationException($"The character skin with id {characterSkinId} can't be selected now");
        }

        _state.SelectedSkin = characterSkinId;
    }

    /// <summary>Gives the hero a skin; it puts on its first one.</summary>
    public CharacterSkin AddSkin(CharacterSkinId characterSkinId)
    {
        if (FindSkin(characterSkinId) is { } owned)
        {
            return owned;
        }

        var skin = _characterSkinFactory.Create(characterSkinId);
        _state.Skins.Add(skin.State);
        if (_state.Skins.Count == 1)
        {
            _state.SelectedSkin = characterSkinId;
        }

        return skin;
    }
}
