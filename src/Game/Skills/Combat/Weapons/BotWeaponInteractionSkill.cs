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

    /// <summary>Seconds; the walk is straight, so a weapon behind a wall or on a ledge would hold the enemy forever.</summary>
    private const float WalkTimeout = 6f;

    private WeaponController? Goal =>
        Weapons.LastDroppedWeapon is { IsAlive: true } own ? own : Data.PickUpStrangeWeapon ? WeaponAround : null;

    public override bool IsAvailable(string family, ButtonState buttonState) => CanPickUpStrangeWeapon || IsOwnWeaponLying;

    protected override IEnumerator? ChooseAction() =>
        !Weapons.IsEquipped && Goal is not null ? ActionRoutine(Data.PickUpAnimation, PickUpWeapon) : null;

    protected override IEnumerator ActionRoutine(AnimatorTriggerInfo actionAnimation, Action actionForEmptyTrigger)
    {
        yield return MoveToItemRoutine();
        Unit.Movement.StopMove();
        yield return base.ActionRoutine(actionAnimation, actionForEmptyTrigger);
    }

    protected override void PickUpWeapon() => Weapons.EquipWeapon(Goal);

    protected override void FinalizeSkill()
    {
        base.FinalizeSkill();
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.ForceMoving);
    }

    private IEnumerator MoveToItemRoutine()
    {
        var goal = Goal;

        // The attack series has raised the danger sign, but this is no attack.
        Unit.State.ResetThreat();
        Unit.State.Attributes.TryApply(UnitAttributesUtility.ForceMoving);
        for (var time = 0f; time < WalkTimeout && goal.Exists(); time += Runtime.Current.Clock.FrameTime)
        {
            var offset = goal.Object.Position - UnitBody.Position;
            if (offset.Length() <= PickUpDistance)
            {
                break;
            }

            Unit.Movement.Move(Unit.CanMove ? offset.ToHorizontalVector2().Normalized() : Vector2.Zero, isRun: false);
            yield return null;
        }
    }
}
