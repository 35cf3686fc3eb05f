using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>The part of a thing that stops others: a box that stands on the thing's foot.</summary>
/// <param name="Size">Width, height and length.</param>
/// <param name="Foot">How high above the thing's own foot the box begins.</param>
/// <param name="IsFirm">Firm things stop everyone; the others let a hero in the air pass.</param>
public readonly record struct PropSolid(Vector3 Size, bool IsFirm, float Foot = 0f)
{
    /// <summary>The crown of a bridge's arch, which is the part that can be stood on.</summary>
    public const float ArchHeight = 13f;

    /// <summary>The solid part of a thing; none where it hangs in the air or is too small to matter.</summary>
    public static PropSolid? Of(in Prop prop) => prop.Kind switch
    {
        PropKind.Lamp or PropKind.TrafficLight => new(new Vector3(0.24f, 5.6f, 0.24f), false),
        PropKind.Tree => new(new Vector3(0.4f, 2.8f, 0.4f), false),
        PropKind.Bench => new(new Vector3(1.9f, 0.5f, 0.5f), false),
        PropKind.Bin or PropKind.Hydrant or PropKind.Cafe => new(new Vector3(0.45f, 0.8f, 0.45f), false),
        PropKind.Kiosk => new(new Vector3(2.6f, 2.7f, 1.8f), false),
        PropKind.Planter => new(new Vector3(2.4f, 0.6f, 0.9f), false),
        PropKind.Car => new(new Vector3(1.76f, 1.45f, 4.2f), false),
        PropKind.Van => new(new Vector3(1.9f, 2.45f, 5.3f), false),
        PropKind.Stall => new(new Vector3(2.6f, 1f, 1.4f), false),
        PropKind.Railing => new(new Vector3(prop.Size, 1.05f, 0.12f), false),
        PropKind.Fountain => new(new Vector3(7f, 0.6f, 7f), true),
        PropKind.Statue => new(new Vector3(2.6f, 6.6f, 2.6f), true),
        PropKind.WaterTank => new(new Vector3(3.2f, 5.7f, 3.2f), true),
        PropKind.Fan => new(new Vector3(2.2f, 1.4f, 1.6f), true),
        PropKind.StairHouse => new(new Vector3(4f, 3f, 5f), true),
        PropKind.Skylight => new(new Vector3(3f, 0.7f, 5f), true),
        PropKind.RoofGarden => new(new Vector3(6f, 0.5f, 4f), true),
        PropKind.Crane => new(new Vector3(2f, prop.Size, 2f), true),
        PropKind.Arch => new(new Vector3(12f, 0.9f, 0.9f), true, ArchHeight - 0.9f),
        PropKind.Boat => new(new Vector3(3f, 1.1f, 10f), true),
        _ => null,
    };
}
