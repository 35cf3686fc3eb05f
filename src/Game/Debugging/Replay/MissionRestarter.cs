using Skyline.Debugging.Snapshots;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Missions.Flow;
using Skyline.Presentation.Input;

namespace Skyline.Debugging.Replay;

/// <summary>Brings a game that has just been started for a snapshot to the moment that a recording and its replay share.</summary>
public sealed class MissionRestarter(
    SignalBus signalBus, TaskPump tasks, Lockstep lockstep, IInputFocus inputFocus, IPlayerInputActivator inputActivator)
{
    public async Task Restart(IGameSnapshot snapshot)
    {
        lockstep.Prepare(Guid.Parse(snapshot.RandomSeed));
        await tasks.Until(() => inputFocus.IsPlaying && inputActivator.IsActivePlayerInput);

        var isStarted = false;
        using (signalBus.Subscribe<CampaignStateChangedSignal>(signal => isStarted = signal.State == BattleLoopState.Started))
        {
            lockstep.FixFrameTime();
            signalBus.Fire(new MissionRestartSignal());
            await tasks.Until(() => isStarted);
        }

        lockstep.Start();
    }
}
