/*
 * Locks and unlocks skills through the cheat service, one at a time for the hero selected when the
 * panel opened, or all at once. The single buttons act on the picker's choice and do nothing when
 * there is none. Both ways of locking end by nudging the cash, so that views of affordable skills
 * look again.
 */
using Skyline.Configuration;
using Skyline.Engine.Debugging;
using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Debugging.Options.Metagame;

/// <summary>Gives and takes the selected hero's skills.</summary>
[DebugCategory(Title, Order)]
public sealed class CharacterSkillsCheatOptions(
    DebugPanel panel, IGameStateStorage storage, ICheatService cheats, ICharacterSkillConfiguration skills) : ICheatOptions
{
    private const string Title = "Character Skills";
    private const int Order = 5;

    /// <summary>
    /// GetAllSkills is passed as a function, which the picker calls with the selected hero at each
    /// opening of the panel.
    /// </summary>
    private readonly HeroPicker<SkillId> _picker = new(panel, storage, "Select Skill", new(Title, Order), skills.GetAllSkills);

    [DebugOption("Unlock", 1)]
    public void UnlockCharacterSkill() => _picker.WithChosen(cheats.UnlockCharacterSkill);

    [DebugOption("Lock", 2)]
    public void LockCharacterSkill() => _picker.WithChosen(skillId =>
    {
        cheats.LockCharacterSkill(skillId);
        NudgeCash();
    });

    [DebugOption("Unlock All", 3)]
    public void UnlockAllCharacterSkills() => cheats.UnlockAllCharacterSkills();

    [DebugOption("Lock All", 4)]
    public void LockAllCharacterSkills()
    {
        cheats.LockAllCharacterSkills();
        NudgeCash();
    }

    /// <summary>What shows affordable skills looks again only when the cash changes.</summary>
    private void NudgeCash()
    {
        // The two grants cancel out. Adding comes first so that a balance of 0 goes to 1 and back,
        // not below zero.
        cheats.ApplyContent(new ResourceContent(new Cash(1)));
        cheats.ApplyContent(new ResourceContent(new Cash(-1)));
    }
}
