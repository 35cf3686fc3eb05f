using System.Numerics;
using Skyline.Content.Controls;
using Skyline.Engine.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Graph;

namespace Skyline.Content.Heroes.Velkar;

/// <summary>Velkar's fists: quick, in fours, and never too far away.</summary>
public static class VelkarAttack
{
    /// <summary>The share of the leap at which the knee lands.</summary>
    private const float KneeLands = 0.42f;

    public static ComboAttackSkillModel Make() => new()
    {
        Key = "Velkar",
        SkillFamily = SkillFamilies.Attack,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = 1,
        UsageRange = new Vector2(0f, 12f),
        SearchConfig = TargetSearches.Around(12f),
        MeleeAttackDistance = 1.1f,
        ComboConfigs =
        [
            Combo(Blows.Light(0, 6f, 0), Blows.Light(1, 7f, 1), Blows.Light(2, 8f, 2), Blows.Final(3, 14f)),
            Combo(Blows.Light(1, 7f, 0), Blows.Light(2, 8f, 2), Blows.Light(5, 8f, 3), Blows.Final(7, 14f)),
        ],
        DashConfigs = [Leap()],
        DashRunCondition = TargetSearches.Around(12f),
    };

    private static ComboModel Combo(params List<Skyline.Combat.Damage.DamageObject> blows) =>
        new() { OptimalUsageDistance = new Vector2(0f, 2f), Attacks = blows };

    private static DashConfig Leap() => new()
    {
        JumpAnimation = new AnimatorTriggerInfo("Power", 6),
        JumpCurve = Curve.Smooth((0f, 0f), (0.1f, 0.03f), (KneeLands, 1f)),
        JumpToTargetOffsetVector = new Vector2(1.25f, 0f),
        PlayDamageAnimation = false,
        Damage = Blows.Light(0, 9f, 1),
    };
}
