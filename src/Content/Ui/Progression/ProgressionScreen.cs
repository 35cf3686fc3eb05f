using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Tutorials;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Guidance.Tutorials;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Progression.Header;
using Skyline.Ui.Progression.Screen;
using Skyline.Ui.Progression.Summary;
using Skyline.Ui.Progression.Track;

namespace Skyline.Content.Ui.Progression;

/// <summary>The progression screen: tabs at the top, then the district's counters, its experience and its track.</summary>
internal static class ProgressionScreen
{
    private const float Margin = 48f;
    private const float Width = 1920f - 2f * Margin;
    private const float CellSpacing = 14f;

    public static Template<DistrictProgressionView> Create(UiKit kit) => UiKit.Popup("DistrictProgression", root =>
    {
        TutorialTargets.Watch(root.Object, TutorialTargetObjectTag.ProgressionScreen);
        var main = UiKit.Node(root, "Main").Fill();
        var background = UiKit.Icon(main, "Background", null);
        background.KeepsAspect = false;
        background.IsHitTestable = true;
        background.Element.Fill();
        var board = UiKit.ContentArea(main);

        var back = ScreenHeader.AddBackButton(kit, board);
        back.Object.Add(new ButtonShortcut { Action = InputActions.Progression });
        back.Object.Add<DefaultFocus>();
        ScreenHeader.AddTitle(kit, board, "progression.title");
        var tabs = UiKit.Stack(board, "Tabs", isColumn: false, 24f).Pin(AnchorPoint.TopLeft, 510f, 28f, 900f, 100f);

        var overlay = UiKit.Shape(root, "Overlay", new BoxStyle { Fill = Palette.Ink }).Fill();
        var body = UiKit.Node(board, "Body").Fill();
        var view = new DistrictProgressionView
        {
            CloseButton = back,
            BackgroundImage = background,
            HeaderButtons = tabs.Object.Add(new DistrictProgressionHeaderButtonsView
            {
                ListParent = tabs.Object,
                Spacer = UiKit.Node(tabs, "Spacer").Object,
            }),
            Counters = AddCounters(kit, body),
            Progress = AddProgress(kit, body),
            Rewards = AddTrack(body),
            Animation = root.Object.Add(new DistrictProgressionViewAnimation
            {
                Overlay = overlay.Object.Add(new ElementGroup { Opacity = 0f }),
                MainWrapper = ProgressionWidgets.Group(main),
                Background = background.Object,
                Body = ProgressionWidgets.Group(body),
            }),
        };

        // Tooltips hang from the tabs into the body.
        body.Object.SiblingIndex = 0;
        return view;
    });

    public static Template<DistrictProgressionCounterView> CreateCounter(UiKit kit) => UiKit.Template("District counter", root =>
    {
        root.SizeDelta = new Vector2(230f, 150f);
        return new DistrictProgressionCounterView
        {
            Icon = UiKit.Icon(root, "Icon", null, Palette.Sun).At(-52f, 22f, 64f, 64f),
            CounterText = kit.Number(root, "Value", 52f).At(44f, 22f, 116f, 64f),
            LabelText = kit.Line(root, "Label", TextRole.Body).At(0f, -44f, 220f, 36f),
        };
    });

    private static DistrictProgressionCountersView AddCounters(UiKit kit, Element body)
    {
        var panel = UiKit.Node(body, "Counters").Pin(AnchorPoint.Top, 0f, 186f, Width, 190f);
        var background = ProgressionWidgets.Plate(panel, "Background");
        var decor = UiKit.Icon(panel, "Decor", null);
        decor.Element.Pin(AnchorPoint.TopLeft, 6f, 6f, 80f, 80f);
        var name = kit.Line(panel, "Name", TextRole.Title).At(-500f, 26f, 720f, 80f);
        name.FraseText!.Size = 66f;
        kit.Line(panel, "Hint", TextRole.Note, "progression.hint").At(-500f, -44f, 740f, 34f);
        var list = UiKit.Stack(panel, "List", isColumn: false, 10f).Pin(AnchorPoint.Right, 20f, 0f, 950f, 150f);
        return panel.Object.Add(
            new DistrictProgressionCountersView { NameText = name, Background = background, Decor = decor, ListParent = list.Object });
    }

    private static DistrictProgressionProgressView AddProgress(UiKit kit, Element body)
    {
        var row = UiKit.Node(body, "Progress").Pin(AnchorPoint.Top, 0f, 400f, Width, 96f);
        return row.Object.Add(new DistrictProgressionProgressView
        {
            Background = ProgressionWidgets.Plate(row, "Background"),
            Bar = ProgressionWidgets.Bar(kit, UiKit.Node(row, "Slot").At(0f, 0f, 1400f, 46f)),
            LevelFrase = kit.FindPhrase("progression.level"),
            MaxFrase = kit.FindPhrase("progression.max"),
            CurrentLevelText = kit.Number(row, "Level", 64f).At(-810f, 0f, 180f, 80f),
            NextLevelText = kit.Number(row, "Next level", 48f).At(810f, 0f, 180f, 80f),
            ExperienceText = kit.Number(row, "Experience", 34f).At(0f, 0f, 600f, 46f),
        });
    }

    private static DistrictProgressionRewardsView AddTrack(Element body)
    {
        const float Height = 490f;
        var track = UiKit.Node(body, "Track").Pin(AnchorPoint.Bottom, 0f, 56f, Width, Height);
        var window = UiKit.Node(track, "Window").Pin(AnchorPoint.Left, 0f, 0f, 1540f, Height);
        window.Object.Add<Box>();
        window.Object.Add<ClipMask>();
        var row = UiKit.Stack(window, "Row", isColumn: false, CellSpacing, new Margins(10f, 0f));
        row.Pin(AnchorPoint.TopLeft, 0f, 0f, 0f, Height);
        row.Object.Add(new ContentFitter { FitsWidth = true });
        var pinned = UiKit.Stack(track, "Pinned", isColumn: false, 0f).Pin(AnchorPoint.Right, 0f, 0f, RewardCells.Width + 10f, Height);
        return track.Object.Add(new DistrictProgressionRewardsView
        {
            Scroll = window.Object.Add(new ScrollList { Content = row, IsHorizontal = true, IsVertical = false }),
            PinnedSlot = pinned.Object,
            CellSize = RewardCells.Width + CellSpacing,
            ScrollConfig = new MoveScrollConfig { StartDelay = 0.4f, Duration = 0.11f, Ease = Ease.InOutSine },
            LeftShadow = AddShadow(window, AnchorPoint.Left, angle: 90f),
            RightShadow = AddShadow(window, AnchorPoint.Right, angle: 270f),
        });
    }

    private static Box AddShadow(Element window, Vector2 edge, float angle) =>
        UiKit.Node(window, "Shadow").Pin(edge, 0f, 0f, 110f, DistrictProgressionRewardsView.CellScale * RewardCells.Height).Object.Add(new Box
        {
            Style = new BoxStyle { Fill = Palette.Ink, FillEnd = Palette.Ink with { A = 0f }, FillAngle = angle },
            IsHitTestable = false,
        });
}
