namespace Skyline.Engine.Sound.Synthesis;

/// <summary>The form of an oscillation, from soft to sharp.</summary>
public enum WaveShape
{
    Sine,
    Triangle,
    Square,
    Saw,
}
