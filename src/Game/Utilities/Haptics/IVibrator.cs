namespace Skyline.Utilities.Haptics;

/// <summary>What the player holds in hand, if it can vibrate.</summary>
public interface IVibrator
{
    /// <summary>Starts a vibration in place of the present one; its strength goes from 0 to 1.</summary>
    void Vibrate(int milliseconds, float amplitude);
}
