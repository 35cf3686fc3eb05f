/*
 * Runs one coroutine that hides the held shield, flies a built copy through a chain of units and
 * back, and then restores the scene. The moved object rides under a temporary carrier that does
 * the stepping, while the copy is set to the same Position. After each unit, GoesOn decides from
 * the hit count, the limits and the button whether FindNearest may pick another.
 */
using System.Collections;
using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Input;
using Skyline.Skills.Graph.Nodes.Providers;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;

namespace Skyline.Skills.Graph.Nodes.ObjectMotion;

/// <summary>Flies a copy of the held shield out, from unit to unit and back. It sends no damage itself.</summary>
public sealed class BounceShieldTaskNode : ObjectMotionTaskNode
{
    /// <summary>
    /// Units visited in the current throw. The loop in Move sets it back to 0, and GoesOn reads it.
    /// </summary>
    private int _hitTargetCount;

    public required IPositionProvider StartPosition
    {
        get => RequireOutput<IPositionProvider>("startPosition");
        init => Connect("startPosition", value);
    }

    public required IPositionProvider TargetPosition
    {
        get => RequireOutput<IPositionProvider>("targetPosition");
        init => Connect("targetPosition", value);
    }

    public required UnitSharedVariable Unit { get; init; }

    public required FloatSharedVariable Speed { get; init; }

    public required UnitListSharedVariable Units { get; init; }

    public HumanBone UnitTargetBone { get; init; }

    public required IntSharedVariable MinUnitsCount { get; init; }

    public required IntSharedVariable MaxUnitsCount { get; init; }

    public required ButtonStateSharedVariable ButtonState { get; init; }

    public ButtonState CompareButtonState { get; init; }

    public required DamageSharedVariable DamageVariable { get; init; }

    public required ITemplate ShieldPrefab { get; init; }

    public required TransformSharedVariable ShieldTransform { get; init; }

    public EffectPresetSharedVariable TrailEffectPreset { get; init; } = new();

    protected override IEnumerator Move()
    {
        var (moved, held, thrower, speed) = (Require(MovedObject), Require(ShieldTransform), Require(Unit), Speed.Value);
        // A collider size of 1.5 gives a limit of 0.5. StepToward compares the distance with this
        // or the frame's step, whichever is smaller.
        var (parent, scenes, arrivalLimit) = (moved.Parent, Runtime.Current.Scenes, Require(DamageVariable).Collider.Size / 3f);
        // The first unit of the list opens the chain, so the list must not be empty.
        var target = Require(Units)[0];
        var carrier = scenes.Add(new SceneObject(moved.Name), parent);
        // Position is set along with the carrier, because StepToward measures from Position and
        // not from the object it moves.
        carrier.SetPositionAndRotation(Position = moved.Position, moved.Rotation);
        moved.SetParent(carrier);
        var flying = scenes.Add(ShieldPrefab.Build());
        flying.SetPositionAndRotation(held.Position, held.Rotation);
        flying.LocalScale = held.Scale;
        var trail = thrower.Animator.CreateAndPlayEffect(TrailEffectPreset.Value);
        trail?.Object.SetParent(flying);
        trail?.Object.LocalPosition = Vector3.Zero;
        held.IsActive = false;
        try
        {
            yield return FlyTo(StartPosition, thrower);
            // The count goes up before GoesOn is asked. With a minimum of 2 and a maximum of 4, a
            // second unit is sought whatever the button does, a third and fourth only while its
            // state matches.
            for (_hitTargetCount = 0; target is not null && IsWanted(moved); target = GoesOn() ? FindNearest(except: target) : null)
            {
                yield return Wait.EndOfFrame;
                // A unit that is gone by now costs a yield instead of a flight, but still adds to
                // the count.
                yield return target.IsExist ? FlyTo(new UnitPositionProvider(target, UnitTargetBone), target) : null;
                _hitTargetCount++;
            }

            yield return FlyTo(TargetPosition, thrower);
        }
        finally
        {
            // The object and the trail are detached first, so that neither still hangs on the
            // carrier or the copy when those are destroyed.
            moved.SetParent(parent);
            trail?.Object.SetParent(null);
            carrier.Destroy();
            flying.Destroy();
            held.IsActive = true;
        }

        // Steps the carrier once a frame until it arrives, the given unit is gone or the motion is
        // no longer wanted. The last step ends the loop before its body runs, so the copy is
        // placed once more after it.
        IEnumerator FlyTo(IPositionProvider point, IUnit at)
        {
            while (at.IsExist && IsWanted(moved) && !StepToward(carrier, point.Position, speed, arrivalLimit))
            {
                flying.Position = Position;
                yield return Wait.EndOfFrame;
            }

            flying.Position = Position;
        }
    }

    private bool GoesOn() =>
        _hitTargetCount < MinUnitsCount.Value || (_hitTargetCount < MaxUnitsCount.Value && ButtonState.Value == CompareButtonState);

    /// <summary>
    /// Leaves out just the unit last flown to, so with two living units the shield can go back and
    /// forth. No other unit gives null, which ends the chain.
    /// </summary>
    private AbstractUnit? FindNearest(AbstractUnit except) => Units.Value?
        .Where(unit => unit != except && unit.IsExist)
        .MinBy(unit => Vector3.Distance(Position, unit.Animator.GetBone(UnitTargetBone)!.Position));
}
