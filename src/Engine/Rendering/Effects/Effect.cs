using Skyline.Engine.Scenes;

namespace Skyline.Engine.Rendering.Effects;

/// <summary>A visual effect made of transparent quads, drawn after the opaque geometry and without shadows.</summary>
public abstract class Effect : Component
{
    /// <summary>Null for plain colour.</summary>
    public Texture? Texture { get; set; }

    /// <summary>Hides the effect without disabling it.</summary>
    public bool IsVisible { get; set; } = true;

    /// <summary>Ignores the depth test.</summary>
    public bool IsOnTop { get; set; }

    /// <summary>0 is alpha blending, 1 is additive blending.</summary>
    public float Glow { get; set; }

    /// <summary>Adds the effect's quads as the camera sees them.</summary>
    public abstract void Draw(EffectQuads quads);

    protected override void OnEnabled() => Runtime.Rendering.Add(this);

    protected override void OnDisabled() => Runtime.Rendering.Remove(this);
}
