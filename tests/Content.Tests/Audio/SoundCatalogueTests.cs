using Skyline.Content.Audio;
using Skyline.Engine.Audio;

namespace Skyline.Content.Tests.Audio;

public class SoundCatalogueTests
{
    private static readonly SoundCatalogue Catalogue = new();

    [Fact]
    public void No_two_banks_use_one_key() => Assert.Distinct(Catalogue.Clips.Keys.Select(sound => sound.Key));

    [Fact]
    public void Every_variant_is_audible_without_clipping_or_clicks()
    {
        Catalogue.Compose();
        foreach (var clip in Catalogue.Clips.Values.SelectMany(takes => takes))
        {
            AssertClean(clip);
            Assert.True(clip.Length is > 0.03f and < 2f, $"{clip} lasts {clip.Length} s");
            var samples = SamplesOf(clip);
            Assert.True(MathF.Abs(samples[0]) < 0.15f && MathF.Abs(samples[^1]) < 0.01f, $"{clip} clicks");
        }
    }

    [Fact]
    public void The_theme_leads_from_section_to_section_and_back_into_itself_without_a_seam()
    {
        const int Sections = 20;
        var clip = Catalogue.StreetTheme;
        AssertClean(clip);

        var samples = SamplesOf(clip);
        for (var section = 0; section < Sections; section++)
        {
            var start = section * samples.Length / Sections;
            var end = (start == 0 ? samples.Length : start) - 2;
            var seam = MathF.Max(MathF.Abs(samples[start] - samples[end]), MathF.Abs(samples[start + 1] - samples[end + 1]));
            Assert.True(seam < 0.05f, $"Section {section} begins with a step of {seam}");
        }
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
