/*
 * Passes position and rotation goals for the limbs on to the Animator. Callers get a constraint
 * from GetPosition or GetRotation and change it; its Changed event then leads to Lead, which
 * copies it to the matching limb. Switching Enable sends all of them again, so goals set while it
 * was off take hold without another change.
 */
using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Animation;

/// <inheritdoc cref="IUnitIK"/>
public sealed class UnitIK : Component, IUnitIK
{
    /// <summary>
    /// Indexed by the limb's number, so Limb has to count from 0 without gaps; the same goes for
    /// the rotations.
    /// </summary>
    private readonly IKPositionConstraint[] _positionConstraints;
    private readonly IKRotationConstraint[] _rotationConstraints;
    private Animator? _animator;
    private bool _isOn;

    public UnitIK()
    {
        var limbs = Enum.GetValues<Limb>();
        _positionConstraints = Array.ConvertAll(limbs, static limb => new IKPositionConstraint(limb));
        _rotationConstraints = Array.ConvertAll(limbs, static limb => new IKRotationConstraint(limb));
        foreach (var constraint in _positionConstraints.Concat<IKConstraint>(_rotationConstraints))
        {
            constraint.Changed += Lead;
        }
    }

    public bool Enable
    {
        get => _isOn;
        set
        {
            // Stored before the constraints are sent, because Lead reads it.
            _isOn = value;
            Array.ForEach(_positionConstraints, Lead);
            Array.ForEach(_rotationConstraints, Lead);
        }
    }

    /// <summary>Stored for callers; no model turns its head by it.</summary>
    public IKPositionConstraint LookDirection { get; } = new(Limb.LeftFoot);

    /// <summary>The limb of a number from 1 on.</summary>
    public static Limb GetGoal(int number) => number switch
    {
        1 => Limb.LeftFoot,
        2 => Limb.RightFoot,
        3 => Limb.LeftHand,
        _ => Limb.RightHand,
    };

    public IKPositionConstraint GetPosition(Limb goal) => _positionConstraints[(int)goal];

    public IKRotationConstraint GetRotation(Limb goal) => _rotationConstraints[(int)goal];

    /// <summary>
    /// Rotations keep their weight.
    /// </summary>
    public void FreeAllPositions() => Array.ForEach(_positionConstraints, static constraint => constraint.SetWeight(0f));

    private void Lead(IKConstraint constraint)
    {
        // Looked up on first need and tried again while none is found. Without a living animator
        // the change stays in the constraint only.
        if ((_animator ??= Object?.Get<Animator>()) is not { IsAlive: true } animator)
        {
            return;
        }

        var hasGoal = _isOn && constraint.Weight > 0f;
        var limb = animator.GetIkGoal(constraint.Goal);
        if (constraint is IKPositionConstraint positionConstraint)
        {
            limb.PositionWeight = positionConstraint.Weight;
            // Without a goal the limb keeps its last target, so fading out doesn't jerk it to
            // another place.
            limb.Position = hasGoal ? positionConstraint.Position : limb.Position;
        }
        else if (constraint is IKRotationConstraint rotationConstraint)
        {
            limb.RotationWeight = rotationConstraint.Weight;
            limb.Rotation = hasGoal ? rotationConstraint.Rotation : limb.Rotation;
        }
    }
}
