using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Rendering.Effects;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Skills.Combat.Lightning;

/// <summary>Strikes every found target within the storm's range.</summary>
public sealed class LightningStormSkill : AbstractActiveSkill<LightningStormSkillModel>
{
    public LightningStormSkill(IUnit unit, LightningStormSkillModel data, IConfigProviderService configProviderService)
        : base(unit, data, configProviderService) =>
        StatsStorage.AddFirstModificator(
            new UpdateStatsDecorator(new StatOperationModel(StatsUtility.STORM_RANGE, data.Range, StatOperation.Plus)));

    private float Range => StatsStorage.GetStat(StatsUtility.STORM_RANGE);

    protected override void OnUse(ButtonState buttonState)
    {
        FoundTargets = GetTargetsInRange();
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        yield return StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(Data.Animation).Play();
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        UnregisterAnimatorEvents();
        Unit.Animator.AnimatorEvent(Data.HideHammerTrigger);
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == Data.BeginMainEffectTrigger)
        {
            Unit.Animator.CreateAndPlayEffect(Data.StormEffect);
        }
        else if (eventName == Data.ShowRadiusEffectTrigger)
        {
            ShowRadiusEffect();
        }
        else if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT)
        {
            SendDamage();
        }
    }

    private List<IUnit> GetTargetsInRange() =>
        [.. FoundTargets.Where(target => target.IsExist && UnitUtils.DistanceBetweenCenters(Unit, target) <= Range)];

    private void ShowRadiusEffect()
    {
        if (Unit.Animator.CreateAndPlayEffect(Data.RadiusEffect) is { } effect)
        {
            var ring = effect.Object.FindDescendant(Data.RadiusParticleSystemPath)
                ?? throw new InvalidOperationException($"The effect {effect.Object.Name} has no child {Data.RadiusParticleSystemPath}.");
            ring.Require<ParticleEffect>().StartSize = Range / ring.LocalScale.X * 2f;
        }
    }

    /// <summary>Whoever has left the ring since the skill began is spared.</summary>
    private void SendDamage()
    {
        var victims = GetTargetsInRange();
        if (victims.Count > 0)
        {
            victims.ForEach(victim => victim.Animator.CreateAndPlayEffect(Data.LightHitEffect));
            Unit.CombatManager.SendDamage(ConstructDamage(Data.Damage), victims);
        }
    }
}
