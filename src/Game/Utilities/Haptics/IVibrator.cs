namespace Skyline.Utilities.Haptics;

/// <summary>A device that can vibrate, such as a gamepad.</summary>
public interface IVibrator
{
    /// <summary>Starts a vibration in place of the present one.</summary>
    /// <param name="pattern">Milliseconds of rest and of vibration in turn, a rest first.</param>
    /// <param name="repeat">Where in the pattern to go on after its end; -1 plays it once.</param>
    /// <param name="amplitude">The strength, 0 to 1.</param>
    /// <param name="frequency">From a deep rumble, 0, to a sharp buzz, 1.</param>
    void Vibrate(ReadOnlySpan<long> pattern, int repeat, float amplitude, float frequency);

    void Cancel();
}
