namespace Skyline.Engine.Drawing;

/// <summary>The kinds of surface that can be drawn; each knows its own values by name.</summary>
public enum Surface
{
    /// <summary>
    /// Comic shading in tone bands with a rim of sky light, for bodies, vehicles and props.
    /// "Tint" (colour), "Picture" (over the mesh's colours), "Gloss" (0..1), "Glow" (colour added to the light),
    /// "Flash" (colour laid over all, as strong as its opacity), "Fade" (0 whole .. 1 gone).
    /// </summary>
    Comic,

    /// <summary>
    /// Walls with painted windows, doors and shop fronts. An instance's parameters: style 0.., storey height, bay width, seed.
    /// </summary>
    Facade,

    /// <summary>Plain ground, walls and roofs with soft light; the mesh's colours times "Tint".</summary>
    Matte,

    /// <summary>Light without shading, such as lamps, beams and effects: "Tint", "Picture", "Fade".</summary>
    Glow,
}
