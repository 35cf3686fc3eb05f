using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Heroes;

/// <inheritdoc cref="IViewCharacterSelectionProvider"/>
public sealed class ViewCharacterSelectionProvider(ICharacterProvider characterProvider)
    : IViewCharacterSelectionProvider, IViewSkillOwnerSelectionProvider
{
    public event Action<CharacterId>? CharacterSelected;

    public event Action<string?>? SkillOwnerSelected;

    public CharacterId SelectedCharacterId { get; private set; } = null!;

    public string? SelectedSkillOwnerId => SelectedCharacterId;

    public void SelectCharacter(CharacterId characterId)
    {
        if (characterId != SelectedCharacterId)
        {
            ForceSelectCharacter(characterId);
        }
    }

    public void ForceSelectCharacter(CharacterId characterId)
    {
        SelectedCharacterId = characterProvider.Get(characterId).Id;
        CharacterSelected?.Invoke(SelectedCharacterId);
        SkillOwnerSelected?.Invoke(SelectedCharacterId);
    }
}
