using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Deliveries;

/// <summary>Shows a delivery's whole course from its start on. A ring goes when it becomes the next stop, which has a marker of its own.</summary>
internal sealed class UpcomingRings : Component
{
    private SignalBus _signalBus = null!;
    private IDisposable? _progress;

    public static ITemplate CreateTemplate(IReadOnlyList<Vector3> stops) =>
        DeliveryAssets.CreateRow<UpcomingRings>(DeliveryAssets.CreatePaleRing(), stops);

    [Inject]
    public void Construct(SignalBus signalBus) => _signalBus = signalBus;

    protected override void OnEnabled() => _progress = _signalBus.Subscribe<UpdateDeliveryProgressSignal>(Show);

    protected override void OnDisabled() => _progress?.Dispose();

    private void Show(UpdateDeliveryProgressSignal progress)
    {
        foreach (var (stop, ring) in Object.Children.Index())
        {
            ring.IsActive = stop > progress.CurrentItemIndex;
        }
    }
}
