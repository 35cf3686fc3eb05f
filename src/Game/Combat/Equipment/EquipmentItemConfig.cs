using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units;

namespace Skyline.Combat.Equipment;

/// <summary>An item that one kind of unit can wear, and its attachment point.</summary>
public sealed class EquipmentItemConfig
{
    public required EquipmentId Id { get; init; }

    public required UnitId UnitId { get; init; }

    public required GameObjectAssetId ObjectAssetId { get; init; }

    public HumanBone Bone { get; init; }

    public Vector3 Position { get; init; }

    /// <summary>Degrees.</summary>
    public Vector3 Rotation { get; init; }

    public Vector3 Scale { get; init; } = Vector3.One;

    /// <summary>Parents a model to the item's bone of a unit, in the item's pose.</summary>
    public void Attach(SceneObject model, IUnit unit)
    {
        model.SetParent(unit.Animator.GetBone(Bone), keepWorld: false);
        model.LocalPosition = Position;
        model.LocalRotation = Maths.Euler(Rotation);
        model.LocalScale = Scale;
    }
}
