using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Rewards.Results;

namespace Skyline.Content.Ui.Rewards;

/// <summary>The banner after a mission: a medal slams down, the headline sweeps in and stars scatter.</summary>
internal static class MissionCompleteWindow
{
    private const float Length = 2f;
    private const float Impact = 0.3f;
    private const int Stars = 18;

    public static Template<MissionCompleteView> Create(UiKit kit) => UiKit.Popup("MissionComplete", root =>
    {
        var background = ResultWidgets.Background(kit, root, opacity: 0.8f);
        var stars = Enumerable.Range(0, Stars).Select(i => AddStar(root, i)).ToArray();
        var band = UiKit.Shape(root, "Band", new BoxStyle
        {
            Fill = Palette.Dusk, FillEnd = Palette.Ink, Slant = 0.2f, Border = 5f, BorderColor = Palette.Paper,
            Outline = 8f, OutlineColor = Palette.Ink,
        });
        band.Pin(AnchorPoint.Center, 0f, -130f, 1640f, 200f).Object.LocalRotation = Maths.Euler(0f, 0f, 3f);
        var headline = RewardWidgets.Centered(kit.Phrase(band, "Headline", TextRole.Display, null));
        headline.Size = 124f;
        headline.Element.Fill(new Margins(60f, 0f));
        var medal = UiKit.Icon(root, "Medal", null);
        medal.Element.Pin(AnchorPoint.Center, 0f, 150f, 420f, 420f);
        var icon = UiKit.Icon(medal.Element, "Icon", null, Palette.Ink);
        icon.Element.Fill(118f);

        var win = Clip("Win", RewardSounds.Fanfare, reach: 1f, drop: 120f);
        var loss = Clip("Loss", RewardSounds.Setback, reach: 0.45f, drop: 500f);
        var animator = root.Object.Add<UiAnimator>().With(win, loss);
        root.Object.Add<ClipSounds>();
        var icons = kit.Icons.Rewards;
        return new MissionCompleteView
        {
            Animation = animator,
            BackgroundView = background,
            MissionIcon = icon,
            MainText = headline.Object.Require<LocalizedCanvasTextController>(),
            MainImages = [medal],
            SideImages = stars,
            MissionCompleteSkins =
            [
                new(MissionCompleteType.Completed, ResultWidgets.CompleteKey, icons.Medal, icons.GoldStar, win.Name),
                new(MissionCompleteType.Failed, ResultWidgets.FailKey, icons.DullMedal, icons.Splinter, loss.Name),
            ],
        };
    });

    private static Image AddStar(Element root, int index)
    {
        var star = UiKit.Icon(root, $"Star {index}", null);
        var size = 46f + index * 37 % 60;
        star.Element.Pin(AnchorPoint.Center, 0f, 150f, size, size);
        return star;
    }

    private static UiClip Clip(string name, SoundDefinition sound, float reach, float drop)
    {
        var clip = new UiClip(name, Length)
            .Event(0f, sound)
            .Opacity(Curve.Linear((0f, 0f), (0.2f, 1f)), "Background")
            .Opacity(Curve.Linear((0.05f, 0f), (0.15f, 1f)), "Medal")
            .Scale(Curve.Smooth((0f, 3.2f), (Impact, 0.88f), (0.42f, 1.08f), (0.55f, 1f), (Length, 1.05f)), "Medal")
            .Rotation(Curve.Smooth((0f, 50f), (Impact, -6f), (0.55f, 0f)), "Medal")
            .ShiftX(Curve.Smooth((0.1f, -2400f), (Impact + 0.05f, 50f), (0.5f, 0f), (Length, 24f)), "Band");
        for (var i = 0; i < Stars; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Stars);
            var end = new Vector2(cos * 1.6f, sin * 0.85f) * reach * (360f + i * 71 % 220);
            clip.ShiftX(Curve.Smooth((Impact, 0f), (0.65f, end.X * 0.8f), (Length, end.X)), $"Star {i}")
                .ShiftY(Curve.Smooth((Impact, 0f), (0.65f, end.Y * 0.8f), (Length, end.Y - drop)), $"Star {i}")
                .Rotation(Curve.Linear((Impact, 0f), (Length, -cos * 260f)), $"Star {i}")
                .Opacity(Curve.Linear((Impact - 0.02f, 0f), (Impact, 1f), (1.5f, 1f), (Length, 0f)), $"Star {i}");
        }

        return clip;
    }
}
