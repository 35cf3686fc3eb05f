using Skyline.Content.Audio;
using Skyline.Engine.Audio;

namespace Skyline.Content.Tests.Audio;

public class SoundCatalogueTests
{
    private readonly SoundCatalogue _catalogue = new();

    [Fact]
    public void No_two_banks_use_one_key() => Assert.Distinct(_catalogue.Clips.Keys.Select(sound => sound.Key));

    [Fact]
    public void Every_variant_is_audible_without_clipping_or_clicks()
    {
        _catalogue.Compose();
        foreach (var clip in _catalogue.Clips.Values.SelectMany(takes => takes))
        {
            AssertClean(clip);
            Assert.True(clip.Length is > 0.03f and < 2f, $"{clip} lasts {clip.Length} s");
            var samples = SamplesOf(clip);
            Assert.True(MathF.Abs(samples[0]) < 0.15f && MathF.Abs(samples[^1]) < 0.01f, $"{clip} clicks");
        }
    }

    [Fact]
    public void The_theme_leads_back_into_itself_without_a_seam()
    {
        var clip = _catalogue.StreetTheme;
        AssertClean(clip);

        var samples = SamplesOf(clip);
        var seam = MathF.Max(MathF.Abs(samples[0] - samples[^2]), MathF.Abs(samples[1] - samples[^1]));
        Assert.InRange(seam, 0f, 0.05f);
    }

    private static float[] SamplesOf(SoundClip clip) => Array.ConvertAll(clip.ToArray(), static sample => (float)sample / short.MaxValue);

    private static void AssertClean(SoundClip clip)
    {
        var samples = SamplesOf(clip);
        var peak = samples.Max(MathF.Abs);
        var loudness = MathF.Sqrt(samples.Average(sample => sample * sample));
        Assert.True(peak is > 0.1f and < 0.95f, $"{clip} peaks at {peak}");
        Assert.True(loudness > 0.01f, $"{clip} is as soft as {loudness}");
        Assert.True(MathF.Abs(samples.Average()) < 0.02f, $"{clip} stands off the middle");
    }
}
