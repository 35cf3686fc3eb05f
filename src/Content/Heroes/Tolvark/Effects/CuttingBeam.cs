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
        // From within his own body: the torch may be in that of somebody who stands right before him, where a ray would miss it.
        var reach = Object.LocalPosition.Z;
        var (start, direction) = (Object.Position, Object.Forward);
        var isStopped = Runtime.Physics.Raycast(
            start - direction * reach, direction, Length + reach, CombatLayers.Obstacles, out var hit, withTriggers: false);
        tip.Position = isStopped ? hit.Point : start + direction * Length;
        foreach (var line in lines)
        {
            line.Set(start, tip.Position);
        }
    }
}
