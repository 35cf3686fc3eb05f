using BenchmarkDotNet.Attributes;
using Skyline.Combat.Damage;
using Skyline.Content.Combat;

namespace Skyline.Benchmarks.Game;

/// <summary>
/// One blow of the hero on ten victims who still reel from the last; it may leave 20 KB, and cost 100 µs without effects.
/// Frames pass between the blows, as they do in play.
/// </summary>
[MemoryDiagnoser]
[MedianColumn]
[GcForce(false)]
[WarmupCount(1000)]
[IterationCount(300)]
public class HitBenchmark
{
    private CrowdedStreet _street = null!;
    private DamageObject _blow = null!;

    /// <summary>Sparks, sound and shaking; the small kick of the camera comes with every hit.</summary>
    [Params(false, true)]
    public bool WithEffects { get; set; }

    [GlobalSetup]
    public void Fill()
    {
        _street = new CrowdedStreet(10);
        var light = ComboHits.Light(0, 1f, 0);
        _blow = WithEffects
            ? light
            : new DamageObject { Data = light.Data, Reactions = light.Reactions, Effects = new DamageEffects { ShowFX = false } };
        _blow.TemporaryData.Inflictor = _street.Hero;
    }

    [IterationSetup]
    public void Recover()
    {
        Array.ForEach(_street.Enemies, static enemy => enemy.Health.Restore());
        _street.Play(10);
    }

    [GlobalCleanup]
    public void Leave() => _street.Dispose();

    [Benchmark]
    public void HitTen() => _street.Hero.CombatManager.SendDamage(_blow, _street.Enemies);
}
