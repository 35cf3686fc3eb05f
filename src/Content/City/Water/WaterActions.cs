using Skyline.Combat.Damage;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Skills.Combat.Melee;
using Skyline.Skills.Framework;
using Skyline.Skills.Traversal.Water;
using Skyline.Units;
using Skyline.Units.Areas;
using Skyline.Units.Conditions;

namespace Skyline.Content.City.Water;

/// <summary>The skills that water makes units use.</summary>
internal static class WaterActions
{
    /// <param name="key">Tells the leaps of different strength apart.</param>
    /// <param name="up">Upward speed in m/s.</param>
    /// <param name="forward">Forward speed in m/s.</param>
    public static UnitDetectorAreaActions Leave(string key, float up, float forward) => Use(new CanLeaveWater(), new LeaveWaterSkillModel
    {
        Key = key,
        BreakPriority = 3,
        JumpBeginAnimation = Triggers.TakeOff,
        JumpFlyAnimation = Triggers.Jump[1],
        JumpVerticalVelocity = up,
        JumpForwardVelocity = forward,
        IncreaseVelocityDuration = 0.08f,
    });

    public static UnitDetectorAreaActions Defeat() =>
        Use(AttributeConditions.IsAlive, new SuicideSkillModel { Key = "Water", FatalDamage = new DamageObject() });

    private static UnitDetectorAreaActions Use(IUnitCondition condition, ActiveSkillModel skill) => new()
    {
        Actions = [new UnitDetectorAreaSkillAction { LaunchCondition = condition, StopAllSkills = true, SkillModel = skill }],
    };

    /// <summary>The unit still touches the water in the first frames of its leap, which must not start it again.</summary>
    private sealed class CanLeaveWater : IUnitCondition
    {
        public bool IsPassed(IUnit unit) =>
            AttributeConditions.IsAlive.IsPassed(unit)
            && !unit.CombatManager.ReactionManager.HasActive
            && unit.CombatManager.ActiveSkills.RunningSkill is not LeaveWaterSkill;
    }
}
