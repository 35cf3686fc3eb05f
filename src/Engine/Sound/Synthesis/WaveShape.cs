namespace Skyline.Engine.Sound.Synthesis;

/// <summary>Oscillator waveforms, from soft to bright.</summary>
public enum WaveShape
{
    Sine,
    Triangle,
    Square,
    Saw,
}
