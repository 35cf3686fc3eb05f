using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering.Effects;

/// <summary>A billboard: a textured quad in the world that faces the camera.</summary>
public sealed class WorldSprite : Effect
{
    public Color Tint { get; set; } = Color.White;

    /// <summary>On top of the tint's own alpha.</summary>
    public float Opacity { get; set; } = 1f;

    /// <summary>Width and height in metres, before the object's scale.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>Rotates about the vertical axis only.</summary>
    public bool IsUpright { get; set; }

    /// <summary>Uses its object's rotation instead of facing the camera.</summary>
    public bool IsFixed { get; set; }

    public override void Draw(EffectQuads quads)
    {
        var (right, up) = Axes(quads.Camera);
        var scale = Object.Scale;
        quads.Add(
            Object.Position, right * (Size.X * scale.X * 0.5f), up * (Size.Y * scale.Y * 0.5f), UvRect.Whole,
            Tint.WithAlpha(Tint.A * Opacity), Glow);
    }

    private (Vector3 Right, Vector3 Up) Axes(Cameras.Camera camera)
    {
        if (IsFixed)
        {
            return (Object.Right, Object.Up);
        }

        return IsUpright ? (camera.Right.Flat().Normalized(), Maths.Up) : (camera.Right, camera.Up);
    }
}
