namespace Skyline.Services.Reporting;

/// <summary>The frame rates of a mission, in all and by kind of play. Shares of slow frames are 0..1, those of play 0..100.</summary>
public sealed record PerformanceTrackingData
{
    public int AverageFps { get; set; }
    public float SlowFrameRatio { get; set; }
    public float InBattleSfr { get; set; }
    public int InBattleFps { get; set; }
    public float FreePlaySfr { get; set; }
    public int FreePlayFps { get; set; }
    public float CinematicSfr { get; set; }
    public int CinematicFps { get; set; }
    public float InBattlePercent { get; set; }
    public float FreePlayPercent { get; set; }
    public float CinematicPercent { get; set; }

    public override string ToString() =>
        $"AvgFPS = {AverageFps} SFR = {Percent(SlowFrameRatio)} InBattleFps = {InBattleFps} InBattleSfr = {Percent(InBattleSfr)} "
        + $"FreePlayFps = {FreePlayFps} FreePlaySfr = {Percent(FreePlaySfr)} "
        + $"CinematicFps = {CinematicFps} CinematicSfr = {Percent(CinematicSfr)}";

    internal static int Percent(float share) => (int)MathF.Round(share * 100f);
}
