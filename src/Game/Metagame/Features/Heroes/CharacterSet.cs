using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>The player's heroes: those that they own and those on loan, one of them selected.</summary>
public sealed class CharacterSet(
    CharacterSetState state, ICharacterFactory characterFactory, ICharacterSkillConfiguration characterSkillConfiguration)
{
    private readonly CharacterSetState _state = AssertUtils.Required(state);
    private readonly ICharacterFactory _characterFactory = AssertUtils.Required(characterFactory);
    private readonly ICharacterSkillConfiguration _characterSkillConfiguration = AssertUtils.Required(characterSkillConfiguration);

    /// <summary>Those that the player owns, then those on loan.</summary>
    public IReadOnlyList<Character> Characters => [.. AllStates.Select(HeroOf)];

    public IReadOnlyList<Character> TemporaryCharacters => [.. _state.TemporaryCharacters.Select(HeroOf)];

    public Character? SelectedCharacter => FindCharacter(_state.SelectedCharacter!);

    /// <summary>The selected hero. While that one is on loan, the hero who was selected before and returns after it.</summary>
    public Character SelectedOwnCharacter => HeroOf(
        FindOwn(_state.SelectedCharacter) ?? FindOwn(_state.PreviousSelectedCharacter) ?? _state.Characters[0]);

    private IEnumerable<CharacterState> AllStates => _state.Characters.Concat(_state.TemporaryCharacters);

    /// <summary>Called on every hit, so it avoids creating a hero.</summary>
    public bool IsSelected(CharacterId characterId) => _state.SelectedCharacter == characterId;

    public Character? FindCharacter(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId, nameof(characterId));
        var characterState = AllStates.FirstOrDefault(character => character.Id == characterId);
        return characterState is null ? null : HeroOf(characterState);
    }

    public bool HasCharacter(CharacterId characterId) => FindCharacter(characterId) is not null;

    public bool CanSelectCharacter(CharacterId characterId) => HasCharacter(characterId);

    /// <summary>The player's hero, or an unowned one at level 0.</summary>
    public Character FindOrCreateNotObtainedCharacter(CharacterId characterId) =>
        FindCharacter(characterId) ?? _characterFactory.CreateNotObtained(characterId);

    public bool HasUnlockedUltimates(CharacterId characterId) =>
        FindCharacter(characterId) is { IsObtained: true } character
        && _characterSkillConfiguration.GetAllUltimates(characterId).Any(skillId => character.FindSkill(skillId) is { IsObtained: true });

    public float GetCharacterHealthNormalized(CharacterId characterId) => HealthOf(characterId).HealthNormalized;

    public void SetCharacterHealthNormalized(CharacterId characterId, float healthNormalized) =>
        HealthOf(characterId).HealthNormalized = healthNormalized;

    /// <summary>Gives the player a hero for good; one on loan stays with all that it has gained, and no hero loses a level.</summary>
    public Character AddCharacter(CharacterId characterId, int level)
    {
        if (FindCharacter(characterId) is { } known)
        {
            known.State.Level = Math.Max(known.Level, level);
            if (_state.TemporaryCharacters.Remove(known.State))
            {
                _state.Characters.Add(known.State);
                known.IsOwned = true;
            }

            return known;
        }

        var character = _characterFactory.Create(characterId, level);
        character.IsOwned = true;
        _state.Characters.Add(character.State);
        if (_state.Characters.Count == 1)
        {
            _state.SelectedCharacter = characterId;
            _state.PreviousSelectedCharacter = characterId;
        }

        AddHealth(characterId);
        return character;
    }

    public void SelectCharacter(CharacterId characterId)
    {
        if (!CanSelectCharacter(characterId))
        {
            throw new InvalidOperationException($"The character with id {characterId} can't be selected now");
        }

        if (characterId == _state.SelectedCharacter)
        {
            return;
        }

        _state.PreviousSelectedCharacter = SelectedCharacter is null ? characterId : _state.SelectedCharacter;
        _state.SelectedCharacter = characterId;
    }

    /// <summary>Lends the player a hero that they don't have.</summary>
    public void AddTemporaryCharacter(CharacterId characterId, int level)
    {
        if (!HasCharacter(characterId))
        {
            _state.TemporaryCharacters.Add(_characterFactory.Create(characterId, level).State);
            AddHealth(characterId);
        }
    }

    /// <summary>Ends the loan of a hero; if it was selected, the one before it is selected again.</summary>
    public void RemoveTemporaryCharacter(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId, nameof(characterId));

        foreach (var lent in _state.TemporaryCharacters.FindAll(character => character.Id == characterId))
        {
            _characterFactory.Create(lent).ForgetSkills();
            _state.TemporaryCharacters.Remove(lent);
            _state.CharacterHealthSet.RemoveAll(health => health.Id == characterId);
        }

        if (SelectedCharacter is null)
        {
            SelectCharacter(SelectedOwnCharacter.Id);
        }
    }

    private Character HeroOf(CharacterState state)
    {
        var hero = _characterFactory.Create(state);
        hero.IsOwned = _state.Characters.Contains(state);
        return hero;
    }

    private CharacterState? FindOwn(CharacterId? characterId) => _state.Characters.Find(hero => hero.Id == characterId);

    private CharacterHealthState HealthOf(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId, nameof(characterId));
        return _state.CharacterHealthSet.First(health => health.Id == characterId);
    }

    private void AddHealth(CharacterId characterId) =>
        _state.CharacterHealthSet.Add(new CharacterHealthState { Id = characterId, HealthNormalized = 1 });
}
