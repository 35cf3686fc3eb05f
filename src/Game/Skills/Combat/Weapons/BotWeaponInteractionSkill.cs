using System.Collections;
using System.Numerics;
using Skyline.Combat.Weapons;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Geometry;

namespace Skyline.Skills.Combat.Weapons;

/// <summary>A disarmed enemy walks back to its weapon and picks it up.</summary>
public sealed class BotWeaponInteractionSkill(IUnit unit, WeaponInteractionSkillModel data, IConfigProviderService configProviderService)
    : WeaponInteractionSkill(unit, data, configProviderService)
{
    private const float PickUpDistance = 0.8f;

    /// <summary>Seconds without headway; the walk is straight, so a weapon behind a wall or on a ledge would hold him forever.</summary>
    private const float StallTimeout = 2f;

    /// <summary>Seconds for which he fights on without a weapon that he couldn't get to.</summary>
    private const float RetryDelay = 12f;

    private double _nextTry;

    private static double Now => Runtime.Current.Clock.GameTime;

    private bool CanTry => Now >= _nextTry;

    private WeaponController? Goal =>
        Weapons.LastDroppedWeapon is { IsAlive: true } own ? own : Data.PickUpStrangeWeapon ? WeaponAround : null;

    public override bool IsAvailable(string family, ButtonState buttonState) =>
        CanTry && (CanPickUpStrangeWeapon || IsOwnWeaponLying);

    protected override IEnumerator? ChooseAction() =>
        !Weapons.IsEquipped && CanTry && Goal is not null ? ActionRoutine(Data.PickUpAnimation, PickUpWeapon) : null;

    protected override IEnumerator ActionRoutine(AnimatorTriggerInfo actionAnimation, Action actionForEmptyTrigger)
    {
        yield return MoveToItemRoutine();
        Unit.Movement.StopMove();
        if (Goal is { } goal && !IsInReach(goal) && !Weapons.WeaponsAround.Contains(goal))
        {
            _nextTry = Now + RetryDelay;
            SkillComplete();
            yield break;
        }

        yield return base.ActionRoutine(actionAnimation, actionForEmptyTrigger);
    }

    protected override void PickUpWeapon() => Weapons.EquipWeapon(Goal);

    protected override void FinalizeSkill()
    {
        base.FinalizeSkill();
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.ForceMoving);
    }

    private bool IsInReach(WeaponController weapon) => Vector3.Distance(weapon.Object.Position, UnitBody.Position) <= PickUpDistance;

    private IEnumerator MoveToItemRoutine()
    {
        var goal = Goal;

        // The attack series has raised the danger sign, but this is no attack.
        Unit.State.ResetThreat();
        Unit.State.Attributes.TryApply(UnitAttributesUtility.ForceMoving);
        var (nearest, headway) = (float.MaxValue, Now);
        while (goal.Exists() && !IsInReach(goal) && Now - headway < StallTimeout)
        {
            var way = (goal.Object.Position - UnitBody.Position).ToHorizontalVector2();
            (nearest, headway) = way.Length() < nearest - 0.1f ? (way.Length(), Now) : (nearest, headway);
            Unit.Movement.Move(Unit.CanMove ? way.Normalized() : Vector2.Zero, isRun: false);
            yield return null;
        }
    }
}
