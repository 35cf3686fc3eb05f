using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Finds the anchor points on props that a hero can zip to and stand on.</summary>
internal static class PropAnchors
{
    public static IEnumerable<Vector3> Of(Prop prop)
    {
        switch (prop.Kind)
        {
            case PropKind.Lamp:
                yield return prop.Position + Vector3.UnitY * 5.9f;
                break;
            case PropKind.LanternMast:
                yield return prop.Position + Vector3.UnitY * PropCollider.LanternMastHeight;
                break;
            case PropKind.Statue:
                yield return prop.Position + Vector3.UnitY * 6.25f;
                break;
            case PropKind.WaterTank:
                yield return prop.Position + Vector3.UnitY * 6.8f;
                break;
            case PropKind.Spire:
                yield return prop.Position + new Vector3(0.15f, PropCollider.SpireHeight, 0.15f) * prop.Size;
                break;
            case PropKind.Arch:
                yield return prop.Position + Vector3.UnitY * PropCollider.ArchHeight;
                break;
            case PropKind.ClockTower:
                yield return prop.Position + Vector3.UnitY * 35f;
                yield return prop.Position + new Vector3(3.8f, 27f, 3.8f);
                yield return prop.Position + new Vector3(-3.8f, 27f, -3.8f);
                break;
            case PropKind.Lighthouse:
                yield return prop.Position + new Vector3(2.8f, 22.6f, 2.8f);
                yield return prop.Position + new Vector3(-2.8f, 22.6f, -2.8f);
                break;
            case PropKind.Wheel:
                foreach (var cabin in FerrisWheel.Cabins)
                {
                    yield return prop.Position + cabin + Vector3.UnitY * FerrisWheel.CabinSize.Y;
                }

                break;
            case PropKind.Gate:
                yield return prop.Position + Vector3.UnitY * 12.7f;
                break;
            case PropKind.Crane:
                // On the jib, near the tower and at both ends.
                var along = Vector3.Transform(Vector3.UnitZ, Maths.Euler(0f, prop.Heading, 0f));
                foreach (var way in new[] { -4f, 8f, 22f, 36f })
                {
                    yield return prop.Position + along * way + Vector3.UnitY * (prop.Size + 1.1f);
                }

                break;
        }
    }
}
