namespace Skyline.Engine.Rendering;

/// <summary>The available shaders and the material values that each reads.</summary>
public enum ShaderKind
{
    /// <summary>
    /// Cel shading with a sky-coloured rim light, for vehicles and props. The main texture is multiplied with the vertex
    /// colours, "Tint" and "_MainColor". "Gloss" is 0..1, "Glow" is emissive, "Flash" is blended over the result by its alpha, "_Grayscale"
    /// desaturates. Transparent materials also read "_Opacity" (1 is opaque) and "_DissolveValue" (1 is gone). Textured meshes get four
    /// stages of grime, one per component of "_MaskVariant". Fades out where it would hide the camera's subject, within "Opening" metres of
    /// the line between them.
    /// </summary>
    Comic,

    /// <summary>
    /// Like <see cref="Comic"/>, but with a key light that follows the camera, so that a character keeps its colours and form in the shade.
    /// "Rim" is the colour of the rim light.
    /// </summary>
    Character,

    /// <summary>Leaves: shaded like <see cref="Comic"/>, but cut away around the screen centre when near the camera.</summary>
    Foliage,

    /// <summary>
    /// Walls with windows from a main texture of four by four bays and storeys, whose alpha separates wall (1, tinted) from glass (0,
    /// reflects the sky). Instance parameters: storey height, bay width, first column and row in the texture.
    /// </summary>
    Facade,

    /// <summary>
    /// Plain surfaces such as ground and roofs: vertex colours, "Tint", main texture. Instance parameters: texture tiling and offset.
    /// </summary>
    Matte,

    /// <summary>
    /// Like <see cref="Matte"/>, for what stands out from a wall: it fades out where it would hide the camera's subject. While the camera
    /// looks out of a wall, nothing of it is seen nearby, unless "StandsFree" is 1.
    /// </summary>
    Relief,

    /// <summary>Calm water that reflects the sky, with slow sun glints; "Tint" is its deep colour.</summary>
    Water,

    /// <summary>Unlit, for lamps and beams: "Tint", main texture.</summary>
    Glow,

    /// <summary>A rim glow drawn over a mesh's own material: "_Color" and "_EffectVisibility" (0..1).</summary>
    Aura,

    /// <summary>
    /// Covers a mesh in "_Color", except for the fraction "_Percent" of "_Height" metres above the world height "_BottomOffsetY".
    /// "_IsInverted" reveals from the top; "_EdgeColor" marks the border.
    /// </summary>
    Blackout,

    /// <summary>
    /// A transparent wall of scrolling stripes in "_Color". It fades in as the squared "_ClosestDistance" falls below "Reach" metres, most
    /// strongly around "_Position".
    /// </summary>
    Barrier,

    /// <summary>Post effect: radial speed lines; invisible at "_SpeedLinesRemap" 1, strongest at 0.8.</summary>
    SpeedLines,

    /// <summary>
    /// Post effect: a ring that expands over the world from "_RevealOrigin", with "_Radius" in metres, sharpness "_Power", "_OverlayColor"
    /// and strength "_OverlayEmission".
    /// </summary>
    Wave,
}
