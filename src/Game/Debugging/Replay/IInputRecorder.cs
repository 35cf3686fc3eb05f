namespace Skyline.Debugging.Replay;

/// <summary>Writes down the player's buttons, stick and camera.</summary>
public interface IInputRecorder
{
    /// <summary>Kept until the next start.</summary>
    IReadOnlyList<RawInputAction> RecordedActions { get; }

    void Start();

    void Stop();
}
