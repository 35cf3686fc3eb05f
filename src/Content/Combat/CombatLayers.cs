using Skyline.Engine.Physics;
using Skyline.Units;

namespace Skyline.Content.Combat;

/// <summary>Layer masks for skill models, which are created before the physics world.</summary>
public static class CombatLayers
{
    /// <summary>What blocks a line of fire, and what a rocket lands on.</summary>
    public static LayerMask Cover { get; } = MaskOf(WorldLayers.Environment, WorldLayers.Stage, WorldLayers.Car);

    /// <summary>What protects from an attack that reaches everybody around.</summary>
    public static LayerMask Walls { get; } = MaskOf(WorldLayers.Environment, WorldLayers.AreaCollider);

    public static LayerMask Enemies { get; } = MaskOf(WorldLayers.Enemy);

    /// <summary>What a strand or a beam is seen to end at, also whoever has just appeared, falls or dies, and is walked through.</summary>
    public static LayerMask Obstacles { get; } = Enemies | Cover | MaskOf(WorldLayers.TransparentUnit, WorldLayers.SkillUsing);

    private static LayerMask MaskOf(params ReadOnlySpan<string> names)
    {
        var layers = new LayerTable();
        WorldLayers.NameAll(layers);
        return layers.MaskOf(names);
    }
}
