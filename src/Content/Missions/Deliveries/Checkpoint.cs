using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Deliveries;

/// <summary>Turns a marker's ring to the camera under a beam of light, and chimes when the player takes it.</summary>
internal sealed class Checkpoint(SceneObject ring, Line beam, float beamHeight) : Component
{
    private const float PulsesPerSecond = 1.2f;

    /// <summary>The player is checked ten times a second and may be past the ring when it is taken.</summary>
    private const float ChimeDistance = DeliveryAssets.Reach * 2f;

    private readonly float _radius = ring.LocalScale.X;
    private IPlayerProvider _playerProvider = null!;
    private bool _wasShown;

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    protected override void OnLateFrame()
    {
        _wasShown = true;
        var pulse = MathF.Sin((float)Runtime.Clock.GameTime * PulsesPerSecond * MathF.Tau);
        ring.LocalScale = new Vector3(_radius * (1f + 0.05f * pulse));
        ring.Rotation = Maths.LookRotation((ring.Position - Runtime.Cameras.Output.Position).Flat());
        var top = ring.Position + Maths.Up * _radius;
        beam.Set(top, top + Maths.Up * beamHeight);
    }

    protected override void OnDisabled()
    {
        if (_wasShown && _playerProvider.IsPlayerExist
            && Vector3.Distance(_playerProvider.Player!.Body.Position, Object.Position) <= ChimeDistance)
        {
            GlobalAudioPlayer.PlaySFX(DeliverySounds.CheckpointChime.Key);
        }
    }
}
