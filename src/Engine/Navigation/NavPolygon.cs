using System.Numerics;

namespace Skyline.Engine.Navigation;

/// <summary>A level rectangle of the navigation mesh, with its node state for the current path search.</summary>
internal sealed class NavPolygon(NavRect rect, float height, NavAreas area)
{
    public NavRect Rect { get; } = rect;

    public float Height { get; } = height;

    public NavAreas Area { get; } = area;

    public List<NavPortal> Portals { get; } = [];

    /// <summary>The mesh version for which <see cref="Portals"/> is valid.</summary>
    public int PortalsVersion { get; set; } = -1;

    /// <summary>The search that the remaining members belong to.</summary>
    public int SearchId { get; set; }

    public bool IsClosed { get; set; }

    public float Cost { get; set; }

    public Vector2 EntryPoint { get; set; }

    public NavPortal EntryPortal { get; set; }

    public NavPolygon? Parent { get; set; }

    public Vector3 At(Vector2 point) => new(point.X, Height, point.Y);

    public Vector3 ClosestPoint(Vector3 point) => At(Rect.ClosestPoint(NavRect.Flatten(point)));
}
