using Skyline.Content.Combat;
using Skyline.Engine.Core;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Heroes.Tolvark.Effects;

/// <summary>Draws a beam along its object's forward axis, up to the first enemy or obstacle.</summary>
internal sealed class CuttingBeam(SceneObject tip, params Line[] lines) : Component
{
    /// <summary>In metres.</summary>
    public const float Length = 18f;

    protected override void OnLateFrame()
    {
        var (start, direction, layers) = (Object.Position, Object.Forward, CombatLayers.Enemies | CombatLayers.Cover);
        var length = Runtime.Physics.Raycast(start, direction, Length, layers, out var hit, withTriggers: false) ? hit.Distance : Length;
        tip.Position = start + direction * length;
        foreach (var line in lines)
        {
            line.Set(start, tip.Position);
        }
    }
}
