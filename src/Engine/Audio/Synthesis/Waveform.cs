namespace Skyline.Engine.Audio.Synthesis;

/// <summary>Oscillator waveforms, from soft to bright.</summary>
public enum Waveform
{
    Sine,
    Triangle,
    Square,
    Saw,
}
