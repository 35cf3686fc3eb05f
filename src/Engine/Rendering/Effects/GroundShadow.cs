using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering.Effects;

/// <summary>A blob shadow: a soft dark disc at its object's position, perpendicular to the object's up axis.</summary>
public sealed class GroundShadow : Effect
{
    public GroundShadow() => Texture = EffectShapes.Atlas;

    public float Radius { get; set; } = 0.5f;

    public Color Tint { get; set; } = new(0.05f, 0.05f, 0.12f, 0.7f);

    public override void Draw(EffectQuads quads)
    {
        var radius = Radius * Object.Scale.X;
        quads.Add(
            Object.Position + Object.Up * 0.02f, Object.Right * radius, Object.Forward * radius, EffectShapes.Region(EffectShape.Glow),
            Tint);
    }
}
