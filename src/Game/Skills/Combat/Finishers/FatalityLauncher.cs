/*
 * Chooses one skill out of a list and hands control over to it. IsAvailable must run first, as it
 * stores the choice that the later steps read. OnUse then borrows the target of that choice, and
 * the sequence only lets one frame pass. The chosen skill is used from OnSkillComplete, not from
 * within the sequence.
 */
using System.Collections;
using Skyline.Configuration;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Finishers;

/// <summary>Starts the last available finisher of a list. The finisher pays for itself.</summary>
public sealed class FatalityLauncher(IUnit unit, FatalityLauncherModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<FatalityLauncherModel>(unit, data, configProviderService)
{
    private IActiveSkill? _preparedFatality;

    public override bool IsAvailable(string family, ButtonState buttonState)
    {
        if (IsUsed)
        {
            return false;
        }

        _preparedFatality = null;
        // The loop doesn't stop at a match, so a later entry replaces an earlier one: if entries 0
        // and 2 are available, 2 is kept.
        foreach (var model in Data.Fatality)
        {
            if (model is not null && Unit.CombatManager.ActiveSkills.Get(model) is var skill && skill.IsAvailable(family, buttonState))
            {
                _preparedFatality = skill;
            }
        }

        return _preparedFatality is not null;
    }

    protected override void OnUse(ButtonState buttonState)
    {
        Unit.CombatManager.ReactionManager.InterruptAll();
        SkillTarget = _preparedFatality?.SkillTarget;
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        yield return null;
        SkillComplete();
    }

    protected override void OnSkillComplete() => _preparedFatality?.Use(ButtonState.None);
}
