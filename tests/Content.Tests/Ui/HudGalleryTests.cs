using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Showroom.Gallery;
using Skyline.TestSupport;

namespace Skyline.Content.Tests.Ui;

public sealed class HudGalleryTests
{
    [Fact]
    public void A_busy_fight_stops_rasterizing_glyphs_once_it_has_warmed_up()
    {
        using var runtime = new Runtime(new ManualTimeSource());
        using var gallery = HudGallery.Open(runtime);
        Play(frames: 1800);

        const int Frames = 300;
        Assert.InRange(GameDriver.MeasureGarbage(() => Play(Frames)) / Frames, 0, 4096);

        void Play(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                runtime.Frame(1f / 60f);
            }
        }
    }
}
