/*
 * Edits the stored game state for the selected hero. Grants of one item or many run through the
 * content model, while removals change the hero's own lists in place. A change lasts only once the
 * state is handed back to the storage, so each path that alters something ends in a save.
 */
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Skills;
using Skyline.Utilities;

namespace Skyline.Debugging;

/// <inheritdoc cref="ICheatService"/>
public sealed class CheatService(
    IGameStateStorage gameStateStorage,
    IContentModel contentModel,
    ISkillFactory skillFactory,
    ICharacterConfiguration characterConfiguration,
    ICharacterSkillConfiguration characterSkillConfiguration) : ICheatService
{
    /// <summary>
    /// Looked up anew on each use, so a change of hero counts at once. A hero must be selected.
    /// </summary>
    private CharacterId HeroId => gameStateStorage.Get().CharacterSet.SelectedCharacter!;

    private CharacterState Hero => gameStateStorage.Get().CharacterSet.Characters.First(hero => hero.Id == HeroId);

    public void ApplyContent(IContent content) => ApplyContent([AssertUtils.Required(content)]);

    public void ApplyContent(IEnumerable<IContent> contents)
    {
        // The content is applied to the state that the storage hands out, and Save fetches the
        // state again, so both calls must yield the same object.
        contentModel.ApplyContent(new Game(gameStateStorage.Get()), AssertUtils.Required(contents));
        Save();
    }

    public void UnlockCharacterSkill(SkillId skillId) => ApplyContent(new SkillContent(skillId, 1));

    public void LockCharacterSkill(SkillId skillId)
    {
        // The count decides the rest: a skill that the hero doesn't have leaves the factory and
        // the save untouched.
        if (Hero.Skills.RemoveAll(skill => skill.Id == skillId) > 0)
        {
            skillFactory.Remove(skillId);
            Save();
        }
    }

    public void UnlockAllCharacterSkills() =>
        ApplyContent(characterSkillConfiguration.GetAllSkills(HeroId).Select(static skillId => new SkillContent(skillId, 1)));

    public void LockAllCharacterSkills()
    {
        // Must run before the list is cleared, because the ids to remove are read from it.
        Hero.Skills.ForEach(skill => skillFactory.Remove(skill.Id));
        Hero.Skills.Clear();
        Save();
    }

    public void UnlockCharacterSkin(CharacterSkinId characterSkinId) => ApplyContent(new CharacterSkinContent(characterSkinId));

    public void LockCharacterSkin(CharacterSkinId characterSkinId)
    {
        var (skins, defaultSkin) = (Hero.SkinSet, characterConfiguration.GetDefaultSkin(HeroId));
        // The default skin is ruled out first, so the fallback below can't be the skin that was
        // just removed.
        if (characterSkinId != defaultSkin && skins.Skins.RemoveAll(skin => skin.Id == characterSkinId) > 0)
        {
            // Only a hero who wears the removed skin changes to the default; another selection
            // stays.
            skins.SelectedSkin = skins.SelectedSkin == characterSkinId ? defaultSkin : skins.SelectedSkin;
            Save();
        }
    }

    public void UnlockAllCharacterSkins() =>
        ApplyContent(characterConfiguration.GetAllSkins(HeroId).Select(static skinId => new CharacterSkinContent(skinId)));

    public void LockAllCharacterSkins()
    {
        var (skins, defaultSkin) = (Hero.SkinSet, characterConfiguration.GetDefaultSkin(HeroId));
        skins.Skins.RemoveAll(skin => skin.Id != defaultSkin);
        // Needs no test: the selection either was the default already or has just lost its entry.
        skins.SelectedSkin = defaultSkin;
        Save();
    }

    private void Save() => gameStateStorage.Save(gameStateStorage.Get());
}
