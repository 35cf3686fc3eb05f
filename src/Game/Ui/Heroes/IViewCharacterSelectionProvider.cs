using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Ui.Heroes;

/// <summary>The hero that the hero screen shows.</summary>
public interface IViewCharacterSelectionProvider
{
    event Action<CharacterId>? CharacterSelected;

    /// <summary>Null until the first selection.</summary>
    CharacterId SelectedCharacterId { get; }

    void SelectCharacter(CharacterId characterId);

    /// <summary>Raises the events even if the hero is selected already.</summary>
    void ForceSelectCharacter(CharacterId characterId);
}
