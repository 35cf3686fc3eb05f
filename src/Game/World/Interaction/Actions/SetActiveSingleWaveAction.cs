/*
 * Fires StartSingleWaveSignal or StopSingleWaveSignal, depending on the flag, and waits one frame.
 * The step holds no reference to the phase or its enemies: the signal is its only link to them.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Missions.Phases;

namespace Skyline.World.Interaction.Actions;

/// <summary>Lets the enemies of a waiting single-wave phase attack, or stops them.</summary>
public sealed class SetActiveSingleWaveAction(bool activate) : InitializedAction
{
    private SignalBus _signalBus = null!;

    public override Task Invoke(CancellationToken token)
    {
        if (activate)
        {
            _signalBus.Fire(new StartSingleWaveSignal());
        }
        else
        {
            _signalBus.Fire(new StopSingleWaveSignal());
        }

        return NextFrame();
    }

    protected override void OnInitialize(Container container) => _signalBus = container.Resolve<SignalBus>();
}
