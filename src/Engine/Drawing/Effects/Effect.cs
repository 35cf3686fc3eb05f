using Skyline.Engine.Scenes;

namespace Skyline.Engine.Drawing.Effects;

/// <summary>Something light that is drawn over the solid world: made of quads, see-through, without shadow.</summary>
public abstract class Effect : Component
{
    /// <summary>What the quads show; none for plain colour.</summary>
    public Picture? Picture { get; set; }

    /// <summary>Hides the effect without switching it off.</summary>
    public bool IsVisible { get; set; } = true;

    /// <summary>Shows through walls and whatever else is in front.</summary>
    public bool IsOnTop { get; set; }

    /// <summary>0 covers what is behind, 1 only adds light to it.</summary>
    public float Glow { get; set; }

    /// <summary>Adds the effect's quads as the camera sees them.</summary>
    public abstract void Draw(EffectQuads quads);

    protected override void OnEnabled() => Runtime.Drawing.Add(this);

    protected override void OnDisabled() => Runtime.Drawing.Remove(this);
}
