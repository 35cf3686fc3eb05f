using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;

namespace Skyline.Content.Missions.Campaign.Chain4Toll;

/// <summary>A toll booth that somebody wears: down on his heels he looks like any other booth, and one blow takes it off him.</summary>
internal sealed class WornBooth(SceneObject hips, float size, Func<bool> isStruck, ITemplate wreck) : Component
{
    /// <summary>Metres above the ground, where the booth stands on it.</summary>
    private const float HipsOnHeels = 0.45f;

    protected override void OnFrame()
    {
        if (!isStruck())
        {
            return;
        }

        GlobalAudioPlayer.PlaySFXAtPosition(Sounds.Splinter.Key, Object.Position);
        var pieces = Runtime.Scenes.Add(wreck.Build());
        pieces.SetPositionAndRotation(Object.Position, Object.Rotation);
        pieces.LocalScale = new(size);
        Object.Destroy();
    }

    protected override void OnLateFrame()
    {
        var body = Object.Parent!;
        var clearance = MathF.Max(0f, hips.Position.Y - body.Position.Y - HipsOnHeels) * 1.55f;
        Object.LocalScale = new(size);
        Object.SetPositionAndRotation(
            hips.Position with { Y = body.Position.Y + clearance }, Quaternion.Slerp(body.Rotation, hips.Rotation, 0.5f));
    }
}
