using Skyline.Debugging.Snapshots;

namespace Skyline.Debugging.Replay;

/// <summary>Restarts the mission and plays a snapshot's input in place of the player's.</summary>
public interface IReplayService
{
    bool IsPlaying { get; }

    void Play(IGameSnapshot snapshot);
}
