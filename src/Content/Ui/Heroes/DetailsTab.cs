using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Presentation.Stands;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Heroes.Preview;
using static Skyline.Content.Ui.Heroes.HeroScreenParts;

namespace Skyline.Content.Ui.Heroes;

/// <summary>The stand, and the panel that introduces the hero and tells how it is unlocked.</summary>
internal static class DetailsTab
{
    public static (PreviewCharacterView View, SceneObject Panel, SceneObject UnlockLabel) Create(UiKit kit, Element board)
    {
        var root = AddHiddenLayer(board, "Preview");
        var stand = UiKit.Node(root, "Stand").Pin(AnchorPoint.Center, -190f, -50f, 960f, 960f);
        var turntable = CreateTurntable(stand, readsStick: true);
        RewardWidgets.Rays(kit, stand, 1100f, Palette.Sky with { A = 0.1f });
        UiKit.Icon(stand, "Hero", null).Element.Fill().Object.Add<StandImage>();

        var panel = AddSidePanel(kit, root, "Details");
        var name = kit.Text(panel, "Name", TextRole.Display);
        name.Size = 80f;
        name.IsWrapped = false;
        name.ShrinksToFit = true;
        name.Element.Pin(AnchorPoint.Top, 0f, 22f, ContentWidth, 100f);
        var description = kit.Text(panel, "Description", TextRole.Body);
        description.Alignment = AnchorPoint.TopLeft;
        description.ShrinksToFit = true;
        description.Element.Pin(AnchorPoint.Top, 0f, 134f, ContentWidth, 130f);
        var (video, _) = SkillWidgets.Video(panel, "Moves");
        video.Object.Require<Element>().Pin(AnchorPoint.Top, 0f, 276f, ContentWidth, ContentWidth * 9f / 16f);
        var state = kit.Phrase(panel, "State", TextRole.Note, null);
        state.Alignment = AnchorPoint.Left;
        state.ShrinksToFit = true;
        state.Element.Pin(AnchorPoint.BottomRight, Padding, 136f, ContentWidth - 220f, 120f);

        var parts = AddHiddenLayer(panel, "Parts");
        var percent = AddFigure(kit, parts);
        var ready = AddFooter(parts, "Boost");
        var (boost, processing) = RewardWidgets.WatchButton(kit, ready);
        var resting = AddStatus(kit, parts, "heroes.boost.rest", kit.Icons.Stopwatch, Palette.Mist);
        var track = AddHiddenLayer(panel, "Track");
        var unlockLabel = RewardWidgets.Centered(kit.Phrase(stand, "Unlock label", TextRole.Caption, "heroes.reward"));
        unlockLabel.Element.Pin(AnchorPoint.Top, 0f, 60f, 700f, 40f).Object.IsActive = false;
        var view = root.Object.Add(new PreviewCharacterView
        {
            NameLabel = name,
            DescriptionLabel = description,
            StateAvailableLabel = state.Localized(),
            ForPercentStateFrase = "heroes.unlock.parts",
            InProgressStateFrase = "heroes.unlock.track",
            Turntable = turntable,
            VideoPlayer = video,
            ObtainObjects = [AddStatus(kit, panel, "heroes.owned", kit.Icons.Check, Palette.Lime).Object],
            ForPercentObjects = [parts.Object, state.Object],
            InProgressObjects = [track.Object, state.Object],
            Percent = parts.Object.Add(new PercentCounter { PercentText = percent }),
            UnlockBoost = kit.Text(ready, "Share", TextRole.Number),
            BoostButton = boost,
            BoostProcessingButton = processing,
            AdsNotCollected = ready.Object,
            AdsCollected = resting.Object,
            AdsTimerLabel = kit.Text(resting, "Countdown", TextRole.Number),
            ProgressionCounter = AddFigure(kit, track),
            ProgressionButton = kit.Button(AddFooter(track, "Way"), "Progression", ButtonStyleType.CTA, "heroes.track", kit.Icons.Map),
            AvailableColor = Palette.Lime,
            UnavailableColor = Palette.Paper,
        });
        return (view, panel.Object, unlockLabel.Object);
    }

    private static Label AddFigure(UiKit kit, Element parent)
    {
        var figure = RewardWidgets.Centered(kit.Text(parent, "Figure", TextRole.Number));
        figure.Size = 76f;
        figure.Element.Pin(AnchorPoint.BottomLeft, Padding + 100f, 196f, 200f, 120f).Pivot = AnchorPoint.Center;
        return figure;
    }
}
