namespace Skyline.Engine.Drawing;

/// <summary>The kinds of surface that can be drawn; each knows its own values by name.</summary>
public enum Surface
{
    /// <summary>
    /// Comic shading in tone bands with a rim of sky light, for bodies, vehicles and props. "Picture" goes over the mesh's
    /// colours, "Tint" and "_MainColor" over both, "Gloss" is 0..1, "Glow" is added, "Flash" covers all as far as its opacity,
    /// "_Grayscale" takes the colour away. On a see-through material "_Opacity" (1 whole) and "_DissolveValue" (1 gone) act too.
    /// What has a picture gets grimy in four stages, one for each part of "_MaskVariant".
    /// </summary>
    Comic,

    /// <summary>Leaves: shaded as <see cref="Comic"/>, but near the camera they part around the middle of the picture.</summary>
    Foliage,

    /// <summary>
    /// Walls with windows out of a "Picture" of four by four bays and storeys, whose opacity tells wall (1, takes the tint) from
    /// glass (0, mirrors the sky). An instance's parameters: storey height, bay width, first column and row of the picture.
    /// </summary>
    Facade,

    /// <summary>
    /// Ground, roofs and what else is plain and flat: the mesh's colours, "Tint", "Picture". An instance's parameters: how often
    /// the picture repeats along both sides, and where it begins.
    /// </summary>
    Matte,

    /// <summary>A calm water's face that mirrors the sky, with slow glints of sun; "Tint" is the colour of its depth.</summary>
    Water,

    /// <summary>Light without shading, such as lamps and beams: "Tint", "Picture".</summary>
    Glow,

    /// <summary>A shine along the rim of a body, laid over its own surface: "_Color" and "_EffectVisibility" (0..1).</summary>
    Aura,

    /// <summary>
    /// A see-through wall of moving stripes in "_Color". It shows as the squared "_ClosestDistance" falls below "Reach" metres,
    /// and most of all around "_Position".
    /// </summary>
    Barrier,

    /// <summary>For the whole screen: lines of speed around its middle; none at "_SpeedLinesRemap" 1, the most at 0.8.</summary>
    SpeedLines,

    /// <summary>
    /// For the whole screen: a ring that runs over the world around "_RevealOrigin", with "_Radius" in metres, sharpness "_Power",
    /// "_OverlayColor" and strength "_OverlayEmission".
    /// </summary>
    Wave,
}
