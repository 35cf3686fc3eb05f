using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases.Travel;
using Skyline.Services.Audio;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Missions.Deliveries;

/// <summary>Turns a marker's ring to the camera under a beam of light. Taken by the player, it leaves a <see cref="TakenRing"/>.</summary>
internal sealed class Checkpoint(SceneObject ring, Line beam, float beamHeight) : Component, IPointMarker
{
    private const float PulsesPerSecond = 1.2f;

    private readonly float _radius = ring.LocalScale.X;

    public void OnReached()
    {
        // Whoever already stands here takes it before it has been seen.
        if (beam.Points.Count > 0)
        {
            PoolsManager.Instance?.RetrieveElement<TakenRing>(TakenRing.PoolKey, taken => taken.Init(ring.Position, _radius, beam));
            GlobalAudioPlayer.PlaySFX(DeliverySounds.CheckpointChime.Key);
        }
    }

    protected override void OnLateFrame()
    {
        var pulse = MathF.Sin((float)Runtime.Clock.GameTime * PulsesPerSecond * MathF.Tau);
        ring.LocalScale = new Vector3(_radius * (1f + 0.05f * pulse));
        ring.Rotation = Maths.LookRotation((ring.Position - Runtime.Cameras.Output.Position).Flat());
        var top = ring.Position + Maths.Up * _radius;
        beam.Set(top, top + Maths.Up * beamHeight);
    }
}
