using System.Numerics;
using Skyline.Content.Combat;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Traversal.Evading;

namespace Skyline.Content.Heroes.Shared;

/// <summary>How heroes dodge: where the stick points, whichever way they face.</summary>
public static class Dodges
{
    private static readonly AnimatorTriggerInfo Back = new("Evasion", 0);
    private static readonly AnimatorTriggerInfo Ahead = new("Evasion", 1);
    private static readonly AnimatorTriggerInfo Left = new("Evasion", 2);
    private static readonly AnimatorTriggerInfo Right = new("Evasion", 3);

    /// <param name="key">Tells the heroes' dodges apart.</param>
    /// <param name="speed">Metres a second.</param>
    public static EvadeSkillModel Create(string key, float speed) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Evade,
        UseButtonTrigger = ButtonState.Press,
        ChargeCooldown = 0.35f,
        BreakPriority = HitPriority.Light,
        MoveSpeed = speed,

        // A forward dodge turns to an enemy, pushes him and leads past him, so he must stand ahead.
        ForwardEvadeTargetReaction = ComboHits.Light(Ahead, damage: 2f, hit: 1).WithoutHitStop(),
        SearchConfig = new SearchUnitConfig
        {
            TargetsCount = (0, int.MaxValue),
            UnitConditions = AttributeConditions.IsAlive,
            TargetConditions = AttributeConditions.IsAlive,
            ScanMethod = VolumeScanMethod.Angle,
            AngleScanVolumeConfig = new AngleScanVolumeConfig
            {
                AvailableDistance = new Vector2(0f, 4f), HorizontalViewAngle = 45f, VerticalViewAngle = 180f,
            },
        },
        AngleEvasions =
        [
            Row(-50f, 50f, EvadeDirection.Forward, speed, Ahead),
            Row(50f, 130f, EvadeDirection.Right, speed, Right),
            Row(-130f, -50f, EvadeDirection.Left, speed, Left),
            Row(-180f, -130f, EvadeDirection.Back, speed, Back),
            Row(130f, 180f, EvadeDirection.Back, speed, Back),
        ],
    };

    private static EvadeSkillModel.EvadeDirectionConfig Row(
        float from, float to, EvadeDirection direction, float speed, AnimatorTriggerInfo animation) =>
        new(new Vector2(from, to), direction, speed, animation, animation);
}
