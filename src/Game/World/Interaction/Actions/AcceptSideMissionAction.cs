/*
 * Fires AcceptSideMissionSignal on the bus resolved in OnInitialize, then waits one frame that
 * cancelling does not cut short; Initialize must therefore come before Invoke.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;

namespace Skyline.World.Interaction.Actions;

/// <summary>Accepts the offered side mission without asking.</summary>
public sealed class AcceptSideMissionAction : InitializedAction
{
    private SignalBus _signalBus = null!;

    public override Task Invoke(CancellationToken token)
    {
        _signalBus.Fire(new AcceptSideMissionSignal());
        return NextFrame();
    }

    protected override void OnInitialize(Container container) => _signalBus = container.Resolve<SignalBus>();
}
