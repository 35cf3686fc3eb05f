using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Metagame.Core.Identifiers;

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
}
