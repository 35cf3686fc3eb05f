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

    // On a lawn, only its dark edges show it to people who can't tell red from green.
    private readonly MeshLods _ring = Ring(width: 0.13f, height: 0.05f, alpha: 1f, edge: 0.02f);
    private readonly MeshLods _disc = Ring(width: 1f, height: 0.04f, alpha: 0.35f);
    private readonly Material _material = CreateMaterial(Danger);

    /// <summary>A flat ring; its width, and that of its black edges, is a fraction of its outer radius.</summary>
    public static Mesh Ring(float width, float height, float alpha, float radius = 1f, float edge = 0f)
    {
        var mesh = new MeshBuilder();
        AddBand(Color.White, 1f - edge, 1f - width + edge);
        if (edge > 0f)
        {
            AddBand(Color.Black, 1f, 1f - edge);
            AddBand(Color.Black, 1f - width + edge, 1f - width);
        }

        return mesh.Build("Ring");

        void AddBand(Color color, float outer, float inner)
        {
            mesh.Color = color.WithAlpha(alpha);
            for (var i = 0; i < Segments; i++)
            {
                mesh.Polygon(Point(i, outer), Point(i + 1, outer), Point(i + 1, inner), Point(i, inner));
            }
        }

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
