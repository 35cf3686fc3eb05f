using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Combat.Weapons;

/// <summary>The ring on the ground that shows where an attack will land.</summary>
public sealed class GroundMarker
{
    /// <summary>Added to the radius of a blast, which reaches a body as soon as it touches its capsule.</summary>
    public const float BodyMargin = 0.35f;

    public static readonly Color Danger = Color.Hex(0xFF3A26);

    private const int Segments = 40;

    private readonly MeshLods _ring = Ring(width: 0.09f, height: 0.05f, alpha: 1f);
    private readonly MeshLods _disc = Ring(width: 1f, height: 0.04f, alpha: 0.35f);
    private readonly Material _material = CreateMaterial(Danger);

    /// <summary>A flat ring; its width is a fraction of its outer radius.</summary>
    public static Mesh Ring(float width, float height, float alpha, float radius = 1f)
    {
        var mesh = new MeshBuilder { Color = Color.White.WithAlpha(alpha) };
        for (var i = 0; i < Segments; i++)
        {
            mesh.Polygon(Point(i, 1f), Point(i + 1, 1f), Point(i + 1, 1f - width), Point(i, 1f - width));
        }

        return mesh.Build("Ring");

        Vector3 Point(int index, float scale) =>
            Vector3.Transform(Maths.Forward * (radius * scale), Maths.Euler(0f, 360f * index / Segments, 0f)).WithY(height);
    }

    public static Material CreateMaterial(Color color) =>
        new Material("Ground marker", ShaderKind.Glow) { IsTransparent = true }.With("Tint", color);

    /// <summary>Adds an inactive marker of radius 1: a ring, and the disc that fills it.</summary>
    public SceneObject AddTo(SceneObject parent, out SceneObject disc)
    {
        var marker = new SceneObject("Marker", parent) { IsActive = false };
        marker.Add(new MeshRenderer(_ring, _material) { CastsShadow = false });
        disc = new SceneObject("Disc", marker);
        disc.Add(new MeshRenderer(_disc, _material) { CastsShadow = false });
        return marker;
    }
}
