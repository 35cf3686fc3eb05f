/*
 * Runs one finisher out of a shuffled list as a nested skill. IsAvailable looks for a usable one
 * and stores it, so it has to run before OnUse; the sequence then uses that skill, waits for it
 * and resets it. The index into the list lives on between uses, which is what makes the finishers
 * rotate. FinalizeSkill takes back the invulnerability and the layer that OnUse set.
 */
using System.Collections;
using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Combat.Finishers;

/// <summary>Plays the available finishers in turn, pays for them and keeps the hero invulnerable meanwhile.</summary>
public sealed class FatalitySkill(
    IUnit unit, FatalitySkillModel data, IConfigProviderService configProviderService, IAttackPowerConfiguration attackPowerConfiguration)
    : AbstractActiveSkill<FatalitySkillModel>(unit, data, configProviderService)
{
    /// <summary>
    /// Shuffled once for each skill object by sorting on random keys; the order then stays the same
    /// for its lifetime.
    /// </summary>
    private readonly ActiveSkillModel[] _shuffleSkillModels =
        [.. data.FatalityList.OrderBy(static _ => RandomServiceProvider.GetDefault().Range(0f, 1f))];

    private IActiveSkill? _selectedFatality;
    private int _skillIndex;

    public override bool IsAvailable(string family, ButtonState buttonState)
    {
        if (IsUsed)
        {
            return false;
        }

        // Tries each entry once, starting at the current index. With three entries and index 2 it
        // asks 2, 0 and 1, and after a full round of refusals the index is back at 2. An empty
        // list gives false without being read.
        for (var i = 0; i < _shuffleSkillModels.Length; i++)
        {
            var skill = Unit.CombatManager.ActiveSkills.Get(_shuffleSkillModels[_skillIndex]);
            if (skill.IsAvailable(family, buttonState))
            {
                _selectedFatality = skill;
                return true;
            }

            SelectNextSkill();
        }

        _selectedFatality = null;
        return false;
    }

    protected override void OnUse(ButtonState buttonState)
    {
        // The blow that he breaks out of would go on throwing him, and its clips would cut those of the finisher, with their hits.
        Unit.CombatManager.ReactionManager.InterruptAll();
        TryInitTarget(null);
        UnitUtils.MadeInvulnerable(Unit);
        UnitUtils.UseSkillLayer(UnitBody);
        Unit.State.SpendAttackPower(attackPowerConfiguration.AttackPowerForUltimate);
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        if (_selectedFatality is { } fatality)
        {
            fatality.Use(ButtonState.None);
            yield return fatality.WaitUntilCompleteSkill();
            fatality.Reset();
        }

        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        _selectedFatality = null;
        UnitUtils.MadeNonInvulnerable(Unit);
        UnitUtils.RestoreLayer(Unit);
        // Moves past the finisher just played; otherwise the next search would begin with the same
        // one.
        SelectNextSkill();
    }

    private void SelectNextSkill() => _skillIndex = _skillIndex + 1 < _shuffleSkillModels.Length ? _skillIndex + 1 : 0;
}
