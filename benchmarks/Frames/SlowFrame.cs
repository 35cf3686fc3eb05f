using Skyline.Engine.Core;

namespace Skyline.Benchmarks.Frames;

/// <summary>A frame that took too long, and what is known of the reason.</summary>
/// <param name="Frame">The frame's number.</param>
/// <param name="Milliseconds">The time that its thread worked.</param>
/// <param name="RealMilliseconds">The time that passed.</param>
/// <param name="Phase">The phase that took longest.</param>
/// <param name="PhaseMilliseconds">The share of that phase.</param>
/// <param name="Compiling">Milliseconds that the JIT took.</param>
/// <param name="Collecting">Milliseconds that garbage collections took.</param>
/// <param name="Garbage">Bytes allocated.</param>
/// <param name="Situation">What the player was doing.</param>
internal sealed record SlowFrame(
    long Frame, double Milliseconds, double RealMilliseconds, FramePhase Phase, double PhaseMilliseconds, double Compiling, double Collecting,
    long Garbage, string Situation)
{
    public override string ToString() =>
        $"{Milliseconds,6:F1} ms  frame {Frame}, {Situation}: {Phase} {PhaseMilliseconds:F1} ms, JIT {Compiling:F1} ms, "
        + $"garbage collection {Collecting:F1} ms, {Garbage >> 10} KB allocated";
}
