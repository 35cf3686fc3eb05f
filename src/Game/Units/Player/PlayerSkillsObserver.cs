using Skyline.Configuration;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skills;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.Units.Player;

/// <summary>Gives the current hero skills as soon as they are bought, lent or equipped, and takes back those that are returned.</summary>
public sealed class PlayerSkillsObserver(
    ISignalObservable signalObservable,
    IPlayerProvider playerProvider,
    ICharacterProvider characterProvider,
    IGadgetProvider gadgetProvider,
    IConfigProviderService configProvider) : INeedInitialize
{
    public void Initialize()
    {
        signalObservable.Subscribe<CharacterSkillObtainedSignal>(signal => ActivateSkill(signal.SkillId, signal.SkillLevel));
        signalObservable.Subscribe<CharacterSkillLentSignal>(signal => ActivateSkill(signal.SkillId, signal.SkillLevel));
        signalObservable.Subscribe<CharacterSkillReturnedSignal>(signal => DeactivateSkill(signal.SkillId, signal.SkillLevel));
        signalObservable.Subscribe<GadgetSkillObtainedSignal>(ActivateGadgetSkill);
        signalObservable.Subscribe<GadgetEquippedSignal>(signal => ForEachSkill(signal.GadgetId, ActivateSkill));
        signalObservable.Subscribe<GadgetUnequippedSignal>(signal => ForEachSkill(signal.GadgetId, DeactivateSkill));
    }

    private void ActivateGadgetSkill(GadgetSkillObtainedSignal signal)
    {
        if (gadgetProvider.Find(signal.SkillId) is { } gadget
            && (characterProvider.Find(gadget.Id)?.GadgetSet.IsGadgetEquipped(gadget.Id) ?? false))
        {
            ActivateSkill(signal.SkillId, signal.SkillLevel);
        }
    }

    private void ForEachSkill(GadgetId gadgetId, Action<SkillId, int> act)
    {
        foreach (var skill in gadgetProvider.Find(gadgetId)?.Skills ?? [])
        {
            act(skill.Id, skill.Level.Value);
        }
    }

    private void ActivateSkill(SkillId skillId, int level)
    {
        if (FindSkill(skillId, level) is { } skill)
        {
            var combat = playerProvider.Player!.CombatManager;
            skill.PassiveSkills.ForEach(combat.PassiveSkills.Add);
            skill.ActiveSkills.ForEach(model => combat.ActiveSkills.Add(model));
        }
    }

    private void DeactivateSkill(SkillId skillId, int level)
    {
        if (FindSkill(skillId, level) is { } skill)
        {
            var combat = playerProvider.Player!.CombatManager;
            skill.PassiveSkills.ForEach(combat.PassiveSkills.Remove);
            skill.ActiveSkills.ForEach(combat.ActiveSkills.Remove);
        }
    }

    /// <summary>The skill's models for the current hero; null while there is no hero.</summary>
    private SkillsStorage? FindSkill(SkillId skillId, int level) => playerProvider.IsPlayerExist
        ? configProvider.Get<UnitsSkillsDictionary>()?.GetDecoder(playerProvider.Player!.Stats.Preset)
            .Decoder?.GetDecodedSkill(skillId, level)
        : null;
}
