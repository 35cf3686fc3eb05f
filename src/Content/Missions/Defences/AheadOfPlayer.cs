using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;

namespace Skyline.Content.Missions.Defences;

/// <summary>Turns its squads around the mission's place as the battle begins, so that north is where the player then looks.</summary>
internal sealed class AheadOfPlayer : Component
{
    /// <summary>From the camera past the hero to about where squads appear.</summary>
    private const float Distance = 16f;

    private SignalBus _signalBus = null!;
    private IDisposable? _start;

    [Inject]
    public void Construct(SignalBus signalBus) => _signalBus = signalBus;

    protected override void OnEnabled() => _start = _signalBus.Subscribe<StartInfinityWavesSignal>(Turn);

    protected override void OnDisabled() => _start?.Dispose();

    private void Turn()
    {
        var camera = Runtime.Cameras.Output;
        var sight = camera.Position + camera.Forward.Flat().Normalized() * Distance;
        Object.Rotation = Maths.Euler(0f, Maths.Heading(sight - Object.Position), 0f);
    }
}
